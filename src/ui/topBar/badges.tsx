import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { HALVREN_DARK_BLUE_3, TEXT_WHITE, TUSLAN_ORANGE } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { FONT_BOLD } from '@/editions/fonts';
import { createText } from '../text/createText';
import { useMainColor } from '../useMainColor';

/** Marks a top bar's button behind which something waits. */
export function RedDot() {
  return <View testID="redDot" style={styles.dot} />;
}

const Count = createText({
  fontFamily: FONT_BOLD,
  fontSize: 12,
  lineHeight: 16,
  isUnscaled: true,
  textAlign: 'center',
});

/** The number of unseen notifications, at the corner of a top bar's button; nothing when all were seen. */
export const NotificationsCircle = observer(function NotificationsCircle({ style }: { style?: ViewStyle }) {
  const { isHasUnSeenActivities, unSeenActivitiesCount } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  if (!isHasUnSeenActivities) return null;

  const fill = byEdition({ default: undefined, CORVENA_ORG: mainColor, TUSLAN: TUSLAN_ORANGE });
  const isCapped = getAppType() === appTypes.TUSLAN && unSeenActivitiesCount > 99;
  return (
    <View testID="notificationsCircle" style={[styles.circle, { backgroundColor: fill ?? TEXT_WHITE }, style]}>
      <Count numberOfLines={1} color={fill ? readableOn(fill) : HALVREN_DARK_BLUE_3}>
        {isCapped ? '99+' : formatWithCommas(unSeenActivitiesCount)}
      </Count>
    </View>
  );
});

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 12,
    start: 9,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: TEXT_WHITE,
    backgroundColor: 'red',
  },
  circle: {
    position: 'absolute',
    top: 10,
    end: '12%',
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: TEXT_WHITE,
  },
});
