/*
 * Taps again where something new has just come up, and checks that this second, impatient tap does
 * nothing while a later one works. The usual pattern is to hold the timers, tap, wait for the new
 * element, pass 350 ms to get beyond the guard against double taps, and click bare coordinates
 * with the mouse. Then a second passes, so that an effect would show in the server's calls, the
 * route or the screen. Other tests pin down the opposite: taps that must count at once. Tables of
 * cases generate many of the tests, and their titles complete the test's name.
 */
import { expect, type Locator } from '@playwright/test';
import type { FunctionName } from '@/core/server/functions';
import { GENDER_MALE } from '@/core/user/gender';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { chooseFirst, orderTooSoon, saveAddress } from '../delivery/steps';
import { showCard } from '../orgHome/steps';
import { buyCoupon, findAndBuy } from '../purchase/steps';
import { enterDemoMember } from '../races/steps';
import { NEWCOMER_ID_NUM, startCorvenaSignUp } from '../signup/steps';
import type { App } from '../support/App';
import { openDrawer, openFromDrawer } from '../support/drawer';
import { centreOf, resume } from '../support/gestures';
import { openCard } from '../support/merovaHome';
import { reloadOnResume } from '../support/reloadOnResume';
import { test } from '../support/test';

interface Case {
  edition: Edition;
  prepare?: (server: Backend) => void;
  /** As far as the tap that brings the final button to light. */
  goThere: (app: App) => Promise<void>;
  /**
   * Functions, as the locators can be made only once the test has its `app`.
   */
  firstTap: (app: App) => Locator;
  final: (app: App) => Locator;
  /**
   * The server function that the final button calls; the test counts its calls.
   */
  calls: FunctionName;
}

const cases: Record<string, Case> = {
  'a screen opens': {
    edition: 'HALVREN',
    prepare: (server) => enterDemoMember(server, 'registered'),
    async goThere(app) {
      await app.button('To the start line').click();
      await app.id('startupButton').click();
    },
    firstTap: (app) => app.id('preStartupButton'),
    final: (app) => app.id('startupFinalButton'),
    calls: 'screens/startupRace',
  },
  'a screen above it closes': {
    edition: 'HALVREN',
    prepare: (server) => saveAddress(server, 'HALVREN'),
    async goThere(app) {
      await findAndBuy(app, 'running shirt');
      await chooseFirst(app, 'sizeInput');
      await chooseFirst(app, 'colorInput');
      await app.id('streetInputDelivery').click();
      await app.type(app.page.getByRole('searchbox').filter({ visible: true }), 'herzl haifa');
    },
    // The address search lies above the order form, so picking a suggestion uncovers `placeOrder`.
    firstTap: (app) => app.button('Herzl, Haifa'),
    final: (app) => app.id('placeOrder'),
    calls: 'screens/couponInfo/purchase',
  },
  'a list arrives': {
    edition: 'CORVENA_ORG',
    goThere: openDrawer,
    firstTap: (app) => app.id('drawer-changeSegment'),
    final: (app) => app.button('Harbour Foods'),
    calls: 'screens/changeSegment/changeSegment',
  },
  'another button becomes it': {
    edition: 'KESTRANE',
    goThere: (app) => app.id('organizationRaceIcon').click(),
    // The start button itself gives way to `endRace`, so the two taps mean opposite things.
    firstTap: (app) => app.id('startRace'),
    final: (app) => app.id('endRace'),
    // Nobody has walked since the start.
    calls: 'screens/organizationRace/setZeroStepsStartRaceData',
  },
};

