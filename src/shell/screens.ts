import type { Screens } from '@/navigation/registry';
import { startupScreens } from './startup/screens';

export const featureScreens: Screens[] = [
  // One feature per line.
  startupScreens,
];
