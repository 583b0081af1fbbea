import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { persistQuietly } from '@/core/user/persist';
import { refreshBalance } from '@/core/user/refreshBalance';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { updateRaceBannerHome } from '../banner/updateRaceBannerHome';
import { registerToRaceErrorCodes } from '../contract';
import { getStatusView } from '../raceStatuses';
import type { ApprovalParams } from '../screens';

type Refusal = 'notEnoughCoins' | 'notEntitled';

const REFUSALS: Partial<Record<number, Refusal>> = {
  [registerToRaceErrorCodes.NOT_ENOUGH_COINS_TO_REGISTER]: 'notEnoughCoins',
  [registerToRaceErrorCodes.NOT_ENTITLED_BY_SEGMENT]: 'notEntitled',
};

export class StoreRegisterToRaceFinal {
  readonly approve = new OneAtATime(
    'StoreRegisterToRaceFinal-approve',
    (params: ApprovalParams) => stayHere(() => this.registerToRace(params)),
    (error) => showFailureToast(error, 'Halvren:Race:registerToRaceFinalScreen.error'),
  );
  /** The refusal whose modal is open. */
  refusal: Refusal | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  closeRefusal(): void {
    this.refusal = undefined;
  }

  /** An answer can get lost when the fee is already paid, and the next try is then refused. */
  private async isRegistered(): Promise<boolean> {
    await updateRaceBannerHome(this.rootStore);
    return getStatusView(this.rootStore.sharedHome.race?.status).nextStep === 'start';
  }

  private refuse(error: unknown): void {
    this.refusal = error instanceof RefusalError ? REFUSALS[Number(error.errorCode)] : undefined;
    if (!this.refusal) throw error;
  }

  private async registerToRace({ raceId, selectedHeat, ...offer }: ApprovalParams) {
    const { userInfoStore } = this.rootStore;
    const { isPreRegistrationGift, preRegistrationLimit, coupon } = offer;
    const gift = isPreRegistrationGift && coupon ? { raceId, preRegistrationLimit, coupon } : undefined;
    // Kept before the answer, which can get lost.
    userInfoStore.raceGift = gift;
    void persistQuietly(userInfoStore);
    try {
      const answer = await httpCall('screens/registerToRace', { raceId, heat: selectedHeat.type });
      if (!answer.isSuccess) throw new RefusalError(answer.errorCode);
      void updateRaceBannerHome(this.rootStore);
    } catch (error) {
      if (!(await this.isRegistered())) return this.refuse(error);
    }

    void refreshBalance(this.rootStore);
    if (gift) navigate(routes.RACE_GIFT_DESCRIPTION, gift);
    else navigate(routes.RACE_STARTUP_INFO, { raceId });
  }
}

export const [RegisterToRaceFinalProvider, useRegisterToRaceFinalStore] = createStoreContext(
  (rootStore) => new StoreRegisterToRaceFinal(rootStore),
);
