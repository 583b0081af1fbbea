/*
 * Draws the drawer button in one of two forms: a stock menu icon that can carry a red dot, or
 * three bars of set widths without one. The edition and the user's segment choose the form, and
 * both share one label and press handler. A press opens the drawer first, then reports the click.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { openDrawer } from '@/navigation/actions';
import { TopBarButton, TopBarIcon } from './TopBarIcon';
import { useTopBarTint } from './TopBarRow';

/**
 * The widths double as React keys, so they must differ within a burger.
 */
const CORVENA_BURGER = { testID: 'corvenaHamburgerMenuBtn', lineWidths: [28, 20, 12] };
const HALVREN_BURGER = { testID: 'halvrenHamburgerMenuBtn', lineWidths: [28, 18, 24] };

/** Whether the drawer holds something that the user has yet to do. */
function isRedDotDue(user: UserInfoStore) {
  // This segment looks at the email alone; elsewhere one flag still unset is enough for a dot.
  if (user.segmentId === TUSLAN_APP_SEGMENT_ID) return !user.isEmailVerified;
  return !(user.isGarminWasPressedAtLeastOnce && user.isPersonalDetailsAtLeastOnce);
}

/** The button that opens the drawer. */
export const HamburgerIcon = observer(function HamburgerIcon({
  hamburgerStyle,
}: {
  hamburgerStyle?: StyleProp<TextStyle>;
}) {
  const user = useRootStore().userInfoStore;
  const tint = useTopBarTint();
  const button = {
    accessibilityLabel: t('Home:HamburgerMenuHeaderButton.alt'),
    onPress() {
      openDrawer();
      sendAnalyticsEvent('hamburger_click', { userId: user.userId, appType: getAppType(), segmentId: user.segmentId });
    },
  };

  // The edition is tested first, so it wins over the segment; false here leads to the stock icon.
  const burger = getIsCorvenaOrg() ? CORVENA_BURGER : user.segmentId === HALVREN_SEGMENT_ID && HALVREN_BURGER;
  if (!burger) {
    return (
      <TopBarIcon
        {...button}
        iconName="menu"
        testID="hamburgerMenuHeaderButton"
        isShowRedDot={isRedDotDue(user)}
        style={hamburgerStyle}
      />
    );
  }
  // The bars are views, which take no text colour, so it becomes their background; without one
  // they get the bar's tint.
  const backgroundColor = StyleSheet.flatten(hamburgerStyle)?.color ?? tint;
  return (
    <TopBarButton {...button} testID={burger.testID}>
      <View style={styles.lines}>
        {burger.lineWidths.map((width) => (
          <View key={width} style={[styles.line, { width, backgroundColor }]} />
        ))}
      </View>
    </TopBarButton>
  );
});

const styles = StyleSheet.create({
  lines: { gap: 5 },
  line: { height: 3, borderRadius: 2 },
});
