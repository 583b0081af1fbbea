import { useState } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { readableOn } from '@/editions/contrast';
import { getMainColorByAppType } from '@/editions/mainColor';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';

interface Props extends Omit<TouchableProps, 'onPress'> {
  /** The box keeps its own state, starting from this, unless `value` is given. */
  initialChecked?: boolean;
  value?: boolean;
  /** Gets the state from before the tap. */
  onPress: (wasChecked: boolean) => unknown;
  checkedColor?: ColorValue;
  borderColor?: ColorValue;
  borderRadius?: number;
  size?: StyleProp<ViewStyle>;
}

/** A check box whose fill springs in. Children stand beside it and are pressed with it. */
export function Checkbox({
  initialChecked = false,
  value,
  onPress,
  checkedColor,
  borderColor = 'black',
  borderRadius = 8,
  size,
  style,
  accessibilityLabel,
  children,
  ...touchProps
}: Props) {
  const [ownValue, setOwnValue] = useState(initialChecked);
  const isChecked = value ?? ownValue;
  const fillScale = useSharedValue(1);
  const springing = useAnimatedStyle(() => ({ transform: [{ scale: fillScale.get() }] }));
  const defaultLabel = children ? undefined : t('RegisterStep2:accessibility.iConfirmCheckbox.label');

  const toggle = () => {
    setOwnValue(!isChecked);
    fillScale.set(withSequence(withTiming(0.7, { duration: 0 }), withSpring(1, { duration: 400, dampingRatio: 0.4 })));
    onPress(isChecked);
  };

  return (
    <PlatformTouchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={accessibilityLabel ?? defaultLabel}
      hitSlop={10}
      hasLinkInside
      {...touchProps}
      onPress={toggle}
      style={[styles.row, touchProps.disabled && styles.disabled, style ?? styles.spaced]}
    >
      <View style={[styles.box, { borderColor, borderRadius }, size]}>
        <Animated.View
          style={[
            styles.fill,
            isChecked && { backgroundColor: checkedColor ?? getMainColorByAppType(true) },
            springing,
          ]}
        >
          {isChecked && (
            <Icon
              name="check"
              size={12}
              color={typeof checkedColor === 'string' ? readableOn(checkedColor) : theme.onAccent}
            />
          )}
        </Animated.View>
      </View>
      {children}
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  spaced: { margin: 8 },
  disabled: { opacity: 0.5 },
  box: { width: 25, height: 25, padding: 3, borderWidth: 1 },
  fill: { flex: 1, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
