import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { OfRace } from '../contract';

/** When the user's run began: as the server or the app knows it, or else now, which the server is then told. */
export function getStartDateAndSetInCollectionIfNotExist({
  raceId,
  startDb,
  startClient,
}: OfRace & { startDb?: string; startClient?: Date }): Date {
  if (startDb) return new Date(startDb);
  if (startClient) return startClient;

  const start = new Date();
  httpCall('race/setRaceLaunch', { raceId, start: start.toISOString() }).catch((error: unknown) =>
    logException(error, 'setRaceLaunch'),
  );
  return start;
}
