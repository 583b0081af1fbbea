// What the phones' libraries answer under Jest, where there is no native code behind them.
jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: { ...require('../settings').TEST_SETTINGS, ONESIGNAL_APP_ID: 'push', STREAM_CHAT_TOKEN: 'chat' },
    },
  },
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  const nameOf = (key: string, options?: { keychainService?: string }) => `${options?.keychainService}-${key}`;
  const getItem = (key: string, options?: object) => items.get(nameOf(key, options)) ?? null;
  const setItem = (key: string, value: string, options?: object) => void items.set(nameOf(key, options), value);
  return {
    getItem,
    setItem,
    getItemAsync: jest.fn(async (...item: Parameters<typeof getItem>) => getItem(...item)),
    setItemAsync: jest.fn(async (...item: Parameters<typeof setItem>) => setItem(...item)),
    deleteItemAsync: async (key: string, options?: object) => void items.delete(nameOf(key, options)),
  };
});
jest.mock('expo-application', () => ({
  applicationId: 'com.pendrix.app',
  nativeApplicationVersion: '2.1.0',
  nativeBuildVersion: '1',
  getAndroidId: () => 'android-id',
  getInstallReferrerAsync: async () => '',
  getInstallationTimeAsync: async () => new Date(0),
}));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: async () => ({ canceled: true, assets: null }) }));
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
jest.mock('expo-device', () => ({ brand: 'Test', modelName: 'Phone', isRootedExperimentalAsync: async () => false }));
jest.mock('expo-cellular', () => ({ getIsoCountryCodeAsync: async () => 'il' }));
jest.mock('expo-localization', () => ({
  getLocales: () => [
    { languageTag: 'en-IL', languageCode: 'en', regionCode: 'IL', currencyCode: 'ILS', textDirection: 'ltr' },
  ],
  getCalendars: () => [{ timeZone: 'Asia/Jerusalem' }],
}));
jest.mock('expo-image-manipulator', () => ({ SaveFormat: { JPEG: 'jpeg', PNG: 'png' }, ImageManipulator: {} }));
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(async () => true), hide: jest.fn() }));
jest.mock('expo-updates', () => ({ isEnabled: false }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({
    play() {},
    pause() {},
    async seekTo() {},
    release() {},
    addListener: () => ({ remove() {} }),
  }),
}));
jest.mock('expo-sensors', () => ({
  Pedometer: {
    isAvailableAsync: async () => true,
    getPermissionsAsync: async () => ({ granted: true }),
    requestPermissionsAsync: async () => ({ granted: true }),
    getStepCountAsync: async () => ({ steps: 0 }),
  },
}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  ActivityType: {},
  requestBackgroundPermissionsAsync: async () => ({ granted: true }),
  startLocationUpdatesAsync: async () => {},
  hasStartedLocationUpdatesAsync: async () => false,
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getProviderStatusAsync: async () => ({ networkAvailable: true }),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async () => ({ coords: { latitude: 32.0809, longitude: 34.7806 } }),
}));
jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize() {},
    login() {},
    logout() {},
    Location: { setShared() {} },
    User: { addTags() {}, pushSubscription: { optIn() {}, optOut() {}, getIdAsync: async () => 'installation' } },
    Notifications: {
      addEventListener() {},
      removeEventListener() {},
      getPermissionAsync: async () => true,
      canRequestPermission: async () => false,
    },
  },
}));
jest.mock('stream-chat', () => {
  const client = {
    async connectUser() {},
    async disconnectUser() {},
    on: () => ({ unsubscribe() {} }),
    queryChannels: async () => [{ cid: 'team', data: { name: 'Our team' }, state: { messages: [] } }],
  };
  return { StreamChat: { getInstance: () => client } };
});
jest.mock('react-native-health-connect', () => ({
  SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
  getSdkStatus: async () => 3,
  initialize: async () => true,
  getGrantedPermissions: async () => [{ accessType: 'read', recordType: 'Steps' }],
  readRecords: async () => ({ records: [] }),
  aggregateGroupByDuration: jest.fn(async () => []),
}));
jest.mock('@kingstinct/react-native-healthkit', () => ({
  AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
  CategoryValueSleepAnalysis: { inBed: 0, awake: 2 },
  queryQuantitySamples: async () => [],
  queryCategorySamples: async () => [],
  isHealthDataAvailable: () => true,
  getRequestStatusForAuthorization: jest.fn(async () => 2),
  requestAuthorization: jest.fn(async () => true),
  queryStatisticsCollectionForQuantity: jest.fn(async () => []),
}));
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'file:///capture' }));
jest.mock('expo-screen-orientation', () => ({ OrientationLock: {}, lockAsync: async () => {} }));
jest.mock('expo-task-manager', () => ({ defineTask() {} }));
jest.mock('react-native-background-actions', () => ({ isRunning: () => false, async start() {}, async stop() {} }));
