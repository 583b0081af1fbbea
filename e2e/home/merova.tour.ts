/*
 * Drives the home screen through six visits, five in MEROVA and one in PENDRIX, and takes a
 * screenshot at each state worth seeing. Where a visit has a `prepare`, it shapes the member's
 * record on the dev server; the visit then taps through the app and may change that record again
 * on the way. Such a change shows only once the app comes back to the foreground, so a return or a
 * simulated walk follows it. Two visits share the run of announcements, which has to come at their
 * end because it finishes away from the home.
 */
import { expect } from '@playwright/test';
import { DAY_MS, HOUR_MS } from '@/core/time';
import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { visitStoreUpdate } from '../carousels/popupVisits';
import { onOpenModalOf } from '../carousels/steps';
import { resume, tapBackdrop } from '../support/gestures';
import { openCard, showPreviousDay } from '../support/merovaHome';
import { tour, type Visit } from '../support/tour';
import { challenge, prompts, returnFromWalk, setStepsLeft, waitForHome } from './merovaSetups';

const ANIMATIONS_MS = 2000;

/** Each is raised by a return to the app, so that none lies over another. */
async function visitAnnouncements({ app, server, shot }: Visit) {
  // The server's state must be changed before this is called, because the return to the app is
  // what brings the modal up. `testId` names a control inside the modal, so the shot waits until
  // it is there.
  async function raise(testId: string, name: string) {
    await resume(app);
    await app.id(testId).waitFor();
    await shot(name);
  }

  // The same picture serves the what's-new modal here and the on-open modal further down.
  const uri = pictureUrl(server.world, { of: ['green-salad', 'avocado'], tone: 'mint', ratio: 1.6 });
  prompts(server).whatsNewModalParams = {
    title: 'Summer recipes',
    description: 'Ten light meals from our dietitians',
    image: { uri, ratio: 1.6, widthPercentage: 50 },
  };
  await raise('whatsNewOk', 'whats-new');
  await tapBackdrop(app);

  server.member('MEROVA').info.isXiaomi = true;
  prompts(server).showModalSyncExternalWatchApp = true;
  await raise('openWatchApp', 'watch-reminder');
  await tapBackdrop(app);
  // Closing the reminder must also be reported to the server, so the next announcement is set up
  // only after that call.
  await app.sent('screens/homeMerova/saveExternalWatchPopupParams');

  const joinedOn = server.world.now().startOf('day').minus({ days: 5 });
  Object.assign(challenge(server), { status: 'failed', joinedOn });
  await raise('challengeFailureOk', 'challenge-failure');
  await app.id('challengeFailureOk').click();

  // `Object.assign` merges, so `joinedOn` stays five days back from the failed challenge above and
  // only the outcome changes.
  Object.assign(challenge(server), { status: 'success', isEndSeen: false });
  await raise('lockOpen', 'challenge-success');
  await tapBackdrop(app);
  // The reward lies on the page itself, so the success modal has to be closed first.
  await app.id('purchaseReward').scrollIntoViewIfNeeded();
  await shot('reward');

  prompts(server).onOpenModal = onOpenModalOf(server, { source: { uri }, ratio: 1.6, title: 'Summer Steps' });
  await raise('onOpenModalOkBtn', 'on-open');
  await tapBackdrop(app);

  // This one comes last because its button leaves the home, as the final check shows. An
  // announcement added after it would have no home to appear on.
  prompts(server).isShowTurningEighteenPopup = true;
  await raise('turningEighteenOk', 'turning-eighteen');
  await app.id('turningEighteenOk').click();
  await expect(app.id('merovaHome')).toBeHidden();
}

