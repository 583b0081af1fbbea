/*
 * Shows the week's intense-activity minutes against the goal, both as a number that counts up and
 * as a bar that fills, with a button that starts a new entry and the watch guide below. Both
 * displays read the same record in the store, so once a sent entry is written there, the observer
 * renders again and number and bar follow together.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { toHundredths } from '@/core/math';
import { MEROVA_GREEN_3 } from '@/editions/colors';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { useCountUp } from '@/ui/progress/useCountUp';
import { getBarPercentage } from '../cards/barPercentage';
import { CardButton } from '../cards/CardButton';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { beginEntry } from '../store/sendMeasurement';
import { SyncGuide } from './SyncGuide';

/**
 * Shared by the bar and the counted number, so that both reach their end at the same moment.
 */
const FILL_MS = 1500;

/** The week's minutes against the goal. */
export const StepOneNew = observer(function StepOneNew() {
  const store = useHomeMerovaStore();
  // Without a record the minutes count as 0 and the goal stays undefined. A missing or zero goal
  // leaves out both the goal text and the upper end of the range.
  const { todayResult = 0, weeklyGoal } = store.intenseActivity ?? {};
  return (
    <>
      <CardText>
        {t('HomeMerova:intenseActivityCard.stepOneMain.text1')}
        <CountedMinutes minutes={todayResult} />
        {!!weeklyGoal && t('HomeMerova:intenseActivityCard.stepOneMain.text2', { weeklyGoal })}
      </CardText>
      <View style={styles.status}>
        <View style={styles.range}>
          <CardNote fontSize={13}>{t('HomeMerova:intenseActivityCard.scaleRangeRow.from')}</CardNote>
          {!!weeklyGoal && (
            <CardNote fontSize={13}>{t('HomeMerova:intenseActivityCard.scaleRangeRow.to', { weeklyGoal })}</CardNote>
          )}
        </View>
        <ProgressBar
          percentage={getBarPercentage(todayResult, weeklyGoal)}
          color={MEROVA_GREEN_3}
          duration={FILL_MS}
          accessibilityLabel={t('HomeMerova:intenseActivityCard.title')}
          style={styles.bar}
        />
      </View>
      <CardButton
        text={t('HomeMerova:intenseActivityCard.stepOneMain.button')}
        onPress={() => beginEntry(store)}
        testID="addActivityBtn"
      />
      <SyncGuide />
    </>
  );
});

/**
 * A component of its own, so that the running count redraws this text and not the whole step.
 * Values on the way are fractions, hence the rounding before they are shown.
 */
function CountedMinutes({ minutes }: { minutes: number }) {
  const counted = useCountUp(minutes, { from: 0, duration: FILL_MS });
  const todayResult = toHundredths(counted);
  return <CardStrong>{t('HomeMerova:intenseActivityCard.stepOneMain.text3', { todayResult })}</CardStrong>;
}

const styles = StyleSheet.create({
  status: { alignSelf: 'stretch', gap: 5 },
  range: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: { height: 20 },
});
