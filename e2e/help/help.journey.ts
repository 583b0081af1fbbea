/*
 * Walks through the help questions and the contact modal in the default edition, Merova and
 * Halvren. The screens are entered by the drawer, and the links that the app opened are read back
 * from the phone's recorded 'link' activity. That record grows during a test, so the checks pick
 * out its newest entries where earlier presses have already left some.
 */
import { expect } from '@playwright/test';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

/**
 * Presses the buttons in the given order, so the contact modal must be open already. From the
 * record it takes as many of the newest links as there were buttons, which leaves out those of
 * earlier steps.
 */
async function linksOfContactModal(app: App, buttons: (string | RegExp)[]) {
  for (const name of buttons) await app.button(name).click();
  // Whatever follows the first & is dropped: 'mailto:a?bcc=b&subject=c' is compared as
  // 'mailto:a?bcc=b'.
  return (await app.activity('link')).slice(-buttons.length).map((link) => link.split('&')[0]);
}

test('the common questions need no server, and their mail carries the ticket', async ({ app, server }) => {
  server.member('PENDRIX').info.mailToInfo = { mailTo: 'desk@example.com', cc: 'copy@example.com' };
  await app.open();
  await openFromDrawer(app, 'questions');
  await app.button('How do I contact you?').click();
  await app.id('answer22').getByRole('link', { name: 'desk@example.com' }).click();

  const [mail = ''] = await app.activity('link');
  // The link is matched while still encoded, so [^& ]+ also demands a subject without a raw space.
  expect(mail).toMatch(/^mailto:desk@example\.com\?cc=copy@example\.com&bcc=[^&]*&subject=[^& ]+&body=/);
  expect(decodeURIComponent(mail)).toContain('U:member-1000');
  expect(server.callsTo('screens/help')).toEqual([]);
});

test("Merova's answers show the server's amounts and number, and its drawer offers three ways", async ({ app }) => {
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'contact');
  expect(await linksOfContactModal(app, ['Chat on WhatsApp', /^Call support/, 'Send an email'])).toEqual([
    'whatsapp://send?phone=972500000025',
    'tel:035550100',
    'mailto:support@merova.example?bcc=merova@pendrix.example',
  ]);
  // One press of Back must bring the drawer within reach again, since its row is clicked next
  // without opening it anew.
  await app.phone.pressBack();

  await app.id('drawer-questions').click();
  expect(await app.sent('screens/help')).toEqual({ segmentId: 24 });
  await app.id('question-answer5').click();
  await expect(app.id('answer5')).toContainText('Your friend gets 50 coins and you get 50 coins');
  await app.id('question-answer2').click();
  await app.id('answer2').getByRole('link', { name: 'call us' }).click();
  // The three contact links are in the record by now, so the newest entry is the one to check;
  // this number ends in 124, the modal's in 100.
  expect((await app.activity('link')).at(-1)).toBe('tel:035550124');
});

test("the drawer's row and an answer open Halvren's contact modal over the help screen", async ({ app }) => {
  await app.open({ edition: 'HALVREN' });
  await openFromDrawer(app, 'organizationContact');
  await app.id('contactModal').waitFor();
  await app.phone.pressBack();
  await app.button('My question isn’t here').click();
  await app.text('see our contact options').click();
  expect(await linksOfContactModal(app, ['WhatsApp', 'Call'])).toEqual([
    'whatsapp://send?phone=972500000100',
    'tel:035550100',
  ]);
});
