/*
 * Drives the personal details, settings and interests screens as a user would, and compares what
 * they show with what the server was sent. Many tests hold back or fail an answer, leave the
 * screen or restart the app meanwhile, and then check that nothing typed is lost, sent twice or
 * left unreported. Changes to the server's world that a screen must start from are made before the
 * app opens or restarts. Editions differ in their element ids and in how they save, so a step that
 * works in one need not work in another.
 */
import { readFile } from 'node:fs/promises';
import { expect } from '@playwright/test';
import { colleaguesOf } from '@devserver/people/members';
import { organizationOf } from '@devserver/people/segments';
import { openDrawer, openFromDrawer } from '../support/drawer';
import { centreOf, turnWheel } from '../support/gestures';
import { test } from '../support/test';
import { editRow, typeInRow } from './steps';

/**
 * Shared by the tests of several editions. Merova's questionnaire is saved to an address of its
 * own.
 */
const SAVE = 'screens/personalDetails/saveDetails';

test('personal details are edited row by row, saved on the way back, and kept', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'personalDetails');
  await editRow(app, 'personalDetailsName', 'Dana Tal');
  // Too short to be a phone number, so the row reports an error and stays open. Escape then gives
  // up the row, and the old number must still be there.
  await typeInRow(app, 'personalDetailsPhone', '03123');
  await app.id('personalDetailsSaveBtn').click();
  await expect(app.id('personalDetailsInputError')).toBeVisible();
  await app.page.keyboard.press('Escape');
  await expect(app.id('personalDetailsPhoneOutput')).toHaveText('0500000000');
  await editRow(app, 'personalDetailsPhone', '052-1234567');
  await editRow(app, 'personalDetailsYear', '1985');
  await app.id('maleBtnNotSelected').click();
  await app.id('mailListUnchecked').click();
  await app.id('personalDetailsCity').click();
  await app.type('personalDetailsCitySearch', 'haifa');
  await app.id('cityFound0').click();
  await expect(app.id('personalDetailsCityOutput')).toHaveText('Haifa');

  // The first way back fails to save and raises a question instead of leaving. Staying must keep
  // every edit, because the second way back, after the server is restored, is expected to send
  // them all.
  server.fail(SAVE);
  await app.page.keyboard.press('Escape');
  await app.id('notSaved-stay').click();
  server.restore(SAVE);
  await app.id('personalDetailsBackBtn').click();
  await expect(app.id('tabBar')).toBeVisible();
  // The dash typed in 052-1234567 is gone from the number. The city is not part of this body, yet
  // it has to survive the restart below like the rest.
  expect(await app.sent(SAVE)).toEqual({
    name: 'Dana Tal',
    phoneNumber: '0521234567',
    birthYear: '1985',
    gender: 2,
    isMailingListOptIn: true,
  });

  await app.restartBy();
  await openFromDrawer(app, 'personalDetails');
  // The pattern also fixes the order of the rows: name, phone, year, city.
  await expect(app.id('personalDetails')).toContainText(/Dana Tal.*0521234567.*1985.*Haifa/);
  await expect(app.id('maleBtnSelected')).toBeVisible();
  await expect(app.id('mailListChecked')).toBeVisible();
});

test('a saved row outlasts an app that ends in the background, and waits there for nothing else', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'TUSLAN' });
  await openFromDrawer(app, 'personalDetails');
  await editRow(app, 'personalDetailsEmail', 'new@example.com');
  await editRow(app, 'personalDetailsName', 'Dana Tal');
  // Holds back the answer to the save that going to the background sets off, so that the later
  // edit and the confirming tap happen while that save is still open.
  const answer = server.holdAnswer(SAVE);
  await app.phone.background();
  // The new e-mail was edited too, but this save carries the name alone.
  expect(await app.sent(SAVE)).toEqual({ name: 'Dana Tal' });
  await app.phone.foreground();
  await editRow(app, 'personalDetailsName', 'Dana Levi');
  await app.id('personalDetailsConfirmBtn').click();
  // Let go only after the newer name was confirmed. The older save, with Dana Tal, must not win
  // over Dana Levi when its answer comes late.
  answer();
  await app.id('verifyEmail-ok').click();
  await app.restartBy();
  await openFromDrawer(app, 'personalDetails');
  await expect(app.id('personalDetailsNameOutput')).toHaveText('Dana Levi');
  // The e-mail may go out once in the whole test, although the app went to the background and was
  // confirmed afterwards.
  expect(server.callsTo('changeEmail')).toHaveLength(1);
});

