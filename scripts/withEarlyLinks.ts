import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const START = 'class MainActivity : ReactActivity() {\n';

const KEEP_LINK = `  // A link that comes before there is a script to hear of it is kept as the one that started the app.
  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data != null && getReactHost()?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/**
 * Android ends an app that has been left for long, and for a link starts it anew with the intent of its last start. The link's own
 * intent follows at once, and React Native drops it while it is still loading.
 */
export const withEarlyLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (modded) => {
    const { contents } = modded.modResults;
    if (!contents.includes(START)) throw new Error('The main activity has changed, and would lose links.');
    if (!contents.includes(KEEP_LINK)) modded.modResults.contents = contents.replace(START, START + KEEP_LINK);
    return modded;
  });
