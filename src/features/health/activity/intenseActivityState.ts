/*
 * Holds the intense-activity part of the health store: its fields, the checks on typed minutes,
 * and the steps for sending an entry and taking in the answer. Before the request goes out, send
 * notes the week's minutes as a baseline. The answer is merged by write, while findSaved compares
 * a record with that baseline to tell whether the entry did reach the server. Both ways can end in
 * celebrate, which opens the goal popup.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { toHundredths } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { optional } from '@/core/user/fields/optional';
import {
  MAX_MINUTES_INTENSE_ACTIVITY_DURATION as maximum,
  MAX_USER_INTENSE_ACTIVITY_DURATION_TOTAL_PER_DAY as maxTotal,
  MIN_MINUTES_INTENSE_ACTIVITY_DURATION as minimum,
  readNumber,
} from '@/core/validation/measurementLimits';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { cardSteps } from '../cards/cardTables';
import { userIntenseActivityCardErrorCodes as codes } from '../contract';
import type { IntenseActivityType, WeeklyRecord } from '../records';
import type { HomeMerovaStore } from '../store/HomeMerovaStore';
import { initially } from '../store/initially';
import type { MeasurementUpdate } from '../store/sendMeasurement';

/**
 * The state of an entry not yet begun, kept apart from the weekly record so that the input can be
 * named without it. It is spread into the store's fields below.
 */
export const emptyActivityInput = {
  intenseActivityType: initially<IntenseActivityType | null>(null),
  /** Minutes, as typed. */
  intenseActivityDuration: '',
  intenseActivityInputError: initially<string | null>(null),
  /** The week's minutes when the entry was first sent. */
  minutesBeforeEntry: optional<number>(),
};

export const intenseActivityFields = {
  intenseActivity: optional<WeeklyRecord>(),
  ...emptyActivityInput,
  isShowGoalReachedPopupIntenseActivity: false,
};

const EXCEEDED = 'HomeMerova:intenseActivityCard.intenseActivityInputError.exceeded';
const NOT_ENOUGH = 'HomeMerova:intenseActivityCard.intenseActivityInputError.notEnough';

const errorKeys: Record<number, TextKey> = {
  [codes.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_EXCEEDED]: EXCEEDED,
  [codes.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_NOT_ENOUGH]: NOT_ENOUGH,
  [codes.ERROR_TYPE_INTENSE_ACTIVITY_DURATION_DAILY_MAX_TOTAL_EXCEEDED]:
    'HomeMerova:intenseActivityCard.intenseActivityInputError.totalExceeded',
  [codes.ERROR_TYPE_OTHER]: 'Common:Error',
};

/**
 * Null for a code outside the table, so no error text results. All three limits are passed each
 * time, and each text uses the ones it names.
 */
function getUpdateIntenseActivityErrorText(errorCode: number): string | null {
  const key = errorKeys[errorCode];
  return key ? t(key, { minimum, maximum, maxTotal }) : null;
}

/**
 * Undefined means the input is fine. Both limits are themselves allowed, and text that is not a
 * number is answered as too little.
 */
function getErrorMessageIntenseActivityDuration(typed: string): string | undefined {
  const minutes = readNumber(typed);
  if (Number.isNaN(minutes) || minutes < minimum) return t(NOT_ENOUGH, { minimum });
  return minutes > maximum ? t(EXCEEDED, { maximum }) : undefined;
}

export const intenseActivityUpdate: MeasurementUpdate<
  { intenseActivity: WeeklyRecord; isShowSuccessPopup?: boolean },
  [minutes: number]
> = {
  tag: 'updateIntenseActivity homeMerova',
  busyFlag: 'isSending',
  errors: {
    field: 'intenseActivityInputError',
    ofInput: (store) => getErrorMessageIntenseActivityDuration(store.intenseActivityDuration),
    ofCode: getUpdateIntenseActivityErrorText,
  },
  send(store, minutes) {
    // Only the first send sets the baseline; a repeat keeps it. With 40 minutes before an entry of
    // 30, it stays 40 even if the record has since grown to 70, so findSaved can still see the 30
    // as added.
    store.minutesBeforeEntry ??= store.intenseActivity?.todayResult ?? 0;
    return httpCall('screens/homeMerova/updateIntenseActivity', {
      intenseActivityType: store.intenseActivityType,
      intenseActivityDuration: String(minutes),
    }).then(extraOf);
  },
  write(store, { intenseActivity }, minutes) {
    const { todayResult = 0, weeklyGoal } = store.intenseActivity ?? {};
    // The order matters: the local sum is only a fallback, and fields in the answer replace it. 40
    // plus 30 gives 70, but an answer that says 75 wins.
    store.intenseActivity = { todayResult: todayResult + minutes, weeklyGoal, ...intenseActivity };
    // The user may be at another card by now, whose step this is as well.
    if (store.openCard !== 'intenseActivityCard') return;
    // Back to the first step with an empty field, and without the baseline, so that the next entry
    // takes a fresh one.
    store.cardStepToShow = cardSteps.STEP_ONE;
    store.intenseActivityDuration = '';
    store.minutesBeforeEntry = undefined;
  },
  // Looks for the entry in a record by how much the week has grown. From 40 to 70 covers an entry
  // of 30, while 60 does not. Without a baseline, Infinity makes the growth negative, so nothing
  // counts as saved. Rounding matters for fractions: 0.3 - 0.1 comes out just under 0.2 and would
  // miss an entry of 0.2.
  findSaved({ intenseActivity }, { minutesBeforeEntry = Infinity }, minutes) {
    const { todayResult = 0, weeklyGoal = Infinity } = intenseActivity ?? {};
    // A watch may have added some of its own meanwhile.
    if (!intenseActivity || toHundredths(todayResult - minutesBeforeEntry) < minutes) return undefined;
    // True only when this growth crosses the goal: 140 to 160 passes a goal of 150, but 155 to 185
    // was past it already. Without a goal it is false.
    return { intenseActivity, isShowSuccessPopup: minutesBeforeEntry < weeklyGoal && todayResult >= weeklyGoal };
  },
  celebrate(store, { isShowSuccessPopup = false }) {
    // Written before the early return, so an entry that does not reach the goal also clears an
    // earlier popup.
    store.isShowGoalReachedPopupIntenseActivity = isShowSuccessPopup;
    if (!isShowSuccessPopup) return;
    SoundPlayer.PlayClaps(store.rootStore.userInfoStore.isSoundOff);
    // The answer does not name the coins that the week has earned.
    void store.loader.load.refresh();
  },
};

/**
 * The type is stored before the step changes, so the third step finds it in place.
 */
export function pickActivityType(store: HomeMerovaStore, type: IntenseActivityType): void {
  store.intenseActivityType = type;
  store.cardStepToShow = cardSteps.STEP_THREE;
}
