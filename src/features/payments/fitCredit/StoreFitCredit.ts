import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { openWebLink } from '@/core/links/openLink';
import { httpCall } from '@/core/server/httpCall';
import { whyFailed } from '@/core/server/whyFailed';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import { appState } from '@/platform/appState';
import type { RootStore } from '@/shell/RootStore';
import { isPaymentPage } from '../paymentPage';
import { loadFitBalanceErrors, type LoadRefusal } from './contract';

type FitCreditModal = 'alreadyHaveCredit' | 'noCredit' | 'loadLevels' | 'failedLoad' | 'notEligible';

/** The browser's page tells the app nothing, so each return asks for the credit until it is there. */
function refreshOnReturns(rootStore: RootStore): void {
  const stop = appState.subscribe(async (state) => {
    if (state !== 'active') return;
    await refreshBalance(rootStore);
    if (rootStore.userInfoStore.fitCreditTotal) stop();
  });
}

/** The ladder of fit-credit loads, and the start of the next one. */
export class StoreFitCredit {
  modal: FitCreditModal | undefined = undefined;
  /** Why the last load was refused. It outlasts the modal, whose text must not change while it fades. */
  failure: LoadRefusal & { errorCode?: string } = {};

  readonly load = new Load('getScreenData fitCredit', () => httpCall('screens/fitCredit/getData'));

  readonly start = new OneAtATime(
    'tryOpenLoadFitCredit',
    () => stayHere(() => this.tryOpenLoadFitCredit()),
    (error) => (whyFailed(error) === 'ourFault' ? this.showFailure({}) : showFailureToast(error)),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** A level without its amounts cannot be told. */
  get allLoadLevels() {
    return (this.load.data?.allLoadLevels ?? []).filter(({ userSum, givenCredit }) => userSum && givenCredit);
  }

  get isHaveMoreLoadLevelsToGo() {
    return Boolean(this.load.data?.nextAvailableLoad);
  }

  /** The next level, or the last one when all are loaded. */
  get offeredLevel() {
    return this.load.data?.nextAvailableLoad ?? this.allLoadLevels.at(-1);
  }

  onMount() {
    void this.load.run();
  }

  showModal(modal: FitCreditModal) {
    this.modal = modal;
  }

  closeModal() {
    this.modal = undefined;
  }

  async onPressPurchase() {
    sendAnalyticsEvent(analyticsEvents.FIT_CREDIT_PAYMENT_OK_PRESSED);
    if (this.rootStore.userInfoStore.fitCreditTotal) this.showModal('alreadyHaveCredit');
    else await this.start.run();
  }

  private async tryOpenLoadFitCredit() {
    const answer = await httpCall('screens/fitCredit/startLoadFitCreditProcess');
    if (!answer.isSuccess) {
      const { errorCode, extra } = answer;
      if (errorCode === loadFitBalanceErrors.NOT_TUSLAN_USER) return this.showModal('notEligible');
      return this.showFailure({ ...extra, errorCode });
    }
    const url = answer.extra?.url;
    if (!isPaymentPage(url)) throw new Error('The server named no secure payment page.');
    if (!closeScreen(routes.FIT_CREDIT)) return;
    void openWebLink(url);
    refreshOnReturns(this.rootStore);
  }

  private showFailure(failure: StoreFitCredit['failure']) {
    this.failure = failure;
    this.showModal('failedLoad');
  }
}

export const [FitCreditStoreProvider, useFitCreditStore] = createStoreContext((root) => new StoreFitCredit(root));
