import { reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import { IMPATIENT_TAP_MS, isSecondTapExpected, wasTouched } from '@/navigation/secondTap';
import { useIsScreenInView } from '../overlay/screenInView';

/**
 * Tells its button when a touch may still be meant for what the last one has just closed, covered or replaced: in the
 * second after the button came into view, and after a popup above it has closed.
 */
export function FirstSecond({ onChange }: { onChange: (isNow: boolean) => void }) {
  const isInView = useIsScreenInView();
  useLayoutEffect(() => {
    if (!isInView) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const begin = () => {
      if (!wasTouched()) return;
      clearTimeout(timer);
      timer = setTimeout(() => onChange(false), IMPATIENT_TAP_MS);
      onChange(true);
    };
    begin();
    const stopWatching = reaction(
      () => isSecondTapExpected.get(),
      (isExpected) => isExpected && begin(),
    );
    return () => {
      stopWatching();
      clearTimeout(timer);
      onChange(false);
    };
  }, [isInView, onChange]);
  return null;
}
