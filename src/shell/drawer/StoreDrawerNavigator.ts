import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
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
  private secretClickCount = 0;

  /** What some of the rows depend on. */
  private readonly account = new Load(
    'StoreDrawerNavigator-account',
    () => httpCall('screens/settings/getData'),
    (data) => {
      this.user.isEmailVerified = data.isEmailVerified ?? this.user.isEmailVerified;
      this.isShowChangeSegment = data.isShowChangeSegment;
      this.isBusinessDashboard = data.isBusinessDashboard;
      this.isShowSelfServiceDashboard = data.isShowSelfServiceDashboard;
    },
  );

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

  /** The user may have followed the verification link since, or been given a dashboard. */
  async onOpened() {
    const isToBeVerified = asksForVerification && !this.isEmailVerified;
    if (isToBeVerified || this.account.error || this.account.isOld()) await this.account.refresh();
  }

  /** Never rejects: the drawer works without its data, and the version row shows what went wrong. */
  async getScreenData() {
    await this.account.refresh();
    if (this.account.error) this.update.fail(this.account.error);
    else await this.update.refresh().catch(this.update.fail);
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
