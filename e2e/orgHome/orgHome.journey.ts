import { expect } from '@playwright/test';
import { DAY_MS, HOUR_MS } from '@/core/time';
import { winTypes } from '@/features/competitions/contract';
import { routes } from '@/navigation/routes';
import { awardWin } from '@devserver/features/competitions/wins';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { onOpenModalOf } from '../carousels/steps';
import { resume, tapBackdrop } from '../support/gestures';
import { test } from '../support/test';
import { CARDS, makeTourDue, showCard } from './steps';

const GET_DATA = 'screens/homeCorvenaOrg/getData';
const GET_CARD = 'screens/homeCorvenaOrg/getDataHomeCard';
const DEPOSIT = 'screens/home/depositFitnessData/v2';
const PROGRESS = 'screens/homeCorvenaOrg/setAppOnboardingFlowParams';

const ROUTES_BY_CARD = {
  weeklyBonusCard: routes.MY_STATISTICS,
  leadersCard: routes.LEADERBOARD,
  articlesCard: routes.ARTICLES,
  auctionsCard: routes.AUCTIONS_NEW_PENDRIX,
  videosCard: routes.ARTICLES,
  eventCard: routes.PUBLIC_EVENTS_CORVENA,
  updatesCard: routes.PUBLIC_EVENTS_CORVENA,
};

test('the swipe offers the steps again after a failed deposit, and then earns their coins', async ({ app, server }) => {
  const member = server.member('CORVENA_ORG');
  member.info.stepsPerCoin = 1000;
  member.info.isGarmin = true;
  ledgerOf(member, server.world).availableSteps = 2500;
  server.fail(DEPOSIT);
  await app.open({ edition: 'CORVENA_ORG' });
  // A long touch, whose end must not convert again.
  await app.id('corvenaDepositBtn').hover();
  await app.page.mouse.down();
  await app.sent(DEPOSIT);
  await expect(app.id('corvenaStepsAvailableForConversion')).toHaveText('2,500');
  await app.passTime(1000);
  await app.page.mouse.up();

  server.restore(DEPOSIT);
  await app.id('corvenaDepositBtn').hover();
  await app.page.mouse.down();
  await app.page.mouse.move(300, 130, { steps: 5 });
  await app.page.mouse.up();
  await expect(app.id('coinsFromStepsConversion')).toHaveText('+2.50');
  await expect(app.id('coinsTotal')).toHaveText('1,252.50');
  expect(server.callsTo(DEPOSIT)).toHaveLength(2);

  await app.passTime(6000);
  await expect(app.id('corvenaDepositBtn')).toBeHidden();
});

test('a failed home and a failed card are tried again, and each card opens its screen', async ({ app, server }) => {
  server.fail(GET_DATA);
  server.fail(GET_CARD);
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('failedState').waitFor();
  expect(server.callsTo('screens/home/getSyncStepsBucketParams')).toHaveLength(1);
  server.restore(GET_DATA);
  await app.button('Try again').click();
  expect(await app.sent(GET_CARD)).toEqual({ cardId: 2 });
  expect(server.callsTo('screens/home/getSyncStepsBucketParams')).toHaveLength(2);
  await app.id('failedState').waitFor();

  server.restore(GET_CARD);
  await app.id('homeCards').getByRole('tab').nth(1).click();
  await app.button('Try again').click();
  await expect(app.id('failedState')).toBeHidden();

  for (const [card, route] of Object.entries(ROUTES_BY_CARD)) {
    await showCard(app, card);
    await app.id(card).click();
    await expect.poll(() => app.phone.readRoute(), card).toBe(route);
    await app.phone.pressBack();
  }
});

test('at midnight without a connection the home and its card say nothing of today, until it loads again', async ({
  app,
}) => {
  const toGoal = app.id('weeklyBonusCard').getByText('to today’s goal');
  await app.open({ edition: 'CORVENA_ORG' });
  await toGoal.waitFor();
  await app.phone.change({ isOnline: false });
  await app.passTime(14 * HOUR_MS);
  await expect(app.id('dailySteps')).toHaveText('---');
  await expect(toGoal).toBeHidden();
  await app.phone.change({ isOnline: true });
  await expect(app.id('dailySteps')).toHaveText('0');
  await expect(toGoal).toBeVisible();
});

test('a card that cannot be drawn leaves its place to the next, until a return brings it sound', async ({
  app,
  server,
}) => {
  server.amend(GET_DATA, (answer) => {
    // Days that are no list: the chart of the first card cannot draw them.
    Object.assign(answer.firstHomeCardData?.extra ?? {}, { currentWeekStepsDataArr: 'none' });
  });
  await app.open({ edition: 'CORVENA_ORG' });
  await expect(app.id('leadersCard')).toBeVisible();
  await expect(app.id('weeklyBonusCard')).toHaveCount(0);

  server.restore(GET_DATA);
  server.amend(GET_CARD, ({ extra }) => Object.assign(extra ?? {}, { title: {} }));
  await resume(app);
  const cards = app.id('homeCards').getByRole('tab');
  await cards.nth(2).click();
  await expect(cards).toHaveCount(CARDS.length - 1);
  server.restore(GET_CARD);
  await resume(app);
  await expect(cards).toHaveCount(CARDS.length);
  await showCard(app, 'articlesCard');
});

