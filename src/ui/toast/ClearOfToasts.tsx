import { useIsFocused } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

/** Where the feet of the screen in view begin, from the window's top. */
export const feet = observable.set<{ top: number }>(undefined, { deep: false });

/** The foot of a screen whose buttons stand higher than a tab bar: a toast appears above it, and not on them. */
export function ClearOfToasts(props: ViewProps) {
  const view = useRef<ViewInstance>(null);
  const isFocused = useIsFocused();
  const [top, setTop] = useState<number>();

  useEffect(() => {
    if (!isFocused || top === undefined) return;
    const foot = { top };
    runInAction(() => feet.add(foot));
    return () => runInAction(() => void feet.delete(foot));
  }, [isFocused, top]);

  return <View {...props} ref={view} onLayout={() => view.current?.measureInWindow((_x, y) => setTop(y))} />;
}
