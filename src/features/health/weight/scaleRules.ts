import { getNow, startOfWeek } from '@/core/format/dates';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

/** Whether the latest weight came from the scale rather than from the user's hand. */
export const checkShouldShowBmiAutoSyncComponents = (lastScaleSync = 0, lastManualWeightInputDate = 0) =>
  lastScaleSync > lastManualWeightInputDate;

/** Whether the card speaks to the owner of a smart scale. */
export function isUsingSmartScale({ featureFlags, lastSyncWithSmartScale, lastManualWeightInputDate }: UserInfoStore) {
  if (!featureFlags?.isVersion9Merova) return Boolean(featureFlags?.isVersion8Merova && lastSyncWithSmartScale);
  return checkShouldShowBmiAutoSyncComponents(lastSyncWithSmartScale, lastManualWeightInputDate);
}

export const isThisWeek = (time: number | undefined) =>
  !!time && startOfWeek(time).hasSame(startOfWeek(getNow()), 'day');
