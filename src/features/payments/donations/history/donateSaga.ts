import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import {
  MODAL_DONATE_FETCHING,
  MODAL_DONATE_HIDDEN,
  MODAL_DONATE_SUCCESS,
  modalDonateCloseSuccess,
  setCoinsToDonate,
  setErrorDialogMsg,
  setIsErrorDialogVisible,
  setModalDonateMode,
} from '@/core/actions/slices/donations';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getRootStore } from '@/core/rootStore';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { doDonate, type Outcome } from '../doDonate';
import { createFundraisersLoad } from './createFundraisersLoad';

/** Lets one modal settle before the next takes its place. */
const PAUSE_MS = 500;

/** Shows what the user has given. Nobody waits for it: until the worker ends, it takes no other donation. */
const reload = () => void createFundraisersLoad(getRootStore()).refresh();

function* applaud(coins: number): SagaIterator {
  yield put(setCoinsToDonate(String(coins)));
  yield delay(PAUSE_MS);
  SoundPlayer.PlayClaps(getRootStore().userInfoStore.isSoundOff);
  yield put(setModalDonateMode(MODAL_DONATE_SUCCESS));
  yield delay(PAUSE_MS);
  yield take(modalDonateCloseSuccess.match);
  yield put(setCoinsToDonate(null));
  yield delay(PAUSE_MS);
  yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
  reload();
}

function* showRefusal(reason: string): SagaIterator {
  yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
  yield delay(PAUSE_MS);
  yield put(setIsErrorDialogVisible(true));
  yield put(setErrorDialogMsg(reason));
}

/** Carries a donation from the request to the closing of its modal, also when the screen is left meanwhile. */
export function* donateSaga(): SagaIterator {
  try {
    sendAnalyticsEvent(analyticsEvents.EVENT_DONATE);
    yield put(setModalDonateMode(MODAL_DONATE_FETCHING));
    const { donations }: ActionState = yield select();
    const outcome: Outcome = yield call(doDonate, donations.coinsToDonate, donations.activeFundraiser);
    yield outcome.refusal === undefined ? call(applaud, outcome.coins) : call(showRefusal, outcome.refusal);
  } catch (error) {
    yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
    yield put(logError(error, 'donateSaga', true));
    showFailureToast(error, undefined, 'donations:noAnswer');
    reload();
  }
}
