/*
 * Walks the MEROVA edition in a browser from the landing screen through sign-up, parental approval
 * and the step for members who turn eighteen. The tests act on the screens through app, while
 * server breaks calls, sets state and shows what was received. Its call lists grow over a whole
 * test, so lengths and indexes count from the start of that test. State that a screen reads on
 * opening is put on the server before app.open.
 */
import { expect } from '@playwright/test';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { approveMinor, claimsOf, MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { allowNotifications, enterMerovaDetails, lastLink } from '../login/steps';
import { tapBackdrop } from '../support/gestures';
import { test } from '../support/test';
import { expectToastClearOf } from '../support/toasts';
import { answerQuestionnaire, choose, enterParent, logOut, NEWCOMER_ID_NUM, pickNumber } from './steps';

const SEND = 'screens/otpCode/sendOtpCode';
const VALIDATE = 'screens/otpCode/validateOtpCode';

test('a new member verifies the phone, answers the questionnaire, and can log in again by code', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM });

  await expect(app.id('merovaPhoneInput')).toHaveValue('0500000000');
  // A dropped call gets no answer but is still recorded, which is why the list below begins with
  // the prefilled 0500000000. The restore has to come before the next number is typed, as a full
  // number sends itself without the button.
  server.fail(SEND, 'drop');
  await app.id('sendOtpCodeBtn').click();
  await expect(app.text('No answer came. Check your connection and try again.')).toBeVisible();
  server.restore(SEND);
  // Whoever types the whole number behind the 05 sends no code to 050-5212345.
  await app.id('merovaPhoneInput-2').click();
  // Filling box by box would put 05212345 behind the standing 05 and send 0505212345 before the
  // last two keys arrived. The exact list of two numbers below rules out such a call in between.
  await app.page.keyboard.type('0521234567');
  await expect(app.text('We’ve texted a code to 052-1234567')).toBeVisible();
  expect(server.callsTo(SEND).map(({ phone }) => phone)).toEqual(['0500000000', '0521234567']);

  // Each try begins in an empty row, without a tap; only a code that was not judged stays.
  await app.page.keyboard.type('111111');
  await expect(app.id('otpErrMsg')).toContainText('That code is wrong');
  // These two digits are left over on purpose. If the request for a new code did not clear them,
  // the demo code typed next would not start in the first place.
  await app.page.keyboard.type('22');
  await app.id('otpSendAgain').click();
  await expect(app.id('toast')).toHaveText('We’ve sent a new code');
  server.fail(VALIDATE, 'drop');
  await app.page.keyboard.type(DEMO_OTP_CODE);
  await app.id('otpErrMsg').waitFor();
  server.restore(VALIDATE);
  await app.page.getByRole('link', { name: 'Try again' }).click();
  await app.id('allowNotificationsBtn').waitFor();
  // Back from the notifications step leads to the code row again, and the code that was already
  // accepted has to pass a second time.
  await app.phone.pressBack();
  await app.type('merovaOtpInput', DEMO_OTP_CODE);
  await allowNotifications(app);
  await answerQuestionnaire(app);
  await app.id('OnboardingMerovaStep1').click();
  await app.restartBy(() => app.id('OnboardingMerovaStep2').click());
  await app.button('Allow').click();
  // The answers come from answerQuestionnaire, so a change there has to be made here too. The
  // phone is the corrected one, not the prefilled one, and goes out without its dash.
  expect((await app.sent('screens/register/finishRegistration/V3')).registrationWizardInfo).toMatchObject({
    phoneNumber: '0521234567',
    otpCode: DEMO_OTP_CODE,
    gender: 1,
    weight: '64',
    height: '170',
    birthYear: '1988',
    trainingDuration: '45',
  });

  await logOut(app);
  await app.restartBy(() => app.id('language-he').click());
  await app.id('landingMerovaBtn').click();
  // The dashes stand elsewhere than in the app's own 052-1234567, and the login must still find
  // the member who signed up above.
  await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM, phoneNumber: '052-123-4567' });
  await app.type('merovaOtpInput', '000000');
  await expect(app.id('otpErrMsg')).toContainText('הקוד שגוי');
  await app.id('otpContactUs').click();
  await app.id('contactModal').getByRole('button', { name: /מייל/ }).click();
  // The s flag lets .* run across line breaks in the mail. The code's Hebrew name has to come
  // before the number.
  await expect.poll(() => lastLink(app)).toMatch(/^mailto:support@merova.example.*קוד האימות.*200000001/s);
  await tapBackdrop(app);
  await app.restartBy(() => app.type('merovaOtpInput', DEMO_OTP_CODE));
  await expect(app.id('tabBar')).toBeVisible();
});

