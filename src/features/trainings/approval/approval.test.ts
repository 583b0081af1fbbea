/*
 * Tests the approval store together with its form against the development server, without drawing
 * a screen. Each test mounts a store for one version of the rules, fills the form, sends, and then
 * looks at the calls the server received and the state left behind. Navigation is mocked, so going
 * home shows up as a recorded call. The later tests break the server on purpose to cover lost
 * replies, refusals and failed loads.
 */
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Call } from '@devserver/api/feature';
import { videosAround } from '@devserver/features/trainings/videos';
import { setUpApp } from '@test/setUpApp';
import { approvalWithChallenges, firstApproval } from './approvalVersions';
import { StoreTrainingApproval } from './StoreTrainingApproval';
import type { VerdictForm } from './VerdictForm';

jest.mock('@/navigation/actions');

const SEND = 'screens/trainingsSelfRecorded/validateTrainingRecorded';
const SEND_NEW = 'screens/trainingApprovalNew/validateTrainingRecordedNew';
const QUEUE = 'screens/trainingApprovalNew/getVideoToApproveNew';
const NEXT = { isGetNew: true };

async function setUp(version = firstApproval) {
  // The navigation mock is shared by the whole run, and the exact call lists below need it empty
  // at the start.
  jest.clearAllMocks();
  const { server, phone } = setUpApp();
  const store = new StoreTrainingApproval(version);
  // Waits for the first video, since a send without one does nothing.
  await store.onMount();
  const dialogs = () => phone.read().activity.map(({ detail }) => detail.split('\n')[0]);
  return { store, form: store.form, server, dialogs };
}

// An object lists the fields that the sent verdict must contain, and a string is the error that
// must stop it from being sent.
test.each<[Partial<VerdictForm>, object | string]>([
  [
    { videoMinutes: '5', videoSeconds: '60' },
    { minutesValidated: 6, isApproved: true },
  ],
  [{}, { minutesValidated: 0, isApproved: false }],
  [
    { videoMinutes: '2', isInappropriateContent: true },
    { isApproved: false, isInappropriateContent: true },
  ],
  [
    { videoMinutes: 'abc', videoSeconds: '90', isTrainingNotApproved: true },
    { minutesValidated: 1.5, isApproved: false },
  ],
  [{ videoMinutes: '5.5' }, 'Enter 0 to 5 minutes'],
  [{ videoMinutes: 'abc' }, 'Enter 0 to 5 minutes'],
  [{ videoMinutes: '6', videoSeconds: '61' }, 'Enter 0 to 60 seconds'],
  [{ selectedTrainingType: undefined, isTrainingNotApproved: true }, 'Choose the kind of workout'],
])('the form %j gives %j', async (fields, outcome) => {
  const { store, form, server } = await setUp();
  // Writes past the setters, so no check has run before the send.
  Object.assign(form, fields);
  await store.send.run({ isGetNew: false });

  const isError = typeof outcome === 'string';
  expect(server.callsTo(SEND)).toMatchObject(isError ? [] : [outcome]);
  expect(form.errorText).toBe(isError ? outcome : undefined);
  // A sent verdict leads home exactly once, and a stopped one leaves the trainer on the screen.
  expect(jest.mocked(navigate).mock.calls).toEqual(isError ? [] : [[routes.BOTTOM_TAB_HOME]]);
});

test.each<[Partial<VerdictForm>, string | undefined]>([
  [{}, 'Enter how long the workout lasted'],
  [{ videoMinutes: '0', videoSeconds: '0' }, 'Enter how long the workout lasted'],
  [{ videoMinutes: '10', videoSeconds: '1' }, 'Video length: up to 10 minutes'],
  [{ isChallenge: true }, 'Tick whether the challenge was met'],
  [{ videoMinutes: '9', videoSeconds: '60' }, undefined],
  [{ videoMinutes: '9,5' }, undefined],
  [{ isTrainingNotApproved: true }, undefined],
  [{ isInappropriateContent: true }, undefined],
  [{ isChallenge: true, isTrainingNotApproved: true }, undefined],
])('the newer form %j, for a video of ten minutes, says "%s"', async (fields, error) => {
  const { store, form, server } = await setUp(approvalWithChallenges);
  // The limit of 600 seconds replaces the one that came with the video, and a row can turn the
  // video into a challenge by setting the flag.
  Object.assign(form, { maxVideoLength: 600, ...fields });
  await store.send.run({ isGetNew: false });
  expect(form.errorText).toEqual(error && expect.stringContaining(error));
  expect(server.callsTo(SEND_NEW)).toHaveLength(error ? 0 : 1);
});

