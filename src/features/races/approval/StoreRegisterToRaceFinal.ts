import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import type { RootStore } from '@/shell/RootStore';
import { showToast } from '@/ui/toast/showToast';
import { updateRaceBannerHome } from '../banner/updateRaceBannerHome';
import { registerToRaceErrorCodes } from '../contract';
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
    () => showToast(t('Halvren:Race:registerToRaceFinalScreen.error'), 'error'),
  );
  /** The refusal whose modal is open. */
  refusal: Refusal | undefined = undefined;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  closeRefusal(): void {
    this.refusal = undefined;
  }

  private async registerToRace({ raceId, selectedHeat, admissionPriceCoins, ...gift }: ApprovalParams) {
    const answer = await httpCall('screens/registerToRace', { raceId, heat: selectedHeat.type });
    if (!answer.isSuccess) {
      this.refusal = REFUSALS[answer.errorCode];
      if (!this.refusal) throw new RefusalError(answer.errorCode);
      return;
    }

    const user = this.rootStore.userInfoStore;
    user.setCoinsTotal(Math.max(0, user.coinsTotal - admissionPriceCoins));
    void updateRaceBannerHome(this.rootStore);
    const { isPreRegistrationGift, preRegistrationLimit, coupon } = gift;
    if (isPreRegistrationGift && coupon)
      navigate(routes.RACE_GIFT_DESCRIPTION, { preRegistrationLimit, coupon, raceId });
    else navigate(routes.RACE_STARTUP_INFO, { raceId });
  }
}

export const [RegisterToRaceFinalProvider, useRegisterToRaceFinalStore] = createStoreContext(
  (rootStore) => new StoreRegisterToRaceFinal(rootStore),
);
