/*
 * Leads the tour through the races and takes named shots along the way: registering before the
 * launch, a run from the start line to the end of the race, and an organisation's race. A visit
 * taps from screen to screen and mostly waits for a marker of the next one before its shot. The
 * run's three stages share one server and one open app, so they build on each other and their
 * order is fixed.
 */
import { MINUTE_MS } from '@/core/time';
import { entryOf, raceOf } from '@devserver/features/races/race';
import { chooseFirst, saveAddress } from '../delivery/steps';
import type { App } from '../support/App';
import { tour, type TourStop, type Visit } from '../support/tour';
import { enterDemoMember, pickPhoto } from './steps';

const showBanner = (app: App) => app.id('raceBanner').scrollIntoViewIfNeeded();

/**
 * `next` must be something the current screen does not show, or the wait ends at once and the shot
 * that follows may still catch the old screen.
 */
async function tapThrough(app: App, button: string, next: string) {
  await app.id(button).first().click();
  await app.id(next).first().waitFor();
}

/** Leaves a heat's summary for the home, which loads its banner afresh. */
async function returnToBanner(app: App, marker: string) {
  await app.goTo('RACE_HEAT_SUMMARY', { raceId: 7 });
  await app.id('heatOutcome').waitFor();
  await tapThrough(app, 'raceBack', marker);
  await showBanner(app);
}

async function runOutOfTime({ app, shot }: Visit) {
  await showBanner(app);
  await shot('banner-registered');
  await tapThrough(app, 'raceSummaryButton', 'summaryNavigate');
  await shot('summary-before');
  await tapThrough(app, 'summaryNavigate', 'startupButton');
  await shot('start-line');
  await tapThrough(app, 'startupButton', 'preStartupButton');
  await shot('message');
  await tapThrough(app, 'preStartupButton', 'startupFinalButton');
  await shot('instructions');
  // Held timers keep the count-in on the screen for its shot; afterwards 4 seconds are passed to
  // end it.
  await app.holdingTimers(async () => {
    await tapThrough(app, 'startupFinalButton', 'raceCountIn');
    await shot('count-in');
  });
  await app.passTime(4000);
  await app.id('stopRace').waitFor();
  // 3,120 steps stay short of the goal of 5,000, so time ends the heat: 25 minutes here and 36
  // more offline make 61. Being offline holds back the result, which gives the waiting screen and
  // the running banner their shots.
  await app.phone.walk(3120);
  await app.passTime(25 * MINUTE_MS);
  await app.id('raceSteps').getByText('3,120').waitFor();
  await shot('run');
  await tapThrough(app, 'stopRace', 'keepRunning');
  await shot('stop');
  await app.id('keepRunning').click();
  await app.phone.change({ isOnline: false });
  await app.passTime(36 * MINUTE_MS);
  await app.id('resultWaiting').waitFor();
  await shot('result-waiting');
  await tapThrough(app, 'raceBack', 'raceNavigate');
  await showBanner(app);
  await shot('banner-running');
  await tapThrough(app, 'raceNavigate', 'resultWaiting');
  await app.phone.change({ isOnline: true });
  await app.passTime(6000);
  await app.id('heatOutcome').waitFor();
  await shot('time-up');
}

async function celebrate({ app, server, shot }: Visit) {
  // The app still shows the heat that ran out of time. The member's entry is rewritten on the
  // server, and the way through the summary makes the banner load the new state.
  enterDemoMember(server, 'finished');
  await returnToBanner(app, 'postRaceCoupon');
  await shot('banner-finished');
  await tapThrough(app, 'postRaceCoupon', 'postRaceCouponOk');
  await shot('coupon');
  await app.id('postRaceCouponCancel').click();
  await tapThrough(app, 'raceSummaryButton', 'heatSummary');
  await shot('summary');
  await tapThrough(app, 'shareHeat', 'photoChooser');
  await shot('choose-a-photo');
  await pickPhoto(app);
  await app.id('imageToShare').waitFor();
  await shot('picture');
  await app.goTo('RACE_HEAT_SUMMARY', { raceId: 7 });
  await app.id('successSummary').waitFor();
  await shot('success');
}

