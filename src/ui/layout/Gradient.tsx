import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ViewProps, ViewStyle } from 'react-native';
import { useMainColor } from '../useMainColor';

interface Props extends ViewProps, Pick<ViewStyle, 'flex' | 'alignItems' | 'height'> {
  colorFrom?: string;
  colorTo?: string;
  /** Runs left to right, with round corners, in place of top to bottom. */
  isHorizontal?: boolean;
}

const HORIZONTAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** A container filled with a gradient; a missing colour is the user's main colour. */
export const Gradient = observer(function Gradient({
  colorFrom,
  colorTo,
  isHorizontal,
  flex,
  alignItems,
  height,
  style,
  ...viewProps
}: Props) {
  const mainColor = useMainColor();
  const size = height ? { height } : { flex, alignItems };
  return (
    <LinearGradient
      {...viewProps}
      {...(isHorizontal && HORIZONTAL)}
      colors={[colorFrom || mainColor, colorTo || mainColor]}
      style={[isHorizontal ? { borderRadius: 20 } : size, style]}
    />
  );
});
