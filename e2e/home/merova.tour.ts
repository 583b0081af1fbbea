import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { openCard, showPreviousDay, tapBackdrop } from '../support/merovaHome';
import { tour } from '../support/tour';
import { challenge, prompts, returnFromWalk, setStepsLeft, waitForHome } from './merovaSetups';

const ANIMATIONS_MS = 2000;

tour('merovaHome', [
  {
    name: 'the tour and the page',
    editions: ['MEROVA'],
    prepare(server) {
      prompts(server).shouldShowAppTour = true;
      Object.assign(challenge(server), {
        status: 'progress',
        joinedOn: server.world.now().startOf('day').minus({ days: 2 }),
      });
    },
    async visit({ app, server, shot }) {
      await waitForHome(app, server);
      await app.passTime(ANIMATIONS_MS);
      for (const step of [1, 2, 3]) {
        await shot(`tour-${step}`);
        await app.id('tourNext').click();
      }
      await showPreviousDay(app, '16.06.2026');
      await app.passTime(ANIMATIONS_MS);
      await shot('home');
      await app.id('merovaDay-forward').click();

      await app.id('weeklyGoal-steps').click();
      await shot('weekly-progress');
      await app.id('weeklyPopoverClose').click();
      await app.id('merovaPurchaseItem1').scrollIntoViewIfNeeded();
      await shot('tip-and-coupons');
      await app.id('challengeTipClose').click();
      await app.sent('screens/homeMerova/updateShowChallengeTipBannerDate');
      await app.id('fennickLogo').scrollIntoViewIfNeeded();
      await shot('page-end');

      await openCard(app, 'waterCard');
      await app.passTime(ANIMATIONS_MS);
      await shot('card');
      for (const cup of [4, 5, 6, 7, 8]) await app.id(`waterCup${cup}_false`).click();
      await app.id('merovaWaterGoalModalBtn').waitFor();
      await shot('goal-water');
    },
  },
  {
    name: 'steps goals, sharing and rating',
    editions: ['MEROVA'],
    languages: ['he', 'en'],
    async visit({ app, server, shot }) {
      await waitForHome(app, server);
      setStepsLeft(server, 'dailyGoal', 3200);
      await returnFromWalk(app, 3000);
      await app.id('merovaBanner').waitFor();
      await shot('banner');
      await app.id('merovaBannerClose').click();
      await returnFromWalk(app, 300);
      await app.id('goalCoins').waitFor();
      await shot('goal-steps');
      await tapBackdrop(app);

      setStepsLeft(server, 'weeklyGoal', 100);
      await returnFromWalk(app, 200);
      await app.id('weeklyGoalModalBtn').waitFor();
      await shot('goal-week');
      await tapBackdrop(app);
      await app.id('ratingPopup').waitFor();
      await shot('rating');
      await app.id('ratingNo').click();
      await shot('rating-no');
      await app.id('ratingBack').click();
      await app.id('ratingYes').click();
      await shot('rating-yes');
      await app.id('ratingClose').click();

      await app.id('weeklyGoal-steps').click();
      await shot('weekly-reached');
      await app.id('shareWeeklyGoal').click();
      await app.id('shareOwnImage').waitFor();
      await shot('share-options');
      await app.id('shareOwnImage').click();
      await shot('share-photo');
    },
  },
  {
    name: 'announcements',
    editions: ['MEROVA'],
    languages: ['he', 'en'],
    prepare(server) {
      const uri = pictureUrl(server.world, { of: ['green-salad', 'avocado'], tone: 'mint', ratio: 1.6 });
      challenge(server).status = 'success';
      server.member('MEROVA').info.isXiaomi = true;
      Object.assign(prompts(server), {
        isShowTurningEighteenPopup: true,
        showModalSyncExternalWatchApp: true,
        whatsNewModalParams: {
          title: 'Summer recipes',
          description: 'Ten light meals from our dietitians',
          image: { uri, ratio: 1.6, widthPercentage: 50 },
        },
      });
    },
    async visit({ app, server, shot }) {
      await app.id('lockOpen').waitFor();
      await shot('challenge-success');
      await tapBackdrop(app);
      await shot('whats-new');
      await app.id('whatsNewOk').click();
      await shot('watch-reminder');
      await tapBackdrop(app);
      await shot('turning-eighteen');
      await app.id('turningEighteenOk').click();
      await app.goTo('BOTTOM_TAB_HOME');
      await app.id('purchaseReward').scrollIntoViewIfNeeded();
      await shot('reward');

      const joinedOn = server.world.now().startOf('day').minus({ days: 5 });
      Object.assign(challenge(server), { status: 'failed', isEndSeen: false, joinedOn });
      await returnFromWalk(app, 10);
      await app.id('challengeFailureOk').waitFor();
      await shot('challenge-failure');
    },
  },
  {
    name: 'the request for personal details',
    editions: ['PENDRIX'],
    prepare(server) {
      const member = server.member('PENDRIX');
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
]);
