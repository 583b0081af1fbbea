import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { isFoundIn } from '@/core/validation/tidyText';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import type { GroupOption, OrganizationGroups } from '../contract';
import { moveToOrganization } from '../moveToOrganization';

type Props = ScreenProps<'ORGANIZATION_SELECT_GROUP'>;

/** The choice of one group on each level of an organisation; each level offers the children of the one above. */
export class StoreOrganizationSelectGroup {
  /** The groups chosen so far, from the top level down. */
  path: GroupOption[] = [];
  currentOpenedLevel = 0;
  searchText = '';
  errorText: string | undefined = undefined;
  isSearchOptionModalVisible = false;
  isPopupVisible = false;

  readonly load = new Load(' organizationSelectGroup getScreenData', async () => {
    const { segmentId } = this.params.orgLoginInfo;
    const { options, groups } = await httpCall('screens/organizationSelectGroup/getScreenData', { segmentId });
    return { labels: options?.levelLabels ?? [], groups };
  });

  /** After a failure the modal stays, for another try. */
  readonly confirm = new OneAtATime('chooseGroupsAndContinue', () => this.chooseGroupsAndContinue());

  constructor(readonly params: Props['params']) {
    makeAutoObservable(this, { params: false, path: observableRef }, { autoBind: true });
  }

  get labels(): string[] {
    return this.load.data?.labels ?? [];
  }

  get selectedGroups(): OrganizationGroups {
    return Object.fromEntries(this.path.map(({ name, groupId }, level) => [level, { name, groupId }]));
  }

  get matchingOptions(): GroupOption[] {
    const options = this.optionsOf(this.currentOpenedLevel) ?? [];
    return options.filter(({ name }) => name !== undefined && isFoundIn(String(name), this.searchText));
  }

  onMount() {
    return this.load.run();
  }

  /** Nothing until the level above has its choice. */
  optionsOf(level: number): GroupOption[] | undefined {
    return level === 0 ? this.load.data?.groups : this.path[level - 1]?.children;
  }

  openLevel(level: number) {
    if (!this.optionsOf(level)) return;
    this.currentOpenedLevel = level;
    this.isSearchOptionModalVisible = true;
    this.errorText = undefined;
  }

  setSearchText(text: string) {
    this.searchText = text;
  }

  chooseOption(option: GroupOption) {
    this.path = [...this.path.slice(0, this.currentOpenedLevel), option];
    this.closeSearchModal();
  }

  /** Keeps the search text for the next opening. */
  hideSearchModal() {
    this.isSearchOptionModalVisible = false;
  }

  closeSearchModal() {
    this.hideSearchModal();
    this.searchText = '';
    this.errorText = undefined;
  }

  onPressContinue() {
    this.isPopupVisible = this.validateAllGroupsChosen();
    this.errorText = this.isPopupVisible ? undefined : t('OrganizationSelectGroup.errorText');
  }

  closePopup() {
    this.isPopupVisible = false;
  }

  private validateAllGroupsChosen(): boolean {
    return this.load.status === 'ready' && this.path.length === this.labels.length;
  }

  private async chooseGroupsAndContinue() {
    if (!this.validateAllGroupsChosen()) return this.onPressContinue();
    const { orgLoginInfo, isNewUser } = this.params;
    const { organizationCode, segment } = orgLoginInfo;
    const organizationGroups = this.selectedGroups;

    if (isNewUser) {
      const shouldConfirmPassInfoOrg = segment?.segmentFeatures?.shouldConfirmPassInfoOrg;
      navigate(routes.REGISTER_OPTIONS, {
        orgLoginInfo: { ...orgLoginInfo, shouldConfirmPassInfoOrg, organizationGroups },
        isNewUser,
      });
    } else {
      await moveToOrganization({ organizationCode, uniqueId: device.getUniqueId(), organizationGroups });
    }
    this.closePopup();
  }
}

export const [OrganizationSelectGroupStoreProvider, useOrganizationSelectGroupStore] = createStoreContext(
  (_rootStore, { params }: Props) => new StoreOrganizationSelectGroup(params),
);
