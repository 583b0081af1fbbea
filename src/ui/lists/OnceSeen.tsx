import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View, type HostInstance, type ViewProps } from 'react-native';
import { SEEN_SHARE, useWatchOnScreen } from './onScreen';

interface Props extends ViewProps {
  onSeen: () => void;
  /** Saves the measuring while the view is known to be out of sight. */
  isPaused?: boolean;
}

/** A view that calls back once, when half of it has come into sight on the screen in front. */
export function OnceSeen({ onSeen, isPaused, ...viewProps }: Props) {
  const view = useRef<HostInstance>(null);
  const [wasSeen, setWasSeen] = useState(false);

  useWatchOnScreen(
    () => view.current,
    (share) => share >= SEEN_SHARE && setWasSeen(true),
    isPaused || wasSeen,
  );

  const report = useEffectEvent(onSeen);
  useEffect(() => {
    if (wasSeen) report();
  }, [wasSeen]);

  return <View ref={view} collapsable={false} {...viewProps} />;
}