test('in Tuslan a new e-mail is told of its verification mail, and the prompt sends another, also to a corrected one', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'TUSLAN' });
  await openFromDrawer(app, 'personalDetails');
  await editRow(app, 'personalDetailsEmail', ' New@Example.com ');
  await app.id('personalDetailsConfirmBtn').click();
  // The spaces around the address are cut off and its capitals lowered before it is sent.
  expect(await app.sent('changeEmail')).toEqual({ email: 'new@example.com' });
  await expect(app.text('Check your inbox')).toBeVisible();
  await app.id('verifyEmail-ok').click();
  await expect(app.id('tabBar')).toBeVisible();

  await openFromDrawer(app, 'personalDetails');
  await app.id('sendVerification').click();
  await app.sent('sendverification');
  await app.id('verifyEmail-ok').click();
  await expect(app.id('personalDetailsEmailOutput')).toHaveText('new@example.com');

  // Changed on the server only, so the app has to restart to learn of it.
  server.member('TUSLAN').info.isEmailVerified = false;
  await app.restartBy();
  await openFromDrawer(app, 'personalDetails');
  await editRow(app, 'personalDetailsEmail', 'newer@example.com');
  await app.id('sendVerification').click();
  await app.id('verifyEmail-ok').click();
  // The one call is from the first prompt. Sending to the corrected address adds no second one,
  // and the restart below shows that the address itself was stored.
  expect(server.callsTo('sendverification')).toHaveLength(1);
  await app.restartBy();
  await openFromDrawer(app, 'personalDetails');
  await expect(app.id('personalDetailsEmailOutput')).toHaveText('newer@example.com');
});

test('Merova’s questionnaire is answered by wheel, and a refused phone offers the contact', async ({ app, server }) => {
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'personalDetails');
  const weight = app.id('merovaDetailsWeightOutput');
  // The stored weight has a decimal. Saving the wheel without turning it leaves whole kilograms,
  // so 71 or 72 is accepted below.
  await expect(weight).toContainText(/71\.\d/);
  await weight.click();
  await app.id('merovaSaveBtn').click();
  await expect(weight).toContainText(/^7[12] kg/);
  await expect(app.id('smokingWorkshopButtons')).toHaveCount(0);
  await app.id('smokingBtns').getByText('Yes').click();
  // A ratio of 1 asks for the whole of the new buttons to be on screen, so it is not enough that
  // they exist further down.
  await expect(app.id('smokingWorkshopButtons')).toBeInViewport({ ratio: 1 });
  await app.text('Remind me').click();

  await app.id('merovaPersonalDetailsPencilBtn').click();
  await app.retype('nameInput', 'Dana');
  await app.retype('emailInput', 'Dana@Example.com');
  await app.retype('phoneInput', '0500000001');
  await app.id('saveStandardDetailsBtn').click();
  await app.id('phoneContactLink').click();
  await expect(app.id('contactModal')).toBeVisible();
  // Closes the contact only. The account form must still be open behind it with its phone field,
  // which is corrected next.
  await app.page.keyboard.press('Escape');
  await app.retype('phoneInput', '0521234567');
  await app.page.keyboard.press('Enter');
  // The fields' texts follow each other without a separator.
  await expect(app.id('merovaPersonalDetails')).toContainText('Dana0521234567dana@example.com');
  // The form was submitted twice, first with the refused phone and then with the corrected one,
  // but the e-mail is sent a single time.
  expect(server.callsTo('changeEmail')).toEqual([{ email: 'dana@example.com' }]);

  await app.id('merovaPersonalDetailsSaveBtn').click();
  await expect(app.id('tabBar')).toBeVisible();
  const answers = await app.sent('screens/personalDetails/saveQuestionnaire');
  // The birth year was not touched here and is sent all the same. The 3 comes from the tap on
  // "Remind me".
  expect(answers).toMatchObject({ birthYear: '1990', isSmoking: true, smokingWorkshop: 3 });
});

