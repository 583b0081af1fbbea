import { logException } from '@/core/logging/log';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { continueToNextScreen } from '../fitness/permissionRouting';
import { getIsLocationAvailable, requestLocationPermission } from './position';

/** Asks for the location permission unless a position is at hand, and goes on whatever the answer. */
export async function startGpsAuthFlow(segmentTheme?: SegmentTheme): Promise<void> {
  if (!(await getIsLocationAvailable())) {
    await requestLocationPermission().catch((error: unknown) => logException(error, 'startGpsAuthFlow'));
  }
  await continueToNextScreen(segmentTheme);
}
