/*
 * Takes the pictures of the home in its editions, from the plain screen and a deposit to start
 * popups, clients' own headers and a phone that gives no steps. Where a visit has a `prepare`,
 * that sets up the server's records, and `visit` then acts and shoots. What changes on the server
 * in the middle of a visit reaches the app on a resume, so the recurring order is to change the
 * data, resume, wait for an element that proves its arrival, and shoot. Popups are closed before
 * the next picture, because one left open would cover it.
 */
import { expect } from '@playwright/test';
import { DREXMOR_GLOBAL_SEGMENT_ID, WOLVANE_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import { DAY_MS } from '@/core/time';
import type { HomeScreenData } from '@/features/home/contract';
import { contentUrl, pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { organizationOf } from '@devserver/people/segments';
import { shootStatistics } from '../steps/shots';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { reloadOnResume } from '../support/reloadOnResume';
import { tour, type Visit } from '../support/tour';

const LOAD = 'screens/home/getData/v2';

/** Each under its shot's name: what the server says to open it, and its main button. */
const START_POPUPS: Record<string, [home: HomeScreenData['home'], testId: string]> = {
  'registration-gift': [
    { registrationGiftPopupsParams: { shouldShowRegistrationGiftPopup: true } },
    'registrationGiftOkBtn',
  ],
  'gift-out-of-stock': [
    { registrationGiftPopupsParams: { shouldShowPopupRegistrationOutOfStock: true } },
    'registrationGiftOutOfStockOkBtn',
  ],
  'users-amount-gift': [{ usersAmountGiftParams: { isShowUsersAmountGiftPopup: true } }, 'usersAmountGiftOkBtn'],
  'free-coins': [
    { freeInitialCoinsPopupParams: { shouldShowFreeInitialCoinsPopup: true, freeInitialCoins: 100 } },
    'freeInitialCoinsOkBtn',
  ],
  'change-device': [{ isChangedDevice: true }, 'changeDeviceOkBtn'],
  'walking-day': [{ pendrixEventPopupsParams: { isShowWalkingDayPopup: true } }, 'walkingDayOkBtn'],
};

/**
 * One locator serves the editions, whose deposit buttons have different ids. Playwright refuses to
 * click when a locator matches several elements, so just one of the three may be on the page.
 */
const depositButton = (app: App) => app.page.getByTestId(/^(CoinButton|halvrenDepositBtn|stepsConversion)$/);

async function waitForHome(app: App) {
  // The button can be there before the home's data, so its presence alone would not show that the
  // app has asked the server.
  await app.sent('getDataOnAppResume');
  await depositButton(app).waitFor();
}

/**
 * The caller changes the server's answer first, since the resume is what brings it in. Back closes
 * the popup after the shot and leaves the home clear for the next step.
 */
async function shootOnResume({ app, shot }: Visit, name: string, testId: string) {
  await resume(app);
  await app.id(testId).waitFor();
  await shot(name);
  await app.phone.pressBack();
}

/**
 * The first press deposits the steps, and the second finds none left and brings the other popup.
 * It therefore needs a member with enough steps at the start, and leaves that member with none to
 * deposit.
 */
async function shootDeposits({ app, edition, shot }: Visit) {
  await depositButton(app).click();
  await app.id('StepsConvertedOkBtn').waitFor();
  await shot('deposit');
  await app.id('StepsConvertedOkBtn').click();
  if (edition === 'TUSLAN') {
    // In TUSLAN the popup's button leads on to another screen. Back must wait until that screen
    // covers the home, or it would be pressed on the home itself.
    await app.id('home').waitFor({ state: 'hidden' });
    await app.phone.pressBack();
  }
  await depositButton(app).click();
  await app.id('NotEnoughSteps').waitFor();
  await shot('not-enough-steps');
  await app.phone.pressBack();
}

tour('home', [
  {
    name: 'the home, a deposit and the statistics',
    editions: ['PENDRIX', 'HALVREN'],
    onSmallPhone: ['PENDRIX', 'HALVREN', 'KESTRANE'],
    async visit(visit) {
      const { app, edition, shot } = visit;
      await waitForHome(app);
      // A ratio of 1 asks for the whole element within the screen; without it, a visible edge
      // would do.
      if (edition === 'HALVREN') await expect(app.id('closeActualSteps')).toBeInViewport({ ratio: 1 });
      await shot('home');
      await shootDeposits(visit);
      if (edition === 'PENDRIX') await shootStatistics(visit);
    },
  },
  {
    name: 'the circles, the gift and the statistics',
    editions: ['TUSLAN'],
    onSmallPhone: ['TUSLAN'],
    async visit(visit) {
      const { app, server, shot } = visit;
      await waitForHome(app);
      await shot('home');
      await app.id('circle-gym').click();
      await shot('free-gym');
      await app.id('freeFitGymCloseBtn').click();

      // This comes after the first pictures, so that they show the home without a badge, a gift or
      // a migration message. The resume below picks it up.
      Object.assign(server.member('TUSLAN').info, { isHasUnSeenActivities: true, unSeenActivitiesCount: 120 });
      server.amend('screens/homeTuslan/getData', (answer) => {
        answer.isShowMigrationModal = true;
        answer.home.registrationGiftPopupsParams = { shouldShowRegistrationGiftPopup: true };
        answer.home.activeAuctionIds = [];
      });
      await shootOnResume(visit, 'registration-gift', 'registrationGiftOkBtn');
      // Back has closed the gift by now, so this shows the home from the same load, with its empty
      // list of auctions.
      await shot('no-auctions');
      await shootDeposits(visit);
      await shootStatistics(visit);
    },
  },
  {
    name: 'an iPhone that gives no steps, and a new day without a connection',
    editions: ['PENDRIX', 'TUSLAN'],
    open: { os: 'ios', phone: { permissions: { steps: 'denied' } } },
    prepare(server, edition) {
      const ledger = ledgerOf(server.member(edition), server.world);
      // Nothing is left to deposit, but an earlier deposit exists: 150 steps for 1.5 coins, the
      // usual 100 steps a coin.
      Object.assign(ledger, { availableSteps: 0, deposits: [{ at: 0, steps: 150, coins: 1.5 }] });
    },
    async visit({ app, shot }) {
      await waitForHome(app);
      await depositButton(app).click();
      await app.id('warningBox').waitFor();
      await shot('no-iphone-steps');
      await app.id('NotEnoughSteps').click();
      // The popup's button may lead more than one screen away, so Back is repeated until the route
      // reads Home. If it never did, the loop would run on until the test's time limit.
      while ((await app.phone.readRoute()) !== 'Home') await app.phone.pressBack();
      // The connection goes before the day passes, so that the new day begins with no means of
      // loading its data.
      await app.phone.change({ isOnline: false });
      await app.passTime(DAY_MS);
      await shot('new-day-offline');
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['PENDRIX', 'TUSLAN'],
    open: { content: 'plates' },
    async visit({ app, edition, shot }) {
      await waitForHome(app);
      if (edition === 'TUSLAN') await app.id('servedCircles').waitFor();
      await shot('plates');
      await depositButton(app).click();
      await app.id('StepsConvertedOkBtn').waitFor();
      await shot('plates-deposit');
    },
  },
  {
    name: 'a busy home and its start popups',
    editions: ['PENDRIX'],
    open: { phone: { permissions: { notifications: 'denied' } } },
    prepare(server) {
      const { world } = server;
      // The countdown is set from the world's own clock, 6 days and 5 hours ahead, so the picture
      // does not depend on the date of the run. The pizza picture is made with ratio 2 to agree
      // with iconRatio.
      Object.assign(organizationOf(world, null).segmentFeatures, {
        isFitCredit: true,
        countDownFlags: {
          campaignStartDate: world.now().plus({ days: 6, hours: 5 }).toISO(),
          text: 'Summer Steps',
          icon: pictureUrl(world, { of: 'sun', tone: 'sky' }),
        },
        isShowArticlesHomeButton: false,
        customizedHomeIcon: {
          isIconDisplayed: true,
          iconSource: pictureUrl(world, { of: 'pizza', tone: 'peach', ratio: 2 }),
          iconWidthPercentage: 28,
          iconRatio: 2,
          accessibilityLabel: 'Pizza night',
          navigateTo: 'ARTICLES',
        },
      });
      homeOverridesOf(server.member('PENDRIX')).isShowCampaignButton = true;
      // The visit brings in its popups by resuming, and counts on a fresh load each time.
      reloadOnResume(server);
    },
    async visit(visit) {
      const { app, server, shot } = visit;
      await waitForHome(app);
      await shot('busy');
      for (const [name, [home, testId]] of Object.entries(START_POPUPS)) {
        server.amend(LOAD, (answer) => Object.assign(answer.home, home));
        // The clock moves before the resume, so that each popup of the table comes on a day of its
        // own: six popups, six days. The key in the table becomes the name of the picture.
        await app.passTime(DAY_MS);
        await shootOnResume(visit, name, testId);
        // The next day must not begin in the pause after which those that this one held back follow.
        await expect(app.id(testId)).toBeHidden();
        await app.passTime(1000);
      }
      // Without this, the last popup of the table would come back with the loads below.
      server.restore(LOAD);

      const member = server.member('PENDRIX');
      // Both flags are set together, yet the next resume is expected to show the reminder; the
      // referral popup takes two more loads.
      member.info.isRemindApproveNotifications = true;
      member.info.isModalReferralCompetition = true;
      await shootOnResume(visit, 'approve-notifications', 'approveNotificationsOkBtn');

      // This load only schedules the referral popup, which the next one opens.
      homeOverridesOf(member).encourageStepsPopupsParams = { type: 'ABOVE_WEEKLY_GOAL', isShowPopup: true };
      await resume(app);
      // The banner fades in, and a picture taken before full opacity would show it half
      // transparent.
      await expect(app.id('bannerEncourageSteps')).toHaveCSS('opacity', '1');
      await shot('encourage-banner');
      // The banner is closed so that it does not stay in the referral picture.
      await app.id('closeEncourageSteps').click();
      await shootOnResume(visit, 'referral-competition', 'referralCompetitionOkBtn');
    },
  },
  {
    name: 'clients’ own headers',
    editions: ['SORVIK_LIFE'],
    prepare(server) {
      const { segmentId } = server.member('SORVIK_LIFE');
      organizationOf(server.world, segmentId).segmentFeatures.shouldConfirmPassInfoOrg = true;
      reloadOnResume(server);
    },
    async visit({ app, server, shot }) {
      await app.id('confirmPassInfoOkBtn').waitFor();
      await shot('confirm-pass-info');
      await app.id('confirmPassInfoOkBtn').click();
      // Waiting until the popup has gone keeps it out of the picture of the home.
      await app.id('confirmPassInfoOkBtn').waitFor({ state: 'hidden' });
      await shot('home');

      const { world } = server;
      const member = server.member('SORVIK_LIFE');
      const organization = organizationOf(world, member.segmentId);
      const message =
        app.language === 'he' ? 'לוחצים על המטבע, והצעדים הופכים להטבות' : 'Tap the coin to turn steps into rewards';
      Object.assign(organization.theme, {
        depositMessage: message,
        homeLogoBottom: pictureUrl(world, { of: 'sunflower' }),
        homeTopLogos: ['herb', 'tulip'].map((of) => ({ uri: pictureUrl(world, { of }), width: 36, height: 36 })),
      });
      // The organization is looked up by its segment id, so the member and the organization have
      // to change together or they would no longer match. `organization` was fetched before the
      // change and remains usable after it.
      member.segmentId = organization.segmentId = DREXMOR_GLOBAL_SEGMENT_ID;
      await resume(app);
      // The icon appears with this client's header and goes with the next one, so it tells when
      // the new data is on the screen.
      await app.id('contentWorldIcon').waitFor();
      await shot('drexmor');

      // Object.assign adds to the theme, so the message and the logos set above are still there in
      // the last picture.
      Object.assign(organization.theme, {
        homeBackgroundImage: contentUrl(world, 'organizations/home-background.svg'),
        depositButtonImage: {
          url: pictureUrl(world, { of: 'coin' }),
          ratio: 1,
          widthPercentage: 40,
          shouldIgnoreOtherButtonTypes: true,
        },
      });
      member.segmentId = organization.segmentId = WOLVANE_GLOBAL_SEGMENT_ID;
      await resume(app);
      await app.id('contentWorldIcon').waitFor({ state: 'hidden' });
      await shot('wolvane');
    },
  },
]);
