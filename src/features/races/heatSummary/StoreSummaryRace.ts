import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { httpRequest } from '@/core/server/httpRequest';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { settings } from '@/platform/settings';
import type { RootStore } from '@/shell/RootStore';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { MemberHeat, OfRace } from '../contract';

const TAG = 'getScreenData StoreSummaryRace';

/** Files of the content server. */
const animationLinks = {
  CONFETTI: 'corvena_org/animations/homeCards/competition_card_confettis.json',
  STARS: 'halvren/race/starsAnimation.json',
};

/** Nothing when the download fails: the outcome matters more than its decoration. */
async function getAnimation(path: string): Promise<object | undefined> {
  try {
    const file = await httpRequest<unknown>({ url: `${settings.CONTENT_URL ?? ''}${path}`, method: 'GET' });
    return typeof file === 'object' && file !== null ? file : undefined;
  } catch (error) {
    logException(error, TAG);
    return undefined;
  }
}

export class StoreSummaryRace {
  readonly load: Load<MemberHeat> = new Load(
    TAG,
    () => httpCall('race/memberHeat/getScreenData', { raceId: this.raceId }),
    (heat) => this.celebrate(heat),
  );
  readonly animations = new Load(TAG, async () => {
    const [confettis, stars] = await Promise.all([animationLinks.CONFETTI, animationLinks.STARS].map(getAnimation));
    return { confettis, stars };
  });

  constructor(
    readonly rootStore: RootStore,
    readonly raceId: number,
  ) {}

  async onMount() {
    await Promise.all([this.load.run(), this.animations.run()]);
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
