/*
 * Takes pictures of articles, leads, quizzes, videos and services, with each visit following the
 * path its edition offers. Routes are opened directly where the way there does not matter, and
 * through tiles, menus or drawers where it does. Server answers are replaced in the middle of a
 * visit when one picture needs the normal answer and a later one needs another, so moving such a
 * line changes what the earlier pictures show. The last entry runs in five editions and branches
 * by edition to the screens that carry the operator's pictures.
 */
import { openFromDrawer } from '../support/drawer';
import { openFromMenu } from '../support/featuresMenu';
import { tour } from '../support/tour';
import { answer, openItem, startQuiz, waitForVideo } from './steps';

tour('content', [
  {
    name: 'articles, leads and the quiz',
    editions: ['PENDRIX'],
    onSmallPhone: ['PENDRIX'],
    async visit({ app, server, shot }) {
      await app.id('articlesIcon').click();
      await app.id('articleCard-1').waitFor();
      await shot('list');
      await openItem(app, 1);
      await shot('article');
      await app.id('benefitStrip').click();
      // Sends the form without filling anything in, which is the state the next picture is meant
      // to show.
      await app.id('leadSendBtn').click();
      await shot('lead-question');
      await app.phone.pressBack();
      await startQuiz(app);
      await app.id('answer-1').click();
      await app.id('quizResultOkBtn').waitFor();
      await shot('quiz-wrong');
      await app.id('quizResultOkBtn').click();
      await shot('quiz');

      // Leaves the first quiz unfinished and goes straight to the list, so that another article
      // can be opened.
      await app.goTo('ARTICLES');
      await openItem(app, 3);
      // Replaced only after the first quiz has been pictured, since this answer keeps quizzes shut
      // from here on.
      server.replace('getIsUserHasPointsToAnswer', false);
      await startQuiz(app);
      await app.id('ModalArticlesLimitOkBtn').waitFor();
      await shot('limit');
      await app.phone.pressBack();
      await app.id('benefitStrip').click();
      await shot('lead-document');
      // The first step back closes the lead of article 3 and the second leaves the article, so
      // that article 2 can be opened from the list.
      await app.phone.pressBack();
      await app.phone.pressBack();
      await openItem(app, 2);
      await app.id('benefitStrip').click();
      await app.id('leadConsent').waitFor();
      await shot('lead-form');

      // The features that decide which tiles appear are passed along with the route, so this
      // edition's own settings need no change.
      await app.goTo('CONTENT_WORLD_GLOBAL', { segmentFeatures: { trainingVideos: true } });
      await app.id('optionVideos').waitFor();
      await shot('content-world');
    },
  },
  {
    name: 'tiles and videos',
    editions: ['HALVREN'],
    async visit({ app, shot }) {
      await app.id('contentMiniDashBtn').click();
      await app.id('optionRacePromo').waitFor();
      await shot('options');
      await app.id('optionTrainingsBelwin').click();
      await app.id('articleCard-31').waitFor();
      await shot('list');
      await openItem(app, 31);
      await waitForVideo(app);
      await shot('video');
      await app.id('webVideoPasswordBtn').click();
      await app.id('webVideoPassword').waitFor();
      await shot('web-password');
      // The password popup is closed first, because the full screen button belongs to the player
      // behind it.
      await app.id('webVideoPasswordOkBtn').click();
      await app.id('fullscreenButton').click();
      await shot('full-screen');
    },
  },
  {
    name: 'trainings',
    editions: ['CORVENA_ORG'],
    async visit({ app, server, shot }) {
      await openFromMenu(app, { he: 'אימונים', en: 'Workouts' });
      await app.id('articleCard-21').waitFor();
      await shot('list');
      await openItem(app, 21);
      await waitForVideo(app);
      await shot('video');
      await startQuiz(app);
      await app.id('didntFinishOkBtn').waitFor();
      await shot('didnt-finish');
      await app.id('didntFinishOkBtn').click();
      // The video has not been watched, so the first attempt gave the notice. With this answer the
      // server allows the quiz, which saves playing the video to its end.
      server.replace('screens/trainings/isUserAllowedToAnswerQuestions', { isAllowed: true });
      await startQuiz(app);
      await answer(app, 2);
      await shot('quiz');
    },
  },
  {
    name: 'the weekly goal and a web page',
    editions: ['MEROVA'],
    async visit({ app, server, shot }) {
      await app.id('tabBar').waitFor();
      await app.goTo('ARTICLES');
      await openItem(app, 2);
      await shot('article');
      await startQuiz(app);
      // Two articles are needed to show both outcomes: answer 1 misses the goal on article 2 and
      // reaches it on article 3. The missed goal has to come first, while the goal is still open.
      await app.id('answer-1').click();
      await app.id('articlesGoalNotReachedOkBtn').waitFor();
      await shot('goal-missed');
      await app.id('articlesGoalNotReachedOkBtn').click();
      await shot('quiz');
      await app.id('quizNextBtn').click();
      await shot('list');
      await openItem(app, 3);
      await startQuiz(app);
      await app.id('answer-1').click();
      await app.id('goalCoins').waitFor();
      await shot('goal-reached');
      await app.id('articlesGoalReachedOkBtn').click();
      // An empty list of lectures gives the empty state. The isLectures parameter makes the
      // articles route show lectures, so the replaced answer applies to it.
      server.replace('screens/lectures/getLecturesList', { lectures: [] });
      await app.goTo('ARTICLES', { isLectures: true });
      await app.id('noArticles').waitFor();
      await shot('empty');

      await app.goTo('BOTTOM_TAB_HOME');
      await openFromDrawer(app, 'settings');
      await app.id('settings-accessibility').click();
      // The wait looks inside the iframe for the page's main heading, because the frame itself
      // exists before its content has loaded.
      await app.id('webPage').locator('iframe').contentFrame().getByRole('heading', { level: 1 }).waitFor();
      await shot('web-page');
    },
  },
  {
    name: 'communities and services',
    editions: ['TUSLAN'],
    async visit({ app, shot }) {
      await app.id('circle-community').click();
      await openItem(app, 1);
      await shot('article');
      await startQuiz(app);
      await answer(app, 1);
      await shot('quiz');
      await app.id('quizNextBtn').click();
      // Clicked directly so that the result popup stays up for its picture; it is closed
      // afterwards by its own button.
      await app.id('answer-1').click();
      await app.id('quizResultOkBtn').waitFor();
      await shot('quiz-right');
      await app.id('quizResultOkBtn').click();
      await answer(app, 1);
      // The third answer ends the quiz and returns to the community, where the read mark shows
      // that the finished article was counted.
      await app.id('readMark').waitFor();
      await shot('community');
      await app.id('changeCommunityBtn').click();
      await app.id('community-cycling').click();
      await shot('choose-community');
      await app.goTo('PROFESSIONAL_SERVICES');
      await app.id('serviceCategory-0').waitFor();
      await shot('services');
    },
  },
  {
    name: 'with the operator’s pictures',
    editions: ['PENDRIX', 'HALVREN', 'MEROVA', 'TUSLAN', 'CORVENA_ORG'],
    languages: ['en'],
    open: { content: 'plates' },
    // Sets up states that several branches rely on: the unverified email brings up the
    // sendVerification button in TUSLAN, and the empty lectures give MEROVA its noArticles screen.
    // The changes are made for every edition, including those whose branch does not use them.
    prepare(server, edition) {
      server.member(edition).info.isEmailVerified = false;
      server.member(edition).info.userImageUrl = null;
      server.replace('screens/lectures/getLecturesList', { lectures: [] });
    },
    async visit({ app, edition, shot }) {
      // The home differs by edition, so either mark will do. first() keeps the locator to one
      // element if both are present.
      await app.id('tabBar').or(app.id('circle-community')).first().waitFor();
      // Opens a route, waits for its mark and names the picture after it: settings-terms gives
      // plates-settings-terms. Two calls with the same test id in one edition would therefore
      // share a name.
      const show = async (route: string, testId: string, params?: object) => {
        await app.goTo(route, params);
        await app.id(testId).first().waitFor();
        await shot(`plates-${testId}`);
      };

      if (edition === 'PENDRIX') {
        await show('TRAINING_OPTIONS', 'optionSelfRecord');
        await show('CONTENT_WORLD_GLOBAL', 'optionArticles', { segmentFeatures: { trainingVideos: true } });
        await show('TRAINING_SELF_RECORD_NEW', 'trainings');
        await app.id('trainingTile-4').click();
        await app.id('recordSelectionPopupButton').click();
        await shot('plates-before-filming');
      } else if (edition === 'HALVREN') {
        await show('CONTENT_OPTIONS', 'optionLectures');
        await show('MINDFULNESS_START', 'mindfullnessTitle');
        await show('MINDFULNESS_SESSIONS_LIST', 'category-morning');
      } else if (edition === 'MEROVA') {
        await show('ARTICLES', 'noArticles', { isLectures: true });
        await show('PERSONAL_DETAILS', 'smokingBtns');
      } else if (edition === 'TUSLAN') {
        await show('PROFESSIONAL_SERVICES', 'serviceCategory-0');
        // The button awaited here depends on the email having been set to unverified in prepare.
        await show('PERSONAL_DETAILS', 'sendVerification');
        await app.id('sendVerification').click();
        await app.id('verifyEmail-ok').waitFor();
        await shot('plates-verification');
      } else {
        await show('PRIVACY', 'settings-terms');
        await show('ARTICLES', 'articleCard-21', { isTrainings: true });
        await openItem(app, 21);
        // The training is opened but not watched, so starting its quiz brings up the notice.
        await startQuiz(app);
        await app.id('didntFinishOkBtn').waitFor();
        await shot('plates-didnt-finish');
      }
    },
  },
]);
