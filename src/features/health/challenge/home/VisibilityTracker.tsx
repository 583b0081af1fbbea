import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';
import { watchOnScreen } from '@/ui/lists/onScreen';

/** Just short of 1, as layouts are measured in fractions of a point. */
const WHOLE_SHARE = 0.999;

interface Props extends ViewProps {
  /** The view has come wholly into the window, or no longer is. */
  onChange: (isVisible: boolean) => void;
  /** Gets the view's top in the window, twice a second. */
  onPosition: (y: number) => void;
}

/** A view that tells where it is while its screen is in front. */
export function VisibilityTracker({ onChange, onPosition, ...viewProps }: Props) {
  const view = useRef<HostInstance>(null);
  const wasVisible = useRef(false);
  const isFocused = useIsFocused();

  const look = useEffectEvent((share: number) => {
    view.current?.measureInWindow((_x, y) => onPosition(y));
    const isVisible = share >= WHOLE_SHARE;
    if (isVisible === wasVisible.current) return;
    wasVisible.current = isVisible;
    onChange(isVisible);
  });
  useEffect(() => (isFocused ? watchOnScreen(() => view.current, look) : undefined), [isFocused]);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
