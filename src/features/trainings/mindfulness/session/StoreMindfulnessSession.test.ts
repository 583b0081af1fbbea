import { t } from '@/core/i18n/t';
import { setConnectionUp } from '@/core/server/connection';
import { showToast, takeBackToast } from '@/core/toast/showToast';
import { replace } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Backend } from '@devserver/api/Backend';
import { setUpApp } from '@test/setUpApp';
import { SoundManager } from './SoundManager';
import { ANIMATION_DELAY, StoreMindfulnessSession } from './StoreMindfulnessSession';

jest.mock('@/core/toast/showToast');
jest.mock('@/navigation/actions');

const COMPLETE = 'screens/mindfulness/giveCoinsForCompletedMindfulnessSession';

let store: StoreMindfulnessSession;

async function setUp() {
  jest.clearAllMocks();
  jest.useFakeTimers();
  const { rootStore, server, phone } = setUpApp({ edition: 'HALVREN' });
  store = new StoreMindfulnessSession(rootStore, 'first-light');
  await store.onMount();
  const voice = () => phone.read().activity.map(({ detail }) => detail);
  return { user: rootStore.userInfoStore, server, phone, voice };
}

async function startBreathing() {
  const app = await setUp();
  store.onVideoLoad();
  jest.advanceTimersByTime(ANIMATION_DELAY);
  return app;
}

afterEach(() => {
  store.dispose();
  jest.useRealTimers();
});

test('breathing starts for a video that loads late, and stays still at its end', async () => {
  const { voice } = await setUp();
  jest.advanceTimersByTime(ANIMATION_DELAY * 2);
  expect(store.isBreathing).toBe(false);
  store.onVideoLoad();
  store.togglePause();
  store.togglePause();
  await store.onVideoEnd();
  expect([store.isBreathing, voice()]).toEqual([false, ['play 0.0', 'pause', 'play 0.0', 'pause']]);
});

test.each([
  [3, 12.5, 0, 'play 5.5'],
  [7.5, 3.2, 1, 'play 0.7'],
  [4, 0, 33, 'play 4.0'],
])('muted at %p s, after %p s of video and %p s of pause: %s', async (mutedAt, played, paused, activity) => {
  const { voice } = await startBreathing();
  jest.advanceTimersByTime(mutedAt * 1000);
  store.voice.toggle();
  jest.advanceTimersByTime(played * 1000);
  store.togglePause();
  jest.advanceTimersByTime(paused * 1000);
  store.togglePause();
  store.voice.toggle();
  expect(voice()).toEqual(['play 0.0', 'pause', activity]);
});

test('pulled-out headphones, which stop the voice alone on Android, pause the session as a whole', async () => {
  const { voice } = await startBreathing();
  SoundManager.onInterrupt?.();
  expect([store.isVideoPaused, voice()]).toEqual([true, ['play 0.0', 'pause']]);
});

test('the background switches the voice off, and one press brings it back in step', async () => {
  const { phone, voice } = await startBreathing();
  jest.advanceTimersByTime(2000);
  phone.background();
  jest.advanceTimersByTime(45_000);
  phone.foreground();
  jest.advanceTimersByTime(1000);
  expect(store.voice.isPlayBreathing).toBe(false);
  store.voice.toggle();
  expect(voice()).toEqual(['play 0.0', 'pause', 'play 3.0']);
});

test.each([
  ['a reward', { extra: { coinsTotal: 70, coinsGained: 20 } }, 20, 70],
  ['zeroes', { extra: { coinsTotal: 0, coinsGained: 0 } }, 0, 1250],
  ['a refusal with a reward', { isSuccess: false, errorCode: 2, extra: { coinsTotal: 70, coinsGained: 20 } }, 20, 70],
  ['a second time on one day', { isSuccess: false, errorCode: 2 }, undefined, 1250],
] as const)('completion is reported once, and ends well after %s', async (_case, answer, coins, coinsTotal) => {
  const { server, user } = await startBreathing();
  server.replace(COMPLETE, answer);
  await Promise.all([store.onVideoEnd(), store.onVideoEnd()]);
  expect(server.callsTo(COMPLETE)).toEqual([{ id: 'first-light' }]);
  expect(jest.mocked(replace).mock.calls).toEqual([[routes.MINDFULNESS_END, { coins }]]);
  expect(user.coinsTotal).toBe(coinsTotal);
});

