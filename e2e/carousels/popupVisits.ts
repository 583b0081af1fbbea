import { expect } from '@playwright/test';
import { TUSLAN_SEGMENT_ID } from '@/core/segmentIds';
import type { HomeScreenData } from '@/features/home/contract';
import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { organizationOf } from '@devserver/people/segments';
import { resume } from '../support/gestures';
import type { Visit } from '../support/tour';
import { deposit, onOpenModalOf } from './steps';

/** Takes the popup that has this control, and dismisses it. */
export async function shootPopup({ app, shot }: Visit, name: string, testId: string) {
  await app.id(testId).waitFor();
  await shot(name);
  await app.phone.pressBack();
}

export async function visitDashboardPopups(visit: Visit) {
  for (const [name, opener, button] of [
    ['total-coins', 'totalCoinsMiniDashboardBtn', 'okButtonTotalCoins'],
    ['weekly-bonus', 'weeklyBonusMiniDashboardBtn', 'okButtonWeeklyBonus'],
    ['money-saved', 'moneySavedMiniDashboardBtn', 'okModalTotalMoneySaved'],
    ['no-period', 'fitCreditButton', 'noPeriodForFitCreditOkBtn'],
  ] as const) {
    await visit.app.id(opener).click();
    await shootPopup(visit, name, button);
  }
}

/** Each is raised by a load of its own, so that none lies over another. */
export async function visitCampaigns(visit: Visit) {
  const { app, server, shot } = visit;
  async function loadWith(home: HomeScreenData['home']) {
    server.amend('screens/home/getData/v2', (answer) => Object.assign(answer.home, home));
    await resume(app);
  }

  await loadWith({ onOpenModal: onOpenModalOf(server, { isWithOkButton: true, isWithCloseButton: true }) });
  await shootPopup(visit, 'on-open', 'imageModalOkBtn');
  await loadWith({
    newUserDiscountModalParams: { shouldShowModal: true, discountPercentage: '15%', discountCode: 'WALK15' },
  });
  await shootPopup(visit, 'new-user-discount', 'newUserDiscountOkBtn');
  await loadWith({ isShowNotificationPermissionReminder: true });
  await shootPopup(visit, 'mailing-reminder', 'mailingReminderOkBtn');
  await app.id('mailingReminderOkBtn').click();

  server.replace('screens/home/getIsShowModalCity', {
    isShowModal: true,
    segmentId: 1,
    cityId: 70,
    segmentName: app.language === 'he' ? 'פלוארו' : 'Pelvaro',
    image: pictureUrl(server.world, { of: 'cityscape', tone: 'sky', ratio: 2 }),
    imageWidth: 2,
    imageHeight: 1,
  });
  await loadWith({});
  await app.id('cityOkBtn').waitFor();
  await shot('city');
  await app.id('cityDontShowBtn').click();

  await loadWith({ pendrixEventPopupsParams: { isShowDunmaro: true } });
  await shootPopup(visit, 'dunmaro', 'dunmaroOkBtn');
  // However it is closed, it leads to its coupons.
  await app.sent('screens/couponTypes/getData');
  await app.phone.pressBack();
  server.restore('screens/home/getData/v2');
}

/** The member, who has rated the app, moves to the partner's segment. */
export async function visitPartnerLike(visit: Visit) {
  const { app, server } = visit;
  server.member('PENDRIX').segmentId = organizationOf(server.world, null).segmentId = TUSLAN_SEGMENT_ID;
  const checks = () => server.callsTo('getDataOnAppResume').length;
  const checksBefore = checks();
  await resume(app);
  await expect.poll(checks).toBeGreaterThan(checksBefore);
  await deposit(app);
  await shootPopup(visit, 'partner-like', 'likeOkBtn');
}

/** Nothing can follow it: the back key leaves it open. */
export async function visitStoreUpdate(visit: Visit) {
  visit.server.replace('checkIfHigherVersionExists', { isExists: true });
  await resume(visit.app);
  await shootPopup(visit, 'force-native', 'forceNativeOkBtn');
  await expect(visit.app.id('forceNativeOkBtn')).toBeVisible();
}

/** Nothing can follow it: the clock is stopped, so that the download never ends. */
export async function visitScriptUpdate({ app, server, edition, shot }: Visit) {
  await app.page.clock.pauseAt(server.world.now().plus({ minutes: 10 }).toMillis());
  await app.phone.change({ hasUpdate: true });
  homeOverridesOf(server.member(edition)).mandatoryJsVersion = Number.MAX_SAFE_INTEGER;
  await resume(app);
  await app.id('mandatoryJsSupport').waitFor();
  // A new popup takes no touch at first.
  await app.page.clock.runFor(1000);
  await app.id('mandatoryJsSupport').click();
  // The shot's check of the controls waits on timers, so the clock has to creep.
  const creep = setInterval(() => void app.page.clock.runFor(1), 50);
  await shot('mandatory-script').finally(() => clearInterval(creep));
  expect(await app.activity('link')).toEqual([expect.stringMatching(/^mailto:.*subject=/)]);
}
