import { makeAutoObservable } from 'mobx';
import { getRootStore } from '@/core/rootStore';
import { isNetworkError } from '@/core/server/httpErrors';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { continueToNextScreen } from '@/features/onboarding/fitness/permissionRouting';
import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Picture } from '@/platform/picturePicker/types';
import { finishRegistrationErrors } from '../../contract';
import { finishRegistration, getErrorTextByErrorCode } from '../../finish/finishRegistration';
import type { WizardParams, WizardProps } from '../wizardParams';

/** The optional photo, and the end of the wizard. */
export class StoreRegisterCorvenaOrgStep9 {
  newPhotoSelected: Picture | undefined = undefined;
  isChangePhotoModalVisible = false;
  errorText = '';

  readonly submit = new OneAtATime('finishRegistration', () => this.finish());

  constructor(readonly params: WizardParams) {
    makeAutoObservable(this, { params: false }, { autoBind: true });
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
    const record = { ...registrationWizardInfo, userImage: this.newPhotoSelected?.base64 };
    const errorCode = await finishRegistration(record).catch((error: unknown) => {
      // The general alert says nothing of a lost connection.
      if (isNetworkError(error)) return finishRegistrationErrors.GENERAL;
      throw error;
    });

    if (errorCode) this.errorText = getErrorTextByErrorCode(errorCode);
    else if (getRootStore().userInfoStore.segment?.isSelfServiceSegment) await continueToNextScreen(segmentTheme);
    else reset(routes.LOCATION_PERMISSION_SCREEN, { segmentTheme });
  }
}

export const [RegisterCorvenaOrgStep9StoreProvider, useRegisterCorvenaOrgStep9Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => new StoreRegisterCorvenaOrgStep9(params),
);