test('the way back saves what Merova’s wheels have called saved, or says that it could not', async ({
  app,
  server,
}) => {
  const QUESTIONNAIRE = 'screens/personalDetails/saveQuestionnaire';
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'personalDetails');
  await app.id('merovaDetailsWeightOutput').waitFor();
  await app.id('merovaPersonalDetailsBack').click();
  await expect(app.id('tabBar')).toBeVisible();
  // Opening the questionnaire and leaving it untouched must not cause a save.
  expect(server.callsTo(QUESTIONNAIRE)).toEqual([]);

  await openFromDrawer(app, 'personalDetails');
  await app.id('merovaDetailsWeightOutput').click();
  await app.id('merovaSaveBtn').click();
  // The wheel's own save button has only changed the screen so far. The phone goes offline before
  // the way back, which therefore cannot save and has to ask.
  await app.phone.change({ isOnline: false });
  await app.id('merovaPersonalDetailsBack').click();
  await app.id('notSaved-stay').click();
  await app.phone.change({ isOnline: true });
  await app.page.keyboard.press('Escape');
  await expect(app.id('tabBar')).toBeVisible();
  // Sent as a string of digits, without the unit shown on the screen.
  expect(await app.sent(QUESTIONNAIRE)).toMatchObject({ weight: expect.stringMatching(/^7[12]$/) });
});

test('Merova’s questionnaire and account, left during their save and opened again, show what was saved and stay open', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'personalDetails');
  await app.id('smokingBtns').getByText('Yes').click();
  const proceed = server.hold('screens/personalDetails/saveQuestionnaire');
  await app.id('merovaPersonalDetailsSaveBtn').click();
  // Waits until the save has reached the server. Leaving earlier would not test a save that is
  // under way.
  await app.sent('screens/personalDetails/saveQuestionnaire');
  await app.id('merovaPersonalDetailsBack').click();
  await openFromDrawer(app, 'personalDetails');
  proceed();
  await expect(app.id('toast')).toContainText('Your details are saved');
  // These buttons appear only after a "Yes" to smoking, so seeing them shows that the reopened
  // questionnaire has the saved answer.
  await expect(app.id('smokingWorkshopButtons')).toBeVisible();

  await app.id('merovaPersonalDetailsPencilBtn').click();
  await app.retype('nameInput', 'Dana');
  const proceedWithName = server.hold('screens/personalDetails/changeName');
  await app.id('saveStandardDetailsBtn').click();
  await app.sent('screens/personalDetails/changeName');
  await app.phone.pressBack();
  await app.id('merovaPersonalDetailsPencilBtn').click();
  await app.retype('phoneInput', '0521234567');
  // By now the form has been left, opened again and given a new phone number. The late answer to
  // the first save must bring in the name without touching that number.
  proceedWithName();
  await expect(app.id('nameInput')).toHaveValue('Dana');
  // Gives a late refresh time to overwrite or close the form. Checked at once, the phone number
  // could pass before the damage is done.
  await app.page.waitForTimeout(500);
  await expect(app.id('phoneInput')).toHaveValue('0521234567');
});

