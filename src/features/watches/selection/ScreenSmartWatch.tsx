/*
 * The start of the watch section: a picture, two lines of text and the buttons for the devices
 * this user may choose from. Whether there are any devices decides both texts, and the reason for
 * having none takes the place of the second. Merova goes without the picture and has its
 * heart-rate permission looked up on each focus.
 */
import heart from 'fluentui-emoji/icons/flat/red-heart.svg';
import shoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { useOnFocus } from '@/navigation/focus';
import watch from '@/resources/pictures/watches/amazfit.svg';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { hasMerovaLook } from '../page/looks';
import { WatchPage } from '../page/WatchPage';
import { WatchText } from '../page/WatchText';
import { getDevices, getReasonForNone } from './devices';
import { HeartRateDebugLinks } from './HeartRateDebugLinks';
import { WatchButtons } from './WatchButtons';

export const ScreenSmartWatch = observer(function ScreenSmartWatch() {
  const user = useRootStore().userInfoStore;
  const isMerova = hasMerovaLook(user);
  // `WatchButtons` works out the same list for itself, so with no devices it draws no button and
  // the explanation stands alone.
  const hasDevices = getDevices(user).length > 0;
  // Merova's watch screens decide their status as they open, so the permission must be known by then.
  useOnFocus(() => isMerova && user.getIsHasHeartRatePermission());

  // The debug links need their flag to be set; while the feature flags are undefined they stay
  // hidden.
  return (
    <WatchPage testID="smartWatchScreen">
      {!isMerova && <ServedPicture name="watches" standIn={[watch, heart, shoe]} style={styles.picture} />}
      <View style={styles.description}>
        <WatchText look="title" text={hasDevices ? 'SmartWatch:text1' : 'SmartWatch:none.title'} />
        <WatchText color={theme.textMuted} text={hasDevices ? 'SmartWatch:text2' : getReasonForNone(user)} />
      </View>
      {user.featureFlags?.isShowHeartRateDebug && <HeartRateDebugLinks />}
      <WatchButtons />
    </WatchPage>
  );
});

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  description: { gap: 4 },
});
