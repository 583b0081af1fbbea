import { Platform } from 'react-native';
import { LoginManager } from 'react-native-fbsdk-next';
import { facebook } from '.';

// As Facebook's library does for an app that does not ask to track: an iPhone has an identity token only.
jest.mock('react-native-fbsdk-next', () => {
  const { OS } = jest.requireActual<typeof import('react-native')>('react-native').Platform;
  return {
    Settings: { initializeSDK() {} },
    LoginManager: { logOut() {}, logInWithPermissions: jest.fn(async () => ({ isCancelled: false })) },
    AccessToken: { getCurrentAccessToken: async () => (OS === 'ios' ? null : { accessToken: 'access' }) },
    AuthenticationToken: {
      getAuthenticationTokenIOS: async () => (OS === 'ios' ? { authenticationToken: 'identity' } : null),
    },
  };
});

test('signing in gives the token that each system has', async () => {
  const token = Platform.select({ ios: 'identity', android: 'access' });
  expect(await facebook.signIn()).toEqual({ isCancelled: false, token });
  expect(LoginManager.logInWithPermissions).toHaveBeenCalledWith(['public_profile', 'email'], 'limited');
});
