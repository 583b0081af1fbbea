import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { callAt } from '@/core/state/callAt';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import type { Unsubscribe } from '@/platform/emitter';
import type { OfRace, StartupInfo } from '../contract';

/** Also spares the server when the phone's clock is ahead of its own. */
const SOONEST_RELOAD_MS = 5000;
const LATEST_RELOAD_MS = HOUR_MS;
/** Later than this after the launch, a shut start is no matter of clocks. */
const CLOCK_LEEWAY_MS = 10 * MINUTE_MS;

export class StoreRaceStartupInfo {
  readonly load: Load<StartupInfo> = new Load(
    'StoreRaceStartupInfo-getScreenData',
    () => httpCall('screens/raceStartupInfo/getScreenData', { raceId: this.raceId }).then(extraOf),
    (info) => this.reloadAtLaunch(info),
  );
  private stopWaiting: Unsubscribe | undefined = undefined;

  constructor(readonly raceId: number) {}

  onMount() {
    void this.load.run();
  }

  dispose() {
    this.stopWaiting?.();
  }

  /** Someone who waits for the countdown gets a live button when it ends. */
  private reloadAtLaunch({ isAllowBegin, launchAllowBegin }: StartupInfo): void {
    if (isAllowBegin || !launchAllowBegin) return;
    const wait = Date.parse(launchAllowBegin) - Date.now();
    if (wait > -CLOCK_LEEWAY_MS) this.reloadIn(Math.min(LATEST_RELOAD_MS, Math.max(SOONEST_RELOAD_MS, wait)));
  }

  private reloadIn(milliseconds: number): void {
    this.stopWaiting?.();
    this.stopWaiting = callAt(Date.now() + milliseconds, async () => {
      await this.load.refresh();
      if (this.load.error) this.reloadIn(SOONEST_RELOAD_MS);
    });
  }
}

export const [RaceStartupInfoProvider, useRaceStartupInfoStore] = createStoreContext(
  (_rootStore, { raceId }: OfRace) => new StoreRaceStartupInfo(raceId),
);
