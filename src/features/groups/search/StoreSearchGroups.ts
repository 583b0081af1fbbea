import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import type { ServerResult } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { findFailureText } from '@/core/toast/showFailureToast';
import { showToast, type ToastKind } from '@/core/toast/showToast';
import { tidyText } from '@/core/validation/tidyText';
import { replace } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { type GroupSearchResult, joinGroupErrorCodes } from '../contract';
import { GroupsChange } from '../GroupsChange';
import { type GroupsOwners, returnToGroups } from '../GroupsOwner';
import { getJoinErrorKey } from '../joinErrors';

const JOINED: ServerResult = { isSuccess: true, extra: undefined };

/** Finds groups by name, and joins one with its password. */
export class StoreSearchGroups {
  textSearch = '';
  /** The group whose join modal is open. */
  selectedGroup: GroupSearchResult | undefined = undefined;
  passwordInput = '';
  errorText = '';

  readonly search = new Load('getDataSearchGroup', (searchText: string) =>
    httpCall('screens/searchGroups/getData', { searchText, lastGroupId: null }),
  );

  readonly join = new OneAtATime(
    'joinGroup',
    () => this.joinGroup(),
    (error) => {
      // Only this screen finds out about a group that has let the user in without an answer.
      const lostText = this.isStillHere() ? 'Common:failed.noAnswer' : 'Common:failed.maybeDone';
      this.showError(findFailureText(error, lostText) ?? t(getJoinErrorKey()));
    },
  );

  private readonly joining = new GroupsChange<ServerResult>();
  /** The group that was last asked to let the user in. */
  private joinedGroup: GroupSearchResult | undefined = undefined;
  private isStillHere = () => true;

  constructor(readonly owners: GroupsOwners) {
    makeAutoObservable<this, 'joinedGroup' | 'isStillHere'>(
      this,
      { owners: false, selectedGroup: observableRef, joinedGroup: false, isStillHere: false },
      { autoBind: true },
    );
  }

  get groupsList(): GroupSearchResult[] {
    return (this.textSearch && this.search.data) || [];
  }

  async setTextSearch(text: string) {
    this.textSearch = text;
    if (text) await this.search.run(tidyText(text));
    else this.search.cancel();
  }

  /** The user's own group needs no password, and is shown at once. */
  setSelectedGroup(group: GroupSearchResult) {
    const { groupId } = group;
    const { storeGroups, storeGroupsMerova } = this.owners;
    const { userGroups = [] } = storeGroups ?? storeGroupsMerova ?? {};
    if (!userGroups.some(({ group_id }) => isSameId(group_id, groupId))) this.selectedGroup = group;
    else if (storeGroupsMerova) replace(routes.GROUP_LEADER_BOARD_MEROVA, { groupId });
    else returnToGroups(this.owners, true, groupId);
  }

  setPasswordInput(text: string) {
    this.passwordInput = text;
    this.errorText = '';
  }

  dismissModal() {
    this.selectedGroup = undefined;
    this.passwordInput = '';
    this.errorText = '';
  }

  private async joinGroup() {
    const { selectedGroup: group } = this;
    const password = tidyText(this.passwordInput);
    if (!group) return;
    this.joinedGroup = group;
    this.isStillHere = rememberScreen();
    if (!password) return this.showError(t(getJoinErrorKey(joinGroupErrorCodes.PASSWORD_EMPTY)));

    const { groupId } = group;
    const answer = await this.joining.make(
      groupId,
      () => httpCall('screens/searchGroups/joinGroup', { groupId, password }),
      (groups) => (groups.some(({ group_id }) => isSameId(group_id, groupId)) ? JOINED : undefined),
    );
    if (answer.isSuccess) {
      const { isAwaited } = this;
      const isShown = isAwaited && this.isStillHere();
      if (isAwaited) this.dismissModal();
      // Who has cancelled meanwhile is in the group all the same.
      if (!isShown) this.tell(t('Groups:invitation.joined'), 'success');
      returnToGroups(this.owners, isShown, groupId);
    } else {
      this.showError(t(getJoinErrorKey(answer.errorCode)));
    }
  }

  /** Whether the group's modal is open: still, or again. */
  private get isAwaited(): boolean {
    return isSameId(this.selectedGroup?.groupId, this.joinedGroup?.groupId);
  }

  /** In the modal, or in a toast if that is closed. */
  private showError(text: string) {
    if (this.isAwaited) this.errorText = text;
    if (!this.isAwaited || !this.isStillHere()) this.tell(text, 'error');
  }

  /** With the group's name, as the modal of another may be open by now. */
  private tell(news: string, kind: ToastKind) {
    showToast(newsOf(this.joinedGroup?.name, news), kind, true);
  }
}

export const [SearchGroupsStoreProvider, useSearchGroupsStore] = createStoreContext(
  (_rootStore, { owners }: { owners: GroupsOwners }) => new StoreSearchGroups(owners),
);
