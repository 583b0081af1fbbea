import { expect } from '@playwright/test';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { organizationOf } from '@devserver/people/segments';
import { returnFromWalk } from '../home/merovaSetups';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { tour } from '../support/tour';
import {
  shootPopup,
  visitCampaigns,
  visitDashboardPopups,
  visitPartnerLike,
  visitScriptUpdate,
  visitStoreUpdate,
} from './popupVisits';
import { afterSixDeposits, deposit, scrollTo } from './steps';

// A start of the app offers one popup after a deposit, so those are shared out among the editions.
// Where a stop lists only English, its Hebrew visit is the one on the small phone.
tour('carousels', [
  {
    name: 'carousels, the dashboard and campaigns',
    editions: ['PENDRIX'],
    languages: ['en'],
    onSmallPhone: ['PENDRIX'],
    open: afterSixDeposits({ modalRatePopUpIsFilled: true }),
    prepare(server) {
      organizationOf(server.world, null).segmentFeatures.isFitCredit = true;
      homeOverridesOf(server.member('PENDRIX')).isNoPeriodForFitCredit = true;
      server.amend('screens/home/getData/v2', ({ home }) => {
        home.promotedBusinessCarousel = { items: home.hotInPendrixCarousel?.slice(0, 1) };
      });
      reloadOnResume(server);
    },
    async visit(visit) {
      const { app, shot } = visit;
      await app.id('homeCarousels').waitFor();
      await visitDashboardPopups(visit);
      await scrollTo(app, 'activeCouponsList');
      await shot('active-coupons');
      await scrollTo(app, 'carousel-segment');
      await shot('carousels');
      await visitCampaigns(visit);
      await visitPartnerLike(visit);
      await visitStoreUpdate(visit);
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['PENDRIX'],
    languages: ['he'],
    open: { ...afterSixDeposits(), content: 'plates' },
    prepare(server) {
      Object.assign(organizationOf(server.world, null).segmentFeatures, {
        countDownFlags: { campaignStartDate: server.world.now().plus({ days: 3 }).toISO(), text: 'Summer Steps' },
      });
      const home = homeOverridesOf(server.member('PENDRIX'));
      home.isShowCampaignButton = true;
      home.encourageStepsPopupsParams = { type: 'ABOVE_DAILY_STEPS_AMOUNT', isShowPopup: true, dailyStepsAmount: 3000 };
      reloadOnResume(server);
    },
    async visit({ shot, ...visit }) {
      const { app } = visit;
      const served = { ...visit, shot: (name: string) => shot(`plates-${name}`) };
      await expect(app.id('bannerEncourageSteps')).toHaveCSS('opacity', '1');
      await served.shot('home');
      await app.id('closeEncourageSteps').click();
      await app.id('dailyStepsTargetBtn').click();
      await shootPopup(served, 'daily-goal', 'goActivityBtn');
      await app.id('moneySavedMiniDashboardBtn').click();
      await shootPopup(served, 'money-saved', 'okModalTotalMoneySaved');
      await visitCampaigns(served);
    },
  },
  {
    name: 'wide cards',
    editions: ['KESTRANE'],
    open: afterSixDeposits({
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
    async visit(visit) {
      const { app, server, shot } = visit;
      await shootPopup(visit, 'bmi', 'bmiPopupOkBtn');
      await shot('home');
      await deposit(app);
      await shootPopup(visit, 'pen-pal', 'penPalOnBtn');
      await app.id('moneySavedMiniDashboardBtn').click();
      await shootPopup(visit, 'garmin-model', 'okModalTotalMoneySaved');
      await app.id('activeCouponCard').first().click();
      await shootPopup(visit, 'confirm-activate', 'confirmActivateOkBtn');
      await scrollTo(app, 'carousel-smart');
      await shot('carousels');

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
    name: 'the partner gyms, the rating and a script update',
    editions: ['SORVIK_LIFE'],
    languages: ['en'],
    onSmallPhone: ['SORVIK_LIFE'],
    open: afterSixDeposits(),
    prepare(server) {
      const member = server.member('SORVIK_LIFE');
      member.info.isShowRatePopup = true;
      organizationOf(server.world, member.segmentId).segmentFeatures.isFitCredit = true;
      reloadOnResume(server);
    },
    async visit(visit) {
      const { app, shot } = visit;
      await deposit(app);
      await shootPopup(visit, 'partner-gyms', 'checkGympassOkBtn');
      await scrollTo(app, 'homeSearchBar');
      await shot('carousels');

      await returnFromWalk(app, 500);
      await expect(app.id('home')).toContainText(/\b500\b/);
      await deposit(app);
      await shootPopup(visit, 'rate', 'rateOkBtn');
      await visitScriptUpdate(visit);
    },
  },
]);
