import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatAverage } from '@/core/format/numbers';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { CORVENA_GREEN, CORVENA_ORG_BORDER_LIGHT_RED } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { createText } from '@/ui/text/createText';
import { TitleSmall } from '@/ui/text/texts';
import type { StatisticsData } from './contract';
import { useMyStatisticsStore } from './StoreMyStatistics';

const TEXTS = {
  week: {
    in: 'statisticsScreen:inWeek',
    from: 'statisticsScreen:fromWeek',
    improved: 'statisticsScreen:currentWeek.positiveSentence',
    improvedInPast: 'statisticsScreen:pastWeek.positiveSentence',
    declined: 'statisticsScreen:currentWeek.negativeSentence',
  },
  month: {
    in: 'statisticsScreen:inMonth',
    from: 'statisticsScreen:fromMonth',
    improved: 'statisticsScreen:currentMonth.positiveSentence',
    improvedInPast: 'statisticsScreen:pastMonth.positiveSentence',
    declined: 'statisticsScreen:currentMonth.negativeSentence',
  },
} as const;

const Line = createText({ fontFamily: theme.fonts.regular, fontSize: 15, color: theme.text });

/** The daily average against that of the period before. Nothing when there is none to compare with. */
export const StatisticsComparison = observer(function StatisticsComparison({
  currentStepData,
  prevStepData,
}: StatisticsData) {
  const { timePeriodType, timePeriodsBack } = useMyStatisticsStore();
  if (currentStepData?.isFirstTimePeriodInApp || prevStepData?.noWeeklyGoalsInTimePeriod) return null;
  if (currentStepData?.averageSteps === undefined || prevStepData?.averageSteps === undefined) return null;

  const texts = TEXTS[timePeriodType];
  const difference = currentStepData.averageSteps - prevStepData.averageSteps;
  const didUserImprove = difference >= 0;
  const color = didUserImprove ? CORVENA_GREEN : CORVENA_ORG_BORDER_LIGHT_RED;
  const praise = timePeriodsBack > 0 ? texts.improvedInPast : texts.improved;
  const parameters = {
    stepComparison: formatAverage(Math.abs(difference)),
    inTimePeriod: t(texts.in),
    fromTimePeriod: t(texts.from),
  };
  // The coloured word ends the first line right to left, and starts the second left to right.
  const [beforeWord, afterWord] = isRightToLeft() ? [' ', '\n'] : ['\n', ' '];

  return (
    <Card testID="statisticsComparison" style={styles.card}>
      <View style={styles.row}>
        <ServedPicture
          name={didUserImprove ? 'betterThanBefore' : 'worseThanBefore'}
          width={44}
          standIn={
            <View style={[styles.disc, { backgroundColor: withOpacity(color, 0.12) }]}>
              <Icon name={didUserImprove ? 'trending-up' : 'trending-down'} isMirrored color={color} />
            </View>
          }
        />
        <Line style={styles.lines}>
          {t('CorvenaOrg:Statistics.improvement.1', parameters) + beforeWord}
          <Line color={color} style={styles.word}>
            {t(didUserImprove ? 'CorvenaOrg:Statistics.improvement.more' : 'CorvenaOrg:Statistics.improvement.less')}
          </Line>
          {afterWord + t('CorvenaOrg:Statistics.improvement.2', parameters)}
        </Line>
      </View>
      {!isRightToLeft() && <TitleSmall color={theme.text}>{t(didUserImprove ? praise : texts.declined)}</TitleSmall>}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  lines: { flex: 1 },
  word: { fontFamily: theme.fonts.bold },
});
