/*
 * Takes new users through the Pendrix e-mail form and the CORVENA_ORG wizard, and compares what
 * they entered with what the server received. Except in the journey about language and password
 * reset, the path runs through one registration call, FINISH. Two journeys lose the answer to that
 * call after fillInSignUp has prepared the form, to see that sending it again opens the account
 * already made. The lost answer must be set up between filling in the form and the press that
 * finishes it.
 */
import { expect } from '@playwright/test';
import { organizationOf } from '@devserver/people/segments';
import { enterEmailLogin } from '../login/steps';
import type { App } from '../support/App';
import { test } from '../support/test';
import { allowSteps, EMAIL, enterCredentials, logOut, PASSWORD, startCorvenaSignUp, submitField, tick } from './steps';

const FINISH = 'screens/register/finishRegistration/V3';
/**
 * Kept as text so that the upload needs no picture on disk; Buffer.from turns it into bytes for
 * the file chooser.
 */
const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a new Pendrix user reaches the home, logs out, resets the password and logs in again', async ({
  app,
  server,
}) => {
  // The language matters here: in English the landing screen has no button for signing up without
  // an organisation.
  await app.open({ user: 'none', language: 'he', phone: { permissions: { location: 'granted' } } });
  await app.id('pendrixRegisterNewUser').click();
  await app.id('pendrixEmailBtn').click();
  // Name and confirmation go in first because enterCredentials also submits. They stay in place
  // after the taken address is refused, so the second call has to replace just the e-mail and
  // password.
  await app.type('registerNameInput', 'דנה שלו');
  await app.type('registerConfirmPassword', PASSWORD);
  await enterCredentials(app, 'demo@example.com');
  await expect(app.id('registerErrorMsg')).toBeVisible();
  await enterCredentials(app);

  await app.id('finishRegistrationBtn').click();
  await expect(app.id('registerStep2Error')).toContainText('תנאי השימוש');
  await tick(app, 'registerConfirmTermsChkBx');
  await app.id('finishRegistrationBtn').click();
  await allowSteps(app);
  await app.button('Allow').click();
  // Matching against an array also checks its length: the press without accepted terms must not
  // have sent a registration of its own.
  expect(server.callsTo(FINISH)).toMatchObject([{ registrationWizardInfo: { name: 'דנה שלו', email: EMAIL } }]);

  await logOut(app);
  await app.id('pendrixLoginBtn').click();
  await app.id('pendrixEmailBtn').click();
  await app.type('loginEmailInput', EMAIL);
  // The address typed at the login is carried into the reset form, where nothing is typed before
  // the button is pressed.
  await app.id('forgotPasswordButton').click();
  await app.id('resetPasswordButton').click();
  await app.id('pendrixOkButton').click();
  expect(await app.sent('screens/resetPassword/sendResetPassword')).toEqual({ email: EMAIL, appType: 1 });
  await app.phone.pressBack();
  // Asking for a reset leaves the old password working, so PASSWORD still logs in.
  await app.restartBy(() => enterEmailLogin(app, PASSWORD, EMAIL));
  await expect(app.id('tabBar')).toBeVisible();
});