test('the tour leads from its intro through six steps, reports each, and holds the popups back', async ({
  app,
  server,
}) => {
  makeTourDue(server);
  homeOverridesOf(server.member('CORVENA_ORG')).onOpenModal = onOpenModalOf(server, { isWithCloseButton: true });
  await app.open({ edition: 'CORVENA_ORG' });
  await app.button('OK').click();
  await app.id('tourStep1').waitFor();
  // As a tapped notification would: the tour waits under that screen.
  await app.goTo(routes.LEADERBOARD);
  await expect(app.id('tour')).toBeHidden();
  await app.phone.pressBack();

  for (const step of [1, 2, 3, 4, 5, 6]) {
    await app.id(`tourStep${step}`).waitFor();
    await expect.poll(() => server.callsTo(PROGRESS).at(-1)).toEqual({ step });
    await expect(app.id('imageModal')).toBeHidden();
    await app.button(step === 6 ? 'Go!' : 'Next').dblclick();
  }
  await expect(app.id('tour')).toBeHidden();
  await expect(app.id('imageModal')).toBeVisible();
  await expect.poll(() => server.callsTo(PROGRESS).slice(6)).toEqual([{ isTourFinished: true }]);
  expect(server.callsTo(DEPOSIT)).toHaveLength(1);
});

test('a winner sees the coins come, between two other popups, and the competition card leads to its description only once', async ({
  app,
  server,
}) => {
  const member = server.member('CORVENA_ORG');
  awardWin(server.world, member, winTypes.GET_HEALTH_COINS);
  Object.assign(homeOverridesOf(member), {
    registrationGiftPopupsParams: { shouldShowRegistrationGiftPopup: true },
    onOpenModal: onOpenModalOf(server, { isWithCloseButton: true }),
  });
  await app.open({ edition: 'CORVENA_ORG', phone: { permissions: { notifications: 'ask' } } });
  await app.page.getByRole('alertdialog').waitFor();
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
  await app.button('Allow').click();
  await app.id('registerGiftPopup').waitFor();
  await expect(app.id('winnerPopup')).toBeHidden();
  await app.phone.pressBack();
  await app.holdingTimers(async () => {
    await app.id('winnerPopupButton').click();
    await expect(app.id('coinsTotal')).toHaveText('2,750');
    await app.passTime(1000);
    await expect(app.id('coinsReward')).toBeVisible();
    await expect(app.id('imageModal')).toBeHidden();
  });
  await app.id('imageModalCloseBtn').click();

  await showCard(app, 'competitionCard');
  await app.id('competitionCard').click();
  await app.id('competitionPeriod').waitFor();
  await app.phone.pressBack();
  await app.id('competitionCard').click();
  await expect(app.id('versusHeader')).toBeVisible();
});

test('the on-open picture follows its link, else its route, and reports each answer', async ({ app, server }) => {
  const overrides = homeOverridesOf(server.member('CORVENA_ORG'));
  const withRoute = onOpenModalOf(server, { isWithOkButton: true, buttonPressRoute: 'MY_STATISTICS' });
  const answers = () =>
    server.callsTo('addAnalyticsEvent').flatMap(({ eventName }) => (eventName?.startsWith('onOpen') ? eventName : []));
  overrides.onOpenModal = { ...withRoute, buttonPressExternalLink: 'https://example.com/summer' };
  // The demo's competition ends meanwhile.
  server.amend(GET_DATA, (answer) => delete answer.competitionUserWon);
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('imageModalOkBtn').click();
  await expect.poll(() => app.activity('link')).toEqual(['https://example.com/summer']);

  overrides.onOpenModal = withRoute;
  await app.passTime(DAY_MS);
  await resume(app);
  await tapBackdrop(app);
  await expect.poll(answers).toEqual(['onOpenModalPress', 'onOpenModalExit']);
  await app.passTime(DAY_MS);
  await resume(app);
  await app.id('imageModalOkBtn').click();
  await expect(app.id('home')).toBeHidden();
});

test('an unused coupon shows its code, and leaves the home once the server knows why', async ({ app, server }) => {
  const HIDE = 'screens/home/hideActiveCoupon';
  const coupons = app.page.getByTestId(/^CarouselItem-unused-\d+$/);
  await app.open({ edition: 'CORVENA_ORG' });
  await coupons.first().click();
  await app.page.getByRole('dialog').waitFor();
  await app.phone.pressBack();
  await expect
    .poll(() => server.callsTo('addAnalyticsEvent').at(-1))
    .toMatchObject({ eventName: 'coupon_info_modal_after_purchase_closed' });
  const count = await coupons.count();

  server.fail(HIDE);
  await app.id('CarouselItem-unused-1-delete').click();
  await app.id('hideCouponUsed').click();
  await app.sent(HIDE);
  await expect(coupons).toHaveCount(count);

  server.restore(HIDE);
  await app.id('CarouselItem-unused-1-delete').click();
  await app.id('hideCouponUsed').click();
  await expect(coupons).toHaveCount(count - 1);
  expect(await app.sent(HIDE)).toMatchObject({ hideType: 1 });
});

test('an iPhone that keeps its steps to itself is named until they come', async ({ app, server }) => {
  server.member('CORVENA_ORG').createdAt = server.world.now().toISO();
  await app.open({ edition: 'CORVENA_ORG', os: 'ios', phone: { permissions: { steps: 'denied' } } });
  await expect(app.id('warningBox')).toContainText('open the Health app');
  await app.phone.change({ permissions: { steps: 'granted' } });
  await app.phone.walk(300);
  await resume(app);
  await expect(app.id('warningBox')).toHaveCount(0);
});
