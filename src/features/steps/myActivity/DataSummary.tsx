import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { GRAY11 } from '@/editions/colors';
import { Card } from '@/ui/cards/Card';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import type { StepData } from './contract';
import { useMyStatisticsStore } from './StoreMyStatistics';
import { getSummaryData } from './summary';

const COINS_HEADINGS = {
  week: 'CorvenaOrg:Statistics.statistics.weekly',
  month: 'CorvenaOrg:Statistics.statistics.monthly',
} as const;

/** The days at the goal, and the coins that they earned. */
export const DataSummary = observer(function DataSummary({ stepData }: { stepData: StepData }) {
  const store = useMyStatisticsStore();
  const summary = getSummaryData(stepData, store);
  return (
    <View testID="dataSummary" style={styles.boxes}>
      <Summary heading={t('CorvenaOrg:Statistics.statistics.daily')}>
        <TitleBig>
          {summary &&
            `${summary.metDays}/${summary.days} ${t('CorvenaOrg:Statistics.statistics.days', { count: summary.days })}`}
        </TitleBig>
      </Summary>
      <Summary heading={t(COINS_HEADINGS[store.timePeriodType])}>
        <ServedPicture isStandInSized name="statisticsCoins" standIn={<StackedCoinsImage widthPercentage={6} />} />
        <TitleBig style={directionStyles.ltr}>{summary?.coins}</TitleBig>
      </Summary>
    </View>
  );
});

function Summary({ heading, children }: PropsWithChildren<{ heading: string }>) {
  return (
    <Card accessible style={styles.box}>
      <TextRegular isCentered color={GRAY11}>
        {heading}
      </TextRegular>
      <View style={styles.value}>{children}</View>
    </Card>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 12 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: 4, paddingHorizontal: 8 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
