/*
 * Explains why the scale needs a permission, asks for it from the main button, and then goes on to
 * the scale's own screen. The button shows as loading while the request is open.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { askForStoredHealth } from '../healthConnect';
import { DeviceImage } from '../page/DeviceImage';
import { ConnectButton } from '../page/watchButtons';
import { WatchPage } from '../page/WatchPage';
import { WatchText } from '../page/WatchText';
import { picture } from './scaleWording';

// The heart-rate request covers weight too.
async function askForPermission(): Promise<void> {
  // Has to be taken before the wait, while this screen is surely the current one. Without the test
  // afterwards, a user who had left during the request would be pulled to the scale screen.
  const isStillHere = rememberScreen();
  // The answer is not used: the scale screen opens after a refusal as well.
  await askForStoredHealth('heartRate');
  if (isStillHere()) navigate(routes.SCALE_XIAOMI);
}

export const ScreenSyncSmartScale = observer(function ScreenSyncSmartScale() {
  const { isRunning, run } = useOneAtATime('ScreenSyncSmartScale-askForPermission', askForPermission);
  return (
    <WatchPage title="SyncSmartScale:TopBar" testID="scalePermissionScreen">
      <View style={styles.description}>
        <WatchText look="title" text="SyncSmartScale:title" />
        <WatchText text="SyncSmartScale:description" />
      </View>
      <View style={styles.picture}>
        <DeviceImage picture={picture} size={220} />
      </View>
      <ConnectButton text="SyncSmartScale:button" isLoading={isRunning} onPress={() => run()} />
    </WatchPage>
  );
});

const styles = StyleSheet.create({
  description: { gap: 8 },
  picture: { flexGrow: 1, justifyContent: 'center' },
});
