import { persistQuietly } from '@/core/user/persist';
import type { RootStore } from '@/shell/RootStore';

export const PROGRESS_INTERVAL_MS = 15_000;

const REPORT_PERIOD_SECONDS = 300;
const COMPLETION_SHARE = 0.85;

const periodsIn = (seconds: number) => Math.floor(seconds / REPORT_PERIOD_SECONDS);

/**
 * Counts the seconds played since the last call. They are never more than the time that has passed, so a jump ahead earns
 * nothing; a jump back starts afresh from there.
 */
export async function onProgressVideo(rootStore: RootStore, position: number): Promise<void> {
  const { userInfoStore, uiStore } = rootStore;
  const store = uiStore.uiStoreArticle;
  if (!store.article) return;
  const msPassed = Math.min(Date.now() - store.videoCountedAt, PROGRESS_INTERVAL_MS);
  const played = Math.min(position - store.videoLastTimestamp, msPassed / 1000);
  store.videoLastTimestamp = position;
  store.videoCountedAt = Date.now();
  if (played <= 0) return;

  const { article_id, training_attributes } = store.article;
  const counted = userInfoStore.trainingDurations[article_id] ?? 0;
  const seconds = counted + played;
  const threshold = COMPLETION_SHARE * 60 * (training_attributes?.durationInMinutes ?? 0);
  const isNearlyDone = threshold > 0 && seconds >= threshold;
  userInfoStore.setTrainingDurations({ ...userInfoStore.trainingDurations, [article_id]: seconds });
  if (isNearlyDone || periodsIn(seconds) > periodsIn(counted)) void store.sendUserDurationToServer();
  await persistQuietly(userInfoStore);
}
