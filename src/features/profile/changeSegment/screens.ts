/*
 * Ties the routes for choosing an organisation or company to their screens, each imported only
 * when its loader is called, and adds the parameters of one route to the navigation types.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { SegmentEntry } from './contract';

declare module '@/navigation/params' {
  interface RouteParams {
    /** Without `companies` the screen asks the server for them. */
    [routes.CHOOSE_COMPANY]: { companies?: SegmentEntry[] };
  }
}

export const changeSegmentScreens: Screens = {
  [routes.CHANGE_SEGMENT]: async () => (await import('./ScreenChangeSegment')).ScreenChangeSegment,
  [routes.CHOOSE_COMPANY]: async () => (await import('./ChooseCompanyScreen')).ChooseCompanyScreen,
  [routes.TRAINER_DETAILS]: async () => (await import('./TrainerDetailsScreen')).TrainerDetailsScreen,
};
