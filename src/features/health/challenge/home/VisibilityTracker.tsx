import { useRef } from 'react';
import { type HostInstance, View, type ViewProps } from 'react-native';
import { useWatchOnScreen } from '@/ui/lists/onScreen';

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

  function look(share: number) {
    view.current?.measureInWindow((_x, y) => onPosition(y));
    const isVisible = share >= WHOLE_SHARE;
    if (isVisible === wasVisible.current) return;
    wasVisible.current = isVisible;
    onChange(isVisible);
  }
  useWatchOnScreen(() => view.current, look);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
