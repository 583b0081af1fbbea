import { when } from 'mobx';
import * as log from '@/core/logging/log';
import { scrubSecrets } from '@/core/logging/scrubSecrets';
import { settings } from '@/platform/settings';
import type { PhoneChanges } from '@/platform/simulator/types';
import { uploadsOf } from '@devserver/features/trainings/videos';
import { setUpApp } from '@test/setUpApp';
import { trainingTypes } from '../contract';
import * as videoService from '../video/videoService';
import { StoreTrainingSelfRecord } from './StoreTrainingSelfRecord';
import { describeChallengeTries } from './tries';

const CHECK = 'screens/trainingsSelfRecorded/getIsAllowedRecord';
const INSERT = 'screens/trainingsSelfRecorded/insertRecordedTrainingByUser';
const TOKEN = 'private-video';

afterEach(() => jest.restoreAllMocks());

async function setUp(phone?: PhoneChanges) {
  const { rootStore, server } = setUpApp({ phone });
  uploadsOf(server.world).add(TOKEN);
  const upload = jest.spyOn(videoService, 'uploadVideo').mockResolvedValue(TOKEN);
  const store = new StoreTrainingSelfRecord(rootStore);
  await store.onMount();

  async function film(meanwhile?: () => unknown) {
    const recording = store.recording.run();
    await when(() => store.recorder.shoot !== undefined);
    await meanwhile?.();
    store.recorder.shoot?.finish(new FormData());
    await recording;
  }
  const selectChallenge = (index: number) => store.selectChallenge(store.load.data!.challenges![index]!);
  return { store, server, upload, film, selectChallenge };
}

test('a video is filed under the choice at its start, once, and its token is not logged', async () => {
  const { store, server, film, selectChallenge } = await setUp();
  const sendLog = jest.spyOn(log, 'sendLog');
  await selectChallenge(0);
  await store.selectWorkoutToRecord(trainingTypes.HIIT);
  await film(() => Promise.all([selectChallenge(1), store.recording.run()]));

  expect(server.callsTo(INSERT)).toEqual([{ videoToken: TOKEN, trainingType: 4, maxVideoLength: 300 }]);
  expect(store.popup).toBe('videoSent');
  expect(JSON.stringify(sendLog.mock.calls)).toContain('Finish record video');
  expect(JSON.stringify(sendLog.mock.calls)).not.toContain(TOKEN);
});

test('a camera that opens too late for whoever has left ends at once: until then no notification would open', async () => {
  const { store } = await setUp();
  const recording = store.recording.run();
  store.dispose();
  await recording;
  expect(store.recorder.shoot).toBeUndefined();
});

test('used-up tries stop a recording before it starts', async () => {
  const { store, film, selectChallenge } = await setUp();
  await selectChallenge(1);
  await film();
  await selectChallenge(1);
  expect(store.popup).toBe('maxRecordings');

  for (const popup of ['recordSelection', 'recordSelection', 'maxRecordings']) {
    await store.selectWorkoutToRecord(trainingTypes.STRENGTH);
    expect(store.popup).toBe(popup);
    if (popup === 'recordSelection') await film();
  }
});

test.each<[string, (app: Awaited<ReturnType<typeof setUp>>) => unknown]>([
  ['failedFilming', ({ store }) => store.recorder.shoot?.fail(new Error('No camera'))],
  ['maxRecordings', ({ server }) => server.replace(INSERT, { isSuccess: false, errorCode: 2 })],
])('with nothing left to send, "%s" says why', async (popup, spoil) => {
  const app = await setUp();
  await app.film(() => spoil(app));
  expect(app.store).toMatchObject({ popup, recording: { isRunning: false } });
  await app.store.selectWorkoutToRecord(trainingTypes.HIIT);
  expect(app.store.popup).toBe('recordSelection');
});

test.each<[string, (app: Awaited<ReturnType<typeof setUp>>) => unknown, uploads: number, inserts: number]>([
  ['upload fails', ({ upload }) => upload.mockRejectedValueOnce(new Error('Network Error')), 2, 1],
  ['registration fails', ({ server }) => server.fail(INSERT), 1, 2],
  ['token is unknown', ({ server }) => server.replace(INSERT, { isSuccess: false, errorCode: 1 }), 2, 2],
  [
    'reply is lost, with the connection',
    ({ server }) => {
      server.loseAnswer(INSERT);
      server.fail(CHECK, 'drop');
    },
    1,
    1,
  ],
])('a video whose %s is kept until it is sent, and counts once', async (_case, spoil, uploads, inserts) => {
  const app = await setUp();
  const { store, server, upload } = app;
  await app.film(() => spoil(app));
  expect(store).toMatchObject({ popup: 'failedSending', recording: { isRunning: false } });

  // Neither closing the popup nor leaving the screen loses the film.
  store.closePopup();
  server.restore(INSERT);
  server.restore(CHECK);
  await store.selectWorkoutToRecord(trainingTypes.HIIT);
  expect(store.popup).toBe('failedSending');
  const reopened = new StoreTrainingSelfRecord(store.rootStore);
  await reopened.onMount();
  expect(reopened.popup).toBe('failedSending');

  await reopened.recording.run();
  expect(reopened.popup).toBe('videoSent');
  expect([upload.mock.calls.length, server.callsTo(INSERT).length]).toEqual([uploads, inserts]);
  await reopened.load.run();
  expect(reopened.load.data?.currentAmountOfTrainings).toBe(2);
});

