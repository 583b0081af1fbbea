import { makeAutoObservable } from 'mobx';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { extraWithoutSuccess, throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import type { GroupId } from '@/features/groups/contract';
import type { Picture } from '@/platform/picturePicker/types';
import type { RootStore } from '@/shell/RootStore';
import { setNewGroupImageForCompetitionScreen } from './competitionGroupImage';

type Choice = Pick<Picture, 'base64'> | 'delete';

/** The picture of the user's group. Every choice is sent at once, and the latest replaces one that still waits. */
export class StoreEditGroupDetails {
  isChangePhotoModalVisible = false;
  /** The picture that the server holds. */
  private savedImage: string | undefined = undefined;
  private isPhotoDeleted = false;
  private waiting: Choice | undefined = undefined;

  readonly load = new Load(
    'corvenaOrg - editGroupDetails - getScreenData',
    () => httpCall('screens/getGroupDetails', { groupId: this.groupId }),
    (answer) => {
      this.savedImage = answer.extra?.groupImageUrl;
    },
  );

  readonly save = new OneAtATime('saveGroupDetailsCorvenaOrg', () => this.saveGroupDetailsCorvenaOrg());

  constructor(
    readonly rootStore: RootStore,
    readonly groupId: GroupId,
  ) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** A removal shows at once; a new picture only when the server has it. */
  get userGroupImage(): string | undefined {
    return this.isPhotoDeleted ? undefined : this.savedImage;
  }

  onMount() {
    return this.load.run();
  }

  setIsChangePhotoModalVisible(isVisible: boolean) {
    this.isChangePhotoModalVisible = isVisible;
  }

  async uploadPhoto(picture: Pick<Picture, 'base64'>) {
    await this.choose(picture);
  }

  async deletePhoto() {
    if (!this.isPhotoDeleted) await this.choose('delete');
  }

  private choose(choice: Choice) {
    this.load.cancel();
    this.waiting = choice;
    this.isPhotoDeleted = choice === 'delete';
    return this.save.run();
  }

  private async saveGroupDetailsCorvenaOrg() {
    while (this.waiting) {
      const choice = this.waiting;
      this.waiting = undefined;
      try {
        this.setSavedImage(await this.send(choice));
      } catch (error) {
        logException(error, 'saveGroupDetailsCorvenaOrg');
        showFailureToast(error, 'corvenaOrg:EditGroupDetails.failed');
      }
    }
    this.isPhotoDeleted = false;
  }

  /** Resolves to the address of the group's picture after the change. */
  private async send(choice: Choice): Promise<string | undefined> {
    const { groupId } = this;
    if (choice === 'delete') {
      throwIfRefused(await httpCall('screens/editGroupDetails/deleteGroupImage', { groupId }));
      return undefined;
    }
    const answer = await httpCall('screens/editGroupDetails/saveGroupImage', { groupId, groupImage: choice.base64 });
    return extraWithoutSuccess(answer).newGroupImageUrl;
  }

  private setSavedImage(imageUrl: string | undefined) {
    this.savedImage = imageUrl;
    this.rootStore.sharedHomeCorvenaOrg.setUserGroupImage(imageUrl);
    setNewGroupImageForCompetitionScreen(this.rootStore.screens.storeCompetitions, imageUrl);
  }
}

export const [EditGroupDetailsProvider, useEditGroupDetailsStore] = createStoreContext(
  (rootStore, { groupId }: { groupId: GroupId }) => new StoreEditGroupDetails(rootStore, groupId),
);