test('without wheels Merova’s numbers are typed, and Arabic is applied once the server has it', async ({
  app,
  server,
}) => {
  Object.assign(organizationOf(server.world, 24).info.featureFlags ?? {}, { isVersion8Merova: false });
  await app.open({ edition: 'MEROVA', language: 'he' });
  await openFromDrawer(app, 'personalDetails');
  // The dot is dropped rather than read as a decimal: 17.5 becomes 175.
  await editRow(app, 'merovaDetailsHeightOutput', '17.5');
  await expect(app.id('merovaDetailsHeightOutput')).toContainText('175');
  await app.id('merovaPersonalDetailsBack').click();

  await openFromDrawer(app, 'settings');
  await app.id('language-ar').click();
  await expect(app.id('settings')).toContainText('الإعدادات');
  expect(await app.sent('screens/settings/changeUserLanguage')).toEqual({ language: 'ar' });
  await app.id('settings-accessibility').click();
  // The page opened from the settings has to follow the new language as well, before the settings
  // are saved.
  await expect(app.id('webPage').locator('iframe')).toHaveAttribute('src', /accessibility-ar$/);
  await app.page.keyboard.press('Escape');
  await app.id('settings-save').click();
  await expect(app.id('tabBar')).toBeVisible();
  // The app was opened in Hebrew, so any Hebrew letter still on the page is a text that did not
  // change over.
  await expect(app.text(/[א-ת]/)).toHaveCount(0);
});

test('an organisation’s member saves details, and sets and deletes a picture', async ({ app, server }) => {
  server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
  await app.open({ edition: 'CORVENA_ORG', phone: { permissions: { photos: 'granted' } } });
  await openFromDrawer(app, 'personalDetails');
  await app.retype('corvenaPersonalDetailsName', '');
  await app.id('corvenaPersonalDetailsSaveBtn').click();
  await expect(app.id('nameInputErrMsg')).toBeVisible();
  await app.type('corvenaPersonalDetailsName', 'Dana');
  await app.retype('phoneInputCountryChose', '0312');
  await app.id('corvenaPersonalDetailsSaveBtn').click();
  await expect(app.id('corvenaPhoneInputError')).toBeVisible();
  await app.retype('phoneInputCountryChose', '+447700900123');
  await app.id('personalDetailsDoesntIdentifyBtn').click();
  await app.id('corvenaPersonalDetailsSaveBtn').click();
  await expect(app.text('Hi, Dana')).toBeVisible();
  // An exact list of one call: the attempts with an empty name and with 0312 were stopped in the
  // app and never reached the server.
  expect(server.callsTo(SAVE)).toEqual([{ name: 'Dana', phoneNumber: '+447700900123', gender: 3 }]);

  const picture = app.id('editAvatar').locator('img').last();
  const answer = server.hold('screens/personalDetails/saveUserImage');
  await app.id('editAvatar').click();
  // Starts listening before the tap, because the chooser can open during it. It is awaited only
  // afterwards, since nothing would open it otherwise.
  const chooser = app.page.waitForEvent('filechooser');
  await app.button('Choose from gallery').click();
  // Not a picture, so it must be refused. The gallery button is tapped again below without opening
  // the menu anew, so the menu has to stay open after the failure.
  await (await chooser).setFiles('package.json');
  await expect(app.id('toast')).toContainText('Something went wrong');
  const secondChooser = app.page.waitForEvent('filechooser');
  await app.button('Choose from gallery').click();
  await (await secondChooser).setFiles('assets/editions/pendrix/icon.png');
  // The answer is still held, so the new picture is shown before the server has agreed. A PNG was
  // chosen, and the app turns it into a JPEG.
  await expect(picture).toHaveAttribute('src', /^data:image\/jpeg/);
  answer();
  // The server gets the bare base64 text, without the `data:` prefix that the shown picture has.
  expect((await app.sent('screens/personalDetails/saveUserImage')).userImage).toMatch(/^\/9j\//);

  await app.id('editAvatar').click();
  await app.button('Delete photo').click();
  await app.sent('screens/personalDetails/deleteUserImage');
  await expect(picture).toHaveAttribute('src', /other/);

  const icon = await readFile('assets/editions/pendrix/icon.png', 'base64');
  await app.phone.change({ lostPicture: `data:image/png;base64,${icon}` });
  await app.id('editAvatar').click();
  await app.button('Take a photo').click();
  await app.button('Use it').click();
  await expect(picture).toHaveAttribute('src', /^data:image\/jpeg/);
});

test('an organisation’s member is asked before a new birth date is dropped', async ({ app, server }) => {
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'personalDetails');
  // Nothing was changed yet, so this way back leaves without a question.
  await app.id('corvenaBackBtn').click();
  await expect(app.id('corvenaPersonalDetails')).toBeHidden();
  await openFromDrawer(app, 'personalDetails');
  await app.id('birthDateInputCorvena').click();
  await turnWheel(app.page.getByRole('radiogroup', { name: 'Year' }), 'ArrowDown');
  // Confirms the wheel, not the screen. The date is now a pending change, which is why the way
  // back asks and no save has been sent.
  await app.id('merovaSaveBtn').click();
  await app.id('corvenaBackBtn').click();
  await app.id('notSaved-stay').click();
  expect(server.callsTo(SAVE)).toEqual([]);
  await app.id('corvenaPersonalDetailsSaveBtn').click();
  expect(await app.sent(SAVE)).toEqual({ birthDate: expect.any(String) });
  // After the save nothing is pending, so the screen closes without asking again.
  await app.page.keyboard.press('Escape');
  await expect(app.id('corvenaPersonalDetails')).toBeHidden();
});

