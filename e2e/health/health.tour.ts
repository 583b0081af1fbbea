import { expect } from '@playwright/test';
import { HOUR_MS } from '@/core/time';
import { ledgerOf } from '@devserver/features/health/ledger';
import { openFromDrawer } from '../support/drawer';
import { openCard, showPreviousDay } from '../support/merovaHome';
import { tour } from '../support/tour';

const ANIMATIONS_MS = 3000;

tour('health', [
  {
    name: 'cards',
    editions: ['MEROVA'],
    async visit({ app, shot }) {
      await openCard(app, 'stepsCard');
      await shot('steps');
      await openCard(app, 'articlesCard');
      await shot('articles');
      await openCard(app, 'waterCard');
      await shot('water');

      await openCard(app, 'intenseActivityCard');
      await app.passTime(ANIMATIONS_MS);
      await shot('activity');
      await app.id('addActivityBtn').click();
      await shot('activity-types');
      await app.id('activityType-yoga').click();
      await shot('activity-duration');
      await app.type('activityDurationInput', '90');
      await app.id('activitySaveBtn').click();
      await app.id('goalPopupClose').waitFor();
      await shot('activity-goal');
      await app.id('goalPopupClose').click();

      await openCard(app, 'sleepCard');
      await shot('sleep');
      await app.id('merovaWokeUpTime').click();
      await shot('sleep-picker');
      await app.id('merovaSaveBtn').click();
      // A button that is still covered would be looked for by scrolling.
      await app.id('merovaSaveBtn').waitFor({ state: 'hidden' });
      await app.id('merovaSleepTabBtn').click();
      await app.id('merovaSleepGoalModal').waitFor();
      await shot('sleep-goal');
      await app.id('merovaSleepGoalModal').click();
      await shot('sleep-result');

      await openCard(app, 'bmiCard');
      await app.passTime(ANIMATIONS_MS);
      await shot('weight');
      await app.id('merovaBmiEnabledBtn').click();
      await shot('weight-input');
      await app.type('bmiWeightInput', '70');
      await app.id('bmiSaveWeightInputBtn').click();
      await app.id('goalReachedPopupBmiBtn').waitFor();
      await shot('weight-goal');
      await app.id('goalReachedPopupBmiBtn').click();
      await app.id('bmiThisWeek').click();
      await app.passTime(ANIMATIONS_MS);
      await shot('weight-this-week');
    },
  },
  {
    name: 'with a watch and a scale, and nutrition',
    editions: ['MEROVA'],
    prepare(server) {
      const lastSync = server.world.now().toMillis() - 3 * HOUR_MS;
      Object.assign(server.member('MEROVA').info, {
        lastSyncWithAppleWatch: lastSync,
        lastSyncWithSmartScale: lastSync,
        lastSyncWithMiScale: lastSync,
      });
    },
    async visit({ app, shot }) {
      await openCard(app, 'sleepCard');
      await app.id('updateSleepManually').waitFor();
      await shot('watch-sleep');
      await openCard(app, 'intenseActivityCard');
      await app.passTime(ANIMATIONS_MS);
      await shot('watch-activity');
      await openCard(app, 'bmiCard');
      await app.passTime(ANIMATIONS_MS);
      await shot('scale');
      await app.id('bmiThisWeek').click();
      await app.passTime(ANIMATIONS_MS);
      await shot('scale-this-week');

      await openCard(app, 'nutritionCard');
      await shot('nutrition');
      for (const kind of ['proteins', 'vegetables', 'vegetables', 'carbs'])
        await app.id(`add-breakfast-${kind}`).click();
      await app.id('mealSubmit-breakfast').scrollIntoViewIfNeeded();
      await shot('nutrition-meal');
      await app.id('explain-carbs').click();
      await shot('nutrition-popover');
      await app.phone.pressBack();

      await showPreviousDay(app, '16/06/2026');
      await app.id('meal-dinner').click();
      await app.id('add-dinner-fruits').click();
      await app.id('mealSubmit-dinner').click();
      await app.id('mealFeedback-3').scrollIntoViewIfNeeded();
      await shot('nutrition-question');

      await app.id('cardHelp').click();
      await expect(app.id('nutritionQuestion')).toHaveCount(app.language === 'ar' ? 8 : 9);
      await app.id('nutritionQuestion').last().click();
      await shot('nutrition-help');
      await app.id('nutritionHowTo').click();
      await app.id('nutritionIntroduction').waitFor();
      await shot('nutrition-explanation');
    },
  },
  {
    name: 'a meal at midnight',
    editions: ['MEROVA'],
    async visit({ app, shot }) {
      await openCard(app, 'nutritionCard');
      await app.id('add-breakfast-fruits').click();
      await app.passTime(14 * HOUR_MS);
      await app.id('toast').waitFor();
      await shot('new-day');
    },
  },
  {
    name: 'the longest cards, the challenge and the history',
    editions: [],
    onSmallPhone: ['MEROVA'],
    async visit({ app, shot }) {
      await openCard(app, 'sleepCard');
      await shot('sleep');
      await openCard(app, 'nutritionCard');
      await shot('nutrition');
      await app.id('challengeButton').click();
      await app.id('goldCard').waitFor();
      await shot('challenge');
      await app.id('challengeBack').click();
      await app.id('tabBar-History').click();
      await app.id('historyWeek').waitFor();
      await shot('history');
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['MEROVA'],
    languages: ['en'],
    open: { content: 'plates' },
    async visit({ app, shot }) {
      await openCard(app, 'nutritionCard');
      await app.id('add-breakfast-carbs').click();
      await app.id('balancedPlate').scrollIntoViewIfNeeded();
      await shot('plates-nutrition');
      await app.id('challengeItem').scrollIntoViewIfNeeded();
      await shot('plates-challenge-offer');
      await app.id('challengeButton').click();
      await app.id('goldCard').waitFor();
      await shot('plates-challenge');
    },
  },
  {
    name: 'the operator’s pictures of the BMI',
    editions: ['HALVREN', 'PENDRIX'],
    languages: ['en'],
    open: { content: 'plates' },
    prepare: (server, edition) => ledgerOf(server.member(edition), server.world).clear(),
    async visit({ app, shot }) {
      await openFromDrawer(app, 'bmi');
      await app.type('bmi-weight', '68');
      await shot('plates-bmi-calculator');
      await app.id('bmiSubmit').click();
      await app.id('bmiEmptyState').waitFor();
      await shot('plates-bmi-results');
    },
  },
  {
    name: 'BMI calculator',
    editions: ['PENDRIX', 'HALVREN'],
    onSmallPhone: ['KESTRANE', 'SORVIK_LIFE'],
    prepare(server, edition) {
      if (edition === 'HALVREN') ledgerOf(server.member(edition), server.world).clear();
    },
    async visit({ app, shot }) {
      await openFromDrawer(app, 'bmi');
      await app.retype('bmi-weight', '68');
      await shot('bmi-calculator');
      await app.id('bmiSubmit').click();
      await app.id('bmiChart').or(app.id('bmiEmptyState')).waitFor();
      await app.passTime(ANIMATIONS_MS);
      await shot('bmi-results');
    },
  },
]);
