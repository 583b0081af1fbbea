import { makeAutoObservable } from 'mobx';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { logout } from '@/core/user/logout';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { byEdition } from '@/editions/byEdition';
import { EmailVerification } from '@/features/profile/verifyEmail/EmailVerification';
import type { DrawerData } from './contract';
import { showDiagnostics } from './version/diagnostics';
import { ScriptUpdateState } from './version/ScriptUpdateState';

const TAPS_FOR_DIAGNOSTICS = 4;

/** In the editions with a drawer of their own the home brings it, at every return to the app. */
const asksForVerification = byEdition({ default: true, MEROVA: false, TUSLAN: false, CORVENA_ORG: false });

/** The state of the side drawer, in every edition. */
export class StoreDrawerNavigator implements DrawerData {
  isModalLogoutOpen = false;
  isShowChangeSegment = false;
  isBusinessDashboard = false;
  isShowSelfServiceDashboard = false;
  /** Then some of the rows are missing. */
  private hasFailed = false;
  private secretClickCount = 0;

  readonly update = new ScriptUpdateState();
  readonly verification = new EmailVerification();
  readonly logout = new OneAtATime('StoreDrawerNavigator-logout', () => logout({ isNotifyServer: true }));

  constructor(readonly user: UserInfoStore) {
    makeAutoObservable(this, { user: false }, { autoBind: true });
  }

  get isEmailVerified(): boolean {
    return this.user.isEmailVerified;
  }

  onMount() {
    void this.getScreenData();
  }

  setIsModalLogoutOpen(isOpen: boolean) {
    this.isModalLogoutOpen = isOpen;
  }

  /** The user may have followed the verification link since, or the phone may have its connection back. */
  async onOpened() {
    if (!this.hasFailed && (!asksForVerification || this.isEmailVerified)) return;
    await this.getAccount().catch((error: unknown) => logException(error, 'StoreDrawerNavigator-onOpened'));
  }

  /** Never rejects: the drawer works without its data, and the version row shows what went wrong. */
  async getScreenData() {
    try {
      await this.getAccount();
      await this.update.refresh();
    } catch (error) {
      this.hasFailed = true;
      this.update.fail(error);
    }
  }

  private async getAccount() {
    const data = await getRootStore().changes.ask(() => httpCall('screens/settings/getData'));
    this.user.isEmailVerified = data.isEmailVerified ?? this.user.isEmailVerified;
    this.isShowChangeSegment = data.isShowChangeSegment;
    this.isBusinessDashboard = data.isBusinessDashboard;
    this.isShowSelfServiceDashboard = data.isShowSelfServiceDashboard;
    this.hasFailed = false;
  }

  /** A tap on the version row. */
  async secretClickCountClicked() {
    void this.getScreenData();
    this.secretClickCount = (this.secretClickCount + 1) % TAPS_FOR_DIAGNOSTICS;
    if (this.secretClickCount === 0) await showDiagnostics(this.update, this.user);
  }
}

export const [StoreDrawerNavigatorProvider, useStoreDrawerNavigator] = createStoreContext(
  (rootStore) => new StoreDrawerNavigator(rootStore.userInfoStore),
);
