import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

export const referralScreens: Screens = {
  [routes.Referral]: async () => (await import('./ScreenReferral')).ScreenReferral,
};
