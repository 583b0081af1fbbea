import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { readNumber } from '@/core/validation/measurementLimits';
import type { BmiRecord } from '../records';
import { initially } from '../store/initially';
import type { MeasurementUpdate } from '../store/sendMeasurement';
import { getErrorCodeWeight, getUpdateBmiErrorText } from './weightErrors';

export const emptyWeightInput = {
  /** As typed. */
  userWeight: '',
  userWeightInputError: initially<string | null>(null),
};

export const weightFields = {
  bmi: initially<BmiRecord>({}),
  ...emptyWeightInput,
  isSyncingWeight: false,
  isShowGoalReachedPopupBmi: false,
  gainCoinsDeltaBmi: initially<number | null>(null),
};

export const weightUpdate: MeasurementUpdate<
  { bmi: BmiRecord; lastManualWeightInputDate?: number },
  [userWeight: string]
> = {
  tag: 'updateUserBmi homeMerova',
  busyFlag: 'isSending',
  errors: {
    field: 'userWeightInputError',
    ofInput: ({ userWeight }) => getErrorCodeWeight(userWeight),
    ofCode: getUpdateBmiErrorText,
  },
  send: (_store, userWeight) =>
    httpCall('screens/homeMerova/updateUserBmi', { userWeight: String(readNumber(userWeight)) }).then(extraOf),
  write(store, { bmi, lastManualWeightInputDate }, userWeight) {
    store.bmi = { ...store.bmi, ...bmi };
    // The user may be at another card by now, whose step this is as well, or have corrected the weight meanwhile.
    if (store.openCard === 'bmiCard' && store.userWeight === userWeight) store.resetCardInput();
    if (lastManualWeightInputDate) store.rootStore.userInfoStore.lastManualWeightInputDate = lastManualWeightInputDate;
  },
  // Last week's weight may have been the same.
  findSaved: ({ bmi }, _store, userWeight) =>
    bmi?.weeklyResult && bmi.weight === readNumber(userWeight) ? { bmi } : undefined,
  coinsField: 'gainCoinsDeltaBmi',
  celebrate(store) {
    store.isShowGoalReachedPopupBmi = true;
  },
};
