/*
 * Loads the race description and sends the user home when the answer says that the race is not
 * active.
 */
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { backToHome } from '../banner/updateRaceBannerHome';

export class StoreRegisterToRaceDescription {
  /**
   * Going home this way also asks for the banner data anew.
   */
  readonly load = new Load(
    'StoreRegisterToRaceDescription-getScreenData',
    () => httpCall('screens/registerToRaceDescription/getScreenData'),
    ({ raceIsNotActive }) => raceIsNotActive && backToHome(),
  );

  onMount() {
    void this.load.run();
  }
}

export const [RegisterToRaceDescriptionProvider, useRegisterToRaceDescriptionStore] = createStoreContext(
  () => new StoreRegisterToRaceDescription(),
);
