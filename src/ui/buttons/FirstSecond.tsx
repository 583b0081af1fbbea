import { useLayoutEffect } from 'react';
import { getImpatientRest, getLastTouch, IMPATIENT_TAP_MS, isRepeated, wasTouched } from '@/navigation/secondTap';
import { useIsScreenInView } from '../overlay/screenInView';

interface Props {
  onChange: (isNow: boolean) => void;
  /** A whole row of impatient taps is waited out, not only its second. */
  isForRow?: boolean;
}

/**
 * Tells its button when a touch may still be meant for what the last one has just closed, covered or replaced: in the
 * second after the button came into view.
 */
export function FirstSecond({ onChange, isForRow }: Props) {
  const isInView = useIsScreenInView();
  useLayoutEffect(() => {
    if (!isInView || !wasTouched()) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const begin = (milliseconds: number) => {
      const touch = getLastTouch();
      timer = setTimeout(
        () => (isForRow && isRepeated(touch) ? begin(getImpatientRest()) : onChange(false)),
        milliseconds,
      );
    };
    onChange(true);
    begin(IMPATIENT_TAP_MS);
    return () => {
      clearTimeout(timer);
      onChange(false);
    };
  }, [isInView, onChange, isForRow]);
  return null;
}
