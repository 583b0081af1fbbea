import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';

/** Declares the Android service that keeps a race going, with the type and permissions that Android 14 asks for. */
export const withRaceService: ConfigPlugin = (config) =>
  withAndroidManifest(
    AndroidConfig.Permissions.withPermissions(config, [
      'android.permission.FOREGROUND_SERVICE',
      'android.permission.FOREGROUND_SERVICE_HEALTH',
      'android.permission.WAKE_LOCK',
    ]),
    (modded) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modded.modResults);
      application.service = [
        ...(application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE),
        { $: { 'android:name': SERVICE, 'android:foregroundServiceType': 'health' } },
      ];
      return modded;
    },
  );
