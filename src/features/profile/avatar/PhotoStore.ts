import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import type { Picture } from '@/platform/picturePicker/types';
import { showToast } from '@/ui/toast/showToast';
import { updateUser } from '../saving';

/** Changes and deletes the user's picture. A new one shows at once, and gives way to the old one if it is not saved. */
export class PhotoStore {
  isChangePhotoModalVisible = false;
  newPhotoSelected: Picture | undefined = undefined;

  readonly uploadPhoto = new OneAtATime(
    'uploadPhoto',
    (picture: Picture) => this.upload(picture),
    () => {
      this.newPhotoSelected = undefined;
      showToast(t('profile:photo.uploadFailed'), 'error');
    },
  );

  readonly deletePhoto = new OneAtATime(
    'deletePhoto',
    () => this.remove(),
    () => showToast(t('profile:photo.deleteFailed'), 'error'),
  );

  constructor() {
    makeAutoObservable(this, { newPhotoSelected: observableRef }, { autoBind: true });
  }

  get isBusy(): boolean {
    return this.uploadPhoto.isRunning || this.deletePhoto.isRunning;
  }

  setIsChangePhotoModalVisible(isVisible: boolean) {
    this.isChangePhotoModalVisible = isVisible;
  }

  private async upload(picture: Picture) {
    this.newPhotoSelected = picture;
    const answer = await httpCall('screens/personalDetails/saveUserImage', { userImage: picture.base64 });
    await updateUser({ userImageUrl: extraOf(answer).userImageUrl });
  }

  private async remove() {
    throwIfRefused(await httpCall('screens/personalDetails/deleteUserImage'));
    this.newPhotoSelected = undefined;
    await updateUser({ userImageUrl: null });
  }
}
