import { onboardingScreens } from '@/features/onboarding/screens';
import { changeSegmentScreens } from '@/features/profile/changeSegment/screens';
import type { Screens } from '@/navigation/registry';
import { startupScreens } from './startup/screens';

export const featureScreens: Screens[] = [
  // One feature per line.
  changeSegmentScreens,
  startupScreens,
  onboardingScreens,
];