tour('merovaHome', [
  {
    name: 'the tour and the page',
    editions: ['MEROVA'],
    onSmallPhone: ['MEROVA'],
    prepare(server) {
      prompts(server).shouldShowAppTour = true;
      Object.assign(challenge(server), {
        status: 'progress',
        joinedOn: server.world.now().startOf('day').minus({ days: 2 }),
      });
    },
    async visit(visit) {
      const { app, server, shot } = visit;
      await waitForHome(app, server);
      await app.passTime(ANIMATIONS_MS);
      // The shot comes before the press, so `tour-1` shows the first step, and the third press
      // leaves the tour behind for the page below.
      for (const step of [1, 2, 3]) {
        await shot(`tour-${step}`);
        await app.id('tourNext').click();
      }
      await showPreviousDay(app, '16/06/2026');
      await app.passTime(ANIMATIONS_MS);
      await shot('home');
      // Goes back to the current day, since the steps below do not belong to the day before.
      await app.id('merovaDay-forward').click();

      await app.id('weeklyGoal-steps').click();
      await shot('weekly-progress');
      await app.id('weeklyPopoverClose').click();
      await app.id('challengeItem').scrollIntoViewIfNeeded();
      await app.id('challengeTip').scrollIntoViewIfNeeded();
      await shot('tip');
      await app.id('challengeTipClose').click();
      // Closing the tip has to reach the server as well as clear the screen.
      await app.sent('screens/homeMerova/updateShowChallengeTipBannerDate');
      await app.id('fennickLogo').scrollIntoViewIfNeeded();
      await shot('page-end');

      await openCard(app, 'waterCard');
      // Five clicks, on cups 4 to 8. Each id includes the `_false` state, so a cup in another
      // state would not be found and the click would wait in vain.
      for (const cup of [4, 5, 6, 7, 8]) await app.id(`waterCup${cup}_false`).click();
      await app.id('merovaWaterGoalModalBtn').waitFor();
      await shot('goal-water');
      await tapBackdrop(app);
      await visitStoreUpdate(visit);
    },
  },
  {
    name: 'steps goals, rating, announcements and sharing',
    editions: ['MEROVA'],
    async visit(visit) {
      const { app, server, shot } = visit;
      await waitForHome(app, server);
      // The goal is counted from the steps in the ledger at this moment, so the first load and its
      // syncs must be over. With 3200 left, a walk of 3000 leaves 200 and brings the banner; the
      // next 300 pass the goal by 100 and bring the coins.
      setStepsLeft(server, 'dailyGoal', 3200);
      await returnFromWalk(app, 3000);
      await app.id('merovaBanner').waitFor();
      await shot('banner');
      await app.id('merovaBannerClose').click();
      await returnFromWalk(app, 300);
      await app.id('goalCoins').waitFor();
      await shot('goal-steps');
      await tapBackdrop(app);

      // A walk of 200 against 100 left passes the weekly goal by 100. The rating popup is awaited
      // only after the goal's modal has been closed.
      setStepsLeft(server, 'weeklyGoal', 100);
      await returnFromWalk(app, 200);
      await app.id('weeklyGoalModalBtn').waitFor();
      await shot('goal-week');
      await tapBackdrop(app);
      await app.id('ratingPopup').waitFor();
      await shot('rating');
      await app.id('ratingNo').click();
      await shot('rating-no');
      // Going back from the "no" answer returns to the question, so one popup yields both answers.
      await app.id('ratingBack').click();
      await app.id('ratingYes').click();
      await shot('rating-yes');
      await app.id('ratingClose').click();

      await app.id('weeklyGoal-steps').click();
      await shot('weekly-reached');
      await app.id('shareWeeklyGoal').click();
      await app.id('shareOwnImage').waitFor();
      await shot('share-options');
      await app.id('shareDefaultImage').click();
      await app.id('imageToShare').waitFor();
      await shot('share-default');
      // Leaves the share screen, so that the weekly goal can be opened again for the user's own
      // photo.
      await app.phone.pressBack();

      await app.id('weeklyGoal-steps').click();
      await app.id('shareWeeklyGoal').click();
      await app.id('shareOwnImage').click();
      await shot('share-chooser');
      // Not awaited here: the listener must be in place before the click that opens the chooser,
      // while waiting at once would keep that click from happening.
      const chooser = app.page.waitForEvent('filechooser');
      await app.id('photoChooser').getByRole('button').last().click();
      await (await chooser).setFiles('assets/editions/merova/icon.png');
      await app.id('imageToShare').waitFor();
      await shot('share-photo');
      await app.id('shareButton').click();
      // The chosen file is a PNG, yet what goes out is a JPEG. The exact list also proves that it
      // was shared once. It is polled because the share may follow the click with a delay.
      await expect.poll(() => app.activity('shareFile')).toEqual(['image/jpeg']);
      await app.phone.pressBack();

      await visitAnnouncements(visit);
    },
  },
  {
    name: 'a challenge and a week that are over',
    editions: ['MEROVA'],
    prepare(server) {
      Object.assign(challenge(server), {
        status: 'progress',
        joinedOn: server.world.now().startOf('day').minus({ days: 9 }),
      });
    },
    async visit({ app, server, shot }) {
      await waitForHome(app, server);
      await app.id('challengeButton').click();
      await app.id('challengeComparison').waitFor();
      // The hours pass while the app is in the background, so it is on its return that the app
      // must find the challenge over and report that the end was seen.
      await app.phone.background();
      await app.passTime(14 * HOUR_MS);
      await app.phone.foreground();
      await app.sent('screens/homeMerova/updateLastSeenEndPopupChallenge');
      await app.id('challengeComparison').scrollIntoViewIfNeeded();
      await shot('challenge-over');
      await app.id('challengeBack').click();
      await app.id('challengeFailureOk').click();

      setStepsLeft(server, 'weeklyGoal', 100);
      await returnFromWalk(app, 200);
      await app.id('weeklyGoalModalBtn').waitFor();
      // Five more days carry the clock past Saturday 20/06 into the week that ends on 27/06. The
      // visit has not dismissed the goal's modal, which was raised in the week before.
      await app.passTime(5 * DAY_MS);
      await expect(app.id('weekDate')).toContainText('27/06');
      await shot('goal-earlier-week');
    },
  },
  {
    name: 'an iPhone that gives no steps, to a new member',
    editions: ['MEROVA'],
    open: { os: 'ios', phone: { permissions: { steps: 'denied' } } },
    prepare(server) {
      server.member('MEROVA').createdAt = server.world.now().toISO();
    },
    async visit({ app, shot }) {
      await openCard(app, 'stepsCard');
      await app.id('warningBox').waitFor();
      await shot('no-iphone-steps');
    },
  },
  {
    name: 'the request for personal details',
    editions: ['PENDRIX'],
    prepare(server) {
      const member = server.member('PENDRIX');
      // The request is switched on in two places, the member's own info and the overrides of the
      // home's answer.
      member.info.pendrixSegmentFeatures = { isShowModalFillPersonalInfo: true };
      homeOverridesOf(member).showModalFillPersonalInfo = { isShowModalFillPersonalInfo: true, isShowFirstTime: true };
    },
    async visit({ app, shot }) {
      await app.id('fillPersonalInfoOk').waitFor();
      await shot('fill-personal-info');
      await app.id('fillPersonalInfoOk').click();
      await app.sent('screens/home/setModalFillPersonalInfoShowDate');
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['MEROVA'],
    languages: ['he'],
    open: { content: 'plates' },
    async visit(visit) {
      const { app, server, shot } = visit;
      await waitForHome(app, server);
      setStepsLeft(server, 'weeklyGoal', 100);
      await returnFromWalk(app, 200);
      await app.id('weeklyGoalModalBtn').waitFor();
      await shot('plates-goal-week');
      // Here the modal's button is used instead of the backdrop, because it leads straight to the
      // share options.
      await app.id('weeklyGoalModalBtn').click();
      await app.id('shareDefaultImage').click();
      await app.id('imageToShare').waitFor();
      await shot('plates-share');
      await app.phone.pressBack();
      // The prefix keeps these shots apart from those of the earlier visit that runs the same
      // announcements: `whats-new` becomes `plates-whats-new`.
      await visitAnnouncements({ ...visit, shot: (name) => shot(`plates-${name}`) });
    },
  },
]);