for (const [title, { edition, prepare, goThere, firstTap, final, calls }] of Object.entries(cases)) {
  test(`what cannot be taken back ignores an impatient tap when ${title}, and takes a later one`, async ({
    app,
    server,
  }) => {
    prepare?.(server);
    await app.open({ edition });
    await goThere(app);
    // It may be new itself, and would wait for as long as the timers are held.
    await firstTap(app).click({ trial: true });
    let callsBefore = 0;
    await app.holdingTimers(async () => {
      await firstTap(app).click();
      await final(app).waitFor();
      // By now the guard against double taps has ended.
      await app.passTime(350);
      // Counted after the first tap and just before the second, so that calls made on the way
      // there are left out.
      callsBefore = server.callsTo(calls).length;
      // Aimed at the final button itself, wherever it stands, and sent through the mouse, because
      // a locator's click would wait for the button to be ready.
      const { x, y } = await centreOf(final(app));
      await app.page.mouse.click(x, y);
    });
    // Gives a call set off by the impatient tap time to arrive; without this the unchanged count
    // would prove little.
    await app.passTime(1000);
    expect(server.callsTo(calls)).toHaveLength(callsBefore);
    await final(app).click();
    await expect.poll(() => server.callsTo(calls).length).toBe(callsBefore + 1);
  });
}

test('an order can be placed as soon as its size is picked', async ({ app, server }) => {
  saveAddress(server, 'HALVREN');
  await app.open({ edition: 'HALVREN' });
  await findAndBuy(app, 'running shirt');
  await chooseFirst(app, 'colorInput');
  await app.id('sizeInput').click();
  // Lets the options settle before the timers stop. From there no time passes between picking the
  // size and ordering, and the order must still be sent.
  await app.passTime(1000);
  await app.holdingTimers(async () => {
    await app.id('modalSelectOption').getByRole('radio').first().click();
    await app.id('placeOrder').click();
    await app.sent('screens/couponInfo/purchase');
  });
});

test('whoever taps “Place order” where they have just picked a pick-up point is asked whether they meant to', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA' });
  await buyCoupon(app, 120);
  await orderTooSoon(app);
  await expect(app.id('toast')).toHaveText('Was that tap on purpose? Just tap again');
  expect(server.callsTo('screens/couponInfo/purchase')).toEqual([]);
  // Moves the app's clock one second on, so that the same tap now counts as meant and the order is
  // sent.
  await app.page.clock.setFixedTime(await app.page.evaluate(() => Date.now() + 1000));
  await app.id('placeOrder').click();
  await expect(app.id('toast')).toBeHidden();
  await app.sent('screens/couponInfo/purchase');
});

/**
 * Taps `first`, and then, too soon, what has come to stand in its place: at that very place, if it reaches there on this
 * phone. Gives what that looked like in between.
 */
async function tapImpatiently(app: App, first: Locator, next: Locator): Promise<string> {
  await first.click({ trial: true });
  // Measured before the tap, since `first` may be gone afterwards.
  const place = await centreOf(first);
  let offered = '';
  await app.holdingTimers(async () => {
    await first.click();
    await next.scrollIntoViewIfNeeded();
    // Kept for the caller, who can compare it later to see whether the tap changed a state such as
    // a tick.
    offered = await next.ariaSnapshot();
    await app.passTime(350);
    // Looks at what is stacked at the first tap's place; a hit on `next` or on something inside it
    // counts. Where the layout puts `next` elsewhere, the second tap goes to its centre, so the
    // test still has something to prove.
    const isInPlace = await next.evaluate(
      (element, { x, y }) => document.elementsFromPoint(x, y).some((found) => element.contains(found)),
      place,
    );
    const { x, y } = isInPlace ? place : await centreOf(next);
    await app.page.mouse.click(x, y);
  });
  await app.passTime(1000);
  return offered;
}

/** Taps `target` twice at one place, the second time after `change` and the guard against double taps. */
async function tapTwice(app: App, target: Locator, change?: () => Promise<unknown>): Promise<void> {
  await target.click({ trial: true });
  const { x, y } = await centreOf(target);
  await app.holdingTimers(async () => {
    await app.page.mouse.click(x, y);
    // Runs while the timers are held, so what it waits for must come about without them, or
    // `change` has to pass the time itself.
    await change?.();
    await app.passTime(350);
    await app.page.mouse.click(x, y);
  });
}

const siteOfBusiness = (app: App) => app.page.getByRole('link', { name: 'Open the business’s website' }).first();

