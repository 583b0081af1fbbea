import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ContextType, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from '@/ui/overlay/OverlayHost';

const NO_INSETS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };

/** The popup's own screen, which the user is on. */
const SCREEN = { isFocused: () => true, addListener: () => () => {} } as unknown as ContextType<
  typeof NavigationContext
>;

/** Draws a popup without the rest of the app. */
export const renderPopup = (popup: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={NO_INSETS}>
      <NavigationContext value={SCREEN}>
        <OverlayHost>{popup}</OverlayHost>
      </NavigationContext>
    </SafeAreaProvider>,
  );
