/*
 * Draws the user's BMI over the weeks as a line chart, with tabs for the period where the store
 * offers them. Choosing a tab asks the store for that period's data. Until it arrives, weeks the
 * store still has to show stay up, faded; otherwise LoadState handles the load and hands the
 * finished weeks to the chart. With too few weeks for a line, a picture and a text take the
 * chart's place.
 */
import chart from 'fluentui-emoji/icons/flat/chart-increasing.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { toTenths } from '@/core/math';
import { GRADIENT_YELLOW_LIGHT, HALVREN_LIGHT_YELLOW } from '@/editions/colors';
import { getScreenDimensions } from '@/editions/scale';
import { bySegment } from '@/editions/segments';
import { Card } from '@/ui/cards/Card';
import { LineChart } from '@/ui/charts/LineChart';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { CardStrong } from '../cards/cardTexts';
import { periodTypes, useBmiResultsStore } from './StoreBmiResults';

const CHART_HEIGHT = 180;
/** As wide as its card leaves room for. */
const EMPTY_WIDTH = getScreenDimensions().width - 64;
/**
 * Least width for a date label under the chart.
 */
const DATE_WIDTH = 76;

/** The user's BMI week by week. */
export const BmiHistory = observer(function BmiHistory() {
  // Weeks in shownWhileLoading take precedence over the load state, so a change of period dims the
  // old chart to half opacity and marks it busy, with no spinner in between.
  const store = useBmiResultsStore();
  const { segmentId } = store.rootStore.userInfoStore;
  return (
    <Card style={styles.card}>
      <CardStrong role="heading">{t('BmiResults:history.title')}</CardStrong>
      {store.hasPeriodButtons && (
        <SegmentedTabs
          tabs={periodTypes.map(({ id, label }) => ({ value: id, label: t(label), testID: `bmiPeriod-${id}` }))}
          selected={store.currentPeriodType}
          onSelect={(period) => void store.getChartData(period)}
          indicatorColor={bySegment(segmentId, { default: GRADIENT_YELLOW_LIGHT, HALVREN: HALVREN_LIGHT_YELLOW })}
        />
      )}
      <View style={styles.chart}>
        {store.shownWhileLoading ? (
          <View aria-busy style={styles.loading}>
            <WeeksChart weeks={store.shownWhileLoading} />
          </View>
        ) : (
          <LoadState load={store.load}>{(weeks) => <WeeksChart weeks={weeks} />}</LoadState>
        )}
      </View>
    </Card>
  );
});

function WeeksChart({ weeks }: { weeks: { week: string; bmi: number }[] }) {
  if (weeks.length < 2) {
    return (
      <ServedPicture
        name="bmiWithoutResults"
        width={EMPTY_WIDTH}
        standIn={null}
        accessibilityLabel={t('BmiResults:empty.title')}
        testID="bmiEmptyState"
        style={styles.centred}
      >
        <EmptyState
          picture={chart}
          title={t('BmiResults:empty.title')}
          description={t('BmiResults:empty.description')}
          style={styles.empty}
        />
      </ServedPicture>
    );
  }
  // The line follows the exact BMI, and only the label is rounded: 24.36 is drawn at 24.36 and
  // marked 24.4. Where formatDate gives an empty text for the week, the raw value serves as the
  // label.
  const points = weeks.map(({ week, bmi }) => ({
    value: bmi,
    valueLabel: String(toTenths(bmi)),
    label: formatDate(week) || week,
  }));
  return (
    <LineChart
      points={points}
      height={CHART_HEIGHT}
      isCurved
      minLabelWidth={DATE_WIDTH}
      accessibilityLabel={t('BmiResults:history.title')}
      testID="bmiChart"
    />
  );
}

/**
 * The chart area keeps at least 180 + 24 = 204 points of height, so the card does not collapse
 * while a shorter loading or empty view is in it.
 */
const styles = StyleSheet.create({
  card: { gap: 14 },
  chart: { minHeight: CHART_HEIGHT + 24, justifyContent: 'center' },
  loading: { opacity: 0.5 },
  centred: { alignSelf: 'center' },
  empty: { padding: 8 },
});
