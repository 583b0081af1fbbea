/*
 * Loads the result of the user's heat, then updates the coin balance and plays applause if the
 * heat succeeded.
 */
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { takeBalance } from '@/core/user/refreshBalance';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { MemberHeat, OfRace } from '../contract';
import { withOutcome } from '../withOutcome';

const TAG = 'getScreenData StoreSummaryRace';

export class StoreSummaryRace {
  /**
   * The race id is read when the request runs, not when this field is set up. withOutcome comes
   * before celebrate, which relies on the flag that it fills in.
   */
  readonly load: Load<MemberHeat> = new Load(
    TAG,
    () => httpCall('race/memberHeat/getScreenData', { raceId: this.raceId }).then(withOutcome),
    (heat) => this.celebrate(heat),
  );

  constructor(
    readonly rootStore: RootStore,
    readonly raceId: number,
  ) {}

  onMount() {
    return this.load.run();
  }

  private celebrate({ coinsReward, coinsTotal, isSuccessfullyFinishedRace }: MemberHeat): void {
    // The last argument tells whether there was a reward; one of 0 counts as none.
    takeBalance(this.rootStore, coinsTotal, Boolean(coinsReward));
    if (isSuccessfullyFinishedRace) SoundPlayer.PlayLongClaps(this.rootStore.userInfoStore.isSoundOff);
  }
}

export const [MemberSummaryHeatProvider, useMemberSummaryStore] = createStoreContext(
  (rootStore, { raceId }: OfRace) => new StoreSummaryRace(rootStore, raceId),
);
