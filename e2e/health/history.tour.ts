import { goalTypes } from '@/features/health/challenge/goalTypes';
import { categories } from '@/features/health/history/contract';
import { challenge, waitForHome } from '../home/merovaSetups';
import { tour } from '../support/tour';

const BARS_MS = 1500;

tour('history', [
  {
    name: 'history and challenges',
    editions: ['MEROVA'],
    async visit({ app, server, shot }) {
      const shotOf = async (testId: string, name: string) => {
        await app.id(testId).scrollIntoViewIfNeeded();
        await app.passTime(BARS_MS);
        await shot(name);
      };
      await waitForHome(app, server);
      await shotOf('challengeLock', 'lock');
      await shotOf('challengeItem', 'challenge-offer');
      await app.id('challengeLockedCoupon').click();
      await shotOf('welcomeToChallengeOk', 'challenge-welcome');
      await app.id('welcomeToChallengeOk').click();
      await app.id('challengeButton').click();
      await app.id('challengeBack').click();

      Object.assign(challenge(server), {
        challengeGoal: 9,
        joinedOn: server.world.now().startOf('day').minus({ days: 4 }),
      });
      await app.id('challengeButton').click();
      await shotOf('challengeScreenTip', 'challenge');
      await shotOf('challengeHistory', 'challenge-graphs');
      await app.id('challengeBack').click();

      const joinedOn = server.world.now().startOf('day').minus({ days: 16 });
      Object.assign(challenge(server), {
        goalType: goalTypes.BMI,
        challengeGoal: 4,
        period: 4,
        unitOfTime: 'weeks',
        joinedOn,
      });
      await app.id('challengeButton').click();
      await shotOf('challengeHistory', 'challenge-bmi');
      await app.id('challengeBack').click();

      await app.id('tabBar-History').click();
      await app.id('historyWeekPager-back').click();
      await shotOf('historyWeek', 'steps-week');
      await shotOf('historyMonthByWeeks', 'steps-month');
      await app.id(`historyCategory-${categories.NUTRATION}`).click();
      await shotOf('historyWeek', 'nutrition');
      await app.id(`historyCategory-${categories.INTENSE_ACTIVITY}`).click();
      await shotOf('historyWeek', 'activity');
      await app.id(`historyCategory-${categories.ARTICLES}`).click();
      await shotOf('historyMonthByWeeks', 'articles');
      await app.id(`historyCategory-${categories.BMI}`).click();
      await app.id('historyBmi').waitFor();
      await app.id('historyMonthPager-back').click();
      await shotOf('historyBmi', 'bmi');

      Object.assign(challenge(server), { status: 'failed', isEndSeen: true });
      await app.restartBy();
      await shotOf('nextChallengeBanner', 'no-challenge');
    },
  },
]);