/**
 * The test ids in `goThere` are tapped in turn, `firstTap` is the tap that is followed too soon by
 * another, and `link` is what leads out of the app from the screen it opens.
 */
const waysOut: [title: string, goThere: string[], firstTap: string, link: (app: App) => Locator][] = [
  ['an auction opens', ['openAuctionsIcon'], 'auctionCard-1', siteOfBusiness],
  ['a bid is placed', ['openAuctionsIcon', 'auctionCard-1', 'bidButton'], 'bidStep-50', siteOfBusiness],
  ['an offer opens', ['tabBar-FindCoupons'], 'couponCard', (app) => app.id('phoneContact')],
  ['an offer’s words open', ['tabBar-FindCoupons'], 'couponCard', (app) => app.text('on the business’s site')],
];

for (const [title, goThere, firstTap, link] of waysOut) {
  test(`an impatient tap does not leave the app when ${title}, and a later one does`, async ({ app }) => {
    await app.open();
    for (const testId of goThere) await app.id(testId).click();
    await tapImpatiently(app, app.id(firstTap).first(), link(app));
    // The phone records the links that are opened: none for the impatient tap, one for the later.
    expect(await app.activity('link')).toEqual([]);
    await link(app).click();
    await expect.poll(() => app.activity('link')).toHaveLength(1);
  });
}

/**
 * `beneath` is what comes up while the finger is still there, and `route` is where the member must
 * end up: had the second tap counted, the app would have moved on or back.
 */
const arrivals: [title: string, edition: Edition, opener: string, beneath: string, route: string][] = [
  ['the auctions picks none of them', 'TUSLAN', 'openAuctionsIcon', 'auctionCard-1', 'AUCTIONS_NEW_PENDRIX'],
  [
    'the auctions of Halvren, which are a tab, picks none of them',
    'HALVREN',
    'openAuctionsIcon',
    'auctionRow-2',
    'FindCoupons',
  ],
  ['Merova’s profile does not close it', 'MEROVA', 'merovaHomeAvatar', 'topBarBackIcon', 'CHANGE_EMAIL'],
];

for (const [title, edition, opener, beneath, route] of arrivals) {
  test(`an impatient tap on the way to ${title}`, async ({ app }) => {
    await app.open({ edition });
    await tapTwice(app, app.id(opener), () => app.id(beneath).waitFor());
    await app.passTime(1000);
    expect(await app.phone.readRoute()).toBe(route);
  });
}

test('an impatient tap on the menu’s button leaves the drawer open, and one beside the drawer opens nothing', async ({
  app,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  // Read while the home is uncovered, for use once the drawer has been opened.
  const { x, y } = await centreOf(app.id('dailyBonus'));
  await tapTwice(app, app.id('corvenaHamburgerMenuBtn'), () =>
    expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 }),
  );
  await app.passTime(1000);
  await expect(app.id('drawer')).toBeInViewport({ ratio: 0.99 });

  const home = await app.phone.readRoute();
  // The first tap beside the drawer closes it; the second falls on the daily bonus that it
  // uncovers, and must not open it.
  await app.holdingTimers(async () => {
    await app.page.mouse.click(x, y);
    await expect(app.id('drawer')).not.toBeInViewport();
    await app.page.mouse.click(x, y);
  });
  await app.passTime(1000);
  expect(await app.phone.readRoute()).toBe(home);
});

test('an impatient tap on the way back to the community does not open the menu', async ({ app }) => {
  await app.open();
  await app.id('tabBar-Community').click();
  await app.id('group-10').click();
  // `change` waits for the route, so the second tap lands on the community and no longer on the
  // group.
  await tapTwice(app, app.id('topBarBackIcon'), () => expect.poll(() => app.phone.readRoute()).toBe('Community'));
  await app.passTime(1000);
  await expect(app.id('drawer')).not.toBeInViewport();
});

