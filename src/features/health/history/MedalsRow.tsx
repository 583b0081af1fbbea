import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import goldMedal from '@/resources/pictures/health/goldMedal.svg';
import greyMedal from '@/resources/pictures/health/greyMedal.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { DAYS_IN_WEEK } from '../graphs/graphItems';
import { isJudgedByMonth } from './categoryLooks';
import { categories } from './contract';
import { Summary } from './graphNotes';
import { getCountOfGoldMedalsToShow } from './medals';
import { type StoreHistoryMerova, useHistoryMerovaStore } from './StoreHistoryMerova';

const MEDAL_WIDTHS = [31, 34.5, 38];
const MEDAL_RATIO = 38 / 62;

function getResult(store: StoreHistoryMerova) {
  if (isJudgedByMonth(store.chosenMeasurementType)) {
    const target = store.monthlyArrayByWeeksForGraph?.length ?? 0;
    return { kind: 'monthly', target, performance: store.numberOfWeeksTheUserMetTheGoal } as const;
  }
  return store.chosenMeasurementType === categories.INTENSE_ACTIVITY
    ? ({ kind: 'intenseActivity', target: store.intenseActivityWeeklyGoal, performance: store.weekTotal } as const)
    : ({ kind: 'weekly', target: DAYS_IN_WEEK, performance: store.numberOfDaysTheUserMetTheGoalInWeek } as const);
}

/** How often the goal was met, and the medals that this earned. */
export const MedalsRow = observer(function MedalsRow() {
  const store = useHistoryMerovaStore();
  const { kind, target, performance } = getResult(store);
  const count = getCountOfGoldMedalsToShow(store.chosenMeasurementType, performance, target);

  return (
    <View style={styles.root}>
      <Summary
        label={t(kind === 'monthly' ? 'MerovaHistory:summary.monthly.label' : 'MerovaHistory:summary.weekly.label')}
        figure={t(`MerovaHistory:performance.text.${kind}`, { target, performance })}
        closing={kind === 'weekly' ? t('MerovaHistory:summary.weekly.closing') : undefined}
      />
      <View
        accessible
        role="img"
        aria-label={t('MerovaHistory:medals', { count })}
        testID="medals"
        style={styles.medals}
      >
        {MEDAL_WIDTHS.map((width, index) => (
          <CommonImage
            key={width}
            source={index < count ? goldMedal : greyMedal}
            width={width}
            height={width / MEDAL_RATIO}
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  root: { gap: 10, paddingTop: 14, borderTopWidth: 1, borderColor: theme.border },
  medals: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 14 },
});
