import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GREEN_3, MEROVA_LIGHT_BLUE_3 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { useCountUp } from '@/ui/progress/useCountUp';
import { MerovaTitle, TextSmallMerova } from '@/ui/text/texts';
import { TourZone } from '@/ui/tour/TourZone';
import { HUB_SIZE, RING_SIZE } from './ringSize';

const GRADIENT = [MEROVA_GREEN_3, MEROVA_LIGHT_BLUE_3] as const;

/** The day's overall score, in the middle of the ring. */
export const DailyScore = observer(function DailyScore() {
  const score = Math.round(useHomeMerovaStore().calculatedScorePercentage);
  const label = t('HomeMerova:circles.score');
  return (
    <TourZone name="step1" style={styles.hub}>
      <ProgressRing
        percentage={score}
        size={HUB_SIZE - 16}
        strokeWidth={11}
        rotation={180}
        color={GRADIENT}
        accessibilityLabel={label}
        testID="merovaScore"
      >
        <Figure score={score} />
        <TextSmallMerova aria-hidden color={theme.textMuted}>
          {label}
        </TextSmallMerova>
      </ProgressRing>
    </TourZone>
  );
});

function Figure({ score }: { score: number }) {
  return (
    <MerovaTitle aria-hidden style={styles.figure}>
      {`${useCountUp(score, { from: 0, duration: 600 })}%`}
    </MerovaTitle>
  );
}

const MARGIN = (RING_SIZE - HUB_SIZE) / 2;

const styles = StyleSheet.create({
  hub: {
    position: 'absolute',
    top: MARGIN,
    start: MARGIN,
    padding: 8,
    borderRadius: HUB_SIZE / 2,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  figure: { fontSize: HUB_SIZE * 0.23, lineHeight: HUB_SIZE * 0.28, color: theme.text },
});
