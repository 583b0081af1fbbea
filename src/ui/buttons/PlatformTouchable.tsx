import { useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { isAnswerRepeated, isChangeRepeated } from '@/navigation/secondTap';
import { usePressRetention } from '@/platform/pressRetention';
import { readerFocus } from '@/platform/readerFocus';
import { screenReader } from '@/platform/screenReader';
import { useScreenInViewCheck } from '../overlay/screenInView';
import { FirstSecond } from './FirstSecond';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress' | 'disabled'> {
  /** Gets no event, so a store's method can be passed as it is. */
  onPress?: () => unknown;
  disabled?: boolean;
  /**
   * It acts at once, and cannot be taken back, or it leaves the app: an impatient tap on what stood in its place must not
   * press it. A button that turns from one such action to another gives the name of each.
   */
  isFinal?: boolean | string;
  /** One of several, and the one that is chosen or not: screen readers say so. */
  isChosen?: boolean;
  /** A link may lie in its middle, which VoiceOver touches to press it: this is pressed all the same. */
  hasLinkInside?: boolean;
  /** While pressed, this colour is laid over the content; without it the content fades. */
  underlayColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ViewInstance>;
}

/** The base of everything that can be pressed: a button by role, with feedback while the finger is down. */
export function PlatformTouchable({
  onPress,
  isFinal,
  isChosen,
  hasLinkInside,
  underlayColor,
  style,
  children,
  role,
  ...pressableProps
}: TouchableProps) {
  const [isTooNew, setIsTooNew] = useState(false);
  const isScreenInView = useScreenInViewCheck();
  const press = (event?: Pick<GestureResponderEvent, 'currentTarget'>) => {
    // A phone may not have drawn yet what the tap before has opened or changed: this one was meant for what was there.
    if (isTooNew || !isScreenInView()) return;
    // An impatient “Got it” must not open what lies underneath.
    if (isAnswerRepeated()) return;
    // Nor may one on a pick-up point place the order, whose button comes up there. Whoever meant to has to hear of it.
    if (isFinal && isChangeRepeated()) return showToast(t('Common:tapAgain'), 'error');
    if (event) readerFocus.notePress(event.currentTarget);
    onPress?.();
  };
  return (
    <Pressable
      pressRetentionOffset={usePressRetention()}
      role={role === 'tab' ? screenReader.tabRole : (role ?? (pressableProps.accessibilityRole ? undefined : 'button'))}
      // The first is for a browser, and phones know the second only.
      {...(isChosen !== undefined && { 'aria-pressed': isChosen, accessibilityState: { selected: isChosen } })}
      {...pressableProps}
      onPress={onPress && press}
      onAccessibilityTap={hasLinkInside && !pressableProps.disabled ? press : undefined}
      style={({ pressed }) => [style, pressed && onPress && !underlayColor && styles.faded, isTooNew && styles.tooNew]}
    >
      {({ pressed }) => (
        <>
          {children}
          {isFinal && (
            <FirstSecond key={String(isFinal)} isForRow={typeof isFinal === 'string'} onChange={setIsTooNew} />
          )}
          {pressed && onPress && underlayColor ? <Highlight color={underlayColor} boxStyle={style} /> : null}
        </>
      )}
    </Pressable>
  );
}

// Rounded like the box, because clipping the box would also cut off its badges and shadow.
function Highlight({ color, boxStyle }: { color: ColorValue; boxStyle: StyleProp<ViewStyle> }) {
  const borderRadius = StyleSheet.flatten(boxStyle)?.borderRadius;
  return <View style={[styles.highlight, { backgroundColor: color, borderRadius }]} />;
}

const styles = StyleSheet.create({
  faded: { opacity: 0.6 },
  tooNew: { pointerEvents: 'none' },
  highlight: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
