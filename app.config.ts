import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { getPermissionTexts } from './scripts/permissionTexts';
import { readRelease } from './scripts/readRelease';
import { readSettings } from './scripts/readSettings';
import { withEarlyLinks } from './scripts/withEarlyLinks';
import { withGradleMemory } from './scripts/withGradleMemory';
import { withPrivacyPage } from './scripts/withPrivacyPage';
import { withRaceService } from './scripts/withRaceService';
import { withUprightTablets } from './scripts/withUprightTablets';
import { identities } from './src/editions/identities';
import { palettes } from './src/editions/palettes';
import { termsPageOf } from './src/editions/termsPage';

function readSettingsOrExit() {
  try {
    const settings = readSettings(process.env);
    return { settings, release: readRelease(process.env, settings, version) };
  } catch (error) {
    // `expo config --json` silences the console.
    process.stderr.write(`${error instanceof Error ? error.message : String(error)}\n`);
    process.exit(1);
  }
}

const { settings, release } = readSettingsOrExit();
const { name, id, scheme } = identities[settings.APP_EDITION];
const slug = settings.APP_EDITION.toLowerCase();
const artwork = `./assets/editions/${slug}`;
const palette = palettes[settings.APP_EDITION];
const readsHealthData = settings.APP_EDITION === 'MEROVA';
const hasRaces = settings.APP_EDITION === 'HALVREN';
const isDevelopment = settings.ENVIRONMENT_TYPE === 'development';

const permissionTexts = getPermissionTexts(settings.APP_EDITION, name);

const { FACEBOOK_APP_ID: appID, FACEBOOK_CLIENT_TOKEN: clientToken } = settings;
// The plugin refuses to run without an application. Facebook's library tracks nothing. On Android it starts at the first
// login; on an iPhone its own delegate starts it with the app, application or not.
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
  runtimeVersion: release.runtimeVersion,
  locales: { en: { ios: permissionTexts.en }, he: { ios: permissionTexts.he }, ar: { ios: permissionTexts.ar } },
  // The app decides when to look for an update.
  updates: {
    url: settings.UPDATES_URL,
    enabled: Boolean(settings.UPDATES_URL) && !settings.IS_DISABLE_CODEPUSH,
    checkAutomatically: 'ON_ERROR_RECOVERY',
    ...(release.certificate && {
      codeSigningCertificate: release.certificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }),
  },
  android: {
    package: id,
    versionCode: release.buildNumber,
    adaptiveIcon: { foregroundImage: `${artwork}/adaptive-icon.png`, backgroundColor: palette.accent },
    permissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.health.READ_STEPS',
      // Google Play asks for a reason for each kind of health data, and only one edition has it.
      ...(readsHealthData
        ? [
            'android.permission.health.READ_HEART_RATE',
            'android.permission.health.READ_SLEEP',
            'android.permission.health.READ_WEIGHT',
          ]
        : []),
    ],
    blockedPermissions: [
      // Added by the SIM library and by the template. Reading the SIM's country needs neither.
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Added by Facebook's library. The app shows no advertisements.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
    ],
  },
  ios: {
    bundleIdentifier: id,
    buildNumber: String(release.buildNumber),
    // Connections are encrypted by the system alone.
    config: { usesNonExemptEncryption: false },
    supportsTablet: true,
    // The screens are made for an upright phone, and a tablet that shares its screen would turn them.
    requireFullScreen: true,
    usesAppleSignIn: true,
    entitlements: { 'aps-environment': isDevelopment ? 'development' : 'production' },
    infoPlist: {
      ...permissionTexts.en,
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
      ],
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
        // The app never asks for it.
        locationFullAccuracyPermission: false,
        isIosBackgroundLocationEnabled: hasRaces,
      },
    ],
    'expo-sensors',
    'expo-camera',
    'expo-image-picker',
    ['@kingstinct/react-native-healthkit', { background: false }],
    'expo-apple-authentication',
    ...facebookPlugins,
    ['expo-secure-store', { faceIDPermission: false }],
  ],
  extra: { settings },
};

const url = `${settings.PENDRIX_WEB_SITE_URL}${termsPageOf(settings.APP_EDITION)}`;

export default withGradleMemory(
  withEarlyLinks(withUprightTablets(withPrivacyPage(hasRaces ? withRaceService(config) : config, { url }))),
);