test('a video that is being sent is neither offered for another try nor sent twice, and its sending shows', async () => {
  const { store, server, film } = await setUp();
  server.fail(INSERT);
  await film();
  server.restore(INSERT);
  const deliver = server.hold(INSERT);
  const [second, third] = [store, store].map(({ rootStore }) => new StoreTrainingSelfRecord(rootStore));
  await second!.onMount();
  const sending = second!.recording.run();
  expect(second!.recorder.uploadPercentage).toBe(100);
  await third!.onMount();
  expect(third).toMatchObject({
    popup: undefined,
    recording: { isRunning: true },
    recorder: { uploadPercentage: 100 },
  });
  deliver();
  await sending;
  await when(() => third!.popup !== undefined);
  expect([third!.popup, server.callsTo(INSERT).length]).toEqual(['videoSent', 2]);
});

test('a video whose reply was lost is found at once, and one that is not wanted can be deleted', async () => {
  const { store, server, film } = await setUp();
  server.loseAnswer(INSERT);
  await film();
  const { unfinished } = store.rootStore;
  expect([store.popup, unfinished.isAny]).toEqual(['videoSent', false]);

  server.fail(INSERT);
  await film();
  expect(unfinished.isAny).toBe(true);
  store.dropUnsentVideo();
  expect(unfinished.isAny).toBe(false);
  await store.selectWorkoutToRecord(trainingTypes.HIIT);
  expect(store.popup).toBe('recordSelection');
});

test('a cancelled upload registers nothing and is no failure, but keeps the film', async () => {
  const { store, server, upload, film } = await setUp();
  upload.mockRejectedValueOnce(new Error('Network Error'));
  await film();
  upload.mockImplementation(async () => {
    store.recorder.upload?.abort();
    throw new Error('canceled');
  });
  await store.recording.run();
  expect([store.popup, server.callsTo(INSERT)]).toEqual([undefined, []]);
  await store.selectWorkoutToRecord(trainingTypes.HIIT);
  // Without the reason of the try before.
  expect(store).toMatchObject({ popup: 'failedSending', sendingError: undefined });
});

test.each<[PhoneChanges, string | undefined]>([
  [{ nativeVersion: '2.0.11' }, undefined],
  [{ permissions: { camera: 'denied' } }, 'cameraDenied'],
])('the camera stays shut on a phone with %j', async (phone, popup) => {
  const { store } = await setUp(phone);
  await store.recording.run();
  expect(store.popup).toBe(popup);
});

test('a choice is busy until the server has answered, and another one waits for it', async () => {
  const { store, server, selectChallenge } = await setUp();
  const deliver = server.holdAnswer(CHECK);
  const checking = store.selectWorkoutToRecord(trainingTypes.HIIT);
  await selectChallenge(0);
  expect([store.isChecking(trainingTypes.HIIT), store.isChecking(trainingTypes.STRENGTH)]).toEqual([true, false]);
  deliver();
  await checking;
  expect([store.isChecking(trainingTypes.HIIT), store.popup]).toEqual([false, 'recordSelection']);
  expect(store.purpose.trainingType).toBe(trainingTypes.HIIT);
});

test('the video service’s token stays out of the log', () => {
  setUpApp();
  const address = videoService.getUploadUrl();
  expect(address).toContain(settings.ZIGGEO_TOKEN);
  expect(scrubSecrets(address)).not.toContain(settings.ZIGGEO_TOKEN);
});

test('a failed check opens nothing and keeps the screen', async () => {
  const { store, server } = await setUp();
  server.fail(CHECK);
  await store.selectWorkoutToRecord(trainingTypes.STRENGTH);
  expect([store.popup, store.load.status]).toEqual([undefined, 'ready']);
});

test.each([
  [1, 0, 'You have one try'],
  [1, 2, 'You have one try'],
  ['3', 3, 'All tries sent'],
  [3, 0, 'You have 3 tries'],
  [3, 4, 'You’ve used 4 of 3 tries'],
])('a challenge of %p tries with %p sent reads "%s"', (amountOfTries, recordedByUser, text) => {
  setUpApp();
  expect(describeChallengeTries({ amountOfTries, recordedByUser }).texts.join(' ')).toBe(text);
});
