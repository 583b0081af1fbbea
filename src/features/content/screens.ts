import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.WEB_VIEW_SCREEN]: { title?: string; webViewLink?: string };
  }
}

export const contentScreens: Screens = {
  [routes.WEB_VIEW_SCREEN]: async () => (await import('./webView/ScreenWebView')).ScreenWebView,
};
