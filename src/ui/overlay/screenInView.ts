import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useState, useSyncExternalStore } from 'react';

/** Set around a popup that concerns the whole app, and so does not wait for its screen. */
export const ShownAnywhere = createContext(false);

/** Set around a popup while another of its screen lies on top: two cards would show their edges. */
export const IsCovered = createContext(false);

/** Set around the screens beside the side drawer while that is open. */
export const IsBehindMenu = createContext(false);

/** Whether a popup that stands here may show: its screen is in view, or it belongs to none. */
export function useIsScreenInView(): boolean {
  const isShownAnywhere = use(ShownAnywhere);
  const screen = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const unsubscribe = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => unsubscribe.forEach((stop) => stop?.());
    },
    [screen],
  );
  const isInView = useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
  return !use(IsCovered) && (isShownAnywhere || isInView);
}

/** The same for a press, which asks as it happens: a button does not have to be drawn anew for it. */
export function useScreenInViewCheck(): () => boolean {
  const isShownAnywhere = use(ShownAnywhere);
  const screen = use(NavigationContext);
  return () => isShownAnywhere || (screen?.isFocused() ?? true);
}

/** Whether the screen has been in view since this was mounted: what opens behind another screen, or the menu, waits for that. */
export function useWasScreenInView(): boolean {
  const isBehindMenu = use(IsBehindMenu) && !use(ShownAnywhere);
  const isInView = useIsScreenInView() && !isBehindMenu;
  const [wasInView, setWasInView] = useState(isInView);
  if (isInView && !wasInView) setWasInView(true);
  return wasInView || isInView;
}
