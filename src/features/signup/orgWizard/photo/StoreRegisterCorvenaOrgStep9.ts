/*
 * Holds the chosen photo and sends the whole registration record at the end of the wizard.
 * Submitting ends in one of three ways: an error code becomes a text on the step, a self-service
 * organisation goes on to the permission flow, and the others get the location screen. A thrown
 * failure takes a separate path, through the submit's error callback.
 */
import { makeAutoObservable } from 'mobx';
import { getRootStore } from '@/core/rootStore';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { continueToNextScreen } from '@/features/onboarding/fitness/permissionRouting';
import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Picture } from '@/platform/picturePicker/types';
import { finishRegistration, getErrorTextByErrorCode } from '../../finish/finishRegistration';
import { openStep, type WizardParams, type WizardProps } from '../wizardParams';

/** The optional photo, and the end of the wizard. */
export class StoreRegisterCorvenaOrgStep9 {
  newPhotoSelected: Picture | undefined = undefined;
  isChangePhotoModalVisible = false;
  errorText = '';

  readonly submit = new OneAtATime(
    'finishRegistration',
    () => this.finish(),
    (error) => (this.errorText = getFailureText(error, 'registerStep2:Alert.general.text')),
  );

  constructor(readonly params: WizardParams) {
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  /** Whoever goes back to correct what was refused comes on with other details. */
  dispose() {
    // Only the refusal goes. openStep keeps this store for the sign-up, so the chosen photo is
    // still here on return.
    this.errorText = '';
  }

  setIsChangePhotoModalVisible(isVisible: boolean) {
    this.isChangePhotoModalVisible = isVisible;
  }

  uploadPhoto(picture: Picture) {
    this.newPhotoSelected = picture;
  }

  deletePhoto() {
    this.newPhotoSelected = undefined;
  }

  private async finish() {
    const { registrationWizardInfo, segmentTheme } = this.params;
    this.errorText = '';
    // userImage comes after the spread, so it replaces one already in the record. Without a photo
    // it is undefined, which is how a deleted photo stays out of a second try.
    const record = { ...registrationWizardInfo, userImage: this.newPhotoSelected?.base64 };
    const errorCode = await finishRegistration(record);

    // The segment is read only after the awaited registration, because the user's details may not
    // be there before it.
    if (errorCode) this.errorText = getErrorTextByErrorCode(errorCode);
    else if (getRootStore().userInfoStore.segment?.isSelfServiceSegment) await continueToNextScreen(segmentTheme);
    else reset(routes.LOCATION_PERMISSION_SCREEN, { segmentTheme });
  }
}

export const [RegisterCorvenaOrgStep9StoreProvider, useRegisterCorvenaOrgStep9Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => openStep(StoreRegisterCorvenaOrgStep9, params),
);
