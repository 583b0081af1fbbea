/*
 * Plays through reading, videos, quizzes and leads as members of different editions would,
 * checking both what the screen shows and what the server was asked. A test opens the app in one
 * edition, reaches an item through that edition's own menu or tiles, and uses the shared steps to
 * open it, watch it or answer its quiz. Failures and slow answers are staged on the server, and
 * lost connections on the phone, so that a test decides exactly what happens before an answer
 * arrives. Item numbers such as 21 or 41 tie a step to the server's content.
 */
import { expect } from '@playwright/test';
import { openFromMenu } from '../support/featuresMenu';
import { openCard } from '../support/merovaHome';
import { test } from '../support/test';
import { answer, openItem, startQuiz, videoOf, waitForVideo, watch } from './steps';

/**
 * The time let pass between delivering a push and starting the quiz of its article, as the test
 * has no other wait for the article to open.
 */
const PUSH_DELAY_MS = 3000;

test('an article is read and its quiz answered; over the limit, the next quiz stays shut', async ({ app, server }) => {
  await app.open();
  await app.id('articlesIcon').click();
  await app.id('articleCard-5').scrollIntoViewIfNeeded();
  // Scrolling to the end makes the list ask for its next page. The first call carries no date and
  // the second one carries lastArticleDate; slice ignores further pages, should the list load
  // more.
  await app.id('articlesList').evaluate((list) => (list.scrollTop = list.scrollHeight));
  await expect(app.id('articleCard-6')).toBeAttached();
  expect(server.callsTo('getarticles').slice(0, 2)).toEqual([{}, { lastArticleDate: expect.any(String) }]);

  await openItem(app, 1);
  // The first attempt fails without a connection and must leave the article usable, because the
  // same quiz is started again once the phone is back online.
  await app.phone.change({ isOnline: false });
  await startQuiz(app);
  await expect(app.text(/offline/)).toBeVisible();
  await app.phone.change({ isOnline: true });
  await startQuiz(app);
  await expect(app.text('Question 1 of 3')).toBeVisible();
  await expect(app.button('Next')).toBeDisabled();
  // Answer 3 is wrong on purpose: the chosen option must turn red while the right one is pointed
  // out beside it. The browser reports computed colours as rgb, hence the form of the expected
  // value.
  await answer(app, 3);
  await expect(app.button('Wrong answer: A full hour')).toHaveCSS('border-top-color', 'rgb(212, 52, 64)');
  await expect(app.button('Correct answer: Ten minutes')).toBeVisible();
  await app.button('Next').click();
  await answer(app, 1);
  await app.button('Next').click();
  await answer(app, 2);
  await app.button('Done').click();
  await expect(app.id('articleCard-1').getByTestId('readMark')).toBeVisible();
  // One check per question, three in all, so neither the failed start nor the wrong answer caused
  // an extra call. The coins are read from the server's member, not from the screen.
  expect(server.callsTo('getCorrectAnswer')).toHaveLength(3);
  expect(server.member('PENDRIX').coinsTotal).toBe(1260);

  // The limit is set only now, since the first quiz had to open. Closing the notice must leave the
  // reader on the article.
  server.replace('getIsUserHasPointsToAnswer', false);
  await openItem(app, 2);
  await startQuiz(app);
  await app.id('ModalArticlesLimitOkBtn').click();
  await expect(app.id('articleContent')).toBeVisible();
});

test('a call back is asked for; a lead survives a failure, and a document’s lead opens the quiz', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('articlesIcon').click();
  await openItem(app, 2);
  await app.id('benefitStrip').click();
  await app.type('lead-name', 'Noa Levi');
  await app.type('lead-phone', '0501234567');
  await app.id('leadConsent').click();
  await app.button('Call me back').click();
  await expect(app.id('articleContent')).toBeVisible();
  expect(await app.sent('createNewLead')).toMatchObject({ origin: { articleId: 2, route: 'LEAD_FORM' } });
  // The sent form has returned to the article, so a single step back reaches the list for the next
  // item.
  await app.phone.pressBack();

  await openItem(app, 3);
  await app.id('benefitStrip').click();
  await app.type('lead-name', 'Noa Levi');
  await app.type('lead-phone', '0501234567');
  await app.id('leadConsent').click();
  // The failed send leaves the form open with its fields filled, so the second click below sends
  // the same details without typing them again.
  server.fail('createNewLead');
  await app.id('leadSendBtn').click();
  await expect(app.id('leadError')).toHaveText('Your details weren’t sent. Please try again.');

  server.restore('createNewLead');
  await app.id('leadSendBtn').click();
  await expect(app.text('Question 1 of 1')).toBeVisible();
  // The email was never typed and is sent as an empty string. toMatchObject ignores any other
  // fields of the call.
  expect(await app.sent('createNewLead')).toMatchObject({
    origin: { articleId: 3 },
    leadData: { name: 'Noa Levi', phone: '0501234567', email: '' },
  });
});