test('a member without an address is offered a verification mail once they have typed one', async ({ app, server }) => {
  // Starts with neither an address nor a phone, so an emptied field equals what the member had.
  Object.assign(server.member('CORVENA_ORG').info, { email: null, isEmailVerified: false, userPhone: null });
  await app.open({ edition: 'CORVENA_ORG' });
  await openDrawer(app);
  await expect(app.id('drawer-personalDetails')).toContainText('No email yet');
  await app.id('drawer-personalDetails').click();
  await expect(app.id('corvenaPersonalDetailsEmail')).toBeVisible();
  await expect(app.id('sendVerification')).toBeHidden();

  // Whoever thinks better of it has nothing to correct.
  for (const [field, error] of [
    ['corvenaPersonalDetailsEmail', 'emailInputErrMsg'],
    ['corvenaPersonalDetailsPhoneOutput', 'corvenaPhoneInputError'],
  ] as const) {
    // Wrong both as an address and as a phone number. Once the field is emptied its error must not
    // block the save that follows.
    await app.type(field, '05');
    await expect(app.id(error)).toBeVisible();
    await app.retype(field, '');
  }
  await app.id('corvenaPersonalDetailsSaveBtn').click();
  await expect(app.id('toast')).toContainText('saved');

  await app.type('corvenaPersonalDetailsEmail', 'noa@example.com');
  await app.id('sendVerification').click();
  // The typed address is saved by the tap on the verification link, with no tap on the save
  // button.
  expect(await app.sent('changeEmail')).toEqual({ email: 'noa@example.com' });
  await app.id('verifyEmail-ok').click();
});

