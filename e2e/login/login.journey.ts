/*
 * Walks through logging in across several editions: refusals and the help they offer, Apple and
 * Facebook accounts, a minor waiting for a parent, a change of language, and a member who returns.
 * Most tests open the app without a user and move on with the shared login steps. They then
 * compare the screen, the last link opened and the calls sent. A completed login restarts the app,
 * so the tap that causes it is passed to `restartBy`. The ID number typed decides the outcome:
 * 100000000 is accepted, while others lead to a particular refusal.
 */
import { expect } from '@playwright/test';
import { promptsOf } from '@devserver/features/health/homeHandlers';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { claimsOf, MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { logOut } from '../signup/steps';
import { tapBackdrop } from '../support/gestures';
import { test } from '../support/test';
import {
  allowNotifications,
  enterEmailLogin,
  enterIdNum,
  enterMerovaDetails,
  lastLink,
  openEmailLogin,
  tapBack,
} from './steps';

test('a refused login offers a mail; an accepted one restarts into the home with its token', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'KESTRANE', user: 'none' });
  await openEmailLogin(app);

  await enterEmailLogin(app, 'wrong');
  await expect(app.text('That email or password isn’t right')).toBeVisible();
  await app.page.getByRole('link', { name: 'Contact support' }).click();
  await expect.poll(() => lastLink(app)).toMatch(/^mailto:kestrane@pendrix.example.*Help with getting into the app/);

  await enterEmailLogin(app, DEMO_PASSWORD);
  await app.restartBy(() => allowNotifications(app));
  await expect(app.id('tabBar')).toBeVisible();
  // The app also asks for its start data before the login, so only the last such call belongs to
  // the restarted app and can carry the new token.
  const start = server.calls.findLast(({ name }) => name === 'getAppStartData');
  expect(start?.headers.authorization).toBe(`Bearer ${server.member('KESTRANE').token}`);
});

test('Halvren turns a stranger away, and a member logs in with Apple', async ({ app }) => {
  await app.open({ edition: 'HALVREN', user: 'none', os: 'ios' });
  await enterIdNum(app, 'halvren', '300000000');
  await expect(app.text('We couldn’t find your membership')).toBeVisible();
  await app.id('callCentreLink').click();
  await expect.poll(() => lastLink(app)).toMatch(/^tel:/);
  // Closes the popup, which would otherwise lie over the form that is filled in next.
  await tapBackdrop(app);

  await enterIdNum(app, 'halvren', '100000000');
  await app.button('Sign in with Apple').click();
  // An Apple account that belongs to no member gives an error and leaves the button usable for the
  // second try.
  await app.button('New account').click();
  await expect(app.id('loginError')).toBeVisible();

  await app.button('Sign in with Apple').click();
  await app.button('Demo member').click();
  // The ID number entered before the Apple sign-in has to travel with it.
  expect(await app.sent('screens/login/performLogin/V2')).toMatchObject({ idNum: '100000000' });
  await expect(app.id('allowNotificationsBtn')).toBeVisible();
  // A count of zero means something only once the screen is drawn, hence the wait for its button
  // just before.
  await expect(app.page.getByRole('img', { name: /Merova/ })).toHaveCount(0);
});

test('Corvena refuses a wrong password, and logs in with Facebook', async ({ app, server }) => {
  await app.open({ edition: 'CORVENA_ORG', user: 'none' });
  await app.id('firstLoginBtnCorvena').click();
  await app.id('emailBtnCorvena').click();
  await enterEmailLogin(app, 'wrong');
  await app.page.getByRole('link', { name: 'Contact support' }).click();
  await expect.poll(() => lastLink(app)).toMatch(/^mailto:corvena@pendrix.example/);

  await app.id('forgotPasswordButtonCorvena').click();
  // Nobody types this address here: it is carried over from the refused login, where
  // `enterEmailLogin` filled in its default.
  await expect(app.id('resetPasswordEmail')).toHaveValue('demo@example.com');
  await app.phone.pressBack();
  await tapBack(app, 'emailLogin');
  await app.id('facebookBtnCorvena').click();
  await app.restartBy(() => app.button('Demo member').click());
  // Compares the whole list, so the account is looked up exactly once, and the refused password
  // caused no lookup.
  expect(server.callsTo('isExist')).toEqual([{ facebookToken: 'simulated-facebook-member', appType: 6 }]);
});

