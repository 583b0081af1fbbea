/*
 * Shows the weekly bonus card with a fixed week of steps, and the swipe control working on a
 * conversion object that is prepared once per mount.
 */
import { useState } from 'react';
import { getRootStore } from '@/core/rootStore';
import { StepsConversion } from '@/features/steps/swipe/StepsConversion';
import { SwipeToConvert } from '@/features/steps/swipe/SwipeToConvert';
import { WeeklyBonusCardView } from '@/features/steps/weeklyBonus/WeeklyBonusCardView';
import { Card } from '@/ui/cards/Card';
import { Page, Section } from '../Page';

/**
 * The position is the day of the week, so index 3 is 'W' and today, with zeros for the days after
 * it. Against the goal of 7500 passed below, 8200 and 9400 reach it while 5100 and 3100 fall
 * short.
 */
const WEEK = [8200, 5100, 9400, 3100, 0, 0, 0].map((steps, dayOfWeek) => ({
  steps,
  dayOfWeek,
  dayText: 'SMTWTFS'.charAt(dayOfWeek),
  isToday: dayOfWeek === 3,
}));

/**
 * Offers 3420 steps, well over the minimum of 100 set with them.
 */
function offerSteps() {
  const conversion = new StepsConversion(getRootStore());
  conversion.setStepsAvailableToConvertParams({ stepsToConvert: 3420, minStepsForConversion: 100 });
  return conversion;
}

export function StepsPage() {
  // Passes the function itself, so React calls it for the first render only and later renders keep
  // the same conversion.
  const [conversion] = useState(offerSteps);
  return (
    <Page>
      <Section title="WeeklyBonusCardView">
        <Card style={{ padding: 0 }}>
          <WeeklyBonusCardView
            cardData={{ currentWeekStepsDataArr: WEEK }}
            dailyStepsGoal={7500}
            coinsPerDay={5}
            onPress={() => {}}
          />
        </Card>
      </Section>
      <Section title="SwipeToConvert" isFullWidth>
        <SwipeToConvert conversion={conversion} />
      </Section>
    </Page>
  );
}
