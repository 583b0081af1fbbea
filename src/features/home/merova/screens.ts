/*
 * Registers the MEROVA home screen, whose module is imported only on demand.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

export const homeMerovaScreens: Screens = {
  [routes.HOME]: { MEROVA: async () => (await import('./ScreenHomeMerova')).ScreenHomeMerova },
};