test('whoever leaves a lead’s form or closes its popup before it fails hears so, and no quiz opens', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('articlesIcon').click();
  // The two items cover both kinds of form: article 2's is a page that is left with the back
  // button, and article 3's is a popup with a button to close it.
  for (const [article, leave] of [
    [2, () => app.phone.pressBack()],
    [3, () => app.button('Not now').click()],
  ] as const) {
    await openItem(app, article);
    await app.id('benefitStrip').click();
    await app.type('lead-name', 'Noa Levi');
    await app.type('lead-phone', '0501234567');
    await app.id('leadConsent').click();
    server.fail('createNewLead');
    // The failure is held back for two seconds, so that the form is gone before it arrives and
    // only a toast can report it.
    server.delayMs = 2000;
    await app.id('leadSendBtn').click();
    await leave();
    await expect(app.id('lead-name')).toBeHidden();
    await expect(app.id('toast')).toContainText('Your details weren’t sent');
    server.delayMs = 0;
    server.restore('createNewLead');
    // Only article 2 is left for the list. Article 3 stays open because the steps after the loop
    // send its lead once more.
    if (article === 2) await app.phone.pressBack();
  }

  const deliver = server.holdAnswer('createNewLead');
  await app.id('benefitStrip').click();
  // Nothing is typed this time, so sending relies on the popup having its fields filled when it
  // opens again.
  await app.id('leadSendBtn').click();
  await app.button('Not now').click();
  deliver();
  await expect(app.id('toast')).toContainText('sent');
  await expect(app.id('articleContent')).toBeVisible();
});

test('a lead’s form that is left and opened again before the answer stays open, and a popup then shows it', async ({
  app,
  server,
}) => {
  // Sends a lead, leaves, and opens the form again before the answer is let through. Holding the
  // answer fixes that order: it belongs to the first form but arrives while the second is on
  // screen. The checks after each call then wait for its effect.
  async function sendAndComeBack(leave: () => Promise<void>) {
    await app.id('benefitStrip').click();
    await app.type('lead-name', 'Noa Levi');
    await app.type('lead-phone', '0501234567');
    await app.id('leadConsent').click();
    const deliver = server.hold('createNewLead');
    await app.id('leadSendBtn').click();
    await leave();
    await expect(app.id('lead-name')).toBeHidden();
    await app.id('benefitStrip').click();
    await expect(app.id('lead-name')).toBeVisible();
    deliver();
  }
  await app.open();
  await app.id('articlesIcon').click();
  await openItem(app, 2);
  await sendAndComeBack(() => app.phone.pressBack());
  await expect(app.id('toast')).toContainText('sent');
  // Typing after the toast shows that the answer to the first send neither closed the new form nor
  // took over its field.
  await app.type('lead-name', 'Dana');
  await expect(app.id('lead-name')).toHaveValue('Dana');

  // The first step back leaves the form and the second leaves the article, which brings back the
  // list.
  await app.phone.pressBack();
  await app.phone.pressBack();
  await openItem(app, 3);
  await sendAndComeBack(() => app.button('Not now').click());
  await expect(app.text('Question 1 of 1')).toBeVisible();
});

test('pages run their scripts apart from the app, and only web addresses load', async ({ app, server, page }) => {
  // The page tries to reach the app's phone object and the browser's storage. Each read throws if
  // the frame is isolated, and the catch writes "shut"; one successful read would write "open" and
  // break the expected "shut shut". The outside script tests separately whether the content policy
  // refuses to load it.
  const probe = `<h1>Probe</h1><script src="${server.world.origin}/plain.js"></script>
    <script>for (const read of [() => parent.phone, () => localStorage]) try { read(); document.write('open '); } catch { document.write('shut '); }</script>`;
  server.amend('getarticle', ({ article }) => Object.assign(article ?? {}, { html_string: probe }));
  const refusals: string[] = [];
  // Listening starts before the app opens, so that no refusal is missed. If none is logged, the
  // joined text is empty and the check below fails.
  page.on('console', (message) => message.text().includes('plain.js') && refusals.push(message.text()));
  await app.open();
  await app.id('articlesIcon').click();
  await openItem(app, 1);
  await expect(page.frameLocator('iframe').locator('body')).toContainText('shut shut');
  expect(refusals.join()).toContain('Content Security Policy');

  await app.goTo('WEB_VIEW_SCREEN', { title: 'Statement', webViewLink: 'javascript:alert(1)' });
  // The page must be visible first, or the absence of an iframe would prove nothing.
  await expect(app.id('webPage')).toBeVisible();
  await expect(app.id('webPage').locator('iframe')).toHaveCount(0);
});

