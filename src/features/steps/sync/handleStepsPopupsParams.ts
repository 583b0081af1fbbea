import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { SyncAchievements } from './contract';
import type { StepsMeasurements } from './stepsMeasurements';

type ReachedGoals = SyncAchievements & { isShowRatingPopup?: boolean };

/** Opens the popup of a reached goal on the Merova home: the week's before the day's, and none over another modal. */
export function handleStepsPopupsParams(reached: ReachedGoals | undefined, store: StepsMeasurements): void {
  const { userInfoStore, screens } = store.rootStore;
  if (!reached || screens.storeHome.isHomeShowingModal) return;

  const { lastWeekReachedGoal: week, lastDayReachedGoal: day } = reached;
  if (week) {
    const isWithShareImage = userInfoStore.featureFlags?.isShowGoalReachedPopupStepsWeeklyWithShareImg;
    store[isWithShareImage ? 'isShowGoalReachedPopupStepsWeeklyNew' : 'isShowGoalReachedPopupStepsWeekly'] = true;
    store.isRatingPopupVisible = Boolean(reached.isShowRatingPopup);
    SoundPlayer.PlayClaps(userInfoStore.isSoundOff);
    store.isSyncingSteps = false;
    store.gainCoinsDeltaStepsWeekly = week.coinsForGoalWeekly;
  } else if (day) {
    store.dayReachedGoalSteps = day;
    store.isShowGoalReachedPopupStepsDaily = true;
    store.gainCoinsDeltaStepsDaily = (day.lastDayReachedGoal ?? day).gainCoinsDelta ?? null;
  }
}
