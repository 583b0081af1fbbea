import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

type Application = AndroidConfig.Manifest.ManifestApplication & {
  property?: { $: { 'android:name': string; 'android:value': string } }[];
};

const PROPERTY = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** From Android 16 a large screen turns every app, also one that asks to stay upright, unless the app opts out. */
export const withUprightTablets: ConfigPlugin = (config) =>
  withAndroidManifest(config, (modded) => {
    const application: Application = AndroidConfig.Manifest.getMainApplicationOrThrow(modded.modResults);
    application.property = [
      ...(application.property ?? []).filter(({ $ }) => $['android:name'] !== PROPERTY),
      { $: { 'android:name': PROPERTY, 'android:value': 'true' } },
    ];
    return modded;
  });