test('a training’s quiz opens only once it has been watched', async ({ app, server }) => {
  const REPORT = 'screens/trainings/updateUserTrainingAnalytic';
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromMenu(app, { he: 'אימונים', en: 'Workouts' });
  await openItem(app, 21);
  expect(server.callsTo('screens/trainings/getTrainingInfo')).toEqual([{ trainingId: 21 }]);
  // Before any watching, the quiz only brings up a notice, which has to be closed before the video
  // can be played.
  await startQuiz(app);
  await app.id('didntFinishOkBtn').click();

  await watch(app, 21);
  // Reports are sent while the video plays, so the list is polled until it matches. The first
  // report has no duration, which map turns into undefined.
  await expect
    .poll(() => server.callsTo(REPORT).map((report) => report.durationInMinutes))
    .toEqual([undefined, 300, 315]);
  await startQuiz(app);
  await expect(app.text('Question 1 of 1')).toBeVisible();

  await app.phone.pressBack();
  // The last report was at 315, so a position above 314 shows that the video resumes where it was
  // left and does not start over.
  await expect.poll(() => videoOf(app).evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(314);
});

test('a lecture that was watched to its end opens its quiz', async ({ app }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('contentMiniDashBtn').click();
  await app.id('optionLectures').click();
  await openItem(app, 41);
  // A short watch is not enough, which the notice after startQuiz confirms before the real end is
  // tried.
  await watch(app, 3);
  await startQuiz(app);
  await app.id('didntFinishOkBtn').click();

  // On a slow machine the viewing time is counted once more before the end.
  await videoOf(app).evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 11;
  });
  await app.passTime(14_000);
  // Jumps to one second before the end at normal speed, so that the video plays out and sets its
  // `ended` flag by itself.
  await videoOf(app).evaluate((video: HTMLVideoElement) => {
    video.playbackRate = 1;
    video.currentTime = video.duration - 1;
  });
  await expect.poll(() => videoOf(app).evaluate((video: HTMLVideoElement) => video.ended)).toBe(true);
  await startQuiz(app);
  await expect(app.text('Question 1 of 1')).toBeVisible();
});

test('on a phone that is turned, the button that leaves the full screen is clear of Android’s own', async ({
  app,
  page,
}) => {
  const BAR = 48;
  await app.open({ edition: 'HALVREN' });
  await app.id('contentMiniDashBtn').click();
  await app.id('optionTrainingsBelwin').click();
  await openItem(app, 31);
  await waitForVideo(app);
  await app.id('fullscreenButton').click();
  // The safe area can only be set through the browser's debugging protocol, which Playwright
  // offers for Chromium alone.
  const browser = await page.context().newCDPSession(page);
  // The browser's own types do not know it yet.
  await browser.send('Emulation.setSafeAreaInsetsOverride' as never, { insets: { right: BAR } } as never);
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width: height, height: width });
  await expect
    .poll(async () => {
      // After the turn the screen is as wide as it used to be high, so `height` is its right edge.
      // With a height of 800 and a button at 690 that is 40 wide, the gap is 70, which clears the
      // 48 of the bar; a gap of exactly 48 would fail. A button that is not visible gives null,
      // and polling goes on.
      const button = await app.id('fullscreenButton').boundingBox();
      return button && height - (button.x + button.width);
    })
    .toBeGreaterThan(BAR);
  await browser.detach();
});

test('a video that failed without a connection plays once it is back', async ({ app, server }) => {
  await app.open({ edition: 'HALVREN' });
  await app.id('contentMiniDashBtn').click();
  await app.id('optionLectures').click();
  const release = server.holdAnswer('screens/lectures/getLectureInfo');
  await app.id('articleCard-41').click();
  // The request must have left before the phone goes offline. The lecture's details then still
  // arrive, while its video cannot load.
  await app.sent('screens/lectures/getLectureInfo');
  await app.phone.change({ isOnline: false });
  release();
  await expect(app.id('failedState')).toBeVisible();
  await expect(app.id('fullscreenButton')).toHaveCount(0);
  await app.phone.change({ isOnline: true });
  // No retry is tapped: the return of the connection alone must bring the video back.
  await waitForVideo(app);
});

test('after the quiz of a pushed article, the way back leads to the article', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('tabBar').waitFor();
  // The details travel as a JSON string inside the push, so they are serialised here.
  await app.phone.deliverPush({ notificationDetails: JSON.stringify({ type: 'ARTICLE', articleId: 4 }) });
  await app.passTime(PUSH_DELAY_MS);
  await startQuiz(app);
  await answer(app, 1);
  await app.button('Finish').click();
  await app.id('articleCard-4').waitFor();
  await app.phone.pressBack();
  await expect(app.id('articleHtml')).toBeVisible();
});

