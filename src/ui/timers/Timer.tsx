import { CouponsAutoChangeTimer, type CouponTimerLook } from './CouponsAutoChangeTimer';
import { RaceTimerContainer, type RaceTimerLook } from './RaceTimerContainer';
import type { Timing } from './timing';
import { useSecondsLeft } from './useSecondsLeft';

interface Props extends Timing, CouponTimerLook, RaceTimerLook {
  /** The coupon boxes as the home's carousel shows them. */
  isCouponsAutoChange?: boolean;
  /** Gets the seconds at every tick, and 0 when a count-down ends. */
  callback?: (seconds: number) => void;
}

/** A running countdown: coupon boxes with `isCouponTimer` or `isCouponsAutoChange`, else race squares. */
export function Timer(props: Props) {
  const until = useSecondsLeft(props, props.callback);
  const Look = props.isCouponTimer || props.isCouponsAutoChange ? CouponsAutoChangeTimer : RaceTimerContainer;
  return <Look {...props} until={until} />;
}
