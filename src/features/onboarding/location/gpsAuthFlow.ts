import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { persistQuietly } from '@/core/user/persist';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { continueToNextScreen } from '../fitness/permissionRouting';
import { getIsLocationAvailable, requestLocationPermission } from './position';

/** Goes on from the question for the position. The home, which comes next, does not ask it again at once. */
export async function endLocationQuestion(segmentTheme?: SegmentTheme): Promise<void> {
  const { userInfoStore } = getRootStore();
  userInfoStore.locationAnsweredAt = new Date().toISOString();
  await persistQuietly(userInfoStore);
  await continueToNextScreen(segmentTheme);
}

/** Asks for the location permission unless a position is at hand, and goes on whatever the answer. */
export async function startGpsAuthFlow(segmentTheme?: SegmentTheme): Promise<void> {
  if (!(await getIsLocationAvailable())) {
    await requestLocationPermission().catch((error: unknown) => logException(error, 'startGpsAuthFlow'));
  }
  await endLocationQuestion(segmentTheme);
}
