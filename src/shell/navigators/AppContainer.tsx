import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { isRightToLeft } from '@/core/i18n/locale';
import { theme } from '@/editions/theme';
import { canGoBack, getCurrentRoute, goBack, navigateToServerRoute } from '@/navigation/actions';
import { container, runWaitingMoves } from '@/navigation/container';
import { getRegisteredRoutes, registerScreens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import { forgetTouch } from '@/navigation/secondTap';
import { getStayingScreens } from '@/navigation/stayHere';
import { isTab } from '@/navigation/tabs';
import { exposeNavigation } from '@/platform/automation';
import { backKey } from '@/platform/backKey';
import { isIos } from '@/platform/device';
import { statusBarStyle } from '@/ui/topBar/CrossPlatformStatusBar';
import { featureScreens } from '../screens';
import { NavigationDrawer } from './NavigationDrawer';
import { ScreenHost } from './ScreenHost';

featureScreens.forEach(registerScreens);

const Stack = createNativeStackNavigator();

const navigationTheme: Theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.background } };

function handleBackKey() {
  if (!canGoBack()) return false;
  forgetTouch();
  goBack();
  return true;
}

const RootStack = observer(function RootStack() {
  const stackRoutes = getRegisteredRoutes().filter((route) => route !== routes.LOADING && !isTab(route));
  // iOS asks the stack's top screen for the status bar's look, and never hears of `StatusBar`.
  const lookOfStatusBar = isIos() ? statusBarStyle.get() : undefined;
  const stayingScreens = getStayingScreens();
  const screenOptions = ({ route }: { route: { key: string } }): NativeStackNavigationOptions => ({
    headerShown: false,
    statusBarStyle: lookOfStatusBar,
    // Newer systems let the swipe back start anywhere on the screen, where it would compete with our pagers.
    fullScreenGestureEnabled: false,
    gestureEnabled: !stayingScreens.includes(route.key),
  });
  return (
    <Stack.Navigator screenOptions={screenOptions}>
      <Stack.Screen name={routes.LOADING} component={ScreenHost} />
      <Stack.Screen name={routes.BOTTOM_TAB_HOME} component={NavigationDrawer} options={{ animation: 'fade' }} />
      {stackRoutes.map((route) => (
        <Stack.Screen key={route} name={route} component={ScreenHost} />
      ))}
    </Stack.Navigator>
  );
});

/** The root stack, opening on the start screen. Its state lasts while it is mounted: a new `key` starts it afresh. */
export function AppContainer() {
  useEffect(() => backKey.subscribe(handleBackKey), []);
  // Start-up's own first move would discard a screen that a test had opened before it.
  const [hasMoved, setHasMoved] = useState(false);
  useEffect(
    () => exposeNavigation({ navigate: hasMoved ? navigateToServerRoute : undefined, getCurrentRoute }),
    [hasMoved],
  );

  return (
    <NavigationContainer
      ref={container}
      theme={navigationTheme}
      direction={isRightToLeft() ? 'rtl' : 'ltr'}
      documentTitle={{ enabled: false }}
      onReady={runWaitingMoves}
      onStateChange={() => setHasMoved(true)}
    >
      <RootStack />
    </NavigationContainer>
  );
}
