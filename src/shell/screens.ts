import type { Screens } from '@/navigation/registry';

export const featureScreens: Screens[] = [
  // One feature per line.
];
