import { useFonts } from 'expo-font';
import { useState, type PropsWithChildren } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { findRootStore } from '@/core/rootStore';
import { fontFiles } from '@/editions/fontFiles';
import { noteTouch } from '@/navigation/secondTap';
import { layoutDirection } from '@/platform/layoutDirection';
import { OverlayHost } from '@/ui/overlay/OverlayHost';
import { ToastHost } from '@/ui/toast/ToastHost';
import { createRootStore } from './RootStore';

/** Hears of each touch first, and leaves it to what was touched. */
function watchTouch({ nativeEvent }: GestureResponderEvent) {
  noteTouch(nativeEvent.pageX, nativeEvent.pageY);
  return false;
}

/** What any screen needs around it: the stores, gestures, insets, direction, fonts, and room for modals and toasts. */
export function AppProviders({ children }: PropsWithChildren) {
  useState(() => findRootStore() ?? createRootStore());
  // The system's fonts will do when ours cannot be loaded.
  const [areFontsLoaded, fontError] = useFonts(fontFiles);

  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <View style={styles.root} {...layoutDirection.rootProps} onStartShouldSetResponderCapture={watchTouch}>
          <OverlayHost>{(areFontsLoaded || fontError) && children}</OverlayHost>
          <ToastHost />
        </View>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
