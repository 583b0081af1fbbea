/*
 * Imitates the navigation object of one screen: a flag holds whether it has the focus, and `goTo`
 * changes that flag and calls the listeners of the matching event.
 */
import type { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { ContextType } from 'react';

/** A screen for `NavigationContext`, which the user leaves and comes back to with `goTo`. */
export function makeScreen(isFocused = true) {
  const listeners = new Set<{ event: string; tell: () => void }>();
  const screen = {
    isFocused: () => isFocused,
    addListener(event: string, tell: () => void) {
      const listener = { event, tell };
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const goTo = (event: 'focus' | 'blur') =>
    act(async () => {
      // Set before the listeners run, so that one which asks `isFocused` gets the new state.
      isFocused = event === 'focus';
      listeners.forEach((listener) => listener.event === event && listener.tell());
    });
  return { screen, goTo };
}
