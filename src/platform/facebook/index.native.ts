import { isIos } from '../device';
import { settings } from '../settings';
import type { Facebook } from './types';

export const facebook: Facebook = {
  isAvailable: () => Boolean(settings.FACEBOOK_APP_ID && settings.FACEBOOK_CLIENT_TOKEN),
  async signIn() {
    const { AccessToken, AuthenticationToken, LoginManager, Settings } = await import('react-native-fbsdk-next');
    Settings.initializeSDK();
    // A session left by an earlier user of this phone would be reused without a question.
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email'], 'limited');
    if (isCancelled) return { isCancelled: true };
    const token = isIos()
      ? (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken
      : (await AccessToken.getCurrentAccessToken())?.accessToken;
    return { isCancelled: false, token: token ?? null };
  },
};