test('whoever has missed a tab can tap the one beside it at once', async ({ app }) => {
  await app.open();
  // No time passes between the two tabs, so this tells an impatient repeat from a corrected miss:
  // another target close by must be taken at once.
  await app.holdingTimers(async () => {
    await app.id('tabBar-Activities').click({ position: { x: 70, y: 25 } });
    await app.id('tabBar-FindCoupons').click({ position: { x: 8, y: 25 } });
  });
  expect(await app.phone.readRoute()).toBe('FindCoupons');
});

test('an impatient tap on the country of an order picks none of those that come up there', async ({ app, server }) => {
  server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
  await app.open({ edition: 'CORVENA_ORG' });
  await findAndBuy(app, 'home spa kit');
  await tapTwice(app, app.id('countryInputDelivery'), () => app.id('country-AF').waitFor());
  await app.passTime(1000);
  await expect(app.id('countryPicker')).toBeVisible();
});

test('whoever returns by the back key can tap at once where they last did', async ({ app }) => {
  await app.open();
  // The timers stand still for the whole round, yet the same icon must open again after a return
  // by the back key, twice from the articles and once from the drawer.
  await app.holdingTimers(async () => {
    for (let visit = 0; visit < 2; visit += 1) {
      await app.id('articlesIcon').click();
      await app.id('articleCard-1').waitFor();
      await app.phone.pressBack();
    }
    await openDrawer(app);
    await app.phone.pressBack();
    await app.id('articlesIcon').click();
  });
});

test('an impatient tap on an offer opens none of its pictures', async ({ app }) => {
  await app.open();
  await app.id('tabBar-FindCoupons').click();
  await tapTwice(app, app.id('couponCard').first().locator('img').first(), () => app.id('couponImage').waitFor());
  await app.passTime(1000);
  // Still the coupon's page: a second tap that counted would have gone on to its picture.
  expect(await app.phone.readRoute()).toBe('COUPON_INFO_NEW');
});

interface Choice {
  goThere: (app: App) => Promise<void>;
  firstTap: string;
  /** It now stands where the first tap fell. */
  choice: string;
}

/**
 * The titles name what the impatient tap would have done; they follow “does not” in the test's
 * name.
 */
const choices: Record<string, Choice> = {
  'sign in with Facebook': {
    async goThere(app) {
      await app.open({ edition: 'HALVREN', user: 'none' });
      await app.type('halvrenIdNumLogin', NEWCOMER_ID_NUM);
    },
    firstTap: 'halvrenLoginBtn',
    choice: 'facebookBtn',
  },
  'accept the terms': {
    async goThere(app) {
      await app.open({ edition: 'CORVENA_ORG', user: 'none' });
      await startCorvenaSignUp(app);
      await app.phone.pressBack();
    },
    firstTap: 'submitEmailBtnCorvena',
    choice: 'termsChkBxCorvena',
  },
  'open one’s place in the competition': {
    async goThere(app) {
      await app.open({ edition: 'CORVENA_ORG' });
      await showCard(app, 'competitionCard');
      await app.id('competitionCard').click();
    },
    firstTap: 'toCompetition',
    choice: 'floatingCard',
  },
  'edit the group': {
    async goThere(app) {
      await app.open();
      await app.id('tabBar-Community').click();
      await app.id('group-10').click();
    },
    firstTap: 'groupDetails',
    choice: 'editGroup',
  },
  'return to the heats': {
    async goThere(app) {
      await app.open({ edition: 'HALVREN' });
      await app.id('raceNavigate').click();
      await app.id('chooseHeat').click();
      await app.id('heat').first().click();
    },
    firstTap: 'continueWithHeat',
    choice: 'returnToHeats',
  },
  'save the interests': {
    async goThere(app) {
      await app.page.setViewportSize({ width: 360, height: 640 });
      await app.open();
      await openDrawer(app);
    },
    firstTap: 'drawer-interests',
    choice: 'saveInterests',
  },
  'ask whether to delete the account': {
    async goThere(app) {
      await app.open();
      await openDrawer(app);
    },
    firstTap: 'drawer-settings',
    choice: 'settings-deleteAccount',
  },
};

