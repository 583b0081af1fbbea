/*
 * Draws one week of steps as a pressable card: a heading, a line about today, a bar chart and a
 * bottom row with the coins for a day. The list of days is prepared at the top of each render, and
 * the text and the chart both read it, so they agree on which day is today. The card fetches
 * nothing, and the one thing it remembers between renders is the chosen cheer. A press on the body
 * and a press on the bottom button call the same handler.
 */
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { getRandomInt } from '@/core/getRandomInt';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { BottomRowButtonAndText } from '@/ui/cards/BottomRowButtonAndText';
import { ExpandMark } from '@/ui/cards/ExpandMark';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig, TitleSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { type DayEntry, hasMetGoal, stepsOf } from '../chart/dayEntry';
import { StepsBarChart } from '../chart/StepsBarChart';

export interface WeeklyBonusCardData {
  /**
   * When absent, the chart gets an empty list and the line about today is left out.
   */
  currentWeekStepsDataArr?: DayEntry[];
}

interface Props {
  cardData: WeeklyBonusCardData;
  /** The day that the data calls today has ended, and the next has not loaded. */
  isTodayOver?: boolean;
  dailyStepsGoal: number;
  /**
   * At zero the coins guide in the bottom row is hidden. The chart gets this amount in
   * right-to-left languages alone.
   */
  coinsPerDay: number;
  /** The card's height; the chart takes what the texts leave. */
  height: number;
  onPress: () => unknown;
}

/**
 * Subtracted from the card's height, so a card of 400 leaves 244 for the chart. New paddings, gaps
 * or text sizes around the chart call for a new value here.
 */
const HEIGHT_AROUND_CHART = 156;

const CHEERS = [
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.1',
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.2',
  'corvenaOrgHome:cards.weeklyBonus.metGoalToday.3',
] as const;

/** The home card with this week's steps against the daily goal. The slider gives it its surface. */
export const WeeklyBonusCardView = observer(function WeeklyBonusCardView({
  cardData,
  isTodayOver,
  dailyStepsGoal,
  coinsPerDay,
  height,
  onPress,
}: Props) {
  const mainColor = useMainColor();
  const { currentWeekStepsDataArr = [] } = cardData;
  // The entry of a day that has ended still carries the mark of today, so the mark is taken off.
  // The search for today then finds nothing and the text goes away, while the chart keeps its
  // bars. Entries are copied, because the originals belong to the caller.
  const days = isTodayOver
    ? currentWeekStepsDataArr.map((day) => ({ ...day, isToday: false }))
    : currentWeekStepsDataArr;

  return (
    <View style={styles.card}>
      <PlatformTouchable onPress={onPress} testID="weeklyBonusCard" style={styles.body}>
        <View style={styles.heading}>
          <TitleBig fontSize={17} color={theme.text}>
            {t('corvenaOrgHome:cards.weeklyBonus.title')}
          </TitleBig>
          <ExpandMark />
        </View>
        <MotivationText today={days.find(({ isToday }) => isToday)} goal={dailyStepsGoal} />
        <StepsBarChart
          data={days}
          goal={dailyStepsGoal}
          coinsPerDay={isRightToLeft() ? coinsPerDay : undefined}
          height={height - HEIGHT_AROUND_CHART}
        />
      </PlatformTouchable>
      <BottomRowButtonAndText
        rightComponent={coinsPerDay > 0 && <CoinsGuideColumn coinsPerDay={coinsPerDay} />}
        buttonText={t('corvenaOrgHome:cards.weeklyBonus.buttonText')}
        color={mainColor}
        onPress={onPress}
      />
    </View>
  );
});

function MotivationText({ today, goal }: { today: DayEntry | undefined; goal: number }) {
  // The initializer runs once per mount, so the cheer stays the same when the step count changes.
  // The hook stands above the early returns because React needs the same hooks in every render,
  // and today may come or go between renders.
  const [cheer = CHEERS[0]] = useState(() => CHEERS[getRandomInt(0, CHEERS.length - 1)]);
  if (!today) return null;
  if (hasMetGoal(today, goal)) return <TextRegular color={theme.text}>{t(cheer)}</TextRegular>;

  // With a goal of 10,000 and 7,500 steps the number shown is 2,500. The goal test above has to
  // come first, or a day beyond the goal would show a negative number.
  return (
    <View style={styles.line}>
      {isRightToLeft() && (
        <TextRegular color={theme.text}>{t('corvenaOrgHome:cards.weeklyBonus.notMetGoalToday.start')}</TextRegular>
      )}
      <TitleSmall color={theme.accentText}>{formatWithCommas(goal - stepsOf(today))}</TitleSmall>
      <ServedPicture
        name="yellowSteps"
        width={15}
        standIn={<CommonImage source={footprints} width={15} height={15} tintColor={theme.accentText} />}
      />
      <TextRegular color={theme.text}>{t('corvenaOrgHome:cards.weeklyBonus.notMetGoalToday.end')}</TextRegular>
    </View>
  );
}

/**
 * The amount keeps left-to-right text, so that the plus sign stays in front of the number in a
 * right-to-left language too.
 */
function CoinsGuideColumn({ coinsPerDay }: { coinsPerDay: number }) {
  return (
    <View style={styles.line}>
      <TextRegular fontSize={13} color={theme.textMuted}>
        {t('corvenaOrgHome:cards.weeklyBonus.coinsGuide')}
      </TextRegular>
      <View style={[styles.line, isRightToLeft() && styles.reversed]}>
        <TitleSmall style={directionStyles.ltr}>+{coinsPerDay}</TitleSmall>
        <StackedCoinsImage widthPercentage={4.6} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: 10, padding: 14 },
  body: { flexGrow: 1, justifyContent: 'space-between', gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  reversed: { flexDirection: 'row-reverse' },
});
