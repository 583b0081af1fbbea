import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { SELF_SERVICE_SEGMENT_ID } from '@devserver/people/segments';
import { eventsNamed } from '../support/analytics';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { test } from '../support/test';
import { afterSixDeposits, deposit, onOpenModalOf, scrollTo } from './steps';

test('the carousels follow their skeleton, report what was seen, and open a coupon', async ({ app, server }) => {
  const release = server.hold('screens/home/getData/v2');
  await app.open();
  await expect(app.id('homeCarouselsLoader')).toBeVisible();
  release();

  await app.id('activeCouponCard').first().click();
  await app.id('afterPurchaseClose').click();
  await expect
    .poll(() => eventsNamed(server, 'home_active_coupon_popup_close'))
    .toMatchObject([{ extra: { couponTypeId: 111 } }]);

  await app.id('CarouselItem-segment-1').scrollIntoViewIfNeeded();
  // It goes out with whichever of these calls comes first.
  const seen = () =>
    [...server.callsTo('addPerformanceMetrics/v2'), ...server.callsTo('screens/home/getData/v2')].flatMap(
      ({ performanceMetrics }) => performanceMetrics.map(({ extra }) => extra),
    );
  await expect(async () => {
    await resume(app);
    expect(seen()).toContainEqual({ origin: 9, categoryId: 'segment', itemIndexInArray: 1, carouselIndex: 1 });
  }).toPass({ intervals: [1500] });
  expect(seen()).not.toContainEqual(expect.objectContaining({ categoryId: 'segment', itemIndexInArray: 4 }));

  await app.id('CarouselItem-segment-1').click();
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId: 101 });
  // Were the featured coupons drawn anew on the way back, they would push the search bar from under the finger.
  await app.id('couponImage').first().waitFor();
  await expect(app.page.getByTestId(/^couponItem-/).first()).toBeAttached();
  await app.phone.pressBack();
  await app.id('homeSearchBar').click();
  await expect(app.id('couponSearch')).toBeVisible();
});

test('a wide card explains fit credit before its coupon opens, and active coupons get their codes', async ({
  app,
  server,
}) => {
  server.amend('screens/home/getData/v2', ({ home }) => {
    const [waiting = {}, fromShop = {}] = home.activeCouponsArray ?? [];
    Object.assign(waiting, { isAwaitingActivation: true });
    Object.assign(fromShop, { isAmazonCoupon: true, activationCode: null });
  });
  server.replace('getAmazonCodeByCoupon', { code: 'SHOP-4821' });
  await app.open({ edition: 'KESTRANE' });
  await app.id('activeCouponCard').last().click();
  await expect(app.id('modalAfterPurchase')).toContainText('SHOP-4821');
  await app.id('afterPurchaseClose').click();

  await app.id('activeCouponCard').first().click();
  await app.id('confirmActivateOkBtn').click();
  await app.id('afterPurchaseClose').click();
  expect(server.callsTo('coupon/activate')).toHaveLength(1);

  await app.id('CarouselItem-segment-3').click();
  await app.id('preloadFitCreditOk').click();
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId: 104 });
});

test('the seventh deposit asks for a rating', async ({ app, server }) => {
  Object.assign(server.member('PENDRIX').info, { isShowRatePopup: true, isHideCampaignPopups: true });
  await app.open(afterSixDeposits());
  await deposit(app);
  await app.id('rateOkBtn').click();
  await expect.poll(() => app.activity('link')).toEqual(['https://play.example/pendrix']);
});

test('the server’s picture opens its link, else its route, and Dunmaro day its collection', async ({ app, server }) => {
  const overrides = homeOverridesOf(server.member('PENDRIX'));
  const record = onOpenModalOf(server, { buttonPressRoute: 'SEARCH_COUPONS' });
  overrides.onOpenModal = {
    ...record,
    isWithOkButton: true,
    okText: 'Dive in',
    buttonPressExternalLink: 'https://summer.example/',
  };
  reloadOnResume(server);
  await app.open();
  await app.button('Dive in').click();
  await expect.poll(() => app.activity('link')).toEqual(['https://summer.example/']);
  await expect
    .poll(() => eventsNamed(server, 'OnOpenModalPendrix'))
    .toMatchObject([{ extra: { reference: 'summer', appType: 1 } }]);

  overrides.onOpenModal = record;
  await app.passTime(DAY_MS);
  await resume(app);
  await app.id('imageModalPicture').click();
  await expect(app.id('couponSearch')).toBeVisible();
  await app.phone.pressBack();

  delete overrides.onOpenModal;
  overrides.pendrixEventPopupsParams = { isShowDunmaro: true };
  await resume(app);
  const release = server.hold('screens/home/saveUserSeenPopup');
  await app.id('dunmaroOkBtn').click();
  expect(await app.sent('screens/couponTypes/getData')).toMatchObject({ couponTypesCollectionId: 36 });
  release();
  expect(server.callsTo('screens/home/saveUserSeenPopup')).toEqual([{ type: 'DUNMARO_DAY' }]);
});

