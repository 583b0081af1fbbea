/*
 * Keeps the menu's open flag and the load of its items, and offers them to the button and the
 * modal through a context. Opening sets the flag at once, refreshes outdated data and waits for
 * the load. Choosing an item navigates, closes the menu and reports the choice.
 */
import { makeAutoObservable } from 'mobx';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { navigateToServerRoute } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { RootStore } from '../RootStore';
import type { MenuItem } from './contract';

/** The grid of features that the organisation offers from the tab bar. */
class StoreMenuCorvenaOrg {
  isOpenMenu = false;
  /**
   * The latest refresh, kept so that `open` can wait for one that began before the press.
   */
  private loading: Promise<unknown> | undefined = undefined;
  readonly load = new Load('getMenuFeatures CorvenaOrg', () =>
    httpCall('screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg').then(extraOf),
  );

  constructor(readonly rootStore: RootStore) {
    // Binding lets components pass methods such as `store.open` and `store.close` as bare
    // handlers.
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get featuresMenu() {
    return this.load.data?.featuresMenu ?? [];
  }

  onMount() {
    this.getMenuFeatures();
  }

  getMenuFeatures() {
    this.loading = this.load.refresh();
  }

  /** A menu that is still loading does not appear over another screen. */
  async open() {
    // Has to be taken before the wait, so that the check afterwards compares with the screen where
    // the press happened.
    const isStillHere = rememberScreen();
    this.isOpenMenu = true;
    if (this.load.isOutdated()) this.getMenuFeatures();
    await this.loading;
    if (!isStillHere()) this.close();
  }

  close() {
    this.isOpenMenu = false;
  }

  choose({ navigateTo, param }: MenuItem) {
    const { userId, segmentId } = this.rootStore.userInfoStore;
    navigateToServerRoute(navigateTo, param);
    this.close();
    sendAnalyticsEvent(`CORVENA_ORG_bottom_bar_menu_modal_${navigateTo}`, { userId, segmentId });
  }
}

export const [FeaturesMenuCorvenaOrgStoreProvider, useFeaturesMenuCorvenaOrgStore] = createStoreContext(
  (rootStore) => new StoreMenuCorvenaOrg(rootStore),
);
