/*
 * Runs the stores that save profile details against a simulated server and checks three things:
 * which calls were sent, what the user record holds afterwards and what the user is told. A test
 * typically sets up an app, holds, fails or loses the answer of one call, starts a save, changes
 * something meanwhile and then lets the answer through. The server has to be told before the save
 * starts, or the call is over before the change. Navigation and toasts are mocked, so closing a
 * screen shows as a call of goBack.
 */
import { waitFor } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { setConnectionUp } from '@/core/server/connection';
import type { FunctionName } from '@/core/server/functions';
import { showToast } from '@/core/toast/showToast';
import { setProps } from '@/core/user/setProps';
import { getCurrentRoute, goBack } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { refuse } from '@devserver/api/feature';
import { colleaguesOf } from '@devserver/people/members';
import { userInfoOf } from '@devserver/people/userInfo';
import { setUpApp } from '@test/setUpApp';
import { PhotoStore } from './avatar/PhotoStore';
import { StoreChangeEmail } from './changeEmail/StoreChangeEmail';
import { PersonalDetailsStore } from './details/PersonalDetailsStore';
import { saveDetails } from './details/saveDetails';
import { StoreInterests } from './interests/StoreInterests';
import { MerovaAccountStore } from './merova/account/MerovaAccountStore';
import { MerovaPersonalDetailsStore } from './merova/questionnaire/MerovaPersonalDetailsStore';
import { EmailVerification } from './verifyEmail/EmailVerification';

// With the actions mocked, getCurrentRoute returns undefined until a test gives it a route.
jest.mock('@/navigation/actions');
// By default the user counts as still being on the screen. Tests about someone who has left make
// the inner function return false.
jest.mock('@/navigation/rememberScreen', () => ({ rememberScreen: jest.fn(() => () => true) }));
jest.mock('@/core/toast/showToast');

const SAVE = 'screens/personalDetails/saveDetails';
const CHANGE_PHONE = 'screens/personalDetails/changePhoneNumber';
/**
 * A timer fires only after the waiting promise callbacks have run, so a save that was just started
 * gets as far as it can before the test goes on.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
/**
 * The arguments must match in number too, so an error toast with a third argument does not satisfy
 * this.
 */
const expectErrorToast = () => expect(showToast).toHaveBeenCalledWith(expect.any(String), 'error');

