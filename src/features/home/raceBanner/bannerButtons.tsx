/*
 * Draws the two buttons at the foot of the race banner. One takes the user to the next step of the
 * race, with its label and target chosen from the race's status; the other opens the summary and
 * has a coloured frame. Both share one outer size, so they divide the row evenly when they stand
 * side by side.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { FONT_BOLD } from '@/editions/fonts';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import type { OfRace, RaceBannerData } from '@/features/races/contract';
import { getStatusView } from '@/features/races/raceStatuses';
import { takeNextStep } from '@/features/races/takeNextStep';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';

const FRAME_COLORS = ['#2196AB', '#F9C320', '#EE702A', '#D8274E'] as const;
/**
 * Used three times in the styles below, for the margin, the height and the corner radius, which
 * must change together.
 */
const FRAME_WIDTH = 2.5;

/**
 * Only `register` is passed on as it is. Any other next step, `share` included, becomes `start`.
 */
export const NavigateButton = observer(function NavigateButton({ race: { raceId, status } }: { race: RaceBannerData }) {
  const { isUnderWay } = useRootStore().duringRaceStore;
  // A status without a button draws nothing, even during a run: `backToRun` replaces only the
  // label of a button that is there.
  const { button, nextStep } = getStatusView(status);
  if (!button) return null;
  return (
    <ButtonFlat
      testID="raceNavigate"
      text={t(`Halvren:Race:banner.button.${isUnderWay ? 'backToRun' : button}`)}
      style={styles.button}
      textStyle={styles.label}
      onPress={() => takeNextStep(nextStep === 'register' ? nextStep : 'start', raceId, 'isFromHomeBanner')}
    />
  );
});

export function SummaryButton({ raceId }: OfRace) {
  function openSummary() {
    sendAnalyticsEvent(analyticsEvents.RACE_SUMMARY_SCREEN_CLICK, { raceId });
    navigate(routes.RACE_SUMMARY, { raceId });
  }

  // The gradient fills the whole button, and the flat button on top is inset, so only a rim of the
  // colours stays visible as a frame.
  return (
    <LinearGradient colors={FRAME_COLORS} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.button}>
      <ButtonFlat
        testID="raceSummaryButton"
        text={t('Halvren:Race:banner.summaryButtonText')}
        btnColor={theme.surface}
        style={styles.inner}
        textStyle={[styles.label, { color: theme.text }]}
        onPress={openSummary}
      />
    </LinearGradient>
  );
}

/**
 * The inner button is 40 - 2 × 2.5 = 35 high, which with its margins fills the outer 40 exactly.
 * Its radius is smaller by the same 2.5, so the frame keeps its width around the corners.
 */
const styles = StyleSheet.create({
  button: { flex: 1, height: 40, paddingHorizontal: 0, borderRadius: theme.radius.button },
  inner: {
    height: 40 - 2 * FRAME_WIDTH,
    margin: FRAME_WIDTH,
    paddingHorizontal: 0,
    borderRadius: theme.radius.button - FRAME_WIDTH,
  },
  label: { fontFamily: FONT_BOLD, fontSize: scaleText(15) },
});
