import { useRef } from 'react';
import { View, type HostInstance, type ViewProps } from 'react-native';
import { SEEN_SHARE, useWatchOnScreen } from './onScreen';

/** A view that calls back whenever half of it comes into sight on the screen in front, having been out of it. */
export function EachTimeSeen({ onSeen, ...viewProps }: ViewProps & { onSeen: () => void }) {
  const view = useRef<HostInstance>(null);
  const isInSight = useRef(false);

  function look(share: number) {
    if (share === 0) isInSight.current = false;
    if (share < SEEN_SHARE || isInSight.current) return;
    isInSight.current = true;
    onSeen();
  }
  useWatchOnScreen(() => view.current, look);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
