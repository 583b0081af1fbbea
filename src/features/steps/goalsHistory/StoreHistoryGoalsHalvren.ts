import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { MonthRecord } from './contract';

/** How often the user met the daily goal, this month and in the months before. */
export class StoreHistoryGoalsHalvren {
  readonly load = new Load(
    'StoreHistoryGoalsHalvren-getScreenData',
    async () => (await httpCall('screens/historyHalvren/getSixMonthsStepsHistory')).extra ?? [],
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** The share of this month's days at the goal, in whole percent. */
  get percentage(): number {
    const { numDaysMetStepsGoalInCurrentMonth = 0, numDaysInCurrentMonth } = this.rootStore.sharedHome;
    return numDaysInCurrentMonth ? Math.round((100 * numDaysMetStepsGoalInCurrentMonth) / numDaysInCurrentMonth) : 0;
  }

  /** This month's days at the goal: until they load, as many as the home last knew. */
  get numDays(): number | undefined {
    return this.load.data?.[0]?.numDaysMetStepsGoal ?? this.rootStore.sharedHome.numDaysMetStepsGoalInCurrentMonth;
  }

  get coinsEarned(): number {
    return Math.max(0, (this.numDays ?? 0) * (this.rootStore.sharedHome.coinsPerDay ?? 0));
  }

  /** The months on show, from the current one back; the oldest of the answer is left out. */
  get months(): MonthRecord[] {
    return this.load.data?.slice(0, -1) ?? [];
  }

  onMount() {
    return this.load.run();
  }
}

export const [HistoryGoalsHalvrenProvider, useHistoryGoalsHalvrenStore] = createStoreContext(
  (rootStore) => new StoreHistoryGoalsHalvren(rootStore),
);
