import { getNow, isToday, toISOString } from '@/core/format/dates';
import { t, type TextKey } from '@/core/i18n/t';
import { toTenths } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { optional } from '@/core/user/fields/optional';
import { MAX_HOURS_OF_SLEEP, MIN_HOURS_OF_SLEEP } from '@/core/validation/measurementLimits';
import type { SleepSyncDates } from '@/features/steps/sync/contract';
import { getIsSmartWatchConnected } from '@/features/watches/connectionStatus';
import type { RootStore } from '@/shell/RootStore';
import type { TimeOfDay } from '@/ui/pickers/TimePicker';
import { userSleepCardErrorCodes as codes } from '../contract';
import type { SleepRecord } from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import type { MeasurementUpdate } from '../store/sendMeasurement';

export const sleepFields = {
  sleep: initially<SleepRecord>({}),
  sleepStartTime: initially<TimeOfDay>({ hour: 23, minute: 0 }),
  sleepEndTime: initially<TimeOfDay>({ hour: 7, minute: 0 }),
  sleepInputError: initially<string | null>(null),
  isWantToChangeHoursOfSleep: false,
  sleepSyncDates: optional<SleepSyncDates>(),
  isGetSleepReminder: false,
  isShowGoalReachedPopupSleep: false,
  gainCoinsDeltaSleep: initially<number | null>(null),
};

const errorKeys: Record<number, TextKey> = {
  [codes.ERROR_TYPE_USER_HOURS_OF_SLEEP_EXCEED]: 'HomeMerova:sleepCard.inputError.exceeded',
  [codes.ERROR_TYPE_USER_HOURS_OF_SLEEP_NOT_ENOUGH]: 'HomeMerova:sleepCard.inputError.notEnough',
  [codes.ERROR_TYPE_OTHER]: 'Common:Error',
};

function getUpdateSleepErrorText(errorCode: number): string | null {
  const key = errorKeys[errorCode];
  return key ? t(key) : null;
}

function getErrorMessageHoursOfSleep(hoursOfSleep: number): string | undefined {
  if (hoursOfSleep > MAX_HOURS_OF_SLEEP) return t('HomeMerova:sleepCard.inputError.exceeded');
  if (hoursOfSleep < MIN_HOURS_OF_SLEEP) return t('HomeMerova:sleepCard.inputError.notEnough');
  return undefined;
}

/** Both times travel on today's date; a bedtime after the wake-up time counts as the evening before. */
function getNight({ sleepStartTime, sleepEndTime }: HomeMerovaStore) {
  const today = getNow().startOf('day');
  const [start, end] = [today.set(sleepStartTime), today.set(sleepEndTime)];
  const bedtime = start > end ? start.minus({ days: 1 }) : start;
  return {
    hoursOfSleep: toTenths(end.diff(bedtime).as('hours')),
    sleepStartTime: toISOString(start),
    sleepEndTime: toISOString(end),
  };
}

export const isSleepGoalMet = ({ todayResult, dailyGoal }: SleepRecord) =>
  todayResult != null && dailyGoal != null && todayResult >= dailyGoal;

export const sleepUpdate: MeasurementUpdate<{ sleep: SleepRecord; isShouldSeePopUpForReachingSleepGoal?: boolean }> = {
  tag: 'updateHoursOfSleep homeMerova',
  busyFlag: 'isSending',
  errors: {
    field: 'sleepInputError',
    ofInput: (store) => getErrorMessageHoursOfSleep(getNight(store).hoursOfSleep),
    ofCode: getUpdateSleepErrorText,
  },
  send: (store) => httpCall('screens/homeMerova/updateHoursOfSleep', getNight(store)).then(extraOf),
  write(store, { sleep }) {
    store.sleep = { ...store.sleep, ...sleep };
    store.isWantToChangeHoursOfSleep = false;
  },
  findSaved: ({ sleep }, store) => (sleep?.todayResult === getNight(store).hoursOfSleep ? { sleep } : undefined),
  coinsField: 'gainCoinsDeltaSleep',
  goalFlag: 'isShouldSeePopUpForReachingSleepGoal',
  celebrate(store, { sleep, isShouldSeePopUpForReachingSleepGoal }) {
    const night = { dailyGoal: store.sleep.dailyGoal, ...sleep };
    store.isShowGoalReachedPopupSleep = Boolean(isShouldSeePopUpForReachingSleepGoal) && isSleepGoalMet(night);
  },
};

/** Whether sleep comes from a watch, and whether last night's has arrived. */
export function checkShouldShowSleepAutoSyncComponents(rootStore: RootStore, sleepSyncDates: SleepSyncDates = {}) {
  const { lastUpdateSleepSync, lastUpdateSleepManual } = sleepSyncDates;
  return {
    isConnectedToSmartWatch: getIsSmartWatchConnected(rootStore),
    isSyncedToday: !!lastUpdateSleepSync && isToday(lastUpdateSleepSync),
    isLastUpdateFromSync: (lastUpdateSleepSync ?? 0) > (lastUpdateSleepManual ?? 0),
  };
}
