/*
 * Follows people into an organisation: by typing a code, through an install link, or from the
 * drawer when already logged in. The code decides what is asked next: 2001 wants an employee
 * number, 2003 a mobile number, 2005 a choice of groups, and 9999 is unknown. Several tests turn
 * back halfway and take another path, to show that nothing from the abandoned one lingers. The
 * outcome is read from the registration or move that reaches the server, as well as from the
 * screen.
 */
import { expect } from '@playwright/test';
import { submitField, tick } from '../signup/steps';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';
import { chooseGroup, enterCode, enterIdentifier, lastLink, tapBack } from './steps';

test('a new member is refused with a support mail, passes, and signs up with Apple', async ({ app }) => {
  await app.open({ user: 'none', language: 'he', os: 'ios' });
  await app.id('pendrixOrgBtn').click();
  await app.id('orgNewUserBtn').click();
  await app.id('confirmNewUserBtn').click();

  // An organisation with groups asks for those in place of an identifier.
  await enterCode(app, '2005');
  await chooseGroup(app, 0);
  await chooseGroup(app, 1);
  await app.id('groupsContinueBtn').click();
  await app.id('confirmGroupsBtn').click();
  await expect(app.id('registerOptions')).toBeVisible();
  // Two steps back, past the groups, return to the code screen. The groups of 2005 have been
  // chosen by now, which matters for the last check of this test.
  await tapBack(app, 'registerOptions');
  await tapBack(app, 'organizationSelectGroup');

  await enterCode(app, '2001');
  await enterIdentifier(app, '77');
  await expect(app.id('organizationIdentifierError')).toContainText('מספר העובד לא מופיע');
  await app.page.getByRole('link', { name: 'people@northgate.example' }).click();
  // The mail has to name the organisation and the refused number 77. The `s` flag lets the pattern
  // run across the line breaks of the mail's body.
  await expect.poll(() => lastLink(app)).toMatch(/^mailto:people@northgate.example.*שער הצפון.*77/s);

  await enterIdentifier(app, '4001');
  await expect
    .poll(() => app.sent('addAnalyticsEvent'))
    .toMatchObject({ eventName: 'external_identifier_check_code_success' });

  await app.id('appleBtn').click();
  await app.button('New account').click();
  await tick(app, 'registerConfirmTermsChkBx');
  await tick(app, 'registerConfirmPassInfoChkBx');
  await app.id('finishRegistrationBtn').click();
  await app.id('PermissionsScreenNextBtn').waitFor();
  const { registrationWizardInfo } = await app.sent('screens/register/finishRegistration/V3');
  expect(registrationWizardInfo).toMatchObject({
    organizationCode: '2001',
    employeeNumber: '4001',
    appleIdentityToken: expect.any(String),
  });
  // The groups picked for 2005 must not be sent along with a sign-up for 2001.
  expect(registrationWizardInfo).not.toHaveProperty('organizationGroups');
});

test('the international link and a local code each restart the app in their market', async ({ app, server }) => {
  await app.open({ user: 'none', language: 'he' });
  // A hasty double tap must count once: the list of events at the end has room for a single
  // `to_pendrix_global`.
  await app.restartBy(() => app.id('pendrixGlobalBtn').dblclick());
  await app.button('Join through an organisation').click();
  await expect(app.page.locator('html')).toHaveAttribute('dir', 'ltr');

  await enterCode(app, '2001');
  await app.button('Switch to the Israeli app').waitFor();
  // Whoever mistyped the code stays in this market.
  await app.phone.pressBack();
  // The same code has to bring up the question again after it was dismissed.
  await enterCode(app, '2001');
  await app.restartBy(() => app.button('Switch to the Israeli app').click());
  await expect(app.button('פתיחת חשבון חדש')).toBeVisible();
  await expect(app.page.locator('html')).toHaveAttribute('dir', 'rtl');
  // `toMatchObject` on an array also compares its length, so exactly these two events may have
  // been sent, in this order.
  expect(server.callsTo('addAnalyticsEvent')).toMatchObject([
    { eventName: 'to_pendrix_global', extra: { screen: 'main' } },
    { eventName: 'to_pendrix_israel', extra: { screen: 'OrganizationNotGlobalPopup' } },
  ]);
});

