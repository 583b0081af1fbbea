/*
 * Walks the profile screens of five editions and takes a named shot at each stop. Each entry
 * handed to `tour` pairs a `prepare`, which sets up the server's state or makes a save fail, with
 * a `visit` that drives the app. Within a visit, a step starts on the screen that the one before
 * it left, so the order of taps and of `back` calls matters. Saves made to fail in `prepare` lead
 * to the question about unsaved changes that the visit shows later.
 */
import { organizationOf } from '@devserver/people/segments';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';
import { turnWheel } from '../support/gestures';
import { tour } from '../support/tour';
import { typeInRow } from './steps';

/**
 * `evaluateAll` also runs on an empty match, so this works when no input has the focus; a locator
 * action such as `blur` would wait for a focused field until it timed out.
 */
async function back(app: App) {
  // A focused field keeps the key to itself.
  await app.page.locator('input:focus').evaluateAll((fields) => fields.forEach((field) => field.blur()));
  await app.page.keyboard.press('Escape');
}

async function showSettings(app: App, shot: (name: string) => Promise<void>) {
  await openFromDrawer(app, 'settings');
  await app.id('settings-deleteAccount').waitFor();
  await shot('settings');
  await app.id('settings-deleteAccount').click();
  await shot('delete-account');
  // Cancelling keeps the account and returns to the settings, where one visit goes on to tap the
  // terms.
  await app.id('deleteAccount-cancel').click();
}

tour('profile', [
  {
    name: 'details, editor and settings',
    editions: ['PENDRIX', 'HALVREN', 'TUSLAN'],
    onSmallPhone: ['PENDRIX'],
    prepare(server, edition) {
      server.member(edition).info.isEmailVerified = false;
      // With this save failing, the tap on `personalDetailsConfirmBtn` ends in the
      // `notSaved-leave` question instead of a stored change.
      server.fail('screens/personalDetails/saveDetails');
    },
    async visit({ app, shot, edition }) {
      await openFromDrawer(app, 'personalDetails');
      await app.id('mailListUnchecked').click();
      await shot('details');
      await typeInRow(app, 'personalDetailsPhone', '0312');
      await shot('editor');
      // Leaves the row's editor without saving, so that the confirm button of the details can be
      // reached.
      await back(app);
      await app.id('personalDetailsConfirmBtn').click();
      await app.id('notSaved-leave').waitFor();
      await shot('not-saved');
      await app.id('notSaved-leave').click();
      await showSettings(app, shot);
      if (edition !== 'PENDRIX') return;

      await app.id('settings-terms').click();
      // The terms sit in a frame that loads on its own, after the page around it. Waiting for the
      // heading inside keeps an empty frame out of the shot.
      await app.id('webPage').locator('iframe').contentFrame().locator('h1').waitFor();
      await shot('terms');
      await back(app);
      await back(app);
      await openFromDrawer(app, 'interests');
      await app.id('preference-5').click();
      await app.id('preference-6').click();
      await shot('interests');
      await back(app);
      await openFromDrawer(app, 'editEmail');
      // An address without a domain is shown first; the complete one below replaces it before the
      // button is tapped.
      await app.retype('changeEmailInput', 'dana@');
      await shot('change-email');
      await app.retype('changeEmailInput', 'dana@example.com');
      await app.id('changeEmailBtn').click();
      await app.id('verifyEmail-ok').waitFor();
      await shot('change-email-sent');
    },
  },
  {
    name: 'questionnaire, account and settings',
    editions: ['MEROVA'],
    onSmallPhone: ['MEROVA'],
    prepare: (server) => server.fail('screens/personalDetails/saveQuestionnaire'),
    async visit({ app, shot }) {
      await openFromDrawer(app, 'personalDetails');
      await app.id('smokingBtns').waitFor();
      await shot('questionnaire');
      await app.id('smokingBtns').getByRole('radio').last().click();
      await shot('questionnaire-smoker');
      await app.id('merovaDetailsHeightOutput').click();
      await app.id('heightCentimeters').waitFor();
      await shot('wheel');
      await back(app);
      await app.id('merovaPersonalDetailsPencilBtn').click();
      await app.retype('phoneInput', '0500000001');
      await app.id('saveStandardDetailsBtn').click();
      await app.id('phoneContactLink').waitFor();
      await shot('account');
      await back(app);
      // The first step back leaves the account screen, and this second one leaves the
      // questionnaire, which raises the question awaited next.
      await back(app);
      await app.id('notSaved-leave').waitFor();
      await shot('not-saved');
      await app.id('notSaved-leave').click();
      await showSettings(app, shot);
    },
  },
  {
    name: 'questionnaire without wheels',
    editions: ['MEROVA'],
    languages: ['he'],
    // `Object.assign` changes the existing flags in place, so the organisation's other flags keep
    // their values.
    prepare: ({ world }) =>
      Object.assign(organizationOf(world, 24).info.featureFlags ?? {}, { isVersion8Merova: false }),
    async visit({ app, shot }) {
      await openFromDrawer(app, 'personalDetails');
      await app.id('merovaDetailsHeightOutput').waitFor();
      await shot('questionnaire-typed');
      await typeInRow(app, 'merovaDetailsHeightOutput', '17');
      await shot('editor');
    },
  },
  {
    name: 'organisation details, picture and settings',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    prepare: (server, edition) => (server.member(edition).info.isEmailVerified = false),
    async visit({ app, shot }) {
      await openFromDrawer(app, 'personalDetails');
      await app.id('sendVerification').waitFor();
      await shot('details');
      await app.id('sendVerification').click();
      await app.id('verifyEmail-ok').waitFor();
      await shot('verification-sent');
      await app.id('verifyEmail-ok').click();
      await app.id('birthDateInputCorvena').click();
      await shot('birth-date');
      // The last radio group on the page is one wheel of the date. A single key press on it
      // changes the date, and so leaves something unsaved for the later step back.
      await turnWheel(app.page.getByRole('radiogroup').last(), 'ArrowDown');
      await app.id('merovaSaveBtn').click();
      await back(app);
      await app.id('notSaved-leave').waitFor();
      await shot('not-saved');
      await app.id('notSaved-leave').click();
      await showSettings(app, shot);
      await app.goTo('EDIT_PERSONAL_DETAILS_AVATAR');
      await app.id('editAvatarScreen').waitFor();
      await shot('avatar');
      await app.id('editAvatar').click();
      await shot('photo-chooser');
    },
  },
]);
