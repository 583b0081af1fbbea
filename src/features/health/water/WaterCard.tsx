/*
 * Draws the water card: the day's count against its goal, twenty glasses to tap, and a reminder
 * switch. The card and its glasses share the store. A tap goes to toggleWaterCup, which flips the
 * glass at once, sends the new count and takes the flip back if the save fails.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import emptyGlass from '@/resources/pictures/health/emptyGlass.svg';
import fullGlass from '@/resources/pictures/health/fullGlass.svg';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardIcons } from '../cards/cardIcons';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import { MeetingDailyGoal } from '../cards/MeetingDailyGoal';
import { ReminderSwitch } from '../cards/ReminderSwitch';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { CUP_NUMBERS, lineUpWaterCups, toggleWaterCup } from './waterState';

/**
 * Shown when the store has no bonus; because of the `||`, a bonus of 0 also falls back to 5.
 */
const DEFAULT_GOAL_COINS = 5;

export const WaterCard = observer(function WaterCard({ closeCard }: CardProps) {
  const store = useHomeMerovaStore();
  const { todayResult, dailyGoal, goalBonus } = store.water;
  // Runs before the card is painted, so glasses left in tapped order are never seen jumping. With
  // glasses 1, 2, 3 and 7 full, the next opening shows 1 to 4. It does not run again after a tap,
  // so a glass stays where the user filled it.
  useLayoutEffect(() => lineUpWaterCups(store), [store]);

  return (
    <CardFrame title={t('HomeMerova:waterCard.title')} closeCard={closeCard}>
      <MeetingDailyGoal icon={cardIcons.waterCard} coin={goalBonus || DEFAULT_GOAL_COINS} />
      <CardText testID="merovaWaterNumOfCups">
        <CardStrong>{t('HomeMerova:waterCard.text1', { todayResult: todayResult?.cups ?? 0 })}</CardStrong>
        {!!dailyGoal && t('HomeMerova:waterCard.text2', { dailyGoal })}
      </CardText>
      <View style={styles.cups}>
        {CUP_NUMBERS.map((number) => (
          <WaterCup key={number} number={number} />
        ))}
      </View>
      {store.isShowingTodayData && <CardNote>{t('HomeMerova:waterCard.text3')}</CardNote>}
      <ReminderSwitch reminderType="water" />
    </CardFrame>
  );
});

const WaterCup = observer(function WaterCup({ number }: { number: number }) {
  const store = useHomeMerovaStore();
  // Full or empty comes from the glass's own entry, not from the count, so any glass can be tapped
  // in any order. While one count is being sent, every glass is disabled.
  const isFull = store.waterCupsState[number];
  return (
    <PlatformTouchable
      role="checkbox"
      aria-checked={isFull}
      aria-label={t('HomeMerova:AccessibilityMerovaMerovaTabBarComponent:WaterCardWaterCup', { number })}
      disabled={store.isFetchingWaterCups}
      onPress={() => toggleWaterCup(store, number)}
      testID={`waterCup${number}_${store.water.todayResult?.isGoalReached ?? false}`}
      style={styles.cup}
    >
      <CommonImage source={isFull ? fullGlass : emptyGlass} width={30} height={40} />
    </PlatformTouchable>
  );
});

/**
 * The row is 5.2 × 52 = 270.4 wide: five glasses take 260 and a sixth would need 312, so twenty
 * wrap into four rows of five.
 */
const CUP_SIZE = 52;

const styles = StyleSheet.create({
  cups: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', width: 5.2 * CUP_SIZE },
  cup: { width: CUP_SIZE, height: CUP_SIZE, alignItems: 'center', justifyContent: 'center' },
});
