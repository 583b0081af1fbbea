/*
 * Holds the steps that the login journeys and the login tour share, each working one screen by its
 * test ids. The form steps replace what is in the fields and then submit, so they can be repeated
 * after a refusal. They do not wait for the outcome, which is left to the caller.
 */
import type { App } from '../support/App';

export async function enterCode(app: App, code: string) {
  await app.retype('organizationCodeInput', code);
  await app.id('organizationCodeBtn').click();
}

export async function enterIdentifier(app: App, identifier: string) {
  await app.retype('organizationIdentifierInput', identifier);
  await app.id('organizationIdentifierBtn').click();
}

export async function chooseGroup(app: App, level: number) {
  // The options carry no level in their id, so the wanted level has to be opened before the first
  // option is picked.
  await app.id(`groupLevel-${level}`).click();
  await app.id('groupOption').first().click();
}

export async function enterIdNum(app: App, edition: 'halvren' | 'tuslan', idNum: string) {
  await app.retype(`${edition}IdNumLogin`, idNum);
  await app.id(`${edition}LoginBtn`).click();
}

export async function openEmailLogin(app: App) {
  await app.id('pendrixLoginBtn').click();
  await app.id('pendrixEmailBtn').click();
}

export async function enterEmailLogin(app: App, password: string, email = 'demo@example.com') {
  // One pattern covers the email fields of both login forms, so callers need not name the edition.
  await app.retype(app.page.getByTestId(/^(loginEmailInput|emailInputCorvena)$/), email);
  await app.retype(app.page.locator('input[type=password]'), password);
  await app.page.getByTestId(/^loginSubmitBtn/).click();
}

export async function enterMerovaDetails(
  app: App,
  details: { userIdNum?: string; lastName?: string; phoneNumber?: string } = {},
) {
  // Given details override the defaults, and nothing is remembered between calls. `{ lastName:
  // 'Cohen' }` changes that field and types the usual values into the rest.
  const values = { userIdNum: '100000000', firstName: 'Noa', lastName: 'Levi', phoneNumber: '0500000000', ...details };
  for (const [field, value] of Object.entries(values)) await app.retype(`merova-${field}`, value);
  await app.id('merovaLoginBtn').click();
}

/** The screen about notifications, with which a login ends in most editions. */
export async function allowNotifications(app: App) {
  await app.id('allowNotificationsBtn').click();
  await app.button('Allow').click();
}

/**
 * Searches inside the named screen only, so a back icon elsewhere on the page is not tapped.
 */
export const tapBack = (app: App, screenId: string) => app.id(screenId).getByTestId('topBarBackIcon').click();

/**
 * Decoded so that tests can match spaces and Hebrew as written. It gives an empty string before
 * any link was opened, which lets a poll carry on.
 */
export const lastLink = async (app: App) => decodeURIComponent((await app.activity('link')).at(-1) ?? '');
