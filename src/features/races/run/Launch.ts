import { httpCall } from '@/core/server/httpCall';
import type { OfRace } from '../contract';

/** When a run began. Until the server has heard of it, the run counts for nothing, and looks as if it had ended. */
export class Launch {
  private telling: Promise<unknown> | undefined;

  constructor(
    readonly raceId: number,
    readonly start: Date,
    isOnServer: boolean,
  ) {
    if (isOnServer) this.telling = Promise.resolve();
  }

  /** Resolves once the server has the start. After a failure the next call sends it again. */
  reachServer(): Promise<unknown> {
    const { raceId, start } = this;
    this.telling ??= httpCall('race/setRaceLaunch', { raceId, start: start.toISOString() }).catch((error: unknown) => {
      this.telling = undefined;
      throw error;
    });
    return this.telling;
  }
}

/** The start as the server knows it, or the app, or else now. */
export function getStartDateAndSetInCollectionIfNotExist({
  raceId,
  startDb,
  startClient,
}: OfRace & { startDb?: string; startClient?: Launch }): Launch {
  if (startDb) return new Launch(raceId, new Date(startDb), true);
  return startClient ?? new Launch(raceId, new Date(), false);
}