async function endRace({ app, server, shot }: Visit) {
  raceOf(server.world).end = server.world.now();
  await returnToBanner(app, 'raceTitle-over');
  await shot('banner-over');
  // Taking the finish away turns the same ended race into a missed one. Both banners carry
  // `raceTitle-over`, so the absence of the coupon is what tells them apart before the shot.
  entryOf(server.member('HALVREN')).finishedAt = undefined;
  await returnToBanner(app, 'raceTitle-over');
  await app.id('postRaceCoupon').waitFor({ state: 'hidden' });
  await shot('banner-missed');
}

const racing: Omit<TourStop, 'editions'> = {
  name: 'from the start line to the end of the race',
  prepare: (server) => void enterDemoMember(server, 'registered'),
  async visit(visit) {
    for (const stage of [runOutOfTime, celebrate, endRace]) await stage(visit);
  },
};

tour('races', [
  {
    name: 'registering before the launch',
    editions: ['HALVREN'],
    onSmallPhone: ['HALVREN'],
    prepare(server) {
      const { world } = server;
      saveAddress(server, 'HALVREN');
      // The launch is set 2 days and 5 hours ahead, which the early banner and the closing shot of
      // the start line depend on.
      raceOf(world).launch = world.now().plus({ days: 2, hours: 5 });
    },
    async visit({ app, server, shot }) {
      await showBanner(app);
      await shot('banner-early');
      await tapThrough(app, 'raceNavigate', 'chooseHeat');
      await shot('description');
      await app.page.getByRole('link').scrollIntoViewIfNeeded();
      await shot('description-end');
      await tapThrough(app, 'chooseHeat', 'heat');
      // No heat is picked yet, so this tap brings up a notice and not the approval.
      await tapThrough(app, 'continueWithHeat', 'chooseHeatOk');
      await shot('choose-a-heat');
      await app.id('chooseHeatOk').click();
      await app.id('heat').nth(2).click();
      await shot('heats');
      await app.id('heat').first().click();
      await tapThrough(app, 'continueWithHeat', 'approveHeat');
      await shot('approval');
      // Two refusals, with a different button to close each; closing one leaves the approval open
      // for the next try. `as const` keeps the pairs as tuples, so that `ok` is a string for
      // `tapThrough`.
      for (const [errorCode, ok] of [
        [1, 'refusalOk'],
        [2, 'notEntitledOk'],
      ] as const) {
        server.replace('screens/registerToRace', { isSuccess: false, errorCode });
        await tapThrough(app, 'approveHeat', ok);
        await shot(`refusal-${errorCode}`);
        await app.id(ok).click();
      }
      server.restore('screens/registerToRace');
      await tapThrough(app, 'approveHeat', 'orderGift');
      await shot('gift');
      await tapThrough(app, 'orderGift', 'placeOrder');
      server.replace('screens/couponInfo/purchase', { isSuccess: false, errorCode: 3 });
      await chooseFirst(app, 'colorInput');
      await chooseFirst(app, 'sizeInput');
      await tapThrough(app, 'placeOrder', 'raceWithoutGift');
      await shot('gift-refused');
      await app.goTo('RACE_STARTUP_INFO', { raceId: 7 });
      await app.id('startupButton').waitFor();
      await shot('waiting');
    },
  },
  { ...racing, editions: ['HALVREN'], languages: ['he'], onSmallPhone: ['HALVREN'] },
  { ...racing, editions: ['HALVREN'], languages: ['en'], open: { os: 'ios' } },
  {
    name: 'an organisation’s race',
    editions: ['KESTRANE'],
    async visit({ app, shot }) {
      await tapThrough(app, 'organizationRaceIcon', 'startRace');
      await shot('organization-start');
      await tapThrough(app, 'startRace', 'endRace');
      await shot('organization-running');
      await tapThrough(app, 'endRace', 'raceFinished');
      await shot('organization-finished');
    },
  },
]);
