import { makeAutoObservable, observableRef } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { Picture } from '@/platform/picturePicker/types';
import { updateUser } from '../saving';

/** Changes and deletes the user's picture. A new one shows at once, and gives way to the old one if it is not saved. */
export class PhotoStore {
  isChangePhotoModalVisible = false;
  newPhotoSelected: Picture | undefined = undefined;

  readonly uploadPhoto = new OneAtATime(
    'uploadPhoto',
    (picture: Picture) => this.upload(picture),
    (error) => {
      this.newPhotoSelected = undefined;
      showFailureToast(error, 'profile:photo.uploadFailed');
    },
  );

  readonly deletePhoto = new OneAtATime(
    'deletePhoto',
    () => this.remove(),
    (error) => showFailureToast(error, 'profile:photo.deleteFailed'),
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
