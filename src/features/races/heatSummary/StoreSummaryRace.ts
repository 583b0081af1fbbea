import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { MemberHeat, OfRace } from '../contract';

const TAG = 'getScreenData StoreSummaryRace';

export class StoreSummaryRace {
  readonly load: Load<MemberHeat> = new Load(
    TAG,
    () => httpCall('race/memberHeat/getScreenData', { raceId: this.raceId }),
    (heat) => this.celebrate(heat),
  );

  constructor(
    readonly rootStore: RootStore,
    readonly raceId: number,
  ) {}

  onMount() {
    return this.load.run();
  }

  private celebrate({ coinsTotal, isSuccessfullyFinishedRace }: MemberHeat): void {
    const user = this.rootStore.userInfoStore;
    user.setCoinsTotal(coinsTotal);
    if (isSuccessfullyFinishedRace) SoundPlayer.PlayLongClaps(user.isSoundOff);
  }
}

export const [MemberSummaryHeatProvider, useMemberSummaryStore] = createStoreContext(
  (rootStore, { raceId }: OfRace) => new StoreSummaryRace(rootStore, raceId),
);