test.each<[string, (server: Backend) => void]>([
  ['fails', (server) => server.fail(COMPLETE)],
  ['is refused', (server) => server.replace(COMPLETE, { isSuccess: false, errorCode: 1 })],
  ['loses its answer', (server) => server.loseAnswer(COMPLETE)],
])('a completion that %s can be tried again, and pays once', async (_case, spoil) => {
  const { server, user } = await startBreathing();
  store.rootStore.lifecycleHooks.reloadHome = async () => user.setCoinsTotal(server.member('HALVREN').coinsTotal);
  spoil(server);
  await store.onVideoEnd();
  expect([store.rewardError, jest.mocked(replace).mock.calls]).toEqual([expect.any(Error), []]);

  server.restore(COMPLETE);
  await store.finish.run();
  expect(replace).toHaveBeenCalledWith(routes.MINDFULNESS_END, { coins: 10 });
  await jest.advanceTimersByTimeAsync(1000);
  expect([user.coinsTotal, server.member('HALVREN').coinsTotal]).toEqual([1260, 1260]);
});

test('the coins are in the balance, also when the answer names them alone', async () => {
  const { server, user } = await startBreathing();
  store.rootStore.lifecycleHooks.reloadHome = () => user.setCoinsTotal(server.member('HALVREN').coinsTotal);
  server.amend(COMPLETE, ({ extra }) => delete extra?.coinsTotal);
  await store.onVideoEnd();
  expect([user.coinsTotal, jest.mocked(replace).mock.calls]).toEqual([1260, [[routes.MINDFULNESS_END, { coins: 10 }]]]);
});

test('someone who leaves while the reward is on its way keeps it, and is not pulled back', async () => {
  const { user } = await startBreathing();
  const ending = store.onVideoEnd();
  store.dispose();
  await ending;
  expect(user.coinsTotal).toBe(1260);
  expect(replace).not.toHaveBeenCalled();
});

test('someone who leaves without the reward gets it once the connection is back', async () => {
  const { server, user } = await startBreathing();
  setConnectionUp(false);
  server.fail(COMPLETE, 'drop');
  await store.onVideoEnd();
  store.dispose();
  const { unfinished } = store.rootStore;
  expect(unfinished.isAny).toBe(true);
  server.restore(COMPLETE);
  setConnectionUp(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(unfinished.isAny).toBe(false);
  expect([user.coinsTotal, jest.mocked(replace).mock.calls]).toEqual([1260, []]);
});

test('someone who leaves before the reward fails hears once that it is still to come, and has it after a return', async () => {
  const { server, user, phone } = await startBreathing();
  server.fail(COMPLETE);
  const ending = store.onVideoEnd();
  store.dispose();
  await ending;
  await store.finish.run();
  expect(jest.mocked(showToast).mock.calls).toEqual([[t('mindfulness:unpaid.description'), 'error', true]]);

  server.restore(COMPLETE);
  phone.background();
  phone.foreground();
  await jest.advanceTimersByTimeAsync(1000);
  expect(user.coinsTotal).toBe(1260);
  // They may have been in another app all the while.
  expect(takeBackToast).toHaveBeenCalledWith(t('mindfulness:unpaid.description'));
});

test('someone who leaves after a lost answer sees the coins at once', async () => {
  const { server, user } = await startBreathing();
  server.loseAnswer(COMPLETE);
  await store.onVideoEnd();
  server.restore(COMPLETE);
  user.setCoinsTotal(1250);
  const reloadHome = jest.fn();
  store.rootStore.lifecycleHooks.reloadHome = reloadHome;
  store.dispose();
  await jest.advanceTimersByTimeAsync(1000);
  expect(reloadHome).toHaveBeenCalledTimes(1);
});

test('a reward that arrives under another screen is shown at the return', async () => {
  const { user } = await startBreathing();
  const ending = store.onVideoEnd();
  store.setIsCovered(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect([user.coinsTotal, jest.mocked(replace).mock.calls]).toEqual([1260, []]);
  store.setIsCovered(false);
  await ending;
  expect(replace).toHaveBeenCalledWith(routes.MINDFULNESS_END, { coins: 10 });
});
