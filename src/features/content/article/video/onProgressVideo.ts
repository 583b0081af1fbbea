import { persistQuietly } from '@/core/user/persist';
import type { RootStore } from '@/shell/RootStore';

export const PROGRESS_INTERVAL_MS = 15_000;

const STEP_SECONDS = PROGRESS_INTERVAL_MS / 1000;
const REPORT_PERIOD_SECONDS = 300;
const COMPLETION_SHARE = 0.85;

/** Counts one step of viewing time, however far the position moved: seeking ahead earns nothing. */
export async function onProgressVideo(rootStore: RootStore, lastTimeInVideo: number): Promise<void> {
  const { userInfoStore, uiStore } = rootStore;
  const store = uiStore.uiStoreArticle;
  if (!store.article || Math.ceil(lastTimeInVideo - store.videoLastTimestamp) < STEP_SECONDS) return;

  const { article_id, training_attributes } = store.article;
  const seconds = (userInfoStore.trainingDurations[article_id] ?? 0) + STEP_SECONDS;
  const threshold = COMPLETION_SHARE * 60 * (training_attributes?.durationInMinutes ?? 0);
  const isNearlyDone = threshold > 0 && seconds >= threshold;
  if (isNearlyDone || seconds % REPORT_PERIOD_SECONDS === 0) store.sendUserDurationToServer(seconds);

  userInfoStore.setTrainingDurations({ ...userInfoStore.trainingDurations, [article_id]: seconds });
  store.videoLastTimestamp = lastTimeInVideo;
  await persistQuietly(userInfoStore);
}
