/*
 * Shows one round button that starts the race and later ends it, with a row for the steps above
 * it. Both parts read the same store: `hasRaceStarted` picks the button's face and fills the row,
 * and `press` does the work and tells when it is running. The button itself does not decide
 * between start and finish; it calls the same `press.run` in both states.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { css, type CSSAnimationProperties } from 'react-native-reanimated';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { DARK_GREEN } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';
import { TitleBig } from '@/ui/text/texts';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { raceAssets } from '../look/raceAssets';
import { useOrganizationRaceStore } from './StoreOrganizationRace';

/**
 * Width and height of the disc; half of it, 65, is the radius that makes it a circle.
 */
const DISC = 130;

/**
 * The keys also build the test IDs, `startRace` and `endRace`.
 */
const FACES = {
  start: { icon: 'play', label: 'organizationRace:startRace' },
  end: { icon: 'stop', label: 'organizationRace:endRace' },
} as const;

/**
 * One pass takes 1.5 seconds. Through `alternate` the next pass runs backwards, so the disc
 * shrinks from 1.15 to 1 instead of jumping.
 */
const PULSE: CSSAnimationProperties = {
  animationDuration: 1500,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.15 }] } },
};

const RaceStepsRow = observer(function RaceStepsRow() {
  const { hasRaceStarted, rootStore } = useOrganizationRaceStore();
  // Steps that are not known yet are shown as 0.
  const steps = formatSteps(rootStore.sharedHome.availableStepsForDeposit ?? 0);
  // The row is rendered before the start as well, at its fixed height, so the disc does not move
  // when the steps appear.
  return (
    <View testID="raceStepsRow" style={styles.steps}>
      {hasRaceStarted && (
        <>
          <CommonImage source={raceAssets.colorFoots} widthPercentage={7} ratio={1} />
          <TitleBig>{t('organizationRace:stepsMade', { steps })}</TitleBig>
        </>
      )}
    </View>
  );
});

/** The disc that starts and stops the race, under the steps made since the start. */
export const RaceControl = observer(function RaceControl() {
  const { hasRaceStarted, press } = useOrganizationRaceStore();
  const pulse = useLoop(PULSE);
  const raceState = hasRaceStarted ? 'end' : 'start';
  const { icon, label } = FACES[raceState];

  // The pulse sits on the disc and stops once the race has started. The face inside has the state
  // as its `key`, so it is mounted afresh when the state changes and fades in again. While a press
  // is running the button is disabled and a spinner takes the icon's place.
  return (
    <View style={styles.control}>
      <RaceStepsRow />
      <ClearOfToasts>
        <PlatformTouchable
          testID={`${raceState}Race`}
          isFinal={raceState}
          disabled={press.isRunning}
          onPress={press.run}
        >
          <Animated.View style={[styles.disc, !hasRaceStarted && pulse]}>
            <Animated.View key={raceState} style={[styles.face, motion.fadeIn]}>
              {press.isRunning ? (
                <ActivityIndicator size="large" color={DARK_GREEN} style={styles.spinner} />
              ) : (
                <Icon name={icon} size={50} color={DARK_GREEN} />
              )}
              <TitleBig color={DARK_GREEN}>{t(label)}</TitleBig>
            </Animated.View>
          </Animated.View>
        </PlatformTouchable>
      </ClearOfToasts>
    </View>
  );
});

/**
 * Without a `to`, the fade ends at the view's own opacity.
 */
const motion = css.create({ fadeIn: { animationDuration: 500, animationName: { from: { opacity: 0 } } } });

/**
 * The spinner is as high as the icon, 50, so the label below stays where it is when they swap.
 */
const styles = StyleSheet.create({
  control: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 30 },
  steps: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: {
    width: DISC,
    height: DISC,
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  face: { alignItems: 'center', gap: 4 },
  spinner: { height: 50 },
});
