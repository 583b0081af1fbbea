import { makeObservable, observableRef } from 'mobx';
import { makeSureLanguageIsSet } from '@/core/i18n/applyLocale';
import { getLocaleOfPhone } from '@/core/i18n/locale';
import { debugDuration, logException } from '@/core/logging/log';
import { onReconnected } from '@/core/server/connection';
import { makeSureJwtIsSet } from '@/core/server/makeSureJwtIsSet';
import { getAppStartData, setAppStartData } from '@/core/startup/appStartData';
import type { MaintenanceModeInfo } from '@/core/startup/contract';
import { getInfoFromCloudflareWorker, isMaintenanceOn, setBaseUrl } from '@/core/startup/locator';
import { restoreUserInfo } from '@/core/user/restoreUserInfo';
import { keepOpeningInvitation } from '@/features/groups/invite/joinLink';
import { isProgramStillFinished } from '@/features/home/store/getScreenData';
import { getCurrentRoute, isHomeMounted, reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import type { Unsubscribe } from '@/platform/emitter';
import { onAppResumedLogic } from '../resume';
import type { RootStore } from '../RootStore';
import { preloadFirstScreens } from '../startup/preloadFirstScreens';
import { navigateToRaceScreen } from './race';

type Phase =
  | { name: 'starting' | 'ready' }
  | { name: 'failed'; error: unknown }
  | { name: 'maintenance'; info: MaintenanceModeInfo | undefined; hasStarted: boolean };

/** Whether the server turned the home's load away, so that the maintenance route stands in the home's place. */
const isServerBusy = () => getCurrentRoute() === routes.MAINTENANCE_MODE;

const isProgramFinished = () => getCurrentRoute() === routes.BLOCK_SEGMENT;

/** Takes the app from launch to its navigators, and in and out of maintenance. */
export class AppStore {
  phase: Phase = { name: 'starting' };
  /** A first start had something to say before a language was chosen. */
  private hasStandInLocale = false;
  private stopWaitingForConnection: Unsubscribe | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeObservable(this, { phase: observableRef });
  }

  /** Finds the server, loads the start data and settles the language. After a failure it may be called again. */
  readonly start = async (): Promise<void> => {
    this.phase = { name: 'starting' };
    try {
      this.phase = await this.prepare();
      if (this.phase.name === 'ready' && !this.rootStore.userInfoStore.isUserLoggedIn) void keepOpeningInvitation();
    } catch (error) {
      logException(error, 'appStart');
      this.makeSureOfWords();
      this.phase = { name: 'failed', error };
    }
  };

  /** The app came to the foreground. A failure is logged and leaves everything as it was. */
  async resume(): Promise<void> {
    // The user may have left to turn the connection on.
    if (this.phase.name === 'failed') return this.start();
    const isAtHome = this.rootStore.userInfoStore.isUserLoggedIn && isHomeMounted();
    const isShutOut = isServerBusy() || isProgramFinished() || this.phase.name === 'maintenance';
    if (!isAtHome && !isShutOut) return;
    this.stopWaitingForConnection?.();
    const stopWaiting = onReconnected(() => this.syncLate());
    this.stopWaitingForConnection = stopWaiting;
    try {
      const { maintenanceModeInfo } = await getInfoFromCloudflareWorker();
      await this.resumeWith(maintenanceModeInfo);
      stopWaiting();
    } catch (error) {
      logException(error, 'appResume');
    }
  }

  /** The user came back before the connection, and the steps of their walk are still to be sent. A home in view sees to it. */
  private syncLate(): void {
    this.stopWaitingForConnection?.();
    if (getCurrentRoute() !== routes.HOME) void this.rootStore.screens.storeHome.mountedHome?.onResume();
  }

  private async resumeWith(info: MaintenanceModeInfo | undefined): Promise<void> {
    const { phase } = this;
    const hasStarted = phase.name === 'maintenance' ? phase.hasStarted : phase.name === 'ready';

    if (isMaintenanceOn(info)) this.phase = { name: 'maintenance', info, hasStarted };
    else if (phase.name === 'ready' && isServerBusy()) reset(routes.LOADING);
    else if (phase.name === 'ready' && isProgramFinished()) await this.returnToProgram();
    else if (phase.name === 'ready') await onAppResumedLogic(this.rootStore);
    // Fresh navigators open a fresh home, which loads everything itself.
    else if (hasStarted) this.phase = { name: 'ready' };
    else if (phase.name === 'maintenance') await this.start();
  }

  /** Its end may have been a mistake. */
  private async returnToProgram(): Promise<void> {
    const isStillFinished = await isProgramStillFinished(this.rootStore);
    if (!isStillFinished && isProgramFinished()) navigateToHomeNew();
  }

  /** Until a language is chosen, the phone's own stands in. */
  private makeSureOfWords(): void {
    const user = this.rootStore.userInfoStore;
    if (user.localeInfo) return;
    user.setLocaleInfo(getLocaleOfPhone());
    this.hasStandInLocale = true;
  }

  private async prepare(): Promise<Phase> {
    const { rootStore } = this;
    const user = rootStore.userInfoStore;
    if (this.hasStandInLocale) user.localeInfo = undefined;
    this.hasStandInLocale = false;
    // First of all: the locator, the maintenance screen and the token of an older version's user all need it.
    await restoreUserInfo(rootStore);
    await makeSureJwtIsSet();

    // Only a first start waits for the server's word on the language. The step ends in a pause, which others need not see.
    const isLanguageKnown = Boolean(user.localeInfo);
    const [phase] = await Promise.all([
      this.askServer(isLanguageKnown),
      isLanguageKnown && makeSureLanguageIsSet(rootStore),
      preloadFirstScreens(user.isUserLoggedIn),
    ]);
    return phase;
  }

  private async askServer(isLanguageKnown: boolean): Promise<Phase> {
    const { maintenanceModeInfo: info } = await setBaseUrl();
    debugDuration('calling getAppStartData');
    if (isMaintenanceOn(info)) {
      this.makeSureOfWords();
      return { name: 'maintenance', info, hasStarted: false };
    }

    const appStartData = await getAppStartData();
    debugDuration('after getAppStartData');
    setAppStartData(appStartData);
    navigateToRaceScreen(appStartData);
    if (!isLanguageKnown) await makeSureLanguageIsSet(this.rootStore, appStartData);
    return { name: 'ready' };
  }
}
