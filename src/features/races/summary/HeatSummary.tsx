import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import type { RaceSummaryData } from '../contract';
import { CommonHexagon } from '../look/CommonHexagon';
import { Figures, RaceSummary, RaceSummaryItem } from '../look/Figures';
import { Tinsel } from '../look/Images';
import { raceAssets } from '../look/raceAssets';
import { RaceStrong } from '../look/texts';

/** The user's own heat, once it is finished. */
export function HeatSummary(heat: RaceSummaryData) {
  const duration = heat.heatDurationInMinutesAndSeconds;
  return (
    <View testID="heatSummary" style={styles.block}>
      <Tinsel>
        <RaceStrong role="heading" fontSize={18} color={theme.onAccent}>
          {t('Halvren:Race:summary.memberHeatTitle')}
        </RaceStrong>
      </Tinsel>
      <Figures>
        <RaceSummaryItem
          source={raceAssets.colorFoots}
          bigText={formatWithCommas(heat.steps)}
          smallText={t('Halvren:Race:summary.stepsCount', { count: heat.steps ?? 0 })}
        />
        <CommonHexagon
          size={scale(100)}
          color={heat.heatColor}
          steps={formatWithCommas(heat.heatGoal)}
          isWithMedal={heat.isSuccessfullyFinishedRace}
        />
        <RaceSummaryItem
          source={raceAssets.hourglass}
          bigText={duration?.minutes === undefined ? undefined : `${duration.minutes}:${duration.restOfMinute}`}
          smallText={t('Halvren:Race:summary.duration')}
        />
      </Figures>
      <RaceSummary {...heat} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignSelf: 'stretch', gap: 10 } });
