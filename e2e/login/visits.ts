// The login's screens that share a start of the app with the tour of the sign-up. Each ends where it began.
import { tapBackdrop } from '../support/gestures';
import type { Visit } from '../support/tour';
import { enterEmailLogin, enterIdNum, openEmailLogin, tapBack } from './steps';

/** From the e-mail login to the password reset, and back. */
async function visitPasswordReset({ app, shot }: Visit) {
  await app.page.getByTestId(/forgotPassword/i).click();
  await app.id('resetPassword').waitFor();
  await shot('reset');
  await app.id('resetPasswordButton').click();
  // One pattern serves both spellings of the button's test id, pendrixOkButton and
  // CorvenaOkButton. The case counts, and the anchors keep out longer ids.
  const ok = app.page.getByTestId(/^(pendrix|Corvena)OkButton$/);
  await ok.waitFor();
  await shot('reset-sent');
  await ok.click();
}

/**
 * Expects the e-mail login to be open and leaves it open, so a caller can go on typing there or
 * tap back itself. The wrong password comes first, because the error has to be on the screen for
 * the shot.
 */
async function visitEmailLogin(visit: Visit) {
  const { app, edition, shot } = visit;
  await enterEmailLogin(app, 'wrong');
  await app.id('loginError').waitFor();
  await shot('login');
  await visitPasswordReset(visit);
  // Except in CORVENA_ORG, the reset screen is still open once its message is confirmed, and has
  // to be left by its own back button.
  if (edition !== 'CORVENA_ORG') await tapBack(app, 'resetPassword');
}

export async function visitLandingAndLogin(visit: Visit) {
  const { app, shot } = visit;
  await app.id('landing').waitFor();
  await shot('landing');
  await openEmailLogin(app);
  await visitEmailLogin(visit);
  await tapBack(app, 'emailLogin');
  await app.id('facebookBtn').click();
  await app.button('New account').click();
  await app.id('openNewUserBtn').waitFor();
  await shot('unknown-account');
  await app.id('loginOtherWayBtn').click();
  await app.phone.pressBack();
}

/**
 * The order of the three numbers matters: the first two stay with the identity screen for a shot
 * each, and the third leads on to the e-mail login.
 */
export async function visitIdentityLogin(visit: Visit, name: 'halvren' | 'tuslan') {
  const { app, shot } = visit;
  await enterIdNum(app, name, '1');
  await shot('identity');
  await enterIdNum(app, name, '200000002');
  await shot('not-eligible');
  // What the second number brought up lies over the field, which must be free before the next
  // number is entered.
  await tapBackdrop(app);
  await enterIdNum(app, name, '100000000');
  await visitEmailLogin(visit);
  await tapBack(app, 'emailLogin');
}

export async function visitCorvenaLogin(visit: Visit) {
  const { app, shot } = visit;
  await app.id('firstLoginBtnCorvena').click();
  await app.id('loginOptions').waitFor();
  await shot('login-options');
  await app.id('emailBtnCorvena').click();
  await visitEmailLogin(visit);
  await enterEmailLogin(app, 'secret', 'former@example.com');
  await app.id('userWasDeletedMail').waitFor();
  await shot('user-was-deleted');
  // The screens are named from the top down, the reverse of the order in which they were opened,
  // since each tap needs its screen in front.
  for (const screen of ['userWasDeleted', 'emailLogin', 'loginOptions']) await tapBack(app, screen);
}
