import { reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import {
  getImpatientRest,
  getLastTouch,
  IMPATIENT_TAP_MS,
  isRepeated,
  isSecondTapExpected,
  wasTouched,
} from '@/navigation/secondTap';
import { useIsScreenInView } from '../overlay/screenInView';

interface Props {
  onChange: (isNow: boolean) => void;
  /** A whole row of impatient taps is waited out, not only its second. */
  isForRow?: boolean;
}

/**
 * Tells its button when a touch may still be meant for what the last one has just closed, covered or replaced: in the
 * second after the button came into view, and after a popup above it has closed.
 */
export function FirstSecond({ onChange, isForRow }: Props) {
  const isInView = useIsScreenInView();
  useLayoutEffect(() => {
    if (!isInView) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const begin = (milliseconds = IMPATIENT_TAP_MS) => {
      const touch = getLastTouch();
      clearTimeout(timer);
      timer = setTimeout(
        () => (isForRow && isRepeated(touch) ? begin(getImpatientRest()) : onChange(false)),
        milliseconds,
      );
      onChange(true);
    };
    if (wasTouched()) begin();
    const stopWatching = reaction(
      () => isSecondTapExpected.get(),
      (isExpected) => isExpected && wasTouched() && begin(),
    );
    return () => {
      stopWatching();
      clearTimeout(timer);
      onChange(false);
    };
  }, [isInView, onChange, isForRow]);
  return null;
}
