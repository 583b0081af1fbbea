import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { withOpacity } from '@/editions/contrast';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { openDrawer } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { TABS_ROUTE } from '@/navigation/tabs';
import { onSimulatedEdgeSwipe } from '@/platform/automation';
import { reachability } from '@/ui/overlay/reachability';
import { IsBehindMenu } from '@/ui/overlay/screenInView';
import { DrawerNavigator } from '../drawer/DrawerNavigator';
import { BottomNav } from './BottomNav';
import { loadAndKeepScreen } from './loadedScreens';
import { whenHomeRests } from './whenHomeRests';

const Drawer = createDrawerNavigator();
const DRAWER_WIDTH = Math.min(scale(296), 360);

/** Of the drawer and the tabs beside it, only the one in front answers to screen readers and the keyboard. */
function ReachableWhile({ drawer, children }: PropsWithChildren<{ drawer: 'open' | 'closed' }>) {
  const isCovered = useDrawerStatus() !== drawer;
  return (
    <View style={styles.fill} {...reachability(isCovered)}>
      <IsBehindMenu value={isCovered && drawer === 'closed'}>{children}</IsBehindMenu>
    </View>
  );
}

/** The page that most taps on a home open is then there in the first frame. One that failed is loaded again by the tap. */
function preloadNextScreen(): void {
  loadAndKeepScreen(routes.COUPON_INFO_NEW).catch((error: unknown) => logException(error, 'preloadNextScreen'));
}

/** The side drawer over the bottom tabs. It opens by button, or by a swipe from its edge of the screen. */
export function NavigationDrawer() {
  const { language } = useRootStore().userInfoStore;
  useEffect(() => onSimulatedEdgeSwipe(openDrawer), []);
  useEffect(() => whenHomeRests(preloadNextScreen), []);
  return (
    <Drawer.Navigator
      drawerContent={() => (
        <ReachableWhile drawer="open">
          <DrawerNavigator />
        </ReachableWhile>
      )}
      screenLayout={({ children }) => <ReachableWhile drawer="closed">{children}</ReachableWhile>}
      screenOptions={{
        headerShown: false,
        drawerPosition: language === 'en' ? 'left' : 'right',
        drawerType: 'front',
        drawerStyle: styles.drawer,
        // Narrow, so that carousels near the edge keep their own swipes.
        swipeEdgeWidth: 20,
        overlayColor: withOpacity(theme.text, 0.5),
        // VoiceOver presses a control in its middle: this one's must not lie beneath the drawer.
        overlayStyle: { paddingStart: DRAWER_WIDTH },
        overlayAccessibilityLabel: t('navigation:closeMenu'),
      }}
    >
      <Drawer.Screen name={TABS_ROUTE} component={BottomNav} />
    </Drawer.Navigator>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  drawer: { width: DRAWER_WIDTH, backgroundColor: theme.surface, overflow: 'hidden' },
});