for (const [title, { goThere, firstTap, choice }] of Object.entries(choices)) {
  test(`an impatient tap on the way on does not ${title}`, async ({ app }) => {
    await goThere(app);
    const offered = await tapImpatiently(app, app.id(firstTap), app.id(choice));
    await app.id(choice).click({ trial: true });
    // Compares the choice with how it looked before the impatient tap. A box that got ticked would
    // differ, and a screen that had moved on would already fail at the trial tap above.
    expect(await app.id(choice).ariaSnapshot()).toBe(offered);
  });
}

test('an impatient “Got it” does not open the explanation of the figure underneath, and the home scrolls there', async ({
  app,
}) => {
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.open({ edition: 'KESTRANE' });
  const coins = app.id('totalCoinsMiniDashboardBtn');
  await coins.click();
  const gotIt = app.id('okButtonTotalCoins');
  await gotIt.click({ trial: true });
  // However long this takes here, it is less than a second for the app.
  await app.page.clock.setFixedTime(await app.page.evaluate(() => Date.now()));
  // `change` also scrolls the home by 5 pixels before the second tap: taps must be held off, but
  // not scrolling. The coins' own position shows it, which has to move up by exactly 5.
  await tapTwice(app, gotIt, async () => {
    await expect(gotIt).toBeHidden();
    const { y } = await centreOf(coins);
    await app.passTime(350);
    await app.page.mouse.wheel(0, 5);
    await expect.poll(async () => (await centreOf(coins)).y).toBe(y - 5);
  });
  await app.passTime(1000);
  await expect(app.page.getByRole('dialog')).toBeHidden();
});

test('an impatient “Got it” opens nothing else that lies underneath on the home either', async ({ app }) => {
  await app.open({ edition: 'SORVIK_LIFE' });
  await app.id('totalCoinsMiniDashboardBtn').click();
  const gotIt = app.id('okButtonTotalCoins');
  await gotIt.click({ trial: true });
  await app.page.clock.setFixedTime(await app.page.evaluate(() => Date.now()));
  const home = await app.phone.readRoute();
  await tapTwice(app, gotIt, () => expect(gotIt).toBeHidden());
  await app.passTime(1000);
  expect(await app.phone.readRoute()).toBe(home);
  await expect(app.page.getByRole('dialog')).toBeHidden();
});

test('an impatient tap on a circle of the Merova home opens no other card, though the ring turns', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  const water = app.id('merovaCircle-waterCard');
  // No `change` here: the ring may turn under the finger, and the second tap must neither pick the
  // card that arrives nor close the one that opened.
  await tapTwice(app, water);
  // A second turn would have ended by now.
  await app.passTime(500);
  await expect(app.id('measurementCard')).toBeVisible();
  await expect(water).toHaveAttribute('aria-expanded', 'true');
});

test('whoever closes a measurement of the Merova home can open the next one at once, at the same height', async ({
  app,
}) => {
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'sleepCard');
  // Closing one card and opening the next happen without time passing between them, and this
  // second tap is a deliberate one.
  await app.holdingTimers(async () => {
    await app.id('cardClose').click();
    await openCard(app, 'waterCard');
  });
});

test('a night can be saved as soon as it is shown or picked, and not by an impatient tap on its change', async ({
  app,
  server,
}) => {
  const save = app.id('merovaSleepTabBtn');
  await app.open({ edition: 'MEROVA' });
  // Within the held timers the save button must be ready twice: as soon as the card shows the
  // night, and again after the wheels for the waking time have been closed.
  await app.holdingTimers(async () => {
    await openCard(app, 'sleepCard');
    await save.click({ trial: true });
    await app.id('merovaWokeUpTime').click();
    await app.passTime(350);
    // Far from the finger, this closes the wheels at once.
    await app.id('backdrop').click({ position: { x: 5, y: 5 } });
    await app.passTime(350);
    await save.click();
  });
  await app.id('merovaSleepGoalModal').click();
  // The saved night is now taken up for a change, and the button that does this is replaced by
  // `save`. The count stays at the one call from above until a later tap makes it two.
  await tapTwice(app, app.id('updateSleepAmountBtn'), () => save.waitFor());
  await app.passTime(1000);
  expect(server.callsTo('screens/homeMerova/updateHoursOfSleep')).toHaveLength(1);
  await save.click();
  await expect.poll(() => server.callsTo('screens/homeMerova/updateHoursOfSleep')).toHaveLength(2);
});

