import type { ProgramFinishedScreenData } from '@/core/startup/contract';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import { StartupScreen } from './StartupScreen';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.MAINTENANCE_MODE]: { headLine?: string; textMessage?: string };
    [routes.BLOCK_SEGMENT]: { programFinishedScreenData?: ProgramFinishedScreenData | null };
  }
}

export const startupScreens: Screens = {
  [routes.LOADING]: async () => StartupScreen,
  [routes.MAINTENANCE_MODE]: async () => (await import('../blocked/ScreenServerBusy')).ScreenServerBusy,
  [routes.BLOCK_SEGMENT]: async () => (await import('../blocked/ScreenBlockSegment')).ScreenBlockSegment,
};