test('a minor asks a parent, and is back at the login once the parent answers', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
  await enterParent(app, '100000000');

  // The channel name differs from run to run, so just its shape is checked: 36 characters, hex
  // digits or hyphens.
  expect(await app.sent('screens/loginMerova/updateParentsApprovalChannelName')).toEqual({
    idNum: MINOR_ID_NUM,
    channelName: expect.stringMatching(/^[\da-f-]{36}$/),
  });
  await app.button('Send it again').click();
  await expect.poll(() => server.callsTo('screens/loginMerova/parentsApprovalForUnderage')).toHaveLength(2);

  // The number may turn out to be wrong after the form was left.
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('merovaLoginBtn').click();
  await app.id('alreadySentParentsApproval').getByTestId('correctParentBtn').click();
  await enterParent(app, '100000008');
  await expect(app.id('parentsApprovalSent')).toBeVisible();
  // Index 2 is the third request: the first form and the repeat made two, and the correction adds
  // this one.
  const corrected = server.callsTo('screens/loginMerova/parentsApprovalForUnderage')[2];
  expect(corrected).toMatchObject({ idNum: MINOR_ID_NUM, parentIdNum: '100000008' });
  // The approval waits until the third request has reported its channel too, so that the answer
  // comes after the app has named the latest one.
  await expect.poll(() => server.callsTo('screens/loginMerova/updateParentsApprovalChannelName')).toHaveLength(3);
  approveMinor(server.world, MINOR_ID_NUM);
  await app.id('merovaLoginBtn').click();
  await expect(app.id('savePhoneNumber')).toBeVisible();
});

test('on a small phone the toast about the parent’s answer leaves the way on in sight', async ({ app, server }) => {
  // A claim that already waits for its answer spares the test the parent form. It has to be there
  // before the login asks for it.
  claimsOf(server.world).set(MINOR_ID_NUM, { name: 'Noa Levi', isApproved: false });
  await app.page.setViewportSize({ width: 360, height: 640 });
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
  // Approving before the app has reported its channel could leave the toast without a trigger.
  await app.sent('screens/loginMerova/updateParentsApprovalChannelName');
  approveMinor(server.world, MINOR_ID_NUM);
  await app.id('toast').waitFor();
  await expectToastClearOf(app, 'merovaLoginBtn');
});

test('a member who turns eighteen answers one step, and the app restarts', async ({ app, server }) => {
  promptsOf(server.member('MEROVA')).isShowTurningEighteenPopup = true;
  await app.open({ edition: 'MEROVA' });
  await app.id('turningEighteenOk').click();
  await pickNumber(app, 'weight', '60');
  await pickNumber(app, 'height', '165');
  // The number given to choose is not the value sent: 1 for isSmoking arrives as true, and 2 for
  // smokingWorkshop arrives as 3.
  await choose(app, 'isSmoking', 1);
  await choose(app, 'smokingWorkshop', 2);
  await app.restartBy(() => app.button('Save').click());
  expect(server.callsTo('screens/turningEighteenMerova')).toEqual([
    { turningEighteenInfo: { weight: '60', height: '165', isSmoking: true, smokingWorkshop: 3 } },
  ]);
});
