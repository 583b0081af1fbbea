import { expect } from '@playwright/test';
import { TUSLAN_SEGMENT_ID } from '@/core/segmentIds';
import type { HomeScreenData } from '@/features/home/contract';
import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { organizationOf, SELF_SERVICE_SEGMENT_ID } from '@devserver/people/segments';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { tour } from '../support/tour';
import { onOpenModalOf, posterOf } from './support';

const scrollTo = (app: App, testId: string) => app.id(testId).evaluate((section) => section.scrollIntoView());

/** The next deposit is the seventh since the last popup, and these answers are already given. */
const afterDeposits = (stored: object) => ({ stored: { modalPopupDepositsCount: 6, ...stored } });

async function deposit(app: App) {
  await app.sent('getDataOnAppResume');
  await app.id('CoinButton').click();
  await app.id('StepsConvertedOkBtn').click();
}

tour('carousels', [
  {
    name: 'carousels and the dashboard',
    editions: ['PENDRIX'],
    open: afterDeposits({}),
    prepare(server) {
      const member = server.member('PENDRIX');
      Object.assign(member.info, { isShowRatePopup: true, isHideCampaignPopups: true });
      organizationOf(server.world, null).segmentFeatures.isFitCredit = true;
      homeOverridesOf(member).isNoPeriodForFitCredit = true;
      reloadOnResume(server);
    },
    async visit({ app, server, shot }) {
      async function shootPopup(name: string, testId: string) {
        await app.id(testId).waitFor();
        await shot(name);
        await app.phone.pressBack();
      }
      await deposit(app);
      await shootPopup('rate', 'rateOkBtn');
      for (const [name, opener, button] of [
        ['total-coins', 'totalCoinsMiniDashboardBtn', 'okButtonTotalCoins'],
        ['weekly-bonus', 'weeklyBonusMiniDashboardBtn', 'okButtonWeeklyBonus'],
        ['money-saved', 'moneySavedMiniDashboardBtn', 'okModalTotalMoneySaved'],
        ['no-period', 'fitCreditButton', 'noPeriodForFitCreditOkBtn'],
      ] as const) {
        await app.id(opener).click();
        await shootPopup(name, button);
      }
      await scrollTo(app, 'activeCouponsList');
      await shot('active-coupons');
      await scrollTo(app, 'carousel-segment');
      await shot('carousels');

      async function loadWith(home: HomeScreenData['home']) {
        server.amend('screens/home/getData/v2', (answer) => Object.assign(answer.home, home));
        await resume(app);
      }
      await loadWith({ onOpenModal: onOpenModalOf(server, { isWithOkButton: true, isWithCloseButton: true }) });
      await shootPopup('on-open', 'imageModalOkBtn');
      await loadWith({
        newUserDiscountModalParams: { shouldShowModal: true, discountPercentage: '15%', discountCode: 'WALK15' },
      });
      await shootPopup('new-user-discount', 'newUserDiscountOkBtn');
      await loadWith({ isShowNotificationPermissionReminder: true });
      await shootPopup('mailing-reminder', 'mailingReminderOkBtn');
      await app.id('mailingReminderOkBtn').click();

      const image = pictureUrl(server.world, { of: 'cityscape', tone: 'sky', ratio: 2 });
      server.replace('screens/home/getIsShowModalCity', {
        isShowModal: true,
        segmentId: 1,
        cityId: 70,
        segmentName: 'Pelvaro',
        image,
        imageWidth: 2,
        imageHeight: 1,
      });
      await loadWith({});
      await app.id('cityOkBtn').waitFor();
      await shot('city');
      await app.id('cityDontShowBtn').click();

      await loadWith({ pendrixEventPopupsParams: { isShowDunmaro: true } });
      await shootPopup('dunmaro', 'dunmaroOkBtn');
      server.replace('checkIfHigherVersionExists', { isExists: true });
      await loadWith({});
      await shootPopup('force-native', 'forceNativeOkBtn');
      await expect(app.id('forceNativeOkBtn')).toBeVisible();
    },
  },
  {
    name: 'wide cards',
    editions: ['KESTRANE'],
    open: afterDeposits({
      modalRatePopUpIsFilled: true,
      modalLikePopupIsFilled: true,
      modalBmiShowAt: '2026-01-01T00:00:00Z',
    }),
    prepare(server) {
      server.member('KESTRANE').info.isBmiPopup = true;
      server.amend('screens/home/getData/v2', ({ home }) => {
        for (const coupon of home.activeCouponsArray ?? []) coupon.isAwaitingActivation = true;
      });
      reloadOnResume(server);
    },
    async visit({ app, server, shot }) {
      await app.id('bmiPopupOkBtn').waitFor();
      await shot('bmi');
      await app.phone.pressBack();
      await shot('home');
      await deposit(app);
      await app.id('penPalOnBtn').waitFor();
      await shot('pen-pal');
      await app.id('penPalOffBtn').click();
      await app.id('moneySavedMiniDashboardBtn').click();
      await shot('garmin-model');
      await app.phone.pressBack();
      await app.id('activeCouponCard').first().click();
      await app.id('confirmActivateOkBtn').waitFor();
      await shot('confirm-activate');
      await app.phone.pressBack();
      await scrollTo(app, 'homeSearchBar');
      await shot('carousels');
      await scrollTo(app, 'carousel-smart');
      await shot('mini-cards');

      server.member('KESTRANE').info.isAdmin = true;
      server.amend(
        'screens/home/getData/v2',
        (answer) => (answer.home = { segmentCarousel: answer.home.segmentCarousel }),
      );
      await resume(app);
      await app.id('scoreInfo').first().waitFor();
      await scrollTo(app, 'carousel-segment');
      await shot('only-segment');
    },
  },
  {
    name: 'a partner’s like',
    editions: ['PENDRIX'],
    languages: ['he'],
    open: afterDeposits({ modalRatePopUpIsFilled: true }),
    prepare(server) {
      server.member('PENDRIX').segmentId = organizationOf(server.world, null).segmentId = TUSLAN_SEGMENT_ID;
    },
    async visit({ app, shot }) {
      await deposit(app);
      await app.id('likeOkBtn').waitFor();
      await shot('like');
    },
  },
  {
    name: 'the partner gyms and a script update',
    editions: ['SORVIK_LIFE'],
    languages: ['he'],
    open: afterDeposits({}),
    prepare(server) {
      organizationOf(server.world, server.member('SORVIK_LIFE').segmentId).segmentFeatures.isFitCredit = true;
      reloadOnResume(server);
    },
    async visit({ app, server, shot }) {
      await app.sent('getDataOnAppResume');
      await shot('home');
      await deposit(app);
      await app.id('checkGympassOkBtn').waitFor();
      await shot('partner-gyms');
      await app.id('checkGympassCancelBtn').click();

      // With the clock stopped, the download never ends.
      await app.page.clock.pauseAt(server.world.now().plus({ minutes: 10 }).toMillis());
      await app.phone.change({ hasUpdate: true });
      homeOverridesOf(server.member('SORVIK_LIFE')).mandatoryJsVersion = Number.MAX_SAFE_INTEGER;
      await resume(app);
      await app.id('mandatoryJsSupport').click();
      // The shot's check of the controls waits on timers, so the clock has to creep.
      const creep = setInterval(() => void app.page.clock.runFor(1), 50);
      await shot('mandatory-script').finally(() => clearInterval(creep));
      expect(await app.activity('link')).toEqual([expect.stringContaining(`subject=${encodeURIComponent('העדכון')}`)]);
    },
  },
  {
    name: 'the banner, the campaign and the goals',
    editions: ['HALVREN'],
    prepare(server) {
      homeOverridesOf(server.member('HALVREN')).shouldSeeModalVorrick = true;
    },
    async visit({ app, shot }) {
      await app.id('imageModalCloseBtn').waitFor();
      await shot('vorrick');
      await app.id('imageModalCloseBtn').click();
      await expect(app.id('closeActualSteps')).toBeInViewport({ ratio: 1 });
      await shot('banner');
      await app.id('closeActualSteps').click();
      await app.id('dailyStepsTargetBtn').click();
      await shot('daily-goal');
      await app.id('cancelBtn').click();
      await app.id('bannerActualSteps').waitFor({ state: 'hidden' });
      await scrollTo(app, 'homeSearchBar');
      await shot('carousels');
      await app.id('goalsHistoryBtn').click();
      await app.id('goalsBarCard').waitFor();
      await shot('goal-history');
    },
  },
  {
    name: 'carousels and the server’s popups',
    editions: ['TUSLAN'],
    prepare(server) {
      homeOverridesOf(server.member('TUSLAN')).onOpenModal = onOpenModalOf(server, {
        fullImageSource: posterOf(server),
      });
    },
    async visit({ app, server, shot }) {
      await app.id('imageModalCloseBtn').waitFor();
      await shot('on-open-poster');
      await app.id('imageModalCloseBtn').click();
      await scrollTo(app, 'homeCarousels');
      await shot('carousels');

      const source = { uri: pictureUrl(server.world, { of: ['ice-cream', 'sun'], tone: 'rose', ratio: 1.5 }) };
      homeOverridesOf(server.member('TUSLAN')).onOpenModal = onOpenModalOf(server, {
        source,
        ratio: 1.5,
        title: 'Summer Steps',
      });
      await resume(app);
      await app.id('onOpenModalOkBtn').waitFor();
      await shot('on-open-card');
    },
  },
  {
    name: 'self-service rewards',
    editions: ['CORVENA_ORG'],
    prepare(server) {
      server.member('CORVENA_ORG').segmentId = SELF_SERVICE_SEGMENT_ID;
    },
    async visit({ app, shot }) {
      await app.id('couponCard').first().waitFor();
      await scrollTo(app, 'carouselSelfSegment');
      await shot('self-service');
    },
  },
]);
