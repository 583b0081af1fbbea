import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { Load } from '@/core/state/Load';
import type { HomeCorvenaOrgData } from '../contract';
import type { CardData } from './contract';

/** One card of the slider, until the next load of the home replaces it. */
export class HomeCard {
  readonly load = new Load(
    'getSelectedCardData',
    () => httpCall('screens/homeCorvenaOrg/getDataHomeCard', { cardId: this.cardId }).then(extraOf),
    (data) => {
      this.data = data;
    },
  );

  constructor(
    readonly cardId: number,
    public data: CardData | undefined,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Fetches the data, unless it is here or on its way. Never rejects. */
  async getSelectedCardData(): Promise<void> {
    if (!this.data && !this.load.isFetching) await this.load.run();
  }
}

/** The cards in their order. Only the first comes with its data. */
export function createHomeCardsDataArr({
  totalHomeCardsCount = 0,
  segmentCardsToBeShown,
  firstHomeCardData,
}: Pick<HomeCorvenaOrgData, 'totalHomeCardsCount' | 'segmentCardsToBeShown' | 'firstHomeCardData'>): HomeCard[] {
  const firstData = firstHomeCardData?.isSuccess ? firstHomeCardData.extra : undefined;
  return (segmentCardsToBeShown ?? [])
    .slice(0, totalHomeCardsCount)
    .map(({ cardId }, index) => new HomeCard(cardId, index === 0 ? firstData : undefined));
}
