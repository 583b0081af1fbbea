import 'react-native-gesture-handler/jestSetup';
import { configure } from 'mobx';

// As in the app, also for what is drawn without its stores.
configure({ enforceActions: 'never' });

jest.mock('react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings');
jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings');
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('lottie-react-native', () => require('./nativeViews').LottieView);
jest.mock('react-native-webview', () => ({ WebView: require('./nativeViews').WebView }));
jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  useFonts: () => [true, null],
  isLoaded: () => true,
  loadAsync: async () => {},
}));
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer: require('./nativeViews').useVideoPlayer,
}));
jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  Camera: {
    getCameraPermissionsAsync: async () => ({ granted: true }),
    requestCameraPermissionsAsync: async () => ({ granted: true }),
  },
}));
jest.spyOn(require('react-native').PermissionsAndroid, 'request').mockResolvedValue('granted');
// Without a size, nothing that is anchored to a view is drawn.
require('@react-native/jest-preset/jest/MockNativeMethods').default.measureInWindow.mockImplementation(
  (tell: (...frame: number[]) => void) => tell(0, 300, 100, 40),
);
