/*
 * Drives the store without its screens: answers are put in, `submit.run` is awaited, and the shown
 * error, the navigation or the server calls are compared. Navigation is mocked, so going on shows
 * up as a call with the next route and its params. The tests of going back build several stores
 * over one `answered` object, which is how the steps share what was filled in.
 */
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isStaying } from '@/navigation/stayHere';
import { refuse } from '@devserver/api/feature';
import { setUpApp } from '@test/setUpApp';
import { QuestionnaireStore } from './QuestionnaireStore';
import type { StepNumber } from './steps';

jest.mock('@/navigation/actions');

// One error is shown at a time, in the order of the questions: in the second row the height may be
// wrong as well, but the weight comes first. In the last row the missing answer is
// `trainingDuration`, since `false` and '0' count as answers and a non-smoker is not asked about
// the workshop.
test.each([
  [2, {}, 'RegisterMerovaStep2:weightQuestion.errorText'],
  [2, { weight: '0', height: '49' }, 'RegisterMerovaStep2:weightQuestion.notValid.errorText'],
  [2, { weight: '15' }, 'RegisterMerovaStep2:heightQuestion.errorText'],
  [2, { weight: '70.5', height: '251' }, 'RegisterMerovaStep2:heightQuestion.notValid.errorText'],
  [3, { birthYear: '1800' }, 'RegisterMerovaStep3:birthYearQuestion.notValid.errorText'],
  [4, { isSmoking: false, trainingAmount: '0' }, 'RegisterMerovaStep4:unanswered.errorText'],
] as const)('step %i with %j shows %s', async (step, answers, text) => {
  setUpApp({ edition: 'MEROVA', user: 'none' });
  const store = new QuestionnaireStore(step, {});
  // This writes past `answer`, and so without its side effects on the other answers.
  Object.assign(store.answers, answers);
  await store.submit.run();
  expect(store.errorText).toBe(t(text));
  expect(navigate).not.toHaveBeenCalled();
});

test('a minor is asked neither for measurements nor about smoking', async () => {
  setUpApp({ edition: 'MEROVA', user: 'none' });
  const params = { registrationWizardInfo: { isUnderage: true } };
  const store = new QuestionnaireStore(1, params);
  store.answer('gender', 3);
  await store.submit.run();
  // Step 2 has nothing but measurements, so a minor goes from 1 straight to 3.
  expect(navigate).toHaveBeenCalledWith(routes.REGISTER_MEROVA_STEP_3, {
    registrationWizardInfo: { isUnderage: true, gender: 3 },
  });
  expect(new QuestionnaireStore(4, params).questions).toEqual(['trainingAmount', 'trainingDuration']);
});

test('one who goes back keeps the answers of the later steps', async () => {
  setUpApp({ edition: 'MEROVA', user: 'none' });
  const answered = {};
  // A new store for each visit, as when a screen is opened again. Just `answered` lives on between
  // them.
  const open = (step: StepNumber, answers = {}) =>
    new QuestionnaireStore(step, { answered, registrationWizardInfo: answers });
  open(2).answer('weight', '64');
  open(4).answer('trainingDuration', '45');
  open(5, { trainingDuration: '45' }).answer('trainingIntensityLevel', '3');

  expect([open(1).answers, open(2).answers]).toEqual([{}, { weight: '64' }]);
  // The duration in the sign-up record, '60', wins over the '45' that step 5 held, while the
  // intensity is kept.
  expect(open(5, { trainingDuration: '60' }).answers).toEqual({ trainingDuration: '60', trainingIntensityLevel: '3' });
});

test('a duration that is changed at the last step holds after going back and on again', async () => {
  setUpApp({ edition: 'MEROVA', user: 'none' });
  const answered = {};
  const fourth = new QuestionnaireStore(4, { answered });
  Object.assign(fourth.answers, { isSmoking: false, trainingAmount: '2', trainingDuration: '30' });
  // Answering at step 5 has to reach the answers that `fourth` already holds, or submitting it
  // would send '30' on again.
  new QuestionnaireStore(5, { answered, registrationWizardInfo: { trainingDuration: '30' } }).answer(
    'trainingDuration',
    '60',
  );

  await fourth.submit.run();
  expect(navigate).toHaveBeenCalledWith(
    routes.REGISTER_MEROVA_STEP_5,
    expect.objectContaining({ registrationWizardInfo: expect.objectContaining({ trainingDuration: '60' }) }),
  );
});

test('at eighteen, a non-smoker sends no workshop answer, and a refusal does not restart', async () => {
  const { server, phone } = setUpApp({ edition: 'MEROVA' });
  server.replace('screens/turningEighteenMerova', refuse(1));
  const store = new QuestionnaireStore(2, { isTurningEighteen: true });
  Object.assign(store.answers, { weight: '60', height: '165', isSmoking: true, smokingWorkshop: 1 });
  // This has to remove the workshop answer set just before, which the expected call below no
  // longer contains.
  store.answer('isSmoking', false);

  // Two presses in a row must lead to one request.
  await Promise.all([store.submit.run(), store.submit.run()]);

  expect(server.callsTo('screens/turningEighteenMerova')).toEqual([
    { turningEighteenInfo: { weight: '60', height: '165', isSmoking: false } },
  ]);
  expect([store.errorText, phone.read().activity]).toEqual([
    t('HomeMerova:TurningEighteenPopup:errorText.general'),
    [],
  ]);
});

test('at eighteen, the questions stay until they are saved: a restart would drop what is done elsewhere', async () => {
  const { server } = setUpApp({ edition: 'MEROVA' });
  server.fail('screens/turningEighteenMerova');
  const store = new QuestionnaireStore(2, { isTurningEighteen: true });
  Object.assign(store.answers, { weight: '60', height: '165' });
  // Not awaited yet: the hold on the screen has to be there while the request is still under way.
  const saving = store.submit.run();
  expect(isStaying()).toBe(true);
  await saving;
  expect([isStaying(), store.errorText]).toEqual([false, t('HomeMerova:TurningEighteenPopup:errorText.general')]);
});