test('the organisation’s wizard sends all it collected in one call, and leads to the home once the steps may be read', async ({
  app,
  server,
}) => {
  await app.open({
    edition: 'CORVENA_ORG',
    user: 'none',
    phone: { permissions: { photos: 'granted' } },
  });
  // The code is typed with a dash, and the final call must carry it as 1001.
  await startCorvenaSignUp(app, '10-01');

  // Ticking just the updates shows that they do not stand in for the terms. This tick must also
  // outlast the visit to the terms page.
  await tick(app, 'updatesChkBxCorvena');
  await app.id('confirmModalBtnCorvena').click();
  await expect(app.text('Please accept the terms of use')).toBeVisible();
  await app.id('termsLink').click();
  await expect(app.id('webPage').locator('iframe')).toHaveAttribute('src', /corvena-org-terms-and-conditions$/);
  await app.button('Back').click();
  await expect(app.id('updatesChkBxCorvena')).toBeChecked();
  // A keyboard opens the terms and accepts them, too.
  await app.id('termsLink').press('Enter');
  await app.id('webPage').waitFor();
  await app.button('Back').press('Enter');
  // Until then it takes no impatient press.
  await app.passTime(1000);
  // Space toggles the box, so this would clear it if opening the terms had already counted as
  // accepting them.
  await app.id('termsChkBxCorvena').press('Space');
  await expect(app.id('termsChkBxCorvena')).toBeChecked();
  await app.id('confirmModalBtnCorvena').click();
  await app.id('iconsScreenBtnCorvena').click();
  await app.id('genderFemaleCorvena').click();
  await app.id('genderAndNameBtnCorvena').click();
  await app.id('birthDateInputCorvena').click();
  // Saving the picker untouched takes the date it proposes, which goes out as 1991-01-01. The
  // picker's save button carries the Merova id in this edition as well.
  await app.id('merovaSaveBtn').click();
  await expect(app.id('birthDateInputCorvena')).toContainText('1991');
  await app.type('corvenaPersonalDetailsPhoneOutput', '052-1234567');
  // Whoever looks back at an earlier step finds what they had entered.
  await app.phone.pressBack();
  await app.id('genderAndNameBtnCorvena').click();
  await expect(app.id('birthDateInputCorvena')).toContainText('1991');
  // The phone is not typed again after the step back, so 0521234567 in the final call shows that
  // it was kept as well.
  await app.id('phoneAndBirthBtnCorvena').click();

  await app.id('chooseImageCorvena').click();
  // The wait for the chooser has to begin before the click, or the event could pass before anyone
  // listens.
  const [chooser] = await Promise.all([
    app.page.waitForEvent('filechooser'),
    app.button('Choose from gallery').click(),
  ]);
  await chooser.setFiles({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') });
  await app.id('finishRagisterBtnCorvena').click();
  await app.button('Not now').waitFor();

  // toEqual on the whole list demands exactly one call with exactly these fields, so a field added
  // to the wizard has to be added here. The expected image does not start as PIXEL does: the app
  // converts the picture before it sends it.
  expect(server.callsTo(FINISH).map((call) => call.registrationWizardInfo)).toEqual([
    {
      name: 'Dana Shalev',
      organizationCode: '1001',
      segmentId: 101,
      employeeNumber: '4001',
      email: EMAIL,
      password: PASSWORD,
      isConfirmTermsOfUseAndPrivacyPolicy: true,
      isRecieveUpdates: true,
      gender: 1,
      birthDate: '1991-01-01',
      phoneNumber: '0521234567',
      userImage: expect.stringMatching(/^\/9j\//),
      appType: 6,
      languageCode: 'en',
      nativeVersion: expect.any(String),
    },
  ]);
  await app.button('Not now').click();
  await app.id('PermissionsScreenNextBtn').click();
  // Denying the step data is not final: after the alert and a step back, allowSteps goes through
  // the same question again.
  await app.button('Deny').click();
  await expect(app.page.getByRole('alertdialog')).toContainText('Oops. We need access to your step data.');
  await app.button('OK').click();
  await app.phone.pressBack();

  await allowSteps(app);
  await expect(app.id('tabBar')).toBeVisible();
  // Choosing "Not now" must leave the location permission open, neither granted nor denied.
  expect((await app.phone.read()).permissions.location).toBe('ask');
});

test('whoever lives abroad finishes a self-service organisation’s wizard with their own phone', async ({
  app,
  server,
}) => {
  // 101 is the segment that the organisation code 1001 leads to. As a self-service one it shows
  // the phone field with a country instead of the local one used above.
  organizationOf(server.world, 101).info.isSelfServiceSegment = true;
  await app.open({ edition: 'CORVENA_ORG', user: 'none' });
  await startCorvenaSignUp(app);
  await tick(app, 'termsChkBxCorvena');
  await app.id('confirmModalBtnCorvena').click();
  await app.id('iconsScreenBtnCorvena').click();
  await app.id('genderFemaleCorvena').click();
  await app.id('genderAndNameBtnCorvena').click();
  await app.id('birthDateInputCorvena').click();
  await app.id('merovaSaveBtn').click();
  await submitField(app, 'phoneInputCountryChose', '+44 7700', 'phoneAndBirthBtnCorvena');
  await expect(app.id('corvenaPhoneInputError')).toBeVisible();
  // This goes on from what already stands in the field: "+44 7700" is refused as it is, and with "
  // 900123" behind it the number is sent as +447700900123.
  await app.type('phoneInputCountryChose', ' 900123');
  await app.page.keyboard.press('Enter');
  await app.id('finishRagisterBtnCorvena').click();
  expect((await app.sent(FINISH)).registrationWizardInfo).toMatchObject({ phoneNumber: '+447700900123' });
});

test('Corvena changes its language, and returns to the login after a password reset', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG', user: 'none' });
  await app.id('changeLanguageBtn').click();
  expect(await app.sent('addAnalyticsEvent')).toMatchObject({ eventName: 'Click on language change' });
  await app.restartBy(() => app.id('language-he').click());
  await app.button('כבר יש לי חשבון').click();

  await app.id('emailBtnCorvena').click();
  // The unknown address travels from the login into the reset form, and is corrected there rather
  // than at the login.
  await submitField(app, 'emailInputCorvena', 'nobody@example.com', 'forgotPasswordButtonCorvena');
  await app.id('resetPasswordButton').click();
  await expect(app.text('לא מצאנו חשבון')).toBeVisible();
  await submitField(app, 'resetPasswordEmail', 'demo@example.com', 'resetPasswordButton');
  await app.id('CorvenaOkButton').click();
  // The new password is for the corrected address.
  await expect(app.id('emailInputCorvena')).toHaveValue('demo@example.com');
});

/**
 * Stops with the terms ticked and nothing sent, so that the caller can still decide what happens
 * to the registration call.
 */
async function fillInSignUp(app: App, os: 'android' | 'ios') {
  const phone = { permissions: { location: 'granted', notifications: 'granted' } } as const;
  await app.open({ user: 'none', language: 'he', os, phone });
  await app.id('pendrixRegisterNewUser').click();
  await app.id('pendrixEmailBtn').click();
  await app.id('registerNameInput').click();
  // The texts go to whichever field has the focus, so their order must be that of the form: name,
  // e-mail, password, confirmation.
  for (const text of ['Dana Shalev', EMAIL, PASSWORD, PASSWORD]) {
    await app.page.keyboard.type(text);
    // However long it is held, Enter goes on by one field.
    await app.page.keyboard.down('Enter');
    // Pressing a key that is already down arrives as a repeat and then releases it. If the form
    // obeyed the repeat, the e-mail would skip its field and land in the password.
    await app.page.keyboard.press('Enter');
  }
  await tick(app, 'registerConfirmTermsChkBx');
}

test('a sign-up whose answer was lost leads into its account, when it is sent again from the start', async ({
  app,
  server,
}) => {
  await fillInSignUp(app, 'android');
  // Unlike a failed call, this one is carried out: the account exists although the app hears
  // nothing of it.
  server.loseAnswer(FINISH);
  await app.id('finishRegistrationBtn').click();
  await expect(app.id('registerStep2Error')).toBeVisible();

  await app.phone.pressBack();
  await app.restartBy(() => app.id('registerConfirmPassword').press('Enter'));
  await expect(app.id('tabBar')).toBeVisible();
});

test('a sign-up that an iPhone sends twice leads into the account that the first made', async ({ app, server }) => {
  await fillInSignUp(app, 'ios');
  server.loseAnswer(FINISH);
  await app.id('finishRegistrationBtn').click();
  // The first call must have arrived before the restore, or its answer would come through and
  // there would be no second one. No button is pressed again: the app repeats the call by itself.
  await app.sent(FINISH);
  server.restore(FINISH);
  await app.id('PermissionsScreenNextBtn').waitFor();
  expect(server.callsTo(FINISH)).toHaveLength(2);
});
