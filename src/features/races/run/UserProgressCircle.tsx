/*
 * Draws a heat's step count as a partial ring around a hexagon that shows the goal, in a large
 * form for the run and a smaller one for the summary. The ring's percentage and the steps still
 * missing both come from the helpers in progress.ts, so the clamping of odd values happens there
 * and not here. The heat's colour is shared by ring and hexagon, and one flag chooses both the set
 * of sizes and whether the missing steps appear.
 */
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { FONT_ANTONIO } from '@/editions/fonts';
import { scale } from '@/editions/scale';
import { CommonImage } from '@/ui/images/CommonImage';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import type { HeatResult } from '../contract';
import { CommonHexagon } from '../look/CommonHexagon';
import { raceAssets } from '../look/raceAssets';
import { RaceText, RaceFigure } from '../look/texts';
import { getPercentage, getStepsToFinish } from './progress';

/**
 * Ring, hexagon and boots go through scale here, while line and fontSize are handed on as plain
 * numbers. Both entries need the same keys, since the component picks one and reads it blindly.
 */
const LOOKS = {
  run: { ring: scale(264), line: 18, hexagon: scale(104), boots: scale(32), fontSize: 44 },
  summary: { ring: scale(140), line: 10, hexagon: scale(56), boots: scale(18), fontSize: 22 },
};

interface Props extends Pick<HeatResult, 'steps' | 'heatGoal' | 'heatColor'> {
  /** Half the size, and without the steps that are missing. */
  isFromHeatSummary?: boolean;
}

/** The steps so far, as a gauge around the heat's hexagon. */
export function UserProgressCircle({ steps, heatGoal, heatColor, isFromHeatSummary }: Props) {
  // An omitted flag is undefined and so falls to the run's sizes.
  const look = isFromHeatSummary ? LOOKS.summary : LOOKS.run;
  // Steps not yet known count as 0, which leaves the whole goal to go: with a goal of 5000 the
  // number formatted is 5000. It is worked out for the summary too, but not drawn there.
  const stepsToFinish = formatWithCommas(getStepsToFinish({ userSteps: steps ?? 0, heatGoalNumber: heatGoal }));
  return (
    <View style={styles.block}>
      <ProgressRing
        percentage={getPercentage({ steps, heatGoal })}
        size={look.ring}
        strokeWidth={look.line}
        color={heatColor}
        arcSweepAngle={280}
        rotation={220}
        accessibilityLabel={t('Halvren:Race:duringRaceRaceScreen.progress')}
      >
        <CommonHexagon size={look.hexagon} color={heatColor} steps={formatWithCommas(heatGoal)} />
        <View style={styles.steps}>
          <CommonImage source={raceAssets.boots} width={look.boots} height={look.boots} />
          <RaceFigure testID="raceSteps" fontSize={look.fontSize}>
            {formatWithCommas(steps)}
          </RaceFigure>
        </View>
      </ProgressRing>
      {!isFromHeatSummary && (
        <View style={styles.missing}>
          <RaceFigure testID="stepsToFinish" style={styles.light}>
            {stepsToFinish}
          </RaceFigure>
          <RaceText>{t('Halvren:Race:duringRaceRaceScreen.stepsToFinish', { count: stepsToFinish })}</RaceText>
        </View>
      )}
    </View>
  );
}

/**
 * The negative top margin of missing pulls that block up into the ring's box, where the 280 degree
 * sweep leaves 80 degrees of the circle open.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  missing: { marginTop: scale(-40) },
  light: { fontFamily: FONT_ANTONIO },
});
