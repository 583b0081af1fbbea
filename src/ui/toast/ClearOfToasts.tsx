import { useIsFocused } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { currentToast } from '@/core/toast/showToast';

interface Foot {
  top: number;
  bottom: number;
}

/** Where the feet of the screen in view stand, from the window's top. */
export const feet = observable.set<Foot>(undefined, { deep: false });

/**
 * The foot of a screen whose buttons stand higher than a tab bar: a toast appears clear of it. It may also
 * end a form that scrolls.
 */
export const ClearOfToasts = observer(function ClearOfToasts(props: ViewProps) {
  const view = useRef<ViewInstance>(null);
  const isFocused = useIsFocused();
  const [foot, setFoot] = useState<Foot>();
  const toast = currentToast.get();

  function measure() {
    view.current?.measureInWindow((_x, top, _width, height) => setFoot({ top, bottom: top + height }));
  }
  // The foot may have been scrolled since the last toast.
  useEffect(measure, [toast]);

  useEffect(() => {
    if (!isFocused || !foot) return;
    runInAction(() => feet.add(foot));
    return () => runInAction(() => void feet.delete(foot));
  }, [isFocused, foot]);

  return <View {...props} ref={view} onLayout={measure} />;
});