test('Merova words its refusals, and a waiting minor hears when the parent approves', async ({ app, server }) => {
  // The claim exists unapproved before the app opens, so the minor meets a request that is already
  // waiting.
  claimsOf(server.world).set(MINOR_ID_NUM, { name: 'Noa Levi', isApproved: false });
  await app.open({ edition: 'MEROVA', user: 'none' });
  await app.id('landingMerovaBtn').click();

  await enterMerovaDetails(app, { lastName: 'Cohen' });
  await expect(app.text('The name doesn’t match this ID number')).toBeVisible();
  expect(await app.sent('screens/loginMerova/loginMerova')).toMatchObject({ isWithIdValidation: true });
  // The helper starts from its default details on each call, so the last name is Levi again and
  // only the ID number is at fault.
  await enterMerovaDetails(app, { userIdNum: '200000003' });
  await app.button('Call us').click();
  await expect.poll(() => lastLink(app)).toBe('tel:035550124');
  await tapBackdrop(app);

  await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
  await app.button('Send it again').click();
  expect(await app.sent('screens/loginMerova/parentsApprovalForUnderage')).toMatchObject({ isClaimExist: true });
  await app.sent('screens/loginMerova/updateParentsApprovalChannelName');
  // The approval comes from outside the app, and only after the app has sent its channel name. The
  // notice must then vanish without a tap.
  await app.page.request.post(`${server.world.origin}/vendors/parents-approval`, { form: { idNum: MINOR_ID_NUM } });
  await expect(app.id('alreadySentParentsApproval')).toBeHidden();
});

test('Merova changes to Arabic, and keeps it after a restart, a login and a logout', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA', user: 'none', language: 'he' });
  await app.id('language-ar').click();
  await app.text('لنبدأ').click();
  await expect(app.text('رقم الهوية')).toBeVisible();
  await app.type('merova-firstName', 'نوى');
  await app.id('merovaLoginBtn').click();
  await app.id('language-he').click();
  await expect(app.text(/^מספר תעודת זהות$/)).toBeVisible();
  // Changing the language twice must not empty the form.
  await expect(app.id('merova-firstName')).toHaveValue('نوى');
  await app.id('language-ar').click();
  await app.restartBy();
  await app.text('لنبدأ').click();

  // The server still holds Hebrew for this member, so Arabic after the login shows that the choice
  // made on the phone wins.
  expect(server.member('MEROVA').language).toBe('he');
  await enterMerovaDetails(app);
  await app.type('merovaOtpInput', DEMO_OTP_CODE);
  await app.restartBy(() => allowNotifications(app));
  await expect(app.text('ملخص الأسبوع')).toBeVisible();
  // Matches any Hebrew letter. The Arabic heading is awaited first, since a blank screen has no
  // Hebrew either.
  await expect(app.text(/[א-ת]/)).toHaveCount(0);

  await app.button('Allow').click();
  await logOut(app);
  await expect(app.text('لنبدأ')).toBeVisible();
});

test('a returning Merova member reads what a push opened, confirms the welcome and reaches the home', async ({
  app,
  server,
}) => {
  promptsOf(server.member('MEROVA')).welcomeBack = { balanceToRestore: 1250 };
  // Holds back the home's data until the push has opened its screen. `answer()` then releases it,
  // and the welcome it brings must not push that screen aside.
  const answer = server.holdAnswer('screens/homeMerova/getData');
  await app.open({ edition: 'MEROVA' });
  await app.id('tabBar').waitFor();
  await app.phone.deliverPush({ notificationDetails: JSON.stringify({ type: 'PUBLIC_EVENTS', notificationId: 1 }) });
  await app.passTime(3000);
  await app.id('publicEventCard').first().waitFor();
  answer();
  // The step sync serves as the sign that the home has moved on after the answer. Checking the
  // card earlier could pass before anything had a chance to replace it.
  await expect.poll(() => server.callsTo('screens/home/syncStepsBuckets').length).toBeGreaterThan(0);
  await expect(app.id('publicEventCard').first()).toBeVisible();
  await app.phone.pressBack();
  await expect(app.id('welcomeBack')).toContainText('1,250');
  // The button stays disabled until the confirmation is ticked.
  await expect(app.id('welcomeBackBtn')).toBeDisabled();
  await app.id('welcomeBackConfirm').click();
  await app.id('welcomeBackBtn').click();
  await app.id('loadingScreen').waitFor();
  await app.passTime(3000);
  await expect(app.id('tabBar')).toBeVisible();
});
