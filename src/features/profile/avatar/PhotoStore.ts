/*
 * Uploads a picked picture or deletes the saved one, then brings the user's details into line.
 * Both actions wait in one queue of their own, so an upload and a deletion do not overlap.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, throwIfRefused } from '@/core/server/refusal';
import { makeQueue } from '@/core/state/makeQueue';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { unlessMade } from '@/core/user/unlessMade';
import type { Picture } from '@/platform/picturePicker/types';
import { updateUser } from '../saving';

/** Apart from the details, which need not wait for a picture. */
const saveInTurn = makeQueue();

/** Changes and deletes the user's picture. A new one shows at once, and gives way to the old one if it is not saved. */
export class PhotoStore {
  isChangePhotoModalVisible = false;
  newPhotoSelected: Picture | undefined = undefined;

  readonly uploadPhoto = new OneAtATime(
    'uploadPhoto',
    (picture: Picture) => {
      // Set before the upload joins the queue, so the picture shows even while an earlier save has
      // its turn.
      this.newPhotoSelected = picture;
      return saveInTurn(() => this.upload(picture));
    },
    (error) => {
      this.newPhotoSelected = undefined;
      showFailureToast(error, 'profile:photo.uploadFailed', 'Common:failed.noAnswer');
    },
  );

  readonly deletePhoto = new OneAtATime(
    'deletePhoto',
    () => saveInTurn(this.remove),
    (error) => showFailureToast(error, 'profile:photo.deleteFailed', 'Common:failed.noAnswer'),
  );

  constructor() {
    // The picture is tracked by reference: replacing it is noticed, and its contents stay plain.
    // `autoBind` is what lets `this.remove` be handed to the queue without its object.
    makeAutoObservable(this, { newPhotoSelected: observableRef }, { autoBind: true });
  }

  get isBusy(): boolean {
    return this.uploadPhoto.isRunning || this.deletePhoto.isRunning;
  }

  setIsChangePhotoModalVisible(isVisible: boolean) {
    this.isChangePhotoModalVisible = isVisible;
  }

  private async upload(picture: Picture) {
    const { userInfoStore } = getRootStore();
    // Must be read before the call, because the check below takes a different address as the sign
    // that the change was made.
    const previous = userInfoStore.userImageUrl;
    const change = httpCall('screens/personalDetails/saveUserImage', { userImage: picture.base64 }).then(extraOf);
    const answer = await unlessMade(change, () => userInfoStore.userImageUrl !== previous);
    await updateUser({ userImageUrl: answer?.userImageUrl });
  }

  private async remove() {
    const change = httpCall('screens/personalDetails/deleteUserImage').then(throwIfRefused);
    await unlessMade(change, () => !getRootStore().userInfoStore.userImageUrl);
    // A successful upload leaves its pick in place, and that would go on covering the picture just
    // deleted.
    this.newPhotoSelected = undefined;
    await updateUser({ userImageUrl: null });
  }
}
