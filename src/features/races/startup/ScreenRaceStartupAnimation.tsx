/*
 * Counts down on a pulsing disc and then swaps itself for the run screen. Two timers started
 * together on mount do the work: an interval lowers the count, and a timeout ends the screen. The
 * count feeds both the disc and the spoken announcement, and the timers are cleared if the screen
 * goes away first.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { replace } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { holdNews } from '@/navigation/stayHere';
import { useOwnBack } from '@/navigation/useOwnBack';
import { Gradient } from '@/ui/layout/Gradient';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { Images } from '../look/Images';
import { RaceFigure, MainTitle } from '../look/texts';

/**
 * Sets the first number shown and also the length of the count-in, so both stay in step when it
 * changes.
 */
const COUNT_FROM = 3;
const BEAT_MS = 1000;
const DISC = scale(200);

/** Three, two, one, go: and then the run's own screen. */
export function ScreenRaceStartupAnimation({ params }: ScreenProps<'RACE_STARTUP_ANIMATION'>) {
  const [count, setCount] = useState(COUNT_FROM);
  useOwnBack();
  // The end of the count-in would otherwise put the run in the place of what they opened.
  useEffect(holdNews, []);
  // The text follows the count, so it passes from 3 to 2 to 1 and then to the word for go.
  useAnnouncement(count > 0 ? String(count) : t('Halvren:Race:startupAnimation.go'));

  // The empty dependency list starts sound and timers once per mount, so the interval uses an
  // updater to get the current count instead of the first one.
  useEffect(() => {
    if (!getRootStore().userInfoStore.isSoundOff) SoundPlayer.PlaySoundStratupRace();
    const beat = setInterval(() => setCount((shown) => Math.max(0, shown - 1)), BEAT_MS);
    // With 3 beats of 1000 ms the count reaches 0 at 3000 and the run opens at 3700, which leaves
    // the go text about 0.7 seconds. Using replace takes the count-in out of the way back from the
    // run.
    const end = setTimeout(() => replace(routes.DURING_RACE), (COUNT_FROM + 0.7) * BEAT_MS);
    return () => {
      // Without this cleanup, leaving during the count would still open the run later on.
      clearInterval(beat);
      clearTimeout(end);
    };
  }, []);

  // The first colour also fills the status bar, to match the gradient's start.
  const [colorFrom, colorTo] = theme.gradient;
  return (
    <Gradient testID="raceCountIn" colorFrom={colorFrom} colorTo={colorTo} style={styles.screen}>
      <CrossPlatformStatusBar backgroundColor={colorFrom} />
      <Images />
      <MainTitle
        fontSize={26}
        color={theme.onAccent}
      >{`${t('Halvren:Race:heat')} ${formatWithCommas(params.heatGoal)}`}</MainTitle>
      <Animated.View key={count} aria-live="assertive" style={[styles.disc, motion.pop]}>
        {count > 0 ? (
          <RaceFigure fontSize={100}>{count}</RaceFigure>
        ) : (
          <MainTitle fontSize={44}>{t('Halvren:Race:startupAnimation.go')}</MainTitle>
        )}
      </Animated.View>
    </Gradient>
  );
}

/**
 * Only the starting frame is given, so the disc grows to its normal size and opacity. The view is
 * keyed by the count, which remounts it and replays this on every beat. The 300 ms must stay below
 * BEAT_MS, or a pop would be cut short.
 */
const motion = css.create({
  pop: {
    animationDuration: 300,
    animationTimingFunction: 'ease-out',
    animationName: { from: { opacity: 0.4, transform: [{ scale: 0.6 }] } },
  },
});

/**
 * A radius of half of DISC makes the square a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.highlight,
  },
});
