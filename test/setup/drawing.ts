import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings');
jest.mock('react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings');
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  useFonts: () => [true, null],
  isLoaded: () => true,
  loadAsync: async () => {},
}));
