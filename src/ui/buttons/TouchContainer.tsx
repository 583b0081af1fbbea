import { GRAY7 } from '@/editions/colors';
import { isIos } from '@/platform/device';
import { PlatformTouchable, type TouchableProps } from './PlatformTouchable';

const RIPPLE = { color: GRAY7, borderless: true };

/** A touch area for icons and tabs, with Android's spreading ripple. */
export function TouchContainer({ onPress, ...touchProps }: TouchableProps) {
  // A frame's wait lets the ripple start before the handler's work.
  const press = onPress && !isIos() ? () => requestAnimationFrame(() => onPress()) : onPress;
  return <PlatformTouchable android_ripple={RIPPLE} {...touchProps} onPress={press} />;
}
