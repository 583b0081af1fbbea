import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

export const helpScreens: Screens = {
  [routes.HELP]: async () => (await import('./questions/ScreenHelp')).ScreenHelp,
  [routes.HELP_MEROVA_DREMWELL]: async () => (await import('./questions/ScreenHelp')).ScreenHelpMerovaDremwell,
};
