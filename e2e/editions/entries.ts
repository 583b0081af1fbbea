// The ways from a first start to the home.
import { expect } from '@playwright/test';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { DEMO_PASSWORD } from '@devserver/people/members';
import { allowNotifications, enterEmailLogin, enterIdNum, enterMerovaDetails, openEmailLogin } from '../login/steps';
import {
  allowSteps,
  answerQuestionnaire,
  enterCredentials,
  NEWCOMER_ID_NUM,
  PASSWORD,
  startCorvenaSignUp,
  submitField,
  tick,
} from '../signup/steps';
import type { App } from '../support/App';

const NAME = 'Dana Shalev';

const allow = (app: App) => app.button('Allow').click();

const sentRecord = async (app: App) =>
  (await app.sent('screens/register/finishRegistration/V3')).registrationWizardInfo;

async function allowLocation(app: App) {
  await app.id('confirmLocation').click();
  await allow(app);
}

/** The simulated iPhone asks for the steps and for Merova's other health data apart. */
async function allowHealthData(app: App) {
  await app.id('permissionsContinueBtn').click();
  await allow(app);
  await app.restartBy(() => allow(app));
}

/** Whom no screen has asked about notifications, the phone asks at the first home. */
async function allowNotificationsAtHome(app: App) {
  await expect(app.page.getByRole('alertdialog')).toContainText('send you notifications');
  await allow(app);
}

async function acceptTerms(app: App) {
  await tick(app, 'registerConfirmTermsChkBx');
  await app.id('finishRegistrationBtn').click();
  await allowSteps(app);
  await allowNotificationsAtHome(app);
  await allowLocation(app);
}

export async function signUpToPendrix(app: App) {
  await app.id('pendrixRegisterNewUser').click();
  await fillPendrixForm(app);
}

/** From the choice of a way to sign up. */
export async function fillPendrixForm(app: App) {
  await app.id('pendrixEmailBtn').click();
  await app.type('registerNameInput', NAME);
  await app.type('registerConfirmPassword', PASSWORD);
  await enterCredentials(app);
  await acceptTerms(app);
}

export async function signUpToKestrane(app: App) {
  await app.id('pendrixRegisterNewUser').click();
  await app.id('pendrixEmailBtn').click();
  await enterCredentials(app);
  await app.type('registerStep2-name', NAME);
  await tick(app, 'registerReceiveUpdatesChkBx');
  await acceptTerms(app);
}

export async function signUpToHalvren(app: App) {
  await enterIdNum(app, 'halvren', NEWCOMER_ID_NUM);
  await enterCredentials(app);
  await app.type('registerStep2-name', NAME);
  // The keyboard's own key leads on.
  await app.page.keyboard.press('Enter');
  await app.page.keyboard.type('+972 52-1234567');
  await acceptTerms(app);
  expect(await sentRecord(app)).toMatchObject({
    idNum: NEWCOMER_ID_NUM,
    password: PASSWORD,
    phoneNumber: '0521234567',
  });
}

export async function signUpToTuslan(app: App) {
  await enterIdNum(app, 'tuslan', NEWCOMER_ID_NUM);
  await enterCredentials(app);
  await app.id('community-cycling').click();
  await app.id('submitCommunityBtn').click();
  await app.type('registerStep2-name', NAME);
  await acceptTerms(app);
  expect(await sentRecord(app)).toMatchObject({ idNum: NEWCOMER_ID_NUM, password: PASSWORD, communityId: 2 });
}

export async function signUpToMerova(app: App) {
  await app.id('landingMerovaBtn').click();
  const isIos = (await app.phone.read()).os === 'ios';
  // As an Arabic keyboard types it.
  const numerals = app.language === 'ar' ? 'ar-EG' : 'en';
  await enterMerovaDetails(app, {
    userIdNum: Number(NEWCOMER_ID_NUM).toLocaleString(numerals, { useGrouping: false }),
  });
  await app.id('sendOtpCodeBtn').click();
  await app.type('merovaOtpInput', DEMO_OTP_CODE);
  await allowNotifications(app);
  await answerQuestionnaire(app);
  await app.id('OnboardingMerovaStep1').click();
  if (isIos) {
    await app.id('OnboardingMerovaStep2').click();
    await allowHealthData(app);
  } else {
    await app.restartBy(() => app.id('OnboardingMerovaStep2').click());
    await allow(app);
  }
}

export async function signUpToCorvena(app: App) {
  await startCorvenaSignUp(app);
  await tick(app, 'termsChkBxCorvena');
  await app.id('confirmModalBtnCorvena').click();
  await app.id('iconsScreenBtnCorvena').click();
  await app.id('genderFemaleCorvena').click();
  await app.id('genderAndNameBtnCorvena').click();
  await app.id('birthDateInputCorvena').click();
  await app.id('merovaSaveBtn').click();
  await submitField(app, 'corvenaPersonalDetailsPhoneOutput', '0521234567', 'phoneAndBirthBtnCorvena');
  await app.id('finishRagisterBtnCorvena').click();
  await allowLocation(app);
  await allowSteps(app);
  await allowNotificationsAtHome(app);
}

export async function logInByEmail(app: App) {
  await openEmailLogin(app);
  await enterEmailLogin(app, DEMO_PASSWORD);
  await app.restartBy(() => allowNotifications(app));
  await allow(app);
  await allowLocation(app);
}

export async function logInToHalvrenOnIos(app: App) {
  await enterIdNum(app, 'halvren', '100000000');
  await enterEmailLogin(app, DEMO_PASSWORD);
  await allowNotifications(app);
  await app.id('permissionsContinueBtn').click();
  await app.restartBy(() => allow(app));
  await allowLocation(app);
}

export async function logInToCorvena(app: App) {
  await app.id('firstLoginBtnCorvena').click();
  await app.id('emailBtnCorvena').click();
  await app.restartBy(() => enterEmailLogin(app, DEMO_PASSWORD));
  await allowSteps(app);
  await allowNotificationsAtHome(app);
  await allowLocation(app);
}