describe('personal details', () => {
  function open() {
    const app = setUpApp({ edition: 'TUSLAN' });
    // The store goes back only if this is still the current route, as the test that switches the
    // route during a save shows.
    jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
    return { ...app, store: new PersonalDetailsStore(app.rootStore.userInfoStore) };
  }

  test('are left without a call when nothing changed', async () => {
    const { server, store } = open();
    await store.setPersonalDetails.run();
    expect([server.callsTo(SAVE), server.callsTo('changeEmail')]).toEqual([[], []]);
    // Saving without changes still closes the screen; only the calls are spared.
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('stay open over a taken e-mail, and a second save sends only what is left', async () => {
    const { server, member, store } = open();
    // The address belongs to a colleague, so the server refuses it, while the gender in the same
    // edit is acceptable.
    store.edit({ gender: 2, email: colleaguesOf(server.world, member)[1]?.email });
    await store.setPersonalDetails.run();
    expect(store.saveError).toBe(t('emailValidationErrors.2'));
    expect(goBack).not.toHaveBeenCalled();

    store.edit({ email: 'free@example.com' });
    await store.setPersonalDetails.run();
    // The gender went through in the first run although the address was refused. One call over
    // both runs proves that the second did not repeat it.
    expect(server.callsTo(SAVE)).toEqual([{ gender: 2 }]);
    expect(store.user).toMatchObject({ genderText: 'male', email: 'free@example.com', isEmailVerified: false });
  });

  test('changed while they are being saved are saved too', async () => {
    const { server, store } = open();
    store.edit({ name: 'Dana' });
    // The answer to the name is kept back until deliver is called, which places the gender's edit
    // in the middle of the save.
    const deliver = server.holdAnswer(SAVE);
    const saving = store.setPersonalDetails.run();
    store.edit({ gender: 2 });
    deliver();
    await saving;
    // One run makes two calls, and the second carries only what the first did not have.
    expect(server.callsTo(SAVE)).toEqual([{ name: 'Dana' }, { gender: 2 }]);
    expect(store.user).toMatchObject({ name: 'Dana', gender: 2 });
  });

  test('that were changed on another phone since are not saved over', async () => {
    const { server, rootStore, store } = open();
    store.edit({ gender: 2 });
    // The user record gets a newer name and address after the form was opened. Sending the form's
    // older ones would undo that change.
    setProps({ name: 'Dana', email: 'dana@example.com' }, rootStore);
    // Keeping the details and saving them right after must add up to one call, with nothing in it
    // but the gender that was edited here.
    store.keepDetails();
    await store.setPersonalDetails.run();
    expect([server.callsTo(SAVE), server.callsTo('changeEmail')]).toEqual([[{ gender: 2 }], []]);
  });

  test('edited after their save, behind the word of its mail, stay open to be saved', async () => {
    const { store } = open();
    store.edit({ email: 'dana@example.com' });
    await store.setPersonalDetails.run();
    // Closing the verification would normally go back as well. The name typed behind it is not
    // saved yet, so the screen has to stay.
    store.edit({ name: 'Dana' });
    expect(store.verification.isModalVerifyOpen).toBe(true);
    store.closeVerification();
    expect(goBack).not.toHaveBeenCalled();
  });

  test('do not close a screen that was opened while they were being saved', async () => {
    const { store } = open();
    store.edit({ name: 'Dana' });
    const saving = store.setPersonalDetails.run();
    // Another screen now lies on top, and going back would close that one instead of the form.
    jest.mocked(getCurrentRoute).mockReturnValue(routes.SET_PERSONAL_DETAILS);
    await saving;
    expect(goBack).not.toHaveBeenCalled();
  });
});

describe('what is changed during a save is saved too', () => {
  test('in the organisation edition', async () => {
    const { server, rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
    const store = rootStore.corvenaOrgPersonalDetailsStore;
    store.open();
    store.setUserEmail('first@example.com');
    const deliver = server.holdAnswer('changeEmail');
    const saving = store.save.run();
    // Lets the first address go out before the second is typed; otherwise only the second might be
    // sent and the test would prove nothing.
    await settle();
    store.setUserEmail('second@example.com');
    deliver();
    await saving;
    // Both the field and the record must end with the later address; the late answer to the first
    // may overwrite neither.
    expect([store.userEmail, rootStore.userInfoStore.email]).toEqual(['second@example.com', 'second@example.com']);
  });

  test('in Merova’s questionnaire and account', async () => {
    const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
    const { userInfoStore } = rootStore;
    const questionnaire = new MerovaPersonalDetailsStore(userInfoStore);
    await questionnaire.load.run();
    const account = new MerovaAccountStore(userInfoStore);
    account.setValue('name', 'Dana');
    // The const assertion keeps the two names as literal types, which holdAnswer and callsTo need
    // to accept them as function names.
    const calls = ['screens/personalDetails/saveQuestionnaire', 'screens/personalDetails/changeName'] as const;
    const deliveries = calls.map((name) => server.holdAnswer(name));
    // Both saves start before the weight and the second name are set, and neither can finish until
    // its answer is delivered.
    const saving = [questionnaire.save.run(), account.save.run()];
    questionnaire.answer({ weight: '71' });
    account.setValue('name', 'Daniella');
    for (const deliver of deliveries) deliver();
    await Promise.all(saving);
    // Only the last call is looked at, because what counts is that the server ends up with 71, not
    // how many calls it took.
    expect(server.callsTo(calls[0]).at(-1)).toMatchObject({ weight: '71' });
    expect(userInfoStore.name).toBe('Daniella');
  });

  test('among the interests', async () => {
    const { server } = setUpApp();
    const store = new StoreInterests();
    await store.getUserInterests.run();
    const deliver = server.holdAnswer('screens/interests/setInterests');
    const saving = store.setUserInterests.run();
    // The loaded interests are 1 and 3, so switching on 5 during the save must lead to a last call
    // with 1, 3 and 5.
    store.selection.toggleIsSelectedCategory(5);
    deliver();
    await saving;
    expect(server.callsTo('screens/interests/setInterests').at(-1)).toEqual({ interestsArray: [1, 3, 5] });
  });
});

describe('Merova’s questionnaire', () => {
  const QUESTIONNAIRE = 'screens/personalDetails/saveQuestionnaire';

  async function answerWeight() {
    const app = setUpApp({ edition: 'MEROVA' });
    const store = new MerovaPersonalDetailsStore(app.rootStore.userInfoStore);
    // The load has to finish first: it writes the server's answers into the store and would
    // replace a weight that was set earlier, and isToBeSaved is false until it is ready.
    await store.load.run();
    store.answer({ weight: '64' });
    return { ...app, store };
  }

  test('opened again while it is being saved shows what was saved', async () => {
    const { server, store } = await answerWeight();
    const proceed = server.hold(QUESTIONNAIRE);
    const saving = store.save.run();
    await settle();
    const reopened = new MerovaPersonalDetailsStore(store.user);
    // The load first waits for its turn behind the running save. If it read at once, it could show
    // the weight from before the 64.
    const loading = reopened.load.run();
    await settle();
    proceed();
    await Promise.all([saving, loading]);
    expect(reopened.answers.weight).toBe('64');
  });

  test('holds up no save while it loads', async () => {
    const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
    // This call is never let go, so the load stays open to the end. It gives up its turn before it
    // starts reading; if it kept the turn, a save queued behind it would wait forever.
    server.hold('screens/personalDetails/getQuestionnaire');
    void new MerovaPersonalDetailsStore(rootStore.userInfoStore).load.run();
    await settle();
    await saveDetails(rootStore.userInfoStore, { name: 'Dana' });
    expect(rootStore.userInfoStore.name).toBe('Dana');
  });

  test('changed back after a save without an answer is sent as it is now', async () => {
    const { server, store } = await answerWeight();
    // The load keeps the server's own answer, which still has the first weight after the form's
    // answer was changed to 64.
    const { weight } = store.load.data ?? {};
    // The server receives the 64, but the phone never hears of it and cannot tell which weight is
    // stored.
    server.loseAnswer(QUESTIONNAIRE);
    await store.save.run();
    server.restore(QUESTIONNAIRE);
    store.answer({ weight: weight?.toString() });
    // After such a failure the store forgets what it took for saved, so even the first weight
    // counts as a change. Otherwise it would look unchanged and the server would keep 64.
    expect(store.isToBeSaved).toBe(true);
    await store.save.run();
    expect(server.callsTo(QUESTIONNAIRE)).toMatchObject([{ weight: '64' }, { weight: weight?.toString() }]);
  });

  test('is sent once by a phone that tells twice of the way to the background, also if its user is back before the answer', async () => {
    const { server, store } = await answerWeight();
    store.keepAnswers();
    // Both calls queue, but each checks for changes only when its turn comes. The second then
    // finds the answers saved, and so does leave after it.
    store.keepAnswers();
    await store.leave.run();
    expect(server.callsTo(QUESTIONNAIRE)).toHaveLength(1);
  });
});

describe('the organisation edition’s details', () => {
  function open() {
    const app = setUpApp({ edition: 'CORVENA_ORG' });
    // This store belongs to the root store, so opening the screen again reuses the same object,
    // even while a save from the last visit is still running.
    const store = app.rootStore.corvenaOrgPersonalDetailsStore;
    store.open();
    store.setUserName('Dana');
    return { ...app, store };
  }

  test('are not saved over by the old ones when their screen is left and opened again meanwhile', async () => {
    const { server, store } = open();
    const deliver = server.holdAnswer(SAVE);
    const saving = store.save.run();
    await settle();
    // The user record still has the old name at this moment, since the answer is held. Opening
    // must not put that name back into the field or cause it to be sent.
    store.open();
    deliver();
    await saving;
    expect([store.userName, server.callsTo(SAVE)]).toEqual(['Dana', [{ name: 'Dana' }]]);
  });

  test('that were changed on another phone since are not saved over', async () => {
    const { server, rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
    const store = rootStore.corvenaOrgPersonalDetailsStore;
    store.open();
    store.setUserGender(2);
    setProps({ name: 'Dana', email: 'dana@example.com' }, rootStore);
    await store.save.run();
    expect([server.callsTo(SAVE), server.callsTo('changeEmail')]).toEqual([[{ gender: 2 }], []]);
    // Fields that were not touched here follow the record, so the screen shows the newer name and
    // address beside the chosen gender.
    expect(store).toMatchObject({ userName: 'Dana', userEmail: 'dana@example.com' });
  });

  test('do not bring back an address whose change on another phone is learnt of during the save', async () => {
    const { server, rootStore, store } = open();
    const deliver = server.holdAnswer(SAVE);
    const saving = store.save.run();
    await settle();
    // Only the name was typed here. The address field must take over the new address, not treat
    // its own old one as a change to send.
    setProps({ email: 'dana@example.com' }, rootStore);
    deliver();
    await saving;
    expect([store.userEmail, server.callsTo('changeEmail')]).toEqual(['dana@example.com', []]);
  });

  test('save neither an address that was corrected before its turn, nor what another phone has changed meanwhile', async () => {
    const { server, rootStore, store } = open();
    store.setUserEmail('first@example.com');
    const deliver = server.holdAnswer(SAVE);
    const saving = store.save.run();
    // Waits until the details are really under way. From then on the first address is still
    // waiting for its turn and can be corrected.
    await waitFor(() => expect(server.callsTo(SAVE)).toHaveLength(1));
    store.setUserEmail('second@example.com');
    store.setUserGender(2);
    setProps({ birthDate: '1985-04-12' }, rootStore);
    deliver();
    await saving;
    // The birth date that came in through setProps is absent from both calls, because it was not
    // changed in this form.
    expect(server.callsTo(SAVE)).toEqual([{ name: 'Dana' }, { gender: 2 }]);
    // The first address was never sent: it is read when its turn comes, not when the save is
    // pressed.
    expect(server.callsTo('changeEmail')).toEqual([{ email: 'second@example.com' }]);
  });

  test('tell of a new address’s mail also while the name is being typed again', async () => {
    const { server, store } = open();
    store.setUserEmail('new@example.com');
    const deliver = server.holdAnswer('changeEmail');
    const saving = store.save.run();
    await waitFor(() => expect(server.callsTo('changeEmail')).toHaveLength(1));
    // An empty name cannot be saved, but the address has already gone out, and the user still has
    // to hear of the mail.
    store.setUserName('');
    deliver();
    await saving;
    expect(store.verification.isModalVerifyOpen).toBe(true);
  });

  test('changed back after a save without an answer are saved as they stand', async () => {
    const { server, member, rootStore, store } = open();
    const { name } = rootStore.userInfoStore;
    server.loseAnswer(SAVE);
    await store.save.run();
    server.restore(SAVE);
    // The record is read again from the server's data, which has the new name although its answer
    // was lost. The form then agrees with the record and has nothing to save.
    setProps(userInfoOf(server.world, member), rootStore);
    expect([rootStore.userInfoStore.name, store.isToBeSaved]).toEqual(['Dana', false]);
    // Typing the first name again is now a real change, measured against the record as it was read
    // last.
    store.setUserName(name);
    expect(store.isToBeSaved).toBe(true);
    await store.save.run();
    expect([rootStore.userInfoStore.name, store.userName]).toEqual([name, name]);
  });

  test('are not called unsaved when the address beside them was refused and is taken back', async () => {
    const { server, member, store } = open();
    store.setUserEmail(colleaguesOf(server.world, member)[1]?.email ?? '');
    await store.save.run();
    // The name was saved in the same run, so the refused address is the only thing left that
    // counts as unsaved.
    expect([store.inputErrorEmail, store.isToBeSaved]).toEqual([t('emailValidationErrors.2'), true]);
    // With the member's own address back in the field nothing differs from the record, although
    // the last attempt ended in an error.
    store.setUserEmail(member.email);
    expect(store.isToBeSaved).toBe(false);
  });

  // In the first case a taken address is typed before the save and its own call is held. In the
  // second the details are held and an incomplete address is typed meanwhile, so it never reaches
  // the server.
  test.each([
    ['while a taken address is refused', 'changeEmail', undefined],
    ['beside an address that is not valid', SAVE, 'new@example'],
  ] as const)('typed %s are saved, and whoever has left reads of the address', async (_name, call, typedEmail) => {
    const { server, member, store } = open();
    // Holds for one save only: the user counts as having left the screen by the time it ends.
    jest.mocked(rememberScreen).mockReturnValueOnce(() => false);
    if (!typedEmail) store.setUserEmail(colleaguesOf(server.world, member)[1]?.email ?? '');
    const deliver = server.holdAnswer(call);
    const saving = store.save.run();
    await waitFor(() => expect(server.callsTo(call)).toHaveLength(1));
    // Set while a call is under way, so the gender has to be saved in a further round despite the
    // trouble with the address.
    store.setUserGender(2);
    if (typedEmail) store.setUserEmail(typedEmail);
    deliver();
    await saving;
    expect(store.rootStore.userInfoStore).toMatchObject({ name: 'Dana', gender: 2, email: 'demo@example.com' });
    // Comparing the whole list of calls also rules out a toast of success. The text names the
    // address, since the user no longer sees the field it is about.
    expect(jest.mocked(showToast).mock.calls).toEqual([
      [`${store.userEmail}: ${store.inputErrorEmail}`, 'error', true],
    ]);
  });
});

test('Merova’s account saves over nothing that was changed on another phone since', async () => {
  const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
  const store = new MerovaAccountStore(rootStore.userInfoStore);
  store.setValue('name', 'Dana');
  // The phone and the address are newer in the record than in this form. Only the name was typed,
  // so neither of the other two may be sent.
  setProps({ userPhone: '0521234567', email: 'dana@example.com' }, rootStore);
  await store.save.run();
  expect([server.callsTo(CHANGE_PHONE), server.callsTo('changeEmail')]).toEqual([[], []]);
  expect(rootStore.userInfoStore.name).toBe('Dana');
});

test('a changed e-mail is sent tidied while the field keeps it, and a failed call changes nothing', async () => {
  const { server, rootStore } = setUpApp();
  const store = new StoreChangeEmail('demo@example.com');
  // Spaces around it and a capital letter do not make a new address: once tidied, it equals the
  // one the store was opened with.
  store.setEmail(' Demo@example.com ');
  expect(store.isEmailChanged).toBe(false);

  store.setEmail(' Dana@example.com ');
  server.fail('changeEmail');
  await store.changeEmail.run();
  expectErrorToast();
  expect([store.isShowModalVerify, rootStore.userInfoStore.email]).toEqual([false, 'demo@example.com']);

  server.restore('changeEmail');
  await store.changeEmail.run();
  // The field keeps the text exactly as it was typed, while the record gets the trimmed,
  // lower-case form.
  expect(store).toMatchObject({ isShowModalVerify: true, email: ' Dana@example.com ' });
  expect(rootStore.userInfoStore.email).toBe('dana@example.com');
});

test('an e-mail that is corrected before the answer to the first stays corrected', async () => {
  const { server, rootStore } = setUpApp();
  const deliver = server.holdAnswer('changeEmail');
  const first = new StoreChangeEmail('first@example.com').changeEmail.run();
  await settle();
  // Lifts the hold for later calls; the first one still waits for deliver.
  server.restore('changeEmail');
  // A separate store, as on a second visit to the screen. The order of the two changes therefore
  // has to be kept outside a single store.
  const second = new StoreChangeEmail('second@example.com').changeEmail.run();
  await settle();
  deliver();
  await Promise.all([first, second]);
  expect(rootStore.userInfoStore.email).toBe('second@example.com');
});

describe('the link under a new address', () => {
  // Both openers return the same helpers, type, leave and field, so one set of tests can run on
  // two stores with different methods.
  const openTuslan = () => {
    const app = setUpApp({ edition: 'TUSLAN' });
    const store = new PersonalDetailsStore(app.rootStore.userInfoStore);
    const type = (email: string) => store.edit({ email });
    return { ...app, store, type, leave: store.setPersonalDetails, field: () => store.draft.email };
  };
  const openCorvena = () => {
    const app = setUpApp({ edition: 'CORVENA_ORG' });
    const store = app.rootStore.corvenaOrgPersonalDetailsStore;
    store.open();
    return { ...app, store, type: store.setUserEmail, leave: store.save, field: () => store.userEmail };
  };

  describe.each([
    ['in Tuslan', openTuslan],
    ['in the organisation edition', openCorvena],
  ])('%s', (_name, open) => {
    test('saves the address, with which the server mails it; after that it asks for another mail', async () => {
      const { server, rootStore, store, type, field } = open();
      type(' Dana@Example.com ');
      // The address is still unsaved, so the link saves it and the server sends its mail along
      // with that. No separate request for a mail is made.
      await store.verification.send.run();
      expect(store.verification.isModalVerifyOpen).toBe(true);
      expect([field(), rootStore.userInfoStore.email]).toEqual(['dana@example.com', 'dana@example.com']);
      expect(server.callsTo('sendverification')).toEqual([]);

      // Now the record already has the address, and the same link only asks for another mail.
      await store.verification.send.run();
      expect([server.callsTo('changeEmail').length, server.callsTo('sendverification').length]).toEqual([1, 1]);
    });

    test('says why when the address is refused or no answer comes, and not that a mail was sent', async () => {
      const { server, member, store, type, field } = open();
      const taken = colleaguesOf(server.world, member)[1]?.email ?? '';
      type(taken);
      await store.verification.send.run();
      // The two stores tell of a refusal in different places: one beside the field, the other in a
      // toast. Looking for the property picks the right one.
      const told = 'inputErrorEmail' in store ? store.inputErrorEmail : jest.mocked(showToast).mock.lastCall?.[0];
      // The refused address stays in the field so that it can be corrected.
      expect([told, field()]).toEqual([t('emailValidationErrors.2'), taken]);

      type('dana@example.com');
      // Here no answer comes at all, unlike the refusal above, so the text speaks of a missing
      // answer and the toast carries its third argument.
      server.fail('changeEmail', 'drop');
      await store.verification.send.run();
      expect(showToast).toHaveBeenLastCalledWith(t('Common:failed.noAnswer'), 'error', true);
      expect([store.verification.isModalVerifyOpen, server.callsTo('sendverification')]).toEqual([false, []]);
    });

    test('tells of no address that was corrected again before the answer', async () => {
      const { server, store, type, field } = open();
      type('dana@example.com');
      const deliver = server.holdAnswer('changeEmail');
      const sending = store.verification.send.run();
      type('daniella@example.com');
      deliver();
      await sending;
      expect([store.verification.isModalVerifyOpen, field()]).toEqual([false, 'daniella@example.com']);
    });

    test.each(['link', 'save'])(
      'never wins over the old address that is typed again while the %s sends',
      async (by) => {
        const { server, rootStore, store, type, leave, field } = open();
        type('dana@example.com');
        const deliver = server.holdAnswer('changeEmail');
        const sending = by === 'link' ? store.verification.send.run() : leave.run();
        await settle();
        type('demo@example.com');
        // The old address equals what the record still holds at this moment, so a plain comparison
        // would find nothing to save. It has to be sent once the held change is through.
        const leaving = leave.run();
        deliver();
        await Promise.all([sending, leaving]);
        expect([field(), rootStore.userInfoStore.email]).toEqual(['demo@example.com', 'demo@example.com']);
      },
    );

    test.each(['first', 'last'])('sends the address once beside a save that is pressed %s', async (when) => {
      const { server, store, type, leave } = open();
      jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
      type('dana@example.com');
      // The functions are handed over without their stores, which works only because they are
      // bound.
      const presses = [leave.run, store.verification.send.run];
      // Both presses start before either is answered. The reversed list covers the link being
      // pressed first.
      await Promise.all((when === 'first' ? presses : presses.reverse()).map((press) => press()));
      expect(server.callsTo('changeEmail')).toHaveLength(1);
      expect(store.verification.isModalVerifyOpen).toBe(true);
      // The save alone might have closed the screen, but the word about the mail is open on it.
      expect(goBack).not.toHaveBeenCalled();
    });
  });

  test('leaves only the other changes to be saved', async () => {
    const { server, store } = openCorvena();
    store.setUserEmail('dana@example.com');
    const deliver = server.holdAnswer('changeEmail');
    const sending = store.verification.send.run();
    // The question about leaving is open while the address is being sent. Once nothing is left to
    // save it has lost its ground and must close by itself.
    store.setIsAskingToLeave(true);
    deliver();
    await sending;
    expect([store.isToBeSaved, store.isAskingToLeave]).toEqual([false, false]);

    store.setUserName('Dana');
    store.setUserEmail('daniella@example.com');
    await store.verification.send.run();
    // The link sends the address alone, so the name stays unsaved and no call for the details is
    // made.
    expect([store.isToBeSaved, server.callsTo(SAVE)]).toEqual([true, []]);
  });

  test('does not bring the old address back when its screen is opened again before the answer', async () => {
    const { server, rootStore, store } = openCorvena();
    store.setUserEmail('dana@example.com');
    const deliver = server.holdAnswer('changeEmail');
    const sending = store.verification.send.run();
    // Opening fills the form while the record still has the old address. That address must neither
    // stay in the field nor be sent with the name.
    store.open();
    store.setUserName('Dana');
    const deliverDetails = server.holdAnswer(SAVE);
    const saving = store.save.run();
    deliver();
    await sending;
    deliverDetails();
    await saving;
    expect([store.userEmail, rootStore.userInfoStore.email]).toEqual(['dana@example.com', 'dana@example.com']);
    // A second call would mean that the later save had sent an address again, the old one or the
    // new.
    expect(server.callsTo('changeEmail')).toHaveLength(1);
  });
});

test('a refused verification shows an error and no modal, and a double press asks once', async () => {
  const { server } = setUpApp();
  server.replace('sendverification', refuse(1));
  const verification = new EmailVerification();
  // Both presses happen before the refusal arrives, so the second has to join or be dropped, not
  // send a request of its own.
  await Promise.all([verification.send.run(), verification.send.run()]);
  expect([verification.isModalVerifyOpen, server.callsTo('sendverification').length]).toEqual([false, 1]);
  expectErrorToast();
});

describe('an answer that says only that the save succeeded', () => {
  // A success that brings no details back, so the stores have to fall back on what they sent.
  const succeeds = { isSuccess: true, extra: undefined } as const;

  // A year alone keeps the month and day of the record: 1985 with 1990-04-12 gives 1985-04-12. A
  // full date is taken as it is.
  test.each([
    [{ birthYear: '1985' }, '1985-04-12'],
    [{ birthDate: '1992-02-29' }, '1992-02-29'],
  ])('leaves the birth date as it was sent by %j', async (details, birthDate) => {
    const { server, rootStore } = setUpApp();
    rootStore.userInfoStore.birthDate = '1990-04-12';
    server.replace(SAVE, succeeds);
    await saveDetails(rootStore.userInfoStore, details);
    expect(rootStore.userInfoStore.birthDate).toBe(birthDate);
  });

  test('ends Merova’s questionnaire', async () => {
    const { server, rootStore } = setUpApp({ edition: 'MEROVA' });
    jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
    const store = new MerovaPersonalDetailsStore(rootStore.userInfoStore);
    await store.load.run();
    // Replaced only after the load, which uses another call. The missing details must not stop the
    // save from ending with its toast and the way back.
    server.replace('screens/personalDetails/saveQuestionnaire', succeeds);
    await store.save.run();
    expect(showToast).toHaveBeenCalledWith(t('profile:saved'), 'success');
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});

describe('a change whose answer was lost', () => {
  // Loses the answers of the named calls and gives the app a way to learn the truth: reloading the
  // home copies the server's own data into the user record.
  function loseAnswers(edition: Edition, ...names: FunctionName[]) {
    const app = setUpApp({ edition });
    const { rootStore, server, member } = app;
    for (const name of names) server.loseAnswer(name);
    rootStore.lifecycleHooks.reloadHome = () => setProps(userInfoOf(server.world, member), rootStore);
    return { ...app, user: rootStore.userInfoStore };
  }

  test('ends as if it had come, once the user’s record shows it', async () => {
    const { user } = loseAnswers('TUSLAN', 'changeEmail', SAVE);
    jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
    const details = new PersonalDetailsStore(user);
    details.edit({ name: 'Dana', email: 'dana@example.com' });
    await details.setPersonalDetails.run();
    // No error is shown and the verification opens, because the reloaded record has the values
    // that were sent.
    expect(details).toMatchObject({ saveError: undefined, verification: { isModalVerifyOpen: true } });
    expect(user).toMatchObject({ name: 'Dana', email: 'dana@example.com', isEmailVerified: false });

    expect(goBack).not.toHaveBeenCalled();
    details.closeVerification();
    // With nothing left to save, closing the verification ends the visit.
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('counts as such when the phone had not yet noticed its new connection', async () => {
    const { user } = loseAnswers('PENDRIX', SAVE);
    // The app still believes it is offline when the save starts and learns of the connection right
    // after, so the lost answer must be treated as one that may have been carried out.
    setConnectionUp(false);
    const details = new PersonalDetailsStore(user);
    details.edit({ name: 'Dana' });
    const saving = details.setPersonalDetails.run();
    setConnectionUp(true);
    await saving;
    expect(details.saveError).toBeUndefined();
  });

  test('does not use up a further change of the phone', async () => {
    const { server, user } = loseAnswers('MEROVA', CHANGE_PHONE);
    const account = new MerovaAccountStore(user);
    account.setValue('phoneNumber', '0521234567');
    await account.save.run();
    expect([account.errors.phoneNumber, user.userPhone]).toEqual([undefined, '0521234567']);
    // One call shows that the change was confirmed from the record and not sent a second time.
    expect(server.callsTo(CHANGE_PHONE)).toHaveLength(1);
  });

  test('is told with the way on while nothing can be found out', async () => {
    const { rootStore } = loseAnswers('PENDRIX', 'changeEmail');
    // The reload fails too, so nobody can say whether the address was changed, and the user is
    // told that no answer came.
    rootStore.lifecycleHooks.reloadHome = () => Promise.reject(new Error('offline'));
    const store = new StoreChangeEmail('dana@example.com');
    await store.changeEmail.run();
    expect(showToast).toHaveBeenCalledWith(t('Common:failed.noAnswer'), 'error', true);
  });
});

test.each(['saveUserImage', 'deleteUserImage'] as const)('a refused %s keeps the picture', async (name) => {
  const { server, rootStore } = setUpApp();
  rootStore.userInfoStore.userImageUrl = 'old.jpg';
  server.replace(`screens/personalDetails/${name}`, refuse(1));
  const photo = new PhotoStore();
  const picture = { uri: 'new.jpg', base64: 'AAAA', mimeType: 'image/jpeg' };
  await (name === 'saveUserImage' ? photo.uploadPhoto.run(picture) : photo.deletePhoto.run());
  // The new picture must not remain as chosen either, or the screen would show one that the server
  // does not have.
  expect([photo.newPhotoSelected, rootStore.userInfoStore.userImageUrl]).toEqual([undefined, 'old.jpg']);
  expectErrorToast();
});

test('a picture that is deleted before the answer to its upload stays deleted', async () => {
  const { server, rootStore } = setUpApp();
  rootStore.userInfoStore.userImageUrl = 'old.jpg';
  const deliver = server.holdAnswer('screens/personalDetails/saveUserImage');
  const uploading = new PhotoStore().uploadPhoto.run({ uri: 'new.jpg', base64: 'AAAA', mimeType: 'image/jpeg' });
  await settle();
  // Uses a second store while the upload's answer is still held, so the late answer to the upload
  // must not bring the picture back.
  const deleting = new PhotoStore().deletePhoto.run();
  await settle();
  deliver();
  await Promise.all([uploading, deleting]);
  expect(rootStore.userInfoStore.userImageUrl).toBeFalsy();
});

test('whoever has left a form hears which one was not saved', async () => {
  // Stays in force for the whole test, unlike the single use elsewhere, because several saves
  // follow.
  jest.mocked(rememberScreen).mockReturnValue(() => false);
  const corvena = setUpApp({ edition: 'CORVENA_ORG' });
  const details = corvena.rootStore.corvenaOrgPersonalDetailsStore;
  details.open();
  details.setUserName('Dana');
  corvena.server.fail(SAVE, 'drop');
  await details.save.run();
  // A second, fresh app for the next two forms; the toasts of both apps are collected by the same
  // mock.
  const { server, rootStore } = setUpApp();
  server.fail('changeEmail');
  server.fail('setispublicprofile');
  await new StoreChangeEmail('dana@example.com').changeEmail.run();
  await rootStore.screens.storePrivacySettings.togglePrivateAccount.run();
  // Only the part before the colon is compared, which names the form or the address; the reason
  // after it is left open.
  expect(jest.mocked(showToast).mock.calls.map(([text]) => text.split(': ')[0])).toEqual([
    'Personal details',
    'dana@example.com',
    'Private account',
  ]);
  // Puts the default back, since the mock would otherwise keep telling later tests that the user
  // has left.
  jest.mocked(rememberScreen).mockReturnValue(() => true);
});

test('interests that are opened again while they are being saved show what was saved', async () => {
  const { server } = setUpApp();
  const store = new StoreInterests();
  await store.getUserInterests.run();
  store.selection.toggleIsSelectedCategory(5);
  const proceed = server.hold('screens/interests/setInterests');
  const saving = store.setUserInterests.run();
  await settle();
  const reopened = new StoreInterests();
  // Has to wait for the running save; read at once, the list could still be 1 and 3 without the 5.
  const loading = reopened.getUserInterests.run();
  await settle();
  proceed();
  await Promise.all([saving, loading]);
  expect(reopened.selection.selectedCategories).toEqual([1, 3, 5]);
});

test('interests are not saved before they have loaded, and a failed save says so', async () => {
  const { server } = setUpApp();
  const store = new StoreInterests();
  server.fail('screens/interests/getInterests');
  await store.getUserInterests.run();
  // The load has failed, so the selection does not stand for the user's interests, and sending it
  // could wipe out those on the server.
  await store.setUserInterests.run();
  expect(server.callsTo('screens/interests/setInterests')).toEqual([]);

  server.restore('screens/interests/getInterests');
  server.fail('screens/interests/setInterests');
  await store.getUserInterests.run();
  await store.setUserInterests.run();
  expectErrorToast();
  // After the failed save the selection is still there to be tried again, and no analytics event
  // reports a change that did not happen.
  expect([store.selection.selectedCategories, server.callsTo('addAnalyticsEvent')]).toEqual([[1, 3], []]);
});
