import { settings } from '../settings';
import type { Facebook } from './types';

export const facebook: Facebook = {
  isAvailable: () => Boolean(settings.FACEBOOK_APP_ID && settings.FACEBOOK_CLIENT_TOKEN),
  async signIn() {
    const { AccessToken, LoginManager, Settings } = await import('react-native-fbsdk-next');
    Settings.initializeSDK();
    // A session left by an earlier user of this phone would be reused without a question.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return { isCancelled: true };
    return { isCancelled: false, token: (await AccessToken.getCurrentAccessToken())?.accessToken ?? null };
  },
};
