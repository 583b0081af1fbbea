import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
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

export class StoreGroupNew {
  newGroupName = '';
  errorText = '';

  readonly create = new OneAtATime(
    'createGroup',
    () => this.createGroup(),
    (error) => {
      this.errorText = findFailureText(error, 'Common:failed.noAnswer') ?? t('newGroup:newGroup.errorText.default');
    },
  );

  private readonly creation = new GroupsChange<AnswerOf<'screens/groupNew/createNewGroup'>>();

  constructor(readonly owners: GroupsOwners) {
    makeAutoObservable(this, { owners: false }, { autoBind: true });
  }

  setNewGroupName(text: string) {
    this.newGroupName = text;
    this.errorText = '';
  }

  private async createGroup() {
    const groupName = tidyText(this.newGroupName);
    if (!groupName) return this.showError(newGroupErrorCodes.NAME_IS_EMPTY);

    const isStillHere = rememberScreen();
    const answer = await this.creation.make(
      groupName,
      () => httpCall('screens/groupNew/createNewGroup', { groupName, groupDescription: '' }),
      (groups) => {
        const made = groups.find(({ name }) => tidyText(name) === groupName);
        return made && { isSuccess: true, extra: { groupId: made.group_id } };
      },
    );
    if (!answer.isSuccess) return this.showError(answer.errorCode);
    returnToGroups(this.owners, isStillHere(), answer.extra?.groupId);
  }

  private showError(code = 0) {
    this.errorText = t(ERROR_TEXTS[code] ?? 'newGroup:newGroup.errorText.default');
  }
}

export const [GroupNewStoreProvider, useGroupNewStore] = createStoreContext(
  (_rootStore, { owners }: { owners: GroupsOwners }) => new StoreGroupNew(owners),
);