test('an organisation’s member has a link sent to a corrected address, which needs no saving after that', async ({
  app,
  server,
}) => {
  const member = server.member('CORVENA_ORG');
  // An address that a colleague in the same world already has, so the server refuses it.
  const taken = colleaguesOf(server.world, member)[1]?.email ?? '';
  member.info.isEmailVerified = false;
  await app.open({ edition: 'CORVENA_ORG' });
  await openFromDrawer(app, 'personalDetails');
  await app.retype('corvenaPersonalDetailsEmail', taken);
  await app.id('sendVerification').click();
  await expect(app.id('emailInputErrMsg')).toContainText('belongs to another account');
  await app.retype('corvenaPersonalDetailsEmail', 'new@example.com');
  await app.id('sendVerification').click();
  await app.id('verifyEmail-ok').click();
  // The member is the server's own record, so its e-mail shows what was stored. The change of
  // address alone covers the verification mail, and no separate request for one is made.
  expect([member.email, server.callsTo('sendverification')]).toEqual(['new@example.com', []]);

  // Whoever leaves while another one is on its way hears that it is now theirs.
  const deliver = server.holdAnswer('changeEmail');
  await app.retype('corvenaPersonalDetailsEmail', 'newest@example.com');
  await app.id('sendVerification').click();
  // Goes back to the earlier address while the newest is still on its way. The member leaves with
  // this edit unsaved, but the toast must still report the change that was already sent.
  await app.retype('corvenaPersonalDetailsEmail', 'new@example.com');
  await app.id('corvenaBackBtn').click();
  await app.id('notSaved-leave').click();
  await expect(app.id('corvenaPersonalDetails')).toBeHidden();
  deliver();
  await expect(app.id('toast')).toContainText('verification link to your new address');

  // Or that it is not.
  const refuse = server.holdAnswer('changeEmail');
  await openFromDrawer(app, 'personalDetails');
  await app.retype('corvenaPersonalDetailsEmail', taken);
  await app.id('sendVerification').click();
  await app.id('corvenaBackBtn').click();
  await app.id('notSaved-leave').click();
  await expect(app.id('corvenaPersonalDetails')).toBeHidden();
  await openFromDrawer(app, 'personalDetails');
  // Only lets the held answer go. The refusal itself comes from the address being taken.
  refuse();
  // The toast names the address, because the screen has been opened again since and its field need
  // no longer show the one that was refused.
  await expect(app.id('toast')).toContainText(`${taken}: That address belongs to another account`);
});

test('an organisation’s member who leaves during the save of a new e-mail hears what became of it', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'CORVENA_ORG' });
  const taken = colleaguesOf(server.world, server.member('CORVENA_ORG'))[1]?.email ?? '';
  // The refused address goes first, so the account is unchanged when the second round begins.
  for (const [email, outcome] of [
    [taken, 'belongs to another account'],
    ['new@example.com', 'verification link to your new address'],
  ] as const) {
    const deliver = server.holdAnswer('changeEmail');
    await openFromDrawer(app, 'personalDetails');
    await app.retype('corvenaPersonalDetailsEmail', email);
    await app.id('corvenaPersonalDetailsSaveBtn').click();
    // With a save under way the screen closes at once, without the question that an unsaved edit
    // raises.
    await app.id('corvenaBackBtn').click();
    await expect(app.id('corvenaPersonalDetails')).toBeHidden();
    deliver();
    await expect(app.id('toast')).toContainText(outcome);
  }
});

test('whoever leaves while a new e-mail or phone is being saved hears what became of it', async ({ app, server }) => {
  await app.open();
  const taken = colleaguesOf(server.world, server.member('PENDRIX'))[1]?.email ?? '';
  // The same two outcomes as for an organisation's member, here on the separate e-mail screen and
  // left with the phone's back button.
  for (const [email, outcome] of [
    [taken, 'belongs to another account'],
    ['new@example.com', 'verification link to your new address'],
  ] as const) {
    const deliver = server.holdAnswer('changeEmail');
    await openFromDrawer(app, 'editEmail');
    await app.retype('changeEmailInput', email);
    await app.id('changeEmailBtn').click();
    await app.phone.pressBack();
    await expect(app.id('changeEmail')).toBeHidden();
    deliver();
    await expect(app.id('toast')).toContainText(outcome);
  }

  // Opens the app a second time within the test, now in another edition, where name, e-mail and
  // phone share one form.
  await app.open({ edition: 'MEROVA' });
  const deliver = server.holdAnswer('screens/personalDetails/changePhoneNumber');
  await openFromDrawer(app, 'personalDetails');
  await app.id('merovaPersonalDetailsPencilBtn').click();
  await app.retype('phoneInput', '0500000001');
  await app.id('saveStandardDetailsBtn').click();
  await app.phone.pressBack();
  await expect(app.id('merovaAccount')).toBeHidden();
  deliver();
  await expect(app.id('toast')).toContainText('doesn’t match our records');
});

