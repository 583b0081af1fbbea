import { expect } from '@playwright/test';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { approveMinor, MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { allowNotifications, enterMerovaDetails, lastLink } from '../login/steps';
import { tapBackdrop } from '../support/gestures';
import { test } from '../support/test';
import { answerQuestionnaire, choose, enterParent, logOut, NEWCOMER_ID_NUM, pickNumber } from './steps';

test('a new member verifies the phone, answers the questionnaire, and can log in again by code', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM });

  await expect(app.id('merovaPhoneInput')).toBeFocused();
  await app.page.keyboard.type('9999');
  await app.id('merovaPhoneInput-2').click();
  await app.page.keyboard.type('00000000');
  server.fail('screens/otpCode/validateOtpCode', 'drop');
  await app.type('merovaOtpInput', DEMO_OTP_CODE);
  await app.id('otpErrMsg').waitFor();
  server.restore('screens/otpCode/validateOtpCode');
  await app.page.getByRole('link', { name: 'Try again' }).click();
  await allowNotifications(app);
  await answerQuestionnaire(app);
  await app.id('OnboardingMerovaStep1').click();
  await app.restartBy(() => app.id('OnboardingMerovaStep2').click());
  await app.button('Allow').click();
  expect((await app.sent('screens/register/finishRegistration/V3')).registrationWizardInfo).toMatchObject({
    phoneNumber: '0500000000',
    otpCode: DEMO_OTP_CODE,
    gender: 1,
    weight: '64',
    height: '170',
    birthYear: '1988',
    trainingDuration: '45',
  });

  // Logging out returns the app to its first language.
  await logOut(app);
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM });
  await app.type('merovaOtpInput', '000000');
  await expect(app.id('otpErrMsg')).toContainText('הקוד שגוי');
  await app.id('otpContactUs').click();
  await app.id('contactModal').getByRole('button', { name: /מייל/ }).click();
  await expect.poll(() => lastLink(app)).toMatch(/^mailto:support@merova.example.*קוד האימות/);
  await tapBackdrop(app);
  await app.restartBy(() => app.type('merovaOtpInput', DEMO_OTP_CODE));
  await expect(app.id('tabBar')).toBeVisible();
});

test('a minor asks a parent, and is back at the login once the parent answers', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();
  await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
  await enterParent(app, '100000000');

  expect(await app.sent('screens/loginMerova/updateParentsApprovalChannelName')).toEqual({
    idNum: MINOR_ID_NUM,
    channelName: expect.stringMatching(/^[\da-f-]{36}$/),
  });
  await app.button('Send it again').click();
  await expect.poll(() => server.callsTo('screens/loginMerova/parentsApprovalForUnderage')).toHaveLength(2);
  approveMinor(server.world, MINOR_ID_NUM);
  await app.id('merovaLoginBtn').click();
  await expect(app.id('savePhoneNumber')).toBeVisible();
});

test('a member who turns eighteen answers one step, and the app restarts', async ({ app, server }) => {
  promptsOf(server.member('MEROVA')).isShowTurningEighteenPopup = true;
  await app.open({ edition: 'MEROVA' });
  await app.id('turningEighteenOk').click();
  await pickNumber(app, 'weight', '60');
  await pickNumber(app, 'height', '165');
  await choose(app, 'isSmoking', 1);
  await choose(app, 'smokingWorkshop', 2);
  await app.restartBy(() => app.button('Save').click());
  expect(server.callsTo('screens/turningEighteenMerova')).toEqual([
    { turningEighteenInfo: { weight: '60', height: '165', isSmoking: true, smokingWorkshop: 3 } },
  ]);
});
