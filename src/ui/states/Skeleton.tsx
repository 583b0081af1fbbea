/*
 * Draws a loading placeholder: grey bones in the shape of the content, with a band of light
 * passing over them. One shared value, `sweep`, runs from -1 to 1 without end, and the animated
 * style turns it into a shift of up to one window width either way. The frame clips the band to
 * its own bounds. The bones know nothing of the shine; they only need to be children of the
 * `Skeleton`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, type PropsWithChildren } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { getEnvironmentParameter } from '@/core/environment';
import { t } from '@/core/i18n/t';
import { LIGHT_GRAY_3 } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';

interface Props extends PropsWithChildren {
  /** Where the shine runs to. By default it follows the reading direction. */
  sweepsTo?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SWEEP_MILLISEC = 1600;
/**
 * Both ends are the surface colour at no opacity, so the band fades out without a visible edge.
 */
const SHINE = [withOpacity(theme.surface, 0), withOpacity(theme.surface, 0.55), withOpacity(theme.surface, 0)] as const;

/** Stands in for content that is loading: lay out `Bone`s in its shape, and a shine sweeps over them. */
export function Skeleton({
  sweepsTo = layoutDirection.isRtl ? 'left' : 'right',
  style,
  testID = 'skeleton',
  children,
}: Props) {
  // The sign sets the direction. In a window 360 wide, a sweep to the right goes from -360 to 360,
  // and one to the left from 360 to -360.
  const reach = useWindowDimensions().width * (sweepsTo === 'left' ? -1 : 1);
  const sweep = useSharedValue(-1);
  // Depends on `sweep` alone: a new window width or direction changes `reach` in the style below,
  // and the animation runs on.
  useEffect(() => {
    // With the flag set, `sweep` stays at -1: the shine rests a window's width away and no endless
    // animation runs.
    if (!getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE'))
      sweep.set(withRepeat(withTiming(1, { duration: SWEEP_MILLISEC }), -1));
    // The repeat count of -1 means forever, so the animation has to be stopped on unmount.
    return () => cancelAnimation(sweep);
  }, [sweep]);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: sweep.get() * reach }] }));

  // `accessible` makes the whole placeholder one element for screen readers, announced as loading.
  // The shine comes after the children so that it lies over them.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('controls:loading')}
      testID={testID}
      style={[styles.frame, style]}
    >
      {children}
      <Animated.View style={[StyleSheet.absoluteFill, shift]}>
        <LinearGradient colors={SHINE} start={[0, 0]} end={[1, 0]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

interface BoneProps {
  width?: DimensionValue;
  height?: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** One grey shape of a `Skeleton`; by default a line of text. */
export function Bone({ width = '100%', height = 14, radius = 7, style }: BoneProps) {
  // The caller's style comes last, so it can override the size and the colour.
  return <View style={[{ width, height, borderRadius: radius, backgroundColor: LIGHT_GRAY_3 }, style]} />;
}

const styles = StyleSheet.create({ frame: { alignSelf: 'stretch', overflow: 'hidden' } });