test('an impatient “Save” of a night does not take it up again for a change', async ({ app, server }) => {
  // Without the pop-up for a reached goal, the saved night itself comes to stand under the finger.
  server.amend('screens/homeMerova/updateHoursOfSleep', ({ extra }) => {
    if (extra) extra.isShouldSeePopUpForReachingSleepGoal = false;
  });
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'sleepCard');
  // The home scrolls to the card.
  await app.passTime(1000);
  // Shown for a night that has been saved; a second tap that counted would have taken it up for a
  // change.
  const night = app.id('hoursSleptToday');
  await tapTwice(app, app.id('merovaSleepTabBtn'), () => night.waitFor());
  await app.passTime(1000);
  await expect(night).toBeVisible();
});

test('an impatient tap on “Add activity” picks none of the activities that come up in its place', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await openCard(app, 'intenseActivityCard');
  await tapTwice(app, app.button('Add activity'), () => app.id('activityType-yoga').waitFor());
  await app.id('activityType-yoga').click();
  await expect(app.id('activityDurationInput')).toBeVisible();
  await expect(app.id('measurementCard')).toContainText('Yoga');
});

test('an impatient tap on the drawer’s BMI row leaves the gender, which a small phone shows there', async ({
  app,
  server,
}) => {
  server.member('PENDRIX').gender = GENDER_MALE;
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.open();
  await openDrawer(app);
  // Needs `exact`, because a name otherwise matches any part of the text regardless of case, and
  // “Man” is also found in “Woman”.
  const man = app.page.getByRole('radio', { name: 'Man', exact: true });
  const woman = app.page.getByRole('radio', { name: 'Woman' });
  // Waiting for the gender to be ticked makes sure that the calculator has it before the second
  // tap, whose effect could otherwise be overwritten and go unnoticed.
  await tapTwice(app, app.id('drawer-bmi'), () => expect(man).toBeChecked());
  await expect(man).toBeChecked();
  await woman.click();
  await expect(woman).toBeChecked();
});

test('whoever comes to the BMI calculator can choose their gender at once', async ({ app, server }) => {
  server.member('PENDRIX').gender = GENDER_MALE;
  await app.open();
  // From the drawer to the radio button no time is passed, as this tap is a real choice and must
  // be taken.
  await app.holdingTimers(async () => {
    await openFromDrawer(app, 'bmi');
    await app.page.getByRole('radio', { name: 'Woman' }).click();
  });
});

test('who taps while the app finds that their programme has ended is not logged out by it', async ({ app, server }) => {
  reloadOnResume(server);
  await app.open();
  await app.id('homeCarousels').waitFor();
  // Set after the home has loaded, so the app learns of it on its return to the foreground.
  homeOverridesOf(server.member('PENDRIX')).programFinishedDate = '2026-06-01';
  const logOut = app.id('blockSegmentBtn');
  await app.holdingTimers(async () => {
    // This tap falls on the home and has nothing to do with the button. The log-out comes up by
    // itself, and a tap meant for the home must not press it.
    await app.page.mouse.click(5, 300);
    await resume(app);
    await logOut.waitFor();
    await app.passTime(350);
    const { x, y } = await centreOf(logOut);
    await app.page.mouse.click(x, y);
  });
  await expect(logOut).toHaveAttribute('aria-busy', 'false');
  // A later tap does log out, which restarts the app and ends on the landing page.
  await app.restartBy(() => logOut.click());
  await app.id('landing').waitFor();
});
