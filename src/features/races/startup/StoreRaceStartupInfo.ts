import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { callAt } from '@/core/state/callAt';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { Unsubscribe } from '@/platform/emitter';
import type { OfRace, StartupInfo } from '../contract';
import { getLaunchWait } from './launchWait';

const RETRY_MS = 5000;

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
    const wait = isAllowBegin ? undefined : getLaunchWait(launchAllowBegin);
    if (wait !== undefined) this.reloadIn(wait);
  }

  private reloadIn(milliseconds: number): void {
    this.stopWaiting?.();
    this.stopWaiting = callAt(Date.now() + milliseconds, async () => {
      await this.load.refresh();
      if (this.load.error) this.reloadIn(RETRY_MS);
    });
  }
}

export const [RaceStartupInfoProvider, useRaceStartupInfoStore] = createStoreContext(
  (_rootStore, { raceId }: OfRace) => new StoreRaceStartupInfo(raceId),
);
