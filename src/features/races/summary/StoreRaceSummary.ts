import { httpCall } from '@/core/server/httpCall';
import { extraOf, extraWithoutSuccess } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import type { OfRace } from '../contract';
import { withOutcome } from '../withOutcome';

const LIVE_INTERVAL_MS = 5000;

export class StoreRaceSummary {
  readonly load = new Load('getScreenData', () =>
    httpCall('screens/getRaceSummaryScreenData', { raceId: this.raceId }).then((answer) =>
      withOutcome(extraWithoutSuccess(answer)),
    ),
  );
  readonly live = new Load('getLiveDataForRaceSummary', () =>
    httpCall('screens/getLiveDataForRaceSummary', { raceId: this.raceId }).then(extraOf),
  );
  private intervalId: ReturnType<typeof setInterval> | undefined = undefined;

  constructor(readonly raceId: number) {}

  /** Keeps the counts live while the app is in front. Returns what to call when the screen leaves the view. */
  readonly show = (): (() => void) => {
    this.handleAppStateChange('active');
    const unsubscribe = appState.subscribe((state) => this.handleAppStateChange(state));
    return () => {
      unsubscribe();
      clearInterval(this.intervalId);
    };
  };

  private handleAppStateChange(state: AppStateName): void {
    clearInterval(this.intervalId);
    if (state !== 'active') return;
    this.getLiveDataForRaceSummary();
    this.intervalId = setInterval(() => this.getLiveDataForRaceSummary(), LIVE_INTERVAL_MS);
  }

  private getLiveDataForRaceSummary(): void {
    // On a slow line, each new request would drop the answer of the one before.
    if (!this.live.isFetching) void this.live.refresh();
  }
}

export const [RaceSummaryProvider, useRaceSummaryStore] = createStoreContext(
  (_rootStore, { raceId }: OfRace) => new StoreRaceSummary(raceId),
);