test('a logged-in user moves to an organisation and its groups from the drawer', async ({ app, server }) => {
  await app.open({ language: 'he' });
  await openFromDrawer(app, 'orgLogin');
  await enterCode(app, '2005');
  await chooseGroup(app, 0);
  await chooseGroup(app, 1);
  await app.id('groupsContinueBtn').click();
  await app.restartBy(() => app.id('confirmGroupsBtn').click());

  // The groups are keyed by level, starting at 0, so the first choice is group 900 and the second
  // 901.
  expect(server.callsTo('setsegmentByOrgCode')).toMatchObject([
    { organizationCode: '2005', organizationGroups: { 0: { groupId: 900 }, 1: { groupId: 901 } } },
  ]);
  expect(server.member('PENDRIX').segmentId).toBe(205);
  await expect(app.id('tabBar')).toBeVisible();
});

test('an install link with an unknown code asks for the right one', async ({ app }) => {
  await app.open({ user: 'none', phone: { installReferrer: '9999' } });
  // Whoever has an account needs none.
  await app.button('Cancel').click();
  // Goes to the login and straight back, to reach the popup in which a code can be typed by hand.
  await app.id('orgGoToLoginBtn').click();
  await tapBack(app, 'registerOptions');
  await app.id('orgCodePopupBtn').click();
  await app.type('organizationCodeInput', '2003');
  await app.id('organizationCodePopupOk').click();
  await expect(app.text('Cedar Hotels')).toBeVisible();
  await enterIdentifier(app, '0520000001');
  // This organisation identifies people by mobile number, so the call has to mark the identifier
  // as one.
  expect(await app.sent('checkExternalIdentifier')).toMatchObject({ organizationCode: '2003', isMobilePhone: true });
});

test('an install link to an organisation with groups asks for those, and no identifier', async ({ app }) => {
  await app.open({ user: 'none', language: 'he', phone: { installReferrer: '2005' } });
  await app.id('orgGoToLoginBtn').click();
  await expect(app.id('registerOptions')).toBeVisible();
  // Turning back from the login leads to the groups of 2005 directly: the link has already
  // supplied the code.
  await tapBack(app, 'registerOptions');

  await chooseGroup(app, 0);
  await chooseGroup(app, 1);
  await app.id('groupsContinueBtn').click();
  await app.id('confirmGroupsBtn').click();
  await expect(app.id('registerOptions')).toContainText('עוד דקה');
});

test('whoever has an account logs in from the screen that an install link opens', async ({ app }) => {
  await app.open({ edition: 'CORVENA_ORG', user: 'none', phone: { installReferrer: '1001' } });
  await app.id('orgGoToLoginBtn').click();
  await expect(app.id('loginOptions')).toBeVisible();

  // Opens the app a second time, now in the default edition, where the same button leads to a
  // differently worded screen.
  await app.open({ user: 'none', phone: { installReferrer: '2001' } });
  await app.id('orgGoToLoginBtn').click();
  await expect(app.text('Choose the way you signed up')).toBeVisible();
  // A Facebook account that nobody has signed up with opens no second account unasked.
  await app.id('facebookBtn').click();
  await app.button('New account').click();
  // The first unknown account is answered by choosing another way to log in, the second by opening
  // a new user. Only that explicit choice leads to the registration.
  await app.id('loginOtherWayBtn').click();
  await app.id('facebookBtn').click();
  await app.button('New account').click();
  await app.id('openNewUserBtn').click();
  await expect(app.id('finishRegistrationBtn')).toBeVisible();
});

test('Corvena signs up with Facebook behind an install link, as a member of its organisation', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG', user: 'none', phone: { installReferrer: '1001' } });
  // The identifier comes before the sign-up, and 4001 is the entry whose name is expected at the
  // end.
  await enterIdentifier(app, '4001');
  await app.id('facebookBtn').click();
  await app.button('New account').click();
  await tick(app, 'termsChkBxCorvena');
  await app.id('confirmModalBtnCorvena').click();
  await app.id('iconsScreenBtnCorvena').click();
  // The organisation's list has the name.
  await app.id('genderFemaleCorvena').click();
  await app.id('genderAndNameBtnCorvena').click();
  await app.id('birthDateInputCorvena').click();
  // Saves the date on which the picker opens. The button has a Merova id although this is Corvena.
  await app.id('merovaSaveBtn').click();
  await submitField(app, 'corvenaPersonalDetailsPhoneOutput', '052-1234567', 'phoneAndBirthBtnCorvena');
  await app.id('finishRagisterBtnCorvena').click();
  await app.button('Not now').waitFor();
  // Nobody typed this name in the test; it has to come from the organisation's list for employee
  // 4001.
  expect(server.callsTo('screens/register/finishRegistration/V3')).toMatchObject([
    { registrationWizardInfo: { name: 'Dana Shalev', organizationCode: '1001', employeeNumber: '4001' } },
  ]);
});
