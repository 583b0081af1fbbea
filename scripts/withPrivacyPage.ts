import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Tells `modules/phone-health` what to show for the privacy link of Health Connect's permission dialog. */
export const withPrivacyPage: ConfigPlugin<{ url: string }> = (config, { url }) =>
  withAndroidManifest(config, (modded) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modded.modResults);
    const name = 'expo.modules.phonehealth.PRIVACY_PAGE';
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, url);
    return modded;
  });
