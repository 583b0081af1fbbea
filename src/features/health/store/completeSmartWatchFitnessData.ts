import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** Sends the phone's steps for the time since the watch last synced. Never rejects. */
export async function completeSmartWatchFitnessData(store: HomeMerovaStore, datapointsFromLastSync: string) {
  try {
    const answer = await httpCall('screens/home/completeSmartWatchFitnessData', { datapointsFromLastSync });
    if (!answer.isSuccess) throw new Error('The server refused the data points');
    store.calculatedScorePercentage = answer.calculatedScorePercentage || store.calculatedScorePercentage;
    store.reachedWeekGoalFromSync ??= answer.lastWeekReachedGoal;
    store.reachedDayGoalFromSync ??= answer.lastDayReachedGoal;
    return { daysUpdatedFromSync: answer.daysUpdatedFromSync };
  } catch (error) {
    logException(error, 'completeSmartWatchFitnessData');
    return undefined;
  }
}
