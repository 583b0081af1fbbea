/*
 * Keeps what the user types into the new-group form, sends it as a request and turns every failure
 * into a text. A press goes through create, which hands over to createGroup(); an answer that
 * refuses is worded there, while a thrown error is worded in the callback of create. Both end in
 * showError(), which asks isStillHere whether the field's error is enough or a toast is needed
 * too. A success goes back to the groups with the id of the new one.
 */
import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { findFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyText } from '@/core/validation/tidyText';
import { rememberScreen } from '@/navigation/rememberScreen';
import { newGroupErrorCodes } from '../contract';
import { GroupsChange } from '../GroupsChange';
import { type GroupsOwners, returnToGroups } from '../GroupsOwner';

const ERROR_TEXTS: Record<number, TextKey> = {
  [newGroupErrorCodes.NAME_ALREADY_EXISTS]: 'newGroup:newGroup.errorText.nameAlreadyExists',
  [newGroupErrorCodes.NAME_IS_EMPTY]: 'newGroup:newGroup.errorText.noName',
  [newGroupErrorCodes.DESC_TOO_LONG]: 'newGroup:newGroup.errorText.descTooLong',
  [newGroupErrorCodes.NAME_TOO_LONG]: 'newGroup:newGroup.errorText.nameTooLong',
};

/**
 * A code outside the table gets the default text.
 */
const getErrorKey = (code = 0): TextKey => ERROR_TEXTS[code] ?? 'newGroup:newGroup.errorText.default';

export class StoreGroupNew {
  newGroupName = '';
  errorText = '';

  readonly create = new OneAtATime(
    'createGroup',
    () => this.createGroup(),
    (error) => {
      // Only this form finds out about a group that it has made without an answer.
      const lostText = this.isStillHere() ? 'Common:failed.noAnswer' : 'Common:failed.maybeDone';
      this.showError(findFailureText(error, lostText) ?? t(getErrorKey()));
    },
  );

  /**
   * Replaced at the start of each attempt. It stays out of MobX because nothing on the form is
   * drawn from it.
   */
  private isStillHere = () => true;
  private readonly creation = new GroupsChange<AnswerOf<'screens/groupNew/createNewGroup'>>();

  constructor(readonly owners: GroupsOwners) {
    makeAutoObservable<this, 'isStillHere'>(this, { owners: false, isStillHere: false }, { autoBind: true });
  }

  /**
   * The error belongs to the name that was sent, so the first change to the name clears it.
   */
  setNewGroupName(text: string) {
    this.newGroupName = text;
    this.errorText = '';
  }

  private async createGroup() {
    const groupName = tidyText(this.newGroupName);
    // This comes before the check for an empty name because showError() asks isStillHere, which
    // would otherwise still speak for the previous attempt.
    this.isStillHere = rememberScreen();
    if (!groupName) return this.showError(t(getErrorKey(newGroupErrorCodes.NAME_IS_EMPTY)));

    // The last function recognises the wanted group in a list by its tidied name and shapes it
    // like a successful answer, so the lines below treat both alike. With no match it gives
    // undefined.
    const answer = await this.creation.make(
      groupName,
      () => httpCall('screens/groupNew/createNewGroup', { groupName, groupDescription: '' }),
      (groups) => {
        const made = groups.find(({ name }) => tidyText(name) === groupName);
        return made && { isSuccess: true, extra: { groupId: made.group_id } };
      },
    );
    if (!answer.isSuccess) return this.showError(t(getErrorKey(answer.errorCode)));
    returnToGroups(this.owners, this.isStillHere(), answer.extra?.groupId);
  }

  private showError(text: string) {
    this.errorText = text;
    // Who has left the form sees nothing of its field.
    if (!this.isStillHere()) showToast(newsOf(this.newGroupName, text), 'error', true);
  }
}

export const [GroupNewStoreProvider, useGroupNewStore] = createStoreContext(
  (_rootStore, { owners }: { owners: GroupsOwners }) => new StoreGroupNew(owners),
);
