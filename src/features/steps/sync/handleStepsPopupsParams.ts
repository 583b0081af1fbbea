import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import type { StepsMeasurements } from './stepsMeasurements';

/** Raises the popup of the goal that the last sync reached on the Merova home: the week's before the day's. */
export function handleStepsPopupsParams(store: StepsMeasurements): void {
  const { userInfoStore } = store.rootStore;
  const { reachedWeekGoalFromSync: week, reachedDayGoalFromSync: day } = store;
  if (week) {
    const isWithShareImage = userInfoStore.featureFlags?.isShowGoalReachedPopupStepsWeeklyWithShareImg;
    store[isWithShareImage ? 'isShowGoalReachedPopupStepsWeeklyNew' : 'isShowGoalReachedPopupStepsWeekly'] = true;
    // The popup with the share picture asks for a rating itself, when it is dismissed.
    store.isRatingPopupVisible = store.isShowRatingPopup && !isWithShareImage;
    SoundPlayer.PlayClaps(userInfoStore.isSoundOff);
    store.isSyncingSteps = false;
    store.gainCoinsDeltaStepsWeekly = week.coinsForGoalWeekly ?? null;
  } else if (day) {
    store.dayReachedGoalSteps = day;
    store.isShowGoalReachedPopupStepsDaily = true;
    store.gainCoinsDeltaStepsDaily = (day.lastDayReachedGoal ?? day).gainCoinsDelta ?? null;
  }
}
