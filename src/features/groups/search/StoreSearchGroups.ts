import { makeAutoObservable, observableRef } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { tidyText } from '@/core/validation/tidyText';
import { rememberScreen } from '@/navigation/rememberScreen';
import { type GroupSearchResult, joinGroupErrorCodes } from '../contract';
import { type GroupsOwners, returnToGroups } from '../GroupsOwner';

const ERROR_TEXTS: Record<number, TextKey> = {
  [joinGroupErrorCodes.GROUP_DOESNT_EXIST]: 'Groups:searchGroup.ModalJoinGroupBody.GROUP_DOESNT_EXIST',
  [joinGroupErrorCodes.INCORRECT_PASSWORD]: 'Groups:searchGroup.ModalJoinGroupBody.INCORRECT_PASSWORD',
  [joinGroupErrorCodes.JOIN_GROUP_IS_NOT_ALLOWED]: 'Groups:searchGroup.ModalJoinGroupBody.JOIN_GROUP_IS_NOT_ALLOWED',
  [joinGroupErrorCodes.PASSWORD_EMPTY]: 'Groups:searchGroup.ModalJoinGroupBody.PASSWORD_EMPTY',
};

const getErrorTextByCode = (code = 0) => t(ERROR_TEXTS[code] ?? 'Groups:searchGroup.ModalJoinGroupBody.default');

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
    () => this.showError(),
  );

  constructor(readonly owners: GroupsOwners) {
    makeAutoObservable(this, { owners: false, selectedGroup: observableRef }, { autoBind: true });
  }

  get groupsList(): GroupSearchResult[] {
    return (this.textSearch && this.search.data) || [];
  }

  async setTextSearch(text: string) {
    this.textSearch = text;
    if (text) await this.search.run(tidyText(text));
    else this.search.cancel();
  }

  setSelectedGroup(group: GroupSearchResult) {
    this.selectedGroup = group;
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
    if (!password) return this.showError(joinGroupErrorCodes.PASSWORD_EMPTY);

    const { groupId } = group;
    const isStillHere = rememberScreen();
    const answer = await httpCall('screens/searchGroups/joinGroup', { groupId, password });
    // The user may have put the modal away, and opened another group's.
    const isAwaited = this.selectedGroup === group;
    if (answer.isSuccess) {
      if (isAwaited) this.dismissModal();
      returnToGroups(this.owners, isAwaited && isStillHere(), groupId);
    } else if (isAwaited) {
      this.showError(answer.errorCode);
    }
  }

  private showError(code?: number) {
    if (this.selectedGroup) this.errorText = getErrorTextByCode(code);
  }
}

export const [SearchGroupsStoreProvider, useSearchGroupsStore] = createStoreContext(
  (_rootStore, { owners }: { owners: GroupsOwners }) => new StoreSearchGroups(owners),
);
