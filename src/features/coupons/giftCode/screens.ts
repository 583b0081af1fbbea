/*
 * Maps the gift code route to a loader that imports the screen on demand.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

export const giftCodeScreens: Screens = {
  [routes.SCREEN_GIFT_CODE]: async () => (await import('./ScreenGiftCode')).ScreenGiftCode,
};
