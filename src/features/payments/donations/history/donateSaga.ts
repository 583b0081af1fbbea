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
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { isAnswerLost } from '@/core/server/httpErrors';
import { showToast } from '@/core/toast/showToast';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { doDonate } from '../doDonate';
import { createFundraisersLoad } from './createFundraisersLoad';

/** Lets one modal settle before the next takes its place. */
const PAUSE_MS = 500;

function* applaud(): SagaIterator {
  yield delay(PAUSE_MS);
  SoundPlayer.PlayClaps(getRootStore().userInfoStore.isSoundOff);
  yield put(setModalDonateMode(MODAL_DONATE_SUCCESS));
  yield delay(PAUSE_MS);
  yield take(modalDonateCloseSuccess.match);
  yield put(setCoinsToDonate(null));
  yield delay(PAUSE_MS);
  yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
}

function* showRefusal(reason: string): SagaIterator {
  yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
  yield delay(PAUSE_MS);
  yield put(setIsErrorDialogVisible(true));
  yield put(setErrorDialogMsg(reason));
}

/** The coins may have been given, so nobody is left to send them again before they have seen what arrived. */
function* showWhatArrived(): SagaIterator {
  showToast(t('donations:noAnswer'), 'error', true);
  yield call(createFundraisersLoad(getRootStore()).refresh);
}

/** Carries a donation from the request to the closing of its modal, also when the screen is left meanwhile. */
export function* donateSaga(): SagaIterator {
  try {
    sendAnalyticsEvent(analyticsEvents.EVENT_DONATE);
    yield put(setModalDonateMode(MODAL_DONATE_FETCHING));
    const { donations }: ActionState = yield select();
    const refusal: string | undefined = yield call(doDonate, donations.coinsToDonate, donations.activeFundraiser);
    yield refusal ? call(showRefusal, refusal) : call(applaud);
  } catch (error) {
    yield put(setModalDonateMode(MODAL_DONATE_HIDDEN));
    yield put(logError(error, 'donateSaga'));
    if (isAnswerLost(error)) yield call(showWhatArrived);
  }
}