test('Halvren’s banner tells the steps still missing, and comes back with the app', async ({ app, server }) => {
  server.amend('screens/home/getData/v2', ({ home }) => Object.assign(home, { dailySteps: 8000, stepsPerDay: 10_000 }));
  homeOverridesOf(server.member('HALVREN')).shouldSeeModalVorrick = true;
  await app.open({ edition: 'HALVREN' });
  await app.id('imageModalCloseBtn').click();
  expect(await app.sent('screens/home/saveUserSeenPopup')).toEqual({ type: 'VORRICK_POPUP' });

  await expect(app.id('bannerActualSteps')).toContainText(/8,000.*2,000/s);
  await app.id('closeActualSteps').click();
  await expect(app.id('bannerActualSteps')).toBeHidden();
  await resume(app);
  await expect(app.id('closeActualSteps')).toBeInViewport();
  // It would cover the offers.
  await app.id('tabBar-FindCoupons').click();
  await expect(app.button('Close')).toHaveCount(0);
  await app.id('tabBar-Home').click();
  await expect(app.button('Close')).toBeInViewport();

  await app.id('dailyStepsTargetBtn').click();
  await app.id('goActivityBtn').click();
  await expect(app.id('home')).toBeHidden();
});

test('Tuslan’s carousels skip the empty, page on, and lead to the store', async ({ app, server }) => {
  server.amend('screens/homeTuslan/getData', (answer) => {
    answer.home.onlineCarousel = [];
    answer.carouselNamesById = { 9: 'Fresh' };
  });
  await app.open({ edition: 'TUSLAN' });
  await app.id('homeCarousels').waitFor();
  await scrollTo(app, 'carousel-closeToMe');
  await expect(app.id('homeCarousels').getByRole('heading')).toHaveText([
    'Just for Tuslan:',
    'Hot right now:',
    'Fresh:',
    /Food/,
    /Sport/,
    /Leisure/,
    'Near you:',
  ]);
  await expect(app.id('carousel-closeToMe').getByTestId('carouselShowAll')).toHaveCount(0);
  await expect(app.id('bannerActualSteps')).toHaveCount(0);

  const food = app.page
    .getByTestId(/^carousel-/)
    .nth(3)
    .getByTestId(/^CarouselItem/);
  await food.nth(3).evaluate((card) => card.scrollIntoView({ block: 'center', inline: 'start' }));
  await expect(food.nth(4)).toBeAttached();
  expect(server.callsTo('screens/home/getCouponsForCarousel')[0]).toMatchObject({ page: 1 });

  await app.id('carousel-9').getByTestId('carouselShowAll').click();
  expect(await app.sent('screens/findCouponsNew/getData')).toMatchObject({ categoryId: 9 });
});

test('a self-service organisation lists six rewards in one column, and more in two that page', async ({
  app,
  server,
}) => {
  const REWARDS = 'screens/findCouponsNew/getData';
  const cards = app.id('carouselSelfSegment').getByTestId('couponCard');
  const columnCount = () => cards.evaluateAll((all) => new Set(all.map((card) => card.getBoundingClientRect().x)).size);
  server.member('CORVENA_ORG').segmentId = SELF_SERVICE_SEGMENT_ID;
  server.amend(REWARDS, (answer) => answer.couponTypes?.splice(6));
  await app.open({ edition: 'CORVENA_ORG' });
  await expect(cards).toHaveCount(6);
  expect(await columnCount()).toBe(1);
  expect(server.callsTo(REWARDS)).toMatchObject([{ categoryId: 'segment' }]);

  server.amend(REWARDS, (answer) => answer.couponTypes?.splice(7));
  await app.restartBy();
  await expect(cards).toHaveCount(7);
  expect(await columnCount()).toBe(2);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(14);

  // The home is still open the next day, when only five are left.
  server.amend(REWARDS, (answer) => answer.couponTypes?.splice(5));
  await app.passTime(DAY_MS);
  await resume(app);
  await expect(cards).toHaveCount(5);
});
