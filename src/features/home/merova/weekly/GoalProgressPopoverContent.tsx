/*
 * Explains an unfinished weekly goal with a sentence, a bar and a note on the coins. The goal's
 * name selects its look from `weeklyGoals` and its texts from `wordings`, and the figures come
 * from the store through `getWeeklyProgress`. The other goal's progress is read too, because it
 * decides whether coins can still be earned.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { CardNote, CardStrong, CardText } from '@/features/health/cards/cardTexts';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { getWeeklyProgress, type WeeklyGoalName, weeklyGoals } from './weeklyGoals';

/**
 * The steps sentence opens with the percentage itself, so it has no `before`; the activity
 * sentence has words ahead of it. Both share the text of the percentage.
 */
const wordings = {
  steps: {
    before: undefined,
    after: 'HomeMerova:weeklyStatus.stepsPopover.text1.2',
    secondLine: 'HomeMerova:weeklyStatus.stepsPopover.text1.3',
    note: 'HomeMerova:weeklyStatus.stepsPopover.text5',
  },
  intenseActivity: {
    before: 'HomeMerova:weeklyStatus.intenseActivityPopover.text1',
    after: 'HomeMerova:weeklyStatus.intenseActivityPopover.text2',
    secondLine: 'HomeMerova:weeklyStatus.intenseActivityPopover.text4',
    note: 'HomeMerova:weeklyStatus.intenseActivityPopover.textBottom',
  },
} as const;

/** How much of a weekly goal is done, and what finishing it earns. */
export const GoalProgressPopoverContent = observer(function GoalProgressPopoverContent({
  name,
}: {
  name: WeeklyGoalName;
}) {
  const store = useHomeMerovaStore();
  const { icon, color, title, other } = weeklyGoals[name];
  const { before, after, secondLine, note } = wordings[name];
  const { percentage } = getWeeklyProgress(store, name);
  // Meeting either goal earns the week's coins, so once the other one is reached this one brings
  // none. With steps at 50 percent and the activity goal met, the coin beside the bar disappears
  // and `text2` and `text3` replace the amount and the note.
  const isWithoutCoins = getWeeklyProgress(store, other).isReached;
  // The amount is kept in the steps record for the week as a whole, so it is read from there for
  // the activity goal as well.
  const coins = formatSteps(store.steps?.weeklyGoalCoins);

  return (
    <View style={styles.content}>
      <CardText>
        {before && t(before, { percentage })}
        <CardStrong>{t('HomeMerova:weeklyStatus.stepsPopover.text1.1', { percentage })}</CardStrong>
        {`${t(after)}\n${t(secondLine)}`}
      </CardText>
      <View style={styles.bar}>
        <CommonImage source={icon} width={26} height={26} />
        <ProgressBar
          percentage={percentage}
          color={color}
          duration={0}
          accessibilityLabel={t(title)}
          style={styles.track}
        />
        {!isWithoutCoins && <CoinImage size={26} />}
      </View>
      {isWithoutCoins ? (
        <>
          <CardNote>{t('HomeMerova:weeklyStatus.stepsPopover.text2')}</CardNote>
          <CardStrong fontSize={15}>{t('HomeMerova:weeklyStatus.stepsPopover.text3')}</CardStrong>
        </>
      ) : (
        <>
          {store.featureFlags?.isShowCoinsForWeeklyGoalReached && !!coins && (
            <CardStrong fontSize={15}>{t('HomeMerova:weeklyStatus.stepsPopover.text4', { coins })}</CardStrong>
          )}
          <CardNote>{t(note)}</CardNote>
        </>
      )}
    </View>
  );
});

/**
 * The track takes the width that the icon and the coin leave, so it grows when the coin is absent.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 24, paddingTop: 64 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  track: { flex: 1, alignSelf: 'center', height: 18 },
});
