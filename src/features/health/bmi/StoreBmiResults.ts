import { makeAutoObservable, runInAction } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraWithoutSuccess } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';
import type { BmiPeriod } from './contract';

export const periodTypes = [
  { id: 'LAST_THREE_MONTHS', label: 'BmiResults:periodsButtonGroup.lastQuater.text' },
  { id: 'LAST_YEAR', label: 'BmiResults:periodsButtonGroup.lastYear.text' },
  { id: 'ALL_PERIOD', label: 'BmiResults:periodsButtonGroup.all.text' },
] as const;

/** A period's weeks, oldest first. One without its date or its figure is left out. */
async function getChartPoints(period: BmiPeriod) {
  const { bmiHistory } = extraWithoutSuccess(await httpCall('screens/bmiResults/getScreenData', { period }));
  return bmiHistory
    .map(({ week, bmi }) => ({ week, bmi: Number.parseFloat(String(bmi)) }))
    .filter(({ week, bmi }) => Date.parse(week) && bmi)
    .sort((first, second) => Date.parse(first.week) - Date.parse(second.week));
}

/** The BMI history of the chosen period. */
export class StoreBmiResults {
  currentPeriodType: BmiPeriod = 'LAST_THREE_MONTHS';
  /** Once true it stays so, or a period without a line would leave no way to another. */
  private hasDrawnLine = false;

  readonly load = new Load(
    'StoreBmiResults-getChartData',
    async (period: BmiPeriod) => {
      const points = await getChartPoints(period);
      if (this.hasDrawnLine || points.length >= 2) return points;
      // Whoever measures seldom has a line only over a longer time, and without one no buttons lead there.
      runInAction(() => (this.currentPeriodType = 'ALL_PERIOD'));
      return getChartPoints('ALL_PERIOD');
    },
    (points) => {
      this.hasDrawnLine ||= points.length >= 2;
    },
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  get hasPeriodButtons(): boolean {
    return this.hasDrawnLine && !this.rootStore.userInfoStore.segment?.segmentFeatures?.isHideBMIPeriodButtons;
  }

  /** The last period's weeks, until the next one's arrive. */
  get shownWhileLoading() {
    return this.load.status === 'loading' ? this.load.data : undefined;
  }

  onMount() {
    return this.getChartData(this.currentPeriodType);
  }

  getChartData(period: BmiPeriod) {
    this.currentPeriodType = period;
    return this.load.run(period);
  }
}

export const [BmiResultsStoreProvider, useBmiResultsStore] = createStoreContext(
  (rootStore) => new StoreBmiResults(rootStore),
);