test('a verdict whose reply was lost is found, and given once', async () => {
  const { store, form, server } = await setUp(approvalWithChallenges);
  const first = store.video?.videoToken;
  // The verdict reaches the server but its reply does not, so the store has to find out from the
  // queue that it counted.
  server.loseAnswer(SEND_NEW);
  form.setMinutes('3');
  await store.send.run(NEXT);
  expect(store.video?.videoToken).not.toBe(first);

  // With the queue down too, the store cannot learn whether the second verdict arrived. It shows
  // the error and keeps the video until catchUp gets an answer.
  server.fail(QUEUE, 'drop');
  form.toggle('isChallengeApproved');
  await store.send.run(NEXT);
  expect(form.errorText).toContain('try again');
  server.restore(QUEUE);
  await store.catchUp();
  // Two calls for two videos: catching up sent nothing again.
  expect([form.errorText, server.callsTo(SEND_NEW).length]).toEqual([undefined, 2]);
});

test('a video that another trainer has judged does not stay', async () => {
  const { store, form, server } = await setUp(approvalWithChallenges);
  const first = store.video?.videoToken;
  // Marks the video as judged directly in the server's data, as if another trainer had done it
  // while this one was watching.
  for (const { video } of videosAround({ world: server.world, member: server.member('PENDRIX') } as Call)) {
    if (video.videoToken === first) video.isJudged = true;
  }
  form.setMinutes('3');
  await store.send.run(NEXT);
  expect(form.errorText).toContain('already earned');
  // The first press was refused as already judged. This one asks the queue before sending, finds
  // the video gone and loads the next.
  await store.send.run(NEXT);
  expect([form.errorText, store.video?.videoToken]).toEqual([undefined, expect.not.stringMatching(first!)]);
});

test('a double press sends once, and after a failed load nothing is sent', async () => {
  const { store, server } = await setUp();
  server.fail('screens/trainingApproval/getVideoToApprove');
  // Both runs start before either can finish. The one that counts sends its verdict, and the load
  // after it fails.
  await Promise.all([store.send.run(NEXT), store.send.run(NEXT)]);
  // Choosing a kind takes away the form's own objection, so the missing video is what stops this
  // send.
  store.form.setSelectedTrainingType(1);
  await store.send.run(NEXT);
  // One call in total. The flag for inappropriate content must not go out as false, because its
  // box was never pressed.
  expect(server.callsTo(SEND)).toEqual([expect.not.objectContaining({ isInappropriateContent: false })]);
  expect(store.load.status).toBe('failed');
});

test('the first version keeps a rejection, and announces each verdict and the end of the queue', async () => {
  const { store, form, dialogs } = await setUp();
  form.toggle('isTrainingNotApproved');
  form.toggle('isInappropriateContent');
  await store.send.run(NEXT);
  // The rejection carries over, the other objection is reset, and the kind is the next video's
  // own.
  expect(form).toMatchObject({
    isTrainingNotApproved: true,
    isInappropriateContent: undefined,
    selectedTrainingType: 2,
  });
  await store.send.run(NEXT);
  // The announcement of a verdict comes before the next load, so the notice of the empty queue is
  // last.
  expect(dialogs()).toEqual(['Success!', 'Success!', 'No Video!']);
});

test('a challenge is approved by its own box, whatever was said of the video before', async () => {
  const { store, form, server } = await setUp(approvalWithChallenges);
  form.toggle('isTrainingNotApproved');
  await store.send.run(NEXT);
  // This version does not keep a rejection, so the next video starts without one.
  expect(form.isTrainingNotApproved).toBe(false);
  form.toggle('isChallengeApproved');
  await store.send.run(NEXT);
  // The second call is the challenge: approved with 0 minutes, which would reject a training.
  expect(server.callsTo(SEND_NEW)[1]).toMatchObject({
    isApproved: true,
    isInappropriateContent: false,
    validatedTrainingType: 100,
    minutesValidated: 0,
    challengeId: 1,
    challengeDetails: { name: '20 push-ups' },
  });
});

// Numbers are refusal codes in a normal reply, while the last row drops the connection.
test.each([
  [1, 'You aren’t allowed'],
  [3, 'The sender isn’t allowed'],
  [4, 'Something went wrong'],
  ['no answer', 'No answer came'],
])('after %p the video and the form stay, with "%s"', async (errorCode, text) => {
  const { store, form, server } = await setUp(approvalWithChallenges);
  if (typeof errorCode === 'number') server.replace(SEND_NEW, { isSuccess: false, errorCode });
  else server.fail(SEND_NEW, 'drop');
  // Three minutes let the form pass, so the error comes from the server's side.
  form.setMinutes('3');
  await store.send.run(NEXT);
  // The minutes are still there because no new load has reset the form, so the trainer can press
  // again without retyping.
  expect(form).toMatchObject({ videoMinutes: '3', errorText: expect.stringContaining(text) });
});
