import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { HOUR_MS } from '@/core/time';
import type { OfRace, StartupInfo } from '../contract';

/** Also spares the server when the phone's clock is ahead of its own. */
const SOONEST_RELOAD_MS = 5000;
const LATEST_RELOAD_MS = HOUR_MS;

export class StoreRaceStartupInfo {
  readonly load: Load<StartupInfo> = new Load(
    'StoreRaceStartupInfo-getScreenData',
    () => httpCall('screens/raceStartupInfo/getScreenData', { raceId: this.raceId }).then(extraOf),
    (info) => this.reloadAtLaunch(info),
  );
  private reloadTimer: ReturnType<typeof setTimeout> | undefined = undefined;

  constructor(readonly raceId: number) {}

  onMount() {
    void this.load.run();
  }

  dispose() {
    clearTimeout(this.reloadTimer);
  }

  /** Someone who waits for the countdown gets a live button when it ends. */
  private reloadAtLaunch({ isAllowBegin, launchAllowBegin }: StartupInfo): void {
    if (isAllowBegin || !launchAllowBegin) return;
    const wait = Math.min(LATEST_RELOAD_MS, Math.max(SOONEST_RELOAD_MS, Date.parse(launchAllowBegin) - Date.now()));
    this.reloadTimer = setTimeout(() => void this.load.run(), wait);
  }
}

export const [RaceStartupInfoProvider, useRaceStartupInfoStore] = createStoreContext(
  (_rootStore, { raceId }: OfRace) => new StoreRaceStartupInfo(raceId),
);
