import { expect } from '@playwright/test';
import { DREXMOR_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { organizationOf } from '@devserver/people/segments';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { tour } from '../support/tour';

const DEPOSIT_BUTTON = /^(CoinButton|halvrenDepositBtn|stepsConversion)$/;

const depositButton = (app: App) => app.page.getByTestId(DEPOSIT_BUTTON);

async function waitForHome(app: App) {
  await app.sent('getDataOnAppResume');
  await depositButton(app).waitFor();
}

tour('home', [
  {
    name: 'the home and a deposit',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN'],
    onSmallPhone: ['PENDRIX', 'HALVREN', 'TUSLAN'],
    async visit({ app, edition, shot }) {
      await waitForHome(app);
      await shot('home');
      if (edition === 'TUSLAN') {
        await app.id('circle-gym').click();
        await shot('free-gym');
        await app.id('freeFitGymCloseBtn').click();
      }
      await depositButton(app).click();
      await app.id('StepsConvertedOkBtn').waitFor();
      await shot('deposit');
      await app.id('StepsConvertedOkBtn').click();
      await app.goTo('Home');
      await depositButton(app).click();
      await app.id('NotEnoughSteps').waitFor();
      await shot('not-enough-steps');
    },
  },
  {
    name: 'a busy home and its start popups',
    editions: ['PENDRIX'],
    open: { phone: { permissions: { notifications: 'denied' } } },
    prepare(server) {
      const { world } = server;
      const member = server.member('PENDRIX');
      Object.assign(organizationOf(world, null).segmentFeatures, {
        isFitCredit: true,
        trainings: {},
        countDownFlags: {
          campaignStartDate: world.now().plus({ days: 3, hours: 5 }).toISO(),
          text: 'Summer Steps',
          icon: pictureUrl(world, { of: 'sun', tone: 'sky' }),
        },
      });
      Object.assign(homeOverridesOf(member), {
        isShowCampaignButton: true,
        activeAuctionIds: [1],
        isAllowedTrainings: true,
      });
    },
    async visit({ app, server, shot }) {
      await waitForHome(app);
      await shot('busy');

      const member = server.member('PENDRIX');
      const overrides = homeOverridesOf(member);
      const popups: [name: string, home: typeof overrides, testId: string][] = [
        [
          'registration-gift',
          { registrationGiftPopupsParams: { shouldShowRegistrationGiftPopup: true } },
          'registrationGiftOkBtn',
        ],
        [
          'gift-out-of-stock',
          { registrationGiftPopupsParams: { shouldShowPopupRegistrationOutOfStock: true } },
          'registrationGiftOutOfStockOkBtn',
        ],
        ['users-amount-gift', { usersAmountGiftParams: { isShowUsersAmountGiftPopup: true } }, 'usersAmountGiftOkBtn'],
        [
          'free-coins',
          { freeInitialCoinsPopupParams: { shouldShowFreeInitialCoinsPopup: true, freeInitialCoins: 100 } },
          'freeInitialCoinsOkBtn',
        ],
        ['change-device', { isChangedDevice: true }, 'changeDeviceOkBtn'],
        ['walking-day', { pendrixEventPopupsParams: { isShowWalkingDayPopup: true } }, 'walkingDayOkBtn'],
      ];
      reloadOnResume(server);
      async function showOnResume(name: string, testId: string) {
        await resume(app);
        await app.id(testId).waitFor();
        await shot(name);
        await app.phone.pressBack();
      }
      for (const [name, home, testId] of popups) {
        server.amend('screens/home/getData/v2', (answer) => Object.assign(answer.home, home));
        await showOnResume(name, testId);
      }
      server.restore('screens/home/getData/v2');

      member.info.isRemindApproveNotifications = true;
      await showOnResume('approve-notifications', 'approveNotificationsOkBtn');

      member.info.isModalReferralCompetition = true;
      overrides.encourageStepsPopupsParams = { type: 'ABOVE_WEEKLY_GOAL', isShowPopup: true };
      await resume(app);
      await expect(app.id('bannerEncourageSteps')).toHaveCSS('opacity', '1');
      await shot('encourage-banner');
      await app.id('closeEncourageSteps').click();

      // The first check only schedules this popup.
      const loads = server.callsTo('screens/home/getData/v2').length;
      await resume(app);
      await expect.poll(() => server.callsTo('screens/home/getData/v2').length).toBeGreaterThan(loads);
      await showOnResume('referral-competition', 'referralCompetitionOkBtn');
    },
  },
  {
    name: 'an international client’s home',
    editions: ['SORVIK_LIFE'],
    languages: ['en'],
    prepare(server) {
      const member = server.member('SORVIK_LIFE');
      const organization = organizationOf(server.world, member.segmentId);
      member.segmentId = organization.segmentId = DREXMOR_GLOBAL_SEGMENT_ID;
      organization.segmentFeatures.shouldConfirmPassInfoOrg = true;
      organization.theme.depositMessage = 'Tap the coin to turn your steps into rewards';
      organization.theme.homeLogoBottom = pictureUrl(server.world, { of: 'deciduous-tree' });
    },
    async visit({ app, shot }) {
      await app.id('confirmPassInfoOkBtn').waitFor();
      await shot('confirm-pass-info');
      await app.id('confirmPassInfoOkBtn').click();
      await app.id('confirmPassInfoOkBtn').waitFor({ state: 'hidden' });
      await shot('global-client');
    },
  },
  {
    name: 'Tuslan’s gift and unseen updates',
    editions: ['TUSLAN'],
    languages: ['ar'],
    prepare(server) {
      server.member('TUSLAN').info = { isHasUnSeenActivities: true, unSeenActivitiesCount: 120 };
      server.amend('screens/homeTuslan/getData', (answer) => {
        answer.isShowMigrationModal = true;
        answer.home.registrationGiftPopupsParams = { shouldShowRegistrationGiftPopup: true };
        answer.home.activeAuctionIds = [1];
      });
    },
    async visit({ app, shot }) {
      await app.id('registrationGiftOkBtn').waitFor();
      await shot('registration-gift');
      await app.phone.pressBack();
      await shot('home');
    },
  },
]);
