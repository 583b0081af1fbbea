/*
 * Holds three workers of the home: the check for a newer app version, the confirmation of the
 * terms and the rate popup. The first two reach the home's modals through getHome, while the rate
 * popup is opened by state alone. Each catches its own failures, as rootSaga requires.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { logError } from '@/core/actions/logError';
import type { ActionState } from '@/core/actions/rootReducer';
import { ratePopupIncShownCount, ratePopupSetDepositCount } from '@/core/actions/slices/auth';
import { setIsModalRateShown, setIsModalTermsAndConditionsShown } from '@/core/actions/slices/home';
import { setIsFetchingMandatoryVersion } from '@/core/actions/slices/mandatoryversion';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { updateStateInStorage } from '@/core/storage/legacyState';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { askForStoreUpdate, checkIfHigherVersionExists, type ForceNativeModal } from '@/core/versions/storeUpdate';

/** The first rate popup waits for this many deposits, and each later one for this many more than the last. */
const DEPOSITS_PER_RATE_POPUP = 10;

interface HomeModals extends ForceNativeModal {
  setModalTermsAndConditionsIsVisible(isVisible: boolean): void;
}

/** Gives the store that holds the home's modals. */
export type GetHome = () => HomeModals;

const selectAuth = (state: ActionState) => state.auth;

export function* checkMandatoryVersionExistsSaga(getHome: GetHome): SagaIterator {
  try {
    yield put(setIsFetchingMandatoryVersion(true));
    const isExists: boolean = yield call(checkIfHigherVersionExists);
    yield put(setIsFetchingMandatoryVersion(false));
    // getHome is called only here, so the home's store is not needed until there is an update to
    // ask for.
    if (isExists) askForStoreUpdate(getHome());
  } catch (error) {
    yield put(setIsFetchingMandatoryVersion(false));
    yield put(logError(error, 'checkMandatoryVersionExistsSaga'));
  }
}

export function* confirmTermsSaga(getHome: GetHome): SagaIterator {
  try {
    yield call(() => httpCall('termsandcondition/confirm').then(throwIfRefused));
    // Reached only when the server has accepted: throwIfRefused turns a refusal into an error, and
    // the modal then stays open for another try.
    getHome().setModalTermsAndConditionsIsVisible(false);
    yield put(setIsModalTermsAndConditionsShown(false));
  } catch (error) {
    logException(error, 'confirmTermsSaga');
    showFailureToast(error);
  }
}

export function* checkRateSaga(): SagaIterator {
  try {
    const auth: ActionState['auth'] = yield select(selectAuth);
    // With 2 popups already shown, 10 * (2 + 1) = 30 deposits are needed: 29 returns below, 30
    // opens the popup. The count goes back to 0 after each popup, so the 30 are counted from the
    // last one.
    const depositsNeeded = DEPOSITS_PER_RATE_POPUP * (auth.ratePopupShownCount + 1);
    if (auth.ratePopUpIsFilled || auth.ratePopupDepositsCount < depositsNeeded) return;

    yield put(setIsModalRateShown(true));
    yield put(ratePopupIncShownCount());
    yield put(ratePopupSetDepositCount(0));
    // Read again because auth still holds the counts from before the two updates. For a first
    // popup at 10 deposits, 1 and 0 are stored, not 0 and 10.
    const { ratePopupShownCount, ratePopupDepositsCount }: ActionState['auth'] = yield select(selectAuth);
    yield call(updateStateInStorage, { auth: { ratePopupShownCount, ratePopupDepositsCount } });
  } catch (error) {
    yield put(logError(error, 'checkRateSaga'));
  }
}
