import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { readSettings } from './scripts/readSettings';
import { withRaceService } from './scripts/withRaceService';
import { identities } from './src/editions/identities';
import { palettes } from './src/editions/palettes';

function readSettingsOrExit() {
  try {
    return readSettings(process.env);
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  }
}

const settings = readSettingsOrExit();
const { name, id, scheme } = identities[settings.APP_EDITION];
const slug = settings.APP_EDITION.toLowerCase();
const artwork = `./assets/editions/${slug}`;
const palette = palettes[settings.APP_EDITION];
const hasRaces = settings.APP_EDITION === 'HALVREN';
const isDevelopment = settings.ENVIRONMENT_TYPE === 'development';

const usage = {
  health: `${name} reads your steps, sleep, weight and heart rate to reward you for healthy habits.`,
  motion: `${name} counts your steps to turn them into coins.`,
  location: `${name} uses your location to show offers near you.`,
  raceLocation: `${name} follows your movement during a race, to keep counting your steps while the screen is off.`,
  camera: `${name} uses the camera to scan codes, take your profile picture and record trainings.`,
  microphone: `${name} records sound with the training videos you make.`,
  photos: `${name} lets you choose a picture for your profile or group.`,
  savePhotos: `${name} saves the pictures that you choose to keep from the share menu.`,
};

const { FACEBOOK_APP_ID: appID, FACEBOOK_CLIENT_TOKEN: clientToken } = settings;
// The plugin refuses to run without an application. Facebook's library starts at the first login, and tracks nothing.
const facebookPlugins: [string, object][] =
  appID && clientToken
    ? [
        [
          'react-native-fbsdk-next',
          {
            appID,
            clientToken,
            displayName: name,
            scheme: `fb${appID}`,
            isAutoInitEnabled: false,
            autoLogAppEventsEnabled: false,
            advertiserIDCollectionEnabled: false,
            iosUserTrackingPermission: false,
          },
        ],
      ]
    : [];

const config: ExpoConfig = {
  name,
  slug,
  scheme,
  version,
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: `${artwork}/icon.png`,
  runtimeVersion: { policy: 'appVersion' },
  // The app decides when to look for an update.
  updates: {
    url: settings.UPDATES_URL,
    enabled: Boolean(settings.UPDATES_URL) && !settings.IS_DISABLE_CODEPUSH,
    checkAutomatically: 'ON_ERROR_RECOVERY',
  },
  android: {
    package: id,
    adaptiveIcon: { foregroundImage: `${artwork}/adaptive-icon.png`, backgroundColor: palette.accent },
    permissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.health.READ_STEPS',
      'android.permission.health.READ_HEART_RATE',
      'android.permission.health.READ_SLEEP',
      'android.permission.health.READ_WEIGHT',
    ],
    // Added by the SIM library and by the template. Reading the SIM's country needs neither.
    blockedPermissions: ['android.permission.READ_PHONE_STATE', 'android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: {
    bundleIdentifier: id,
    supportsTablet: true,
    usesAppleSignIn: true,
    entitlements: { 'aps-environment': isDevelopment ? 'development' : 'production' },
    infoPlist: {
      NSPhotoLibraryAddUsageDescription: usage.savePhotos,
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: ['whatsapp', 'mailto', 'tel'],
    },
  },
  plugins: [
    ['expo-build-properties', { android: { minSdkVersion: 26, usesCleartextTraffic: isDevelopment } }],
    ['expo-splash-screen', { image: `${artwork}/splash.png`, imageWidth: 160, backgroundColor: palette.accent }],
    ['expo-localization', { supportsRTL: true, supportedLocales: ['he', 'en', 'ar'] }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: usage.location,
        ...(hasRaces && {
          locationAlwaysAndWhenInUsePermission: usage.raceLocation,
          isIosBackgroundLocationEnabled: true,
        }),
      },
    ],
    ['expo-sensors', { motionPermission: usage.motion }],
    ['expo-camera', { cameraPermission: usage.camera, microphonePermission: usage.microphone }],
    ['expo-image-picker', { photosPermission: usage.photos, cameraPermission: usage.camera }],
    ['@kingstinct/react-native-healthkit', { NSHealthShareUsageDescription: usage.health, background: false }],
    'expo-apple-authentication',
    ...facebookPlugins,
    ['expo-secure-store', { faceIDPermission: false }],
    'react-native-health-connect',
  ],
  extra: { settings },
};

export default hasRaces ? withRaceService(config) : config;
