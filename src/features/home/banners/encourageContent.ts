/*
 * Turns the type of the open encourage banner into its title, text, button and pictures. All
 * figures come from the home's store, either from the banner's own parameters or from today's
 * steps. Each case also names a served picture to go with the local ones.
 */
import fire from 'fluentui-emoji/icons/flat/fire.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import type { ServedPictureName } from '@/editions/served/all';
import type { Scene } from '@/editions/sets/types';
import { encourageStepsTypes } from '../contract';
import type { StoreHome } from '../store/StoreHome';

interface Content {
  title: string;
  text: string;
  button: string;
  pictures: Scene;
  served: ServedPictureName;
}

/** The words and picture of the encourage banner that is open. */
export function getEncourageContent(storeHome: StoreHome): Content | undefined {
  // Steps that are not known yet count as 0.
  const { encourageStepsPopupParams: params, dailySteps = 0 } = storeHome;
  const { segmentId } = storeHome.rootStore.userInfoStore;

  switch (params?.type) {
    case encourageStepsTypes.ABOVE_DAILY_GOAL:
      // Only this case passes the segment to the title and the text.
      return {
        title: t('home:bannerEncourageSteps.dailyGoal.title', null, segmentId),
        text: t('home:bannerEncourageSteps.dailyGoal.text', null, segmentId),
        button: t('home:bannerEncourageSteps.aboveDailyGoal.button'),
        pictures: [trophy, partyPopper],
        served: 'aboveWeeklyGoal',
      };
    case encourageStepsTypes.ABOVE_DAILY_GOAL_PERCENTAGE:
      // The percentage is rounded down, so 9,999 steps of 10,000 give 99 and not 100. A missing or
      // zero goal leaves the text empty, which also avoids dividing by zero.
      return {
        title: t('home:bannerEncourageSteps.dailyGoalPercentage.title'),
        text: params.userWeeklyGoal
          ? t('home:bannerEncourageSteps.dailyGoalPercentage.text', {
              percentage: Math.floor((dailySteps * 100) / params.userWeeklyGoal),
            })
          : '',
        button: t('home:bannerEncourageSteps.aboveDailyGoalPercentage.button'),
        pictures: [personRunning, fire],
        served: 'nearWeeklyGoal',
      };
    case encourageStepsTypes.ABOVE_DAILY_STEPS_AMOUNT:
      // The amount in the parameters comes first, and today's steps stand in only when it is null
      // or undefined; an amount of 0 is kept.
      return {
        title: t('home:bannerEncourageSteps.stepsAmount.title'),
        text: t('home:bannerEncourageSteps.stepsAmount.text', {
          amount: formatSteps(params.dailyStepsAmount ?? dailySteps),
        }),
        button: t('home:bannerEncourageSteps.aboveDailyStepsAmount.button'),
        pictures: [runningShoe, footprints],
        served: 'manyStepsToday',
      };
    default:
      // Reached without parameters or with another type, and the banner then draws nothing.
      return undefined;
  }
}
