import { Image } from 'expo-image';
import { DateTime } from 'luxon';
import { FlatList, Pressable, ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { logException } from '@/core/logging/log';
import { routes } from '@/navigation/routes';
import { AppContainer } from '../navigators/AppContainer';
import { BottomNav } from '../navigators/BottomNav';
import { loadAndKeepScreen } from '../navigators/loadedScreens';
import { NavigationDrawer } from '../navigators/NavigationDrawer';

// A module runs when its import is first read, and reading is all that these do.
const runCommonModules = () => [AppContainer, Animated, Image, Pressable, ScrollView];
const runHomeModules = () => [NavigationDrawer, BottomNav, DateTime, FlatList, Svg];

/** Runs the code of the first screens, without drawing them. Never rejects: a screen that failed is loaded again. */
export async function preloadFirstScreens(isUserLoggedIn: boolean): Promise<void> {
  // The caller's own wait must begin first.
  await new Promise((resolve) => setTimeout(resolve));
  try {
    runCommonModules();
    await loadAndKeepScreen(routes.LOADING);
    if (!isUserLoggedIn) return;
    const home = loadAndKeepScreen(routes.HOME);
    runHomeModules();
    await home;
  } catch (error) {
    logException(error, 'preloadFirstScreens');
  }
}
