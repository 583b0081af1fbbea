import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { TourProgress } from '../contract';

const SELF_SERVICE_ONBOARDING_ROUTE = 'screens/homeCorvenaOrg/setAppOnboardingFlowParams';

/** The tour never waits for its reports, and goes on when one fails. */
export function reportTourProgress(progress: TourProgress): void {
  httpCall(SELF_SERVICE_ONBOARDING_ROUTE, progress).catch((error: unknown) => logException(error, 'homeTour'));
}
