import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type HostInstance, type ViewProps } from 'react-native';
import { SEEN_SHARE, watchOnScreen } from './onScreen';

/** A view that calls back whenever half of it comes into sight on the screen in front, having been out of it. */
export function EachTimeSeen({ onSeen, ...viewProps }: ViewProps & { onSeen: () => void }) {
  const view = useRef<HostInstance>(null);
  const isInSight = useRef(false);
  const isFocused = useIsFocused();

  const look = useEffectEvent((share: number) => {
    if (share === 0) isInSight.current = false;
    if (share < SEEN_SHARE || isInSight.current) return;
    isInSight.current = true;
    onSeen();
  });
  useEffect(() => (isFocused ? watchOnScreen(() => view.current, look) : undefined), [isFocused]);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