test('settings move once the server agrees, and deleting the account asks first', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'settings');
  // While this answer is held, the switch must stay off and be disabled, and the mailing list
  // switch beside it must go on working.
  const answer = server.hold('setispublicprofile');
  await app.id('settings-privateAccount').click();
  await app.id('settings-mailingList').click();
  await expect(app.id('settings-mailingList')).toBeChecked();
  await expect(app.id('settings-privateAccount')).not.toBeChecked();
  await expect(app.id('settings-privateAccount')).toBeDisabled();
  answer();
  await expect(app.id('settings-privateAccount')).toBeChecked();
  // The setting and the server's field are opposites: a private account switched on is sent as a
  // public profile of false.
  expect(await app.sent('setispublicprofile')).toEqual({ isPublicProfile: false });

  await app.id('settings-sound').click();
  // Shows that the three settings were kept and not merely displayed.
  await app.restartBy();
  await openFromDrawer(app, 'settings');
  await expect(app.id('settings-privateAccount')).toBeChecked();
  await expect(app.id('settings-mailingList')).toBeChecked();
  await expect(app.id('settings-sound')).not.toBeChecked();

  await app.id('settings-terms').click();
  await expect(app.id('webPage').locator('iframe').contentFrame().locator('h1')).toHaveText('Terms of use and privacy');
  await app.button('Back').click();

  await app.id('settings-deleteAccount').click();
  await app.id('deleteAccount-cancel').click();
  expect(server.callsTo('screens/settings/deleteAccount')).toEqual([]);
  await app.id('settings-deleteAccount').click();
  await app.restartBy(() => app.id('deleteAccount-confirm').click());
  await expect(app.button('כבר יש לי חשבון')).toBeVisible();
});

test('an impatient tap on "Delete account" does not answer the question that opens under it', async ({
  app,
  server,
}) => {
  await app.open({ edition: 'MEROVA' });
  await openFromDrawer(app, 'settings');
  await app.id('settings-deleteAccount').click();
  // Opens the question once just to learn where its confirm button will be, then cancels it.
  const { x, y } = await centreOf(app.id('deleteAccount-confirm'));
  await app.id('deleteAccount-cancel').click();
  await app.passTime(1000);
  await app.holdingTimers(async () => {
    // This click opens the question, so the spot lies on the "Delete account" row and, once the
    // question is open, on its confirm button.
    await app.page.mouse.click(x, y);
    await app.id('deleteAccount-confirm').waitFor();
    await app.passTime(350);
    // The second click falls on the confirm button 350 ms later and must be ignored: the question
    // is still there to be cancelled, and no deletion was sent.
    await app.page.mouse.click(x, y);
  });
  await app.id('deleteAccount-cancel').click();
  expect(server.callsTo('screens/settings/deleteAccount')).toEqual([]);
});

test('the organisation’s own terms win over the edition’s', async ({ app, server }) => {
  const termsAndConditionsLink = `${server.world.origin}/vendors/site/accessibility-he`;
  // Has to be set before the app opens, so that the organisation's link is there when the settings
  // are read.
  organizationOf(server.world, 17).segmentFeatures.settingsScreenFeatures = { termsAndConditionsLink };
  await app.open({ edition: 'HALVREN' });
  await openFromDrawer(app, 'settings');
  await app.id('settings-terms').click();
  await expect(app.id('webPage').locator('iframe')).toHaveAttribute('src', termsAndConditionsLink);
});

test('interests open ticked, refuse a fourth, and are saved in order', async ({ app }) => {
  await app.open();
  await openFromDrawer(app, 'interests');
  // Adds 2 to the 1 and 3 that are ticked from the start, which makes three. The 7 would be the
  // fourth and is refused.
  await app.id('preference-2').click();
  await app.id('preference-7').click();
  await expect(app.id('tooManyCategories')).toBeVisible();
  await app.id('saveInterests').click();
  // Sorted by number, not by when they were ticked: 2 was tapped last but stands in the middle.
  expect(await app.sent('screens/interests/setInterests')).toEqual({ interestsArray: [1, 2, 3] });
  await expect(app.id('tabBar')).toBeVisible();
});
