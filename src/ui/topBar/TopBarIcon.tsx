import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { PlatformTouchable, type TouchableProps } from '../buttons/PlatformTouchable';
import { Icon, type IconName } from '../Icon';
import { RedDot } from './badges';
import { TOP_BAR_HEIGHT, useTopBarTint } from './TopBarRow';

/** The square touch area of a top bar's button. */
export function TopBarButton({ style, ...touchProps }: TouchableProps & { accessibilityLabel: string }) {
  return <PlatformTouchable {...touchProps} style={[styles.button, style]} />;
}

interface Props extends Pick<TouchableProps, 'onPress' | 'disabled' | 'testID'> {
  iconName: IconName;
  accessibilityLabel: string;
  isShowRedDot?: boolean;
  /** The glyph's style. */
  style?: StyleProp<TextStyle>;
}

/** A top bar's button that shows one glyph, in the bar's tint. */
export function TopBarIcon({ iconName, isShowRedDot, style, ...buttonProps }: Props) {
  return (
    <TopBarButton {...buttonProps}>
      <Icon name={iconName} size={28} color={useTopBarTint()} style={style} />
      {isShowRedDot && <RedDot />}
    </TopBarButton>
  );
}

const styles = StyleSheet.create({
  button: { width: TOP_BAR_HEIGHT, height: TOP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
