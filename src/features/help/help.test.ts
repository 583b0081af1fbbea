import { setUpApp } from '@test/setUpApp';
import { getContactWays } from './contact/contactWays';
import type { Paragraph, Question } from './questions/question';
import { chooseQuestions } from './sets/chooseQuestions';

const piecesOf = (questions: Question[], id: string) =>
  (questions.find((question) => question.id === id)?.answer ?? []).flatMap((block) =>
    typeof block === 'object' ? (block as Paragraph).pieces : [],
  );

const textOf = (questions: Question[], id: string) => JSON.stringify(piecesOf(questions, id));

const linksOf = (questions: Question[], id: string) =>
  piecesOf(questions, id).flatMap((piece) => (piece && typeof piece === 'object' && 'link' in piece ? piece : []));

test.each([
  ['PENDRIX', null, false, 'answer01'],
  ['PENDRIX', null, true, 'answer01'],
  ['MEROVA', 24, false, 'answer1'],
  ['MEROVA', 24, true, 'dremwellWhat'],
  ['CORVENA_ORG', 101, false, 'corvenaAnswer0'],
  ['CORVENA_ORG', 24, false, 'answer1'],
  ['CORVENA_ORG', 36, false, 'answer02'],
] as const)('%s, segment %s, Dremwell %s: the set starts with %s', (edition, segmentId, isMerovaDremwell, first) => {
  const { rootStore } = setUpApp({ edition });
  rootStore.userInfoStore.setSegment({ segmentId });
  expect(chooseQuestions(rootStore, { isMerovaDremwell })[0]?.id).toBe(first);
});

test.each([
  [250, 10, /4 coins for every 1,000 steps.*bonus of 10 coins, as much as you get for 2,500 steps/],
  [400, 10, /get 3 coins/],
  [2500, 10, /get 1 coin for every 2,500 steps/],
  [250, 0, /for every 1,000 steps\.",\{"bold":"Articles/],
  [0, undefined, /^\[\{"bold":"Articles/],
])('earning at %s steps a coin and %s coins a day', (stepsPerCoin, coinsPerDay, expected) => {
  const { rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
  rootStore.userInfoStore.stepsPerCoin = stepsPerCoin;
  Object.assign(rootStore.screens.storeHome, { coinsPerDay });
  expect(textOf(chooseQuestions(rootStore), 'corvenaAnswer0')).toMatch(expected);
});

test.each([
  ['en', 6],
  ['he', 11],
] as const)('the earning answer in %s has %s paragraphs', (language, count) => {
  const { rootStore } = setUpApp({ edition: 'CORVENA_ORG', language });
  rootStore.screens.storeHome.coinsPerDay = 10;
  expect(chooseQuestions(rootStore)[0]?.answer.filter(Boolean)).toHaveLength(count);
});

test('a hidden support mail leaves only the organisation to contact', () => {
  const { rootStore } = setUpApp({ edition: 'HALVREN' });
  expect(linksOf(chooseQuestions(rootStore), 'answer22')).toHaveLength(2);
  rootStore.userInfoStore.isHideMailTo = true;
  expect(linksOf(chooseQuestions(rootStore), 'answer22')).toMatchObject([{ link: 'see our contact options' }]);

  rootStore.userInfoStore.contactOrganizationModal = undefined;
  for (const id of ['answer01', 'answer06', 'answer21', 'answer22']) {
    expect(textOf(chooseQuestions(rootStore), id)).toContain(':","through your organisation."');
  }
});

test.each([
  ['android', /Physical activity/],
  ['ios', /health settings/],
] as const)('missing steps on %s: the answer names the permission that counts', (os, expected) => {
  const { rootStore } = setUpApp({ phone: { os } });
  const question = chooseQuestions(rootStore).find(({ id }) => id === 'answer11');
  expect(question?.answer[0]).toMatch(expected);
});

test('Merova without an organisation to contact offers its call centre', () => {
  const { rootStore } = setUpApp({ edition: 'MEROVA' });
  rootStore.userInfoStore.setSegment({ segmentId: 24 });
  rootStore.userInfoStore.contactOrganizationModal = undefined;
  for (const id of ['answer19', 'answer20']) expect(linksOf(chooseQuestions(rootStore), id)).toHaveLength(2);
});

test('the Garmin answer starts a mail that asks to disconnect the watch', async () => {
  const { rootStore, phone } = setUpApp();
  rootStore.userInfoStore.isDisconnectGarmin = false;
  await linksOf(chooseQuestions(rootStore), 'answer16')[0]?.onPress();
  expect(JSON.stringify(phone.read().activity)).toContain(encodeURIComponent('Garmin watch from my account'));
});

test('Merova takes version 10 as later than 2, and dials the login’s number until the server’s has loaded', async () => {
  const { rootStore, phone } = setUpApp({ edition: 'MEROVA', phone: { nativeVersion: '10.0.0' } });
  const questions = chooseQuestions(rootStore);
  await linksOf(questions, 'answer2')[0]?.onPress();

  expect(textOf(questions, 'answer2')).toContain('age of 16');
  expect(phone.read().activity).toMatchObject([{ kind: 'link', detail: 'tel:035550124' }]);
});

test.each([
  [24, {}, ['whatsapp://send?phone=972500000025']],
  [17, { whatsapp: '972-50&text=x', phone: '03-555' }, ['whatsapp://send?phone=97250', 'tel:03555']],
  [36, { phone: '*36' }, ['tel:*36']],
  [10, { email: 'a@b.example?cc=x', whatsapp: '1' }, [expect.stringMatching(/^mailto:a@b\.example%3Fcc%3Dx\?bcc=/)]],
])('segment %s with %j offers %j', (segmentId, contactOrganizationModal, urls) => {
  setUpApp();
  expect(getContactWays({ segmentId, contactOrganizationModal }).map(({ url }) => url)).toEqual(urls);
});
