/*
 * Draws the round button of the swipe control and starts the conversion when it is touched. A
 * press calls convert on the conversion it is given, which sets isTouchedConvert before its first
 * await. This observer then renders with a new offset, and the circle slides to the other end of
 * the pill. Once coinsFromStepsConversion has a value, the runner gives way to a coin that pops
 * in. A reset of the conversion turns both back.
 */
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming, type CSSAnimationProperties } from 'react-native-reanimated';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';
import { convertStepsConfig } from './convertStepsConfig';
import type { StepsConversion } from './StepsConversion';

const { CIRCLE_DIAMETER, CIRCLE_HORIZONTAL_MARGIN, TRAVEL, SLIDE_MS } = convertStepsConfig;

const RUN: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateY: 1.5 }] }, to: { transform: [{ translateY: -1.5 }] } },
  animationDuration: 260,
  animationDirection: 'alternate',
};

/**
 * The coin overshoots before it settles: from a fifth of its size to 1.25 times at 60%, which is
 * 300 of the 500 ms, then back to full size.
 */
const POP: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ scale: 0.2 }] },
    '60%': { transform: [{ scale: 1.25 }] },
    to: { transform: [{ scale: 1 }] },
  },
  animationDuration: 500,
};

/** The runner that slides along the pill at the first touch, and arrives as a coin. */
export const CircleButton = observer(function CircleButton({
  conversion,
  isLocked,
}: {
  conversion: StepsConversion;
  isLocked?: boolean;
}) {
  const run = useLoop(RUN);
  const { isTouchedConvert, coinsFromStepsConversion } = conversion;
  // The track is placed with start, which follows the reading direction, but translateX does not,
  // so the sign is turned by hand. In a window 400 wide the pill is 200 and TRAVEL is 200 - 60 =
  // 140: the offset is 140, or -140 from right to left.
  const offset = isTouchedConvert ? TRAVEL * (isRightToLeft() ? -1 : 1) : 0;
  // The duration is the same SLIDE_MS that convert waits out before it sets the converted steps,
  // so the coin does not replace the runner in mid-slide.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(offset, { duration: SLIDE_MS, easing: Easing.ease }) }],
  }));
  // A ref, because the mark has to outlive the render that convert causes between press-in and
  // press, and a change to it needs no render of its own.
  const isTouch = useRef(false);

  return (
    <Animated.View style={[styles.track, slide]}>
      <Pressable
        role="button"
        aria-label={t('corvenaOrgHome:stepsConversion.convert')}
        disabled={isTouchedConvert || isLocked}
        onPressIn={() => {
          isTouch.current = true;
          void conversion.convert();
        }}
        onPress={() => {
          // A screen reader presses without touching. The end of a long touch must not convert again.
          if (!isTouch.current) void conversion.convert();
          isTouch.current = false;
        }}
        testID="corvenaDepositBtn"
        style={styles.circle}
      >
        {coinsFromStepsConversion ? (
          <Animated.View key="coin" style={POP}>
            <CoinImage size={40} />
          </Animated.View>
        ) : (
          <Animated.View key="runner" style={run}>
            <CommonImage source={personRunning} width={36} height={36} style={!isRightToLeft() && styles.mirrored} />
          </Animated.View>
        )}
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  track: { position: 'absolute', start: CIRCLE_HORIZONTAL_MARGIN },
  circle: {
    width: CIRCLE_DIAMETER,
    height: CIRCLE_DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE_DIAMETER / 2,
    backgroundColor: theme.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
