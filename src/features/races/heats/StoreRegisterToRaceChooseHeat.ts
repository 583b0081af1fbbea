/*
 * Keeps the heat that a runner has picked on the way to registering. The loaded screen data is the
 * source of the heats: `chooseHeat` turns a pressed index into a type, and the getters look that
 * type up in whatever the latest load brought. `onPressContinue` then either hands the heat and
 * the race's data to the final screen or raises the modal flag, which `hideModal` lowers.
 */
import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Heat } from '../contract';

export class StoreRegisterToRaceChooseHeat {
  readonly load = new Load('StoreRegisterToRaceChooseHeat-getScreenData', () =>
    httpCall('screens/registerToRaceChooseHeat/getScreenData'),
  );
  /** By its type, as a refresh may bring other heats. */
  private chosenType: string | undefined = undefined;
  isChooseHeatModalVisible = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get heats(): Heat[] {
    return this.load.data?.heats ?? [];
  }

  get selectedHeat(): Heat | undefined {
    return this.heats.find(({ type }) => type === this.chosenType);
  }

  get activeIndex(): number | undefined {
    // A found heat is an object and so truthy, which lets index 0 through as 0; undefined means
    // that nothing is chosen.
    return this.selectedHeat && this.heats.indexOf(this.selectedHeat);
  }

  onMount() {
    void this.load.run();
  }

  chooseHeat(index: number): void {
    // An index outside the heats clears the choice.
    this.chosenType = this.heats[index]?.type;
  }

  hideModal(): void {
    this.isChooseHeatModalVisible = false;
  }

  onPressContinue(): void {
    // Sent before the check, so a press without a chosen heat counts too.
    sendAnalyticsEvent(analyticsEvents.USER_CHOSE_HEAT_CONTINUE_BUTTON_CLICK);
    const { selectedHeat } = this;
    if (!selectedHeat || !this.load.data) {
      this.isChooseHeatModalVisible = true;
      return;
    }
    const { raceId, admissionPriceCoins, preRegistrationLimit, coupon, isPreRegistrationGift } = this.load.data;
    navigate(routes.REGISTER_TO_RACE_FINAL, {
      selectedHeat,
      raceId,
      admissionPriceCoins,
      preRegistrationLimit,
      coupon,
      isPreRegistrationGift,
    });
  }
}

export const [RegisterToRaceChooseHeatProvider, useRegisterToRaceChooseHeatStore] = createStoreContext(
  () => new StoreRegisterToRaceChooseHeat(),
);