test('Halvren’s tiles lead to race videos without a quiz, and to a web password', async ({ app, server }) => {
  // The right to lectures is taken away before the app opens. The trainings tile is awaited first,
  // so that the missing lectures tile cannot be missing merely because the tiles were not drawn
  // yet.
  server.member('HALVREN').info.isAllowedLectures = false;
  await app.open({ edition: 'HALVREN' });
  await app.id('contentMiniDashBtn').click();
  await expect(app.id('optionTrainingsBelwin')).toBeVisible();
  await expect(app.id('optionLectures')).toHaveCount(0);

  await app.id('optionRacePromo').click();
  expect(await app.sent('screens/content/getCustomContent')).toEqual({ contentType: 6, segmentId: 17 });
  await openItem(app, 61);
  await expect(app.id('articleStartTestBtn')).toHaveCount(0);
  await waitForVideo(app);
  await app.button('Full screen').click();
  await expect(app.id('articleHtml')).toHaveCount(0);
  // One step back leaves the full screen and the article together, straight to the list. The
  // recorded orientations show that the phone was turned for the video and turned back afterwards.
  await app.phone.pressBack();
  await expect(app.id('articleCard-61')).toBeVisible();
  expect(await app.activity('orientation')).toEqual(['landscape', 'portrait']);

  await app.phone.pressBack();
  await app.id('optionTrainingsBelwin').click();
  // This address holds no playable video, so the player fails without depending on the network.
  // The web password must still be on offer.
  const video_attributes = { videoUrl: 'data:video/mp4,broken', isAllowWebMode: true };
  server.amend('getarticle', ({ article }) => Object.assign(article ?? {}, { video_attributes }));
  await openItem(app, 31);
  await expect(app.id('failedState')).toBeVisible();
  await app.id('webVideoPasswordBtn').click();
  await expect(app.id('webVideoPassword')).toHaveText(/^\d{6}$/);
});

test('in Merova the last answer reaches the weekly goal, and its popup leads back to the list', async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  // The home is moved to the day before, yet the reading counts for today. That is why the score
  // is checked only after stepping forward a day at the end.
  await app.id('merovaHomeDateBackwards').click();
  await openCard(app, 'articlesCard');
  await app
    .id('measurementCard')
    .getByRole('button', { name: /article/i })
    .last()
    .click();
  await openItem(app, 2);
  await startQuiz(app);
  await app.id('answer-3').click();
  await expect(app.id('goalCoins')).toContainText('30');
  await expect(app.text('Articles read this week: 1 of 1'), 'the home behind shows yesterday').toBeVisible();
  await app.id('articlesGoalReachedOkBtn').click();
  await expect(app.id('articleCard-2').getByTestId('readMark')).toBeVisible();
  await app.phone.pressBack();
  await app.id('merovaDay-forward').click();
  await expect(app.id('merovaScore')).toContainText('30%');
});

test('a Tuslan member reads in her community, changes it, and browses the services', async ({ app, server }) => {
  await app.open({ edition: 'TUSLAN' });
  await app.id('circle-community').click();
  await openItem(app, 4);
  await startQuiz(app);
  await app.id('answer-2').click();
  await expect(app.id('answer-1'), 'one answer is all').toBeDisabled();
  await app.id('quizResultClose').click();
  await expect(app.id('articleCard-4').getByTestId('readMark')).toBeVisible();

  await app.id('changeCommunityBtn').click();
  await expect(app.button('Save')).toBeDisabled();
  await app.id('community-cycling').click();
  await app.button('Save').click();
  await expect(app.id('articleCard-6')).toBeVisible();
  await expect(app.id('articleCard-4')).toHaveCount(0);

  await app.phone.pressBack();
  await app.id('circle-services').click();
  // Shortens each call to category@offset, so that category 0 from offset 10 reads as 0@10.
  const asked = () =>
    server
      .callsTo('screens/professionalServices/getCouponTypesData')
      .map((call) => `${call.categoryId}@${call.offset}`);
  // Scrolling and checking are repeated together, because a scroll made before the grid has filled
  // would not reach the end that triggers the second page.
  await expect(async () => {
    await app.id('couponGrid').evaluate((grid) => (grid.scrollTop = grid.scrollHeight));
    expect(asked().slice(0, 2)).toEqual(['0@0', '0@10']);
  }).toPass();
  // A newly chosen category must start again from offset 0 and not carry on from where the
  // previous one had scrolled to.
  await app.id('serviceCategory-7').click();
  await expect.poll(asked).toContain('7@0');
});
