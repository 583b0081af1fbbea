import { makeAutoObservable } from 'mobx';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { clearAllExceptNumbers } from '@/core/validation/clearAllExceptNumbers';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { doDonate } from '../doDonate';

const formatCoinsToDonate = (text: string) => String(Number(clearAllExceptNumbers(text)));

/** A gift of coins to the open fundraiser. */
export class StoreDonations {
  coinsToDonate = '';
  /** What the server took, whatever has been typed since. */
  donatedCoins = 0;
  isSuccessModalVisible = false;
  errorMessageFromServer: string | undefined = undefined;

  readonly load = new Load('getFundraiserInfo', () => httpCall('fundraising/getinfo'));

  readonly donate = new OneAtATime(
    'donate',
    () => this.send(),
    (error: unknown) => {
      sendLog({ message: 'donate error', userId: this.rootStore.userInfoStore.userId, level: LOG_LEVEL_WARN });
      showFailureToast(error, undefined, 'donations:noAnswer');
    },
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get activeFundraiser() {
    return this.load.data?.activeFundraiser;
  }

  get errorMessage() {
    if (this.errorMessageFromServer) return this.errorMessageFromServer;
    const coins = this.rootStore.userInfoStore.coinsTotal ?? 0;
    if (Number(this.coinsToDonate) <= coins) return undefined;
    return t('donations:DonationError.errorNotEnoughCoins', { formattedCoins: formatCoins(coins) });
  }

  onMount() {
    void this.load.run();
  }

  setCoinsToDonate(text: string) {
    this.coinsToDonate = formatCoinsToDonate(text);
    this.errorMessageFromServer = undefined;
  }

  closeAfterSuccessPressed() {
    this.isSuccessModalVisible = false;
    this.coinsToDonate = '';
    this.errorMessageFromServer = undefined;
    this.reload();
  }

  private reload() {
    void this.load.run();
    void this.rootStore.sharedHome.getScreenData();
    void this.rootStore.screens.storeCommunity.getScreenData();
  }

  private async send() {
    const outcome = await doDonate(this.coinsToDonate, this.activeFundraiser);
    this.errorMessageFromServer = outcome.refusal;
    if (outcome.refusal !== undefined) return;
    SoundPlayer.PlayClaps(this.rootStore.userInfoStore.isSoundOff);
    this.donatedCoins = outcome.coins;
    this.isSuccessModalVisible = true;
  }
}

export const [DonationsStoreProvider, useDonationsStore] = createStoreContext((root) => new StoreDonations(root));
