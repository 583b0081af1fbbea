/*
 * Shows a centred logo that pulses without end for as long as it is mounted. One shared value
 * swings between 1 and 0 and drives both opacity and scale, so the two stay in step. The logo's
 * width is worked out from the screen once, when the module loads.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { BACKGROUND_WHITE } from '@/editions/colors';
import { getScreenDimensions } from '@/editions/scale';
import logo from '@/resources/pictures/brands/corvena_org/logo.svg';
import { CommonImage } from '../images/CommonImage';

const LOGO_RATIO = 1581 / 365;
const BREATH_MS = 1100;

/**
 * The exact 640 by 1136 screen has to be tested first, or it would fall under the 900 limit and
 * get 70. Limits are exclusive: a width of 900 gives 75, and 1400 gives 84.
 */
function getWidthPercentage({ width, height }: { width: number; height: number }): number {
  if (width === 640 && height === 1136) return 62;
  if (width < 900) return 70;
  if (width < 1000) return 75;
  return width < 1400 ? 80 : 84;
}

/**
 * Taken at load, so a later change of the window's size does not alter it.
 */
const WIDTH_PERCENTAGE = getWidthPercentage(getScreenDimensions());

/** The Corvena logo, breathing in the middle of a white screen while the app or its home starts. */
export function StartupAnimationCorvena() {
  const breath = useSharedValue(1);
  // -1 repeats for ever and true runs each second pass backwards, so a full breath takes 2200 ms
  // and never jumps.
  useEffect(() => breath.set(withRepeat(withTiming(0, { duration: BREATH_MS }), -1, true)), [breath]);
  // At 1 the logo is opaque and full size; at 0 it has opacity 0.6 and scale 0.94.
  const style = useAnimatedStyle(() => ({
    opacity: 0.6 + 0.4 * breath.get(),
    transform: [{ scale: 0.94 + 0.06 * breath.get() }],
  }));

  return (
    <View testID="startup" role="progressbar" aria-label={t('startup:loading')} style={styles.root}>
      <Animated.View style={style}>
        <CommonImage source={logo} widthPercentage={WIDTH_PERCENTAGE} ratio={LOGO_RATIO} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: BACKGROUND_WHITE },
});
