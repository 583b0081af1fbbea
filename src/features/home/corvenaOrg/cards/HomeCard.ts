import { makeAutoObservable } from 'mobx';
import { isToday } from '@/core/format/dates';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { Load } from '@/core/state/Load';
import type { HomeCorvenaOrgData } from '../contract';
import type { CardData } from './contract';

/** One card of the slider, until the next load of the home replaces it. */
export class HomeCard {
  readonly createdAt = Date.now();
  readonly load = new Load(
    'getSelectedCardData',
    () => httpCall('screens/homeCorvenaOrg/getDataHomeCard', { cardId: this.cardId }).then(extraOf),
    (data) => {
      this.data = data;
      this.isDue = false;
    },
  );

  constructor(
    readonly cardId: number,
    public data: CardData | undefined,
    /** What the last load of the home has brought is shown until the new data has come. */
    private isDue = !data,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Fetches the data, unless it is here or on its way. Never rejects. */
  async getSelectedCardData(): Promise<void> {
    if (this.isDue && !this.load.isFetching) await this.load.run();
  }
}

/** The cards in their order. Only the first comes with its data. */
export function createHomeCardsDataArr(
  {
    totalHomeCardsCount = 0,
    segmentCardsToBeShown,
    firstHomeCardData,
  }: Pick<HomeCorvenaOrgData, 'totalHomeCardsCount' | 'segmentCardsToBeShown' | 'firstHomeCardData'>,
  last: HomeCard[] = [],
): HomeCard[] {
  const firstData = firstHomeCardData?.isSuccess ? firstHomeCardData.extra : undefined;
  return (segmentCardsToBeShown ?? []).slice(0, totalHomeCardsCount).map(({ cardId }, index) => {
    if (index === 0) return new HomeCard(cardId, firstData);
    // Yesterday's data speaks of another today, and a card that has failed must say so.
    const isKept = ({ createdAt, load }: HomeCard) => isToday(createdAt) && load.status !== 'failed';
    const lastCard = last.find((card) => isSameId(card.cardId, cardId) && isKept(card));
    return new HomeCard(cardId, lastCard?.data, true);
  });
}
