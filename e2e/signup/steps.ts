/*
 * Drives the app's sign-up screens for the journeys: credentials, Merova's questionnaire,
 * Corvena's wizard, and the parent, permission and logout steps around them. The functions keep no
 * state between them and check nothing themselves. Each expects its first screen to be showing and
 * leaves the app wherever its last tap leads, so a journey has to call them in the order of the
 * screens. The addresses and the password are shared constants, so that a journey can use the same
 * values later.
 */
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';

export const EMAIL = 'dana@example.com';
export const PASSWORD = 'walking2026';
export const NEWCOMER_ID_NUM = '200000001';

export async function enterCredentials(app: App, email = EMAIL) {
  await app.retype('registerEmail', email);
  await app.retype('registerSetPassword', PASSWORD);
  await app.id('registerSubmitBtn').click();
}

/** Taps the box itself: the middle of its row may be the link to the terms. */
export const tick = (app: App, testId: string) => app.id(testId).locator('div').first().click();

/**
 * The exact name matters: without it Playwright matches parts of names, and '64' would also fit a
 * radio called '164'. The choice is then confirmed with the save button.
 */
export async function pickNumber(app: App, question: string, value: string) {
  await app.id(`question-${question}`).click();
  await app.page.getByRole('radio', { name: value, exact: true }).click();
  await app.id('merovaSaveBtn').click();
}

/**
 * The index counts from zero in the order of the page, so 3 takes the fourth radio of the
 * question.
 */
export const choose = (app: App, question: string, index: number) =>
  app.id(`question-${question}`).getByRole('radio').nth(index).click();

/** Merova's sign-up, from the questions' introduction to the creation of the account. */
export async function answerQuestionnaire(app: App) {
  await app.id('registerMerovaQuestionsInto').click();

  // Either label will do, so the questionnaire can be answered in English and in Arabic.
  await app.button(/^(Woman|امرأة)$/).click();
  await pickNumber(app, 'weight', '64');
  await pickNumber(app, 'height', '170');
  await app.id('perfornRegisterMerovaStep2').click();
  await pickNumber(app, 'birthYear', '1988');
  await app.id('perfornRegisterMerovaStep3').click();
  await choose(app, 'isSmoking', 0);
  await choose(app, 'trainingAmount', 3);
  await choose(app, 'trainingDuration', 1);
  await app.id('perfornRegisterMerovaStep4').click();
  await choose(app, 'trainingIntensityLevel', 2);
  await app.id('perfornRegisterMerovaStep5').click();
  await finishMerovaRegistration(app);
}

export async function finishMerovaRegistration(app: App) {
  await app.type('registerStep2-email', EMAIL);
  await app.type('registerStep2-confirmEmail', EMAIL);
  await tick(app, 'registerConfirmTermsChkBx');
  await tick(app, 'registerConfirmHealthyChkBx');
  await app.id('finishRegistrationBtn').click();
}

export async function enterParent(app: App, parentIdNum: string) {
  await app.retype('parentIdNum', parentIdNum);
  await app.retype('parentPhone', '0521111111');
  // The key goes to whatever has the focus, so the phone number has to be the last field typed.
  await app.page.keyboard.press('Enter');
}

export async function submitField(app: App, field: string, text: string, button: string) {
  await app.retype(field, text);
  await app.id(button).click();
}

export async function logOut(app: App) {
  await openFromDrawer(app, 'logout');
  // The tap is passed as a function because it is what sets off the restart that restartBy
  // handles.
  await app.restartBy(() => app.id('logout-confirm').click());
}

/** The fitness-permission screen, which ends a sign-up with a restart. */
export async function allowSteps(app: App) {
  await app.id('PermissionsScreenNextBtn').click();
  await app.restartBy(() => app.button('Allow').click());
}

/** Corvena's wizard, from its first screen to the consents. */
export async function startCorvenaSignUp(app: App, organizationCode = '1001') {
  await app.id('firstRegisterBtnCorvena').click();
  await submitField(app, 'codeOrgInputCorvena', organizationCode, 'codeOrgBtnCorvena');
  await submitField(app, 'codeEmployeeInputCorvena', '4001', 'codeEmployeeBtnCorvena');
  await app.id('emailBtnCorvena').click();
  await app.type('emailInputCorvena', EMAIL);
  await submitField(app, 'passwordInputCorvena', PASSWORD, 'submitEmailBtnCorvena');
}
