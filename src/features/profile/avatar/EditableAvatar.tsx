/*
 * Shows the user's picture with a link under it, and opens a sheet of choices when either is
 * pressed. What is picked or deleted there goes to a PhotoStore that belongs to this one mounted
 * component, while the name, gender and saved picture come from the shared user store. Deleting is
 * offered only while there is a saved picture, so a pick that is not saved yet cannot be deleted.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { Gender } from '@/core/user/gender';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { AvatarAndCameraIcon } from '@/ui/cards/AvatarAndCameraIcon';
import { useUserDefaultPic } from '@/ui/cards/useUserDefaultPic';
import { AVATAR_PHOTO_SIZE, PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import { TextMed } from '@/ui/text/texts';
import { PhotoStore } from './PhotoStore';

interface Props {
  linkText: TextKey;
  /** In place of `linkText` once there is a picture. */
  changeText?: TextKey;
  /** Chooses the default picture; the user's saved gender unless given. */
  gender?: Gender;
  size?: number;
}

/** The user's picture over a link. A press on either offers the camera, the gallery and deleting. */
export const EditableAvatar = observer(function EditableAvatar({ linkText, changeText, gender, size = 120 }: Props) {
  const user = useRootStore().userInfoStore;
  // The store is made when the component mounts and kept through later renders; a new one each
  // time would lose the pick and the running upload.
  const [photo] = useState(() => new PhotoStore());
  const fallback = useUserDefaultPic(gender ?? user.gender);
  // An unsaved pick wins over the saved picture, so it shows while it uploads. When the store
  // drops it after a failure, the saved one returns.
  const uri = photo.newPhotoSelected?.uri ?? user.userImageUrl;
  // The link stays `linkText` when there is no picture, and also when there is one but no
  // `changeText` was given.
  const text = t(uri && changeText ? changeText : linkText);

  return (
    <>
      <PlatformTouchable
        aria-label={text}
        disabled={photo.isBusy}
        testID="editAvatar"
        onPress={() => photo.setIsChangePhotoModalVisible(true)}
        style={styles.button}
      >
        <AvatarAndCameraIcon name={user.name} uri={uri} fallback={fallback} size={size} isBusy={photo.isBusy} />
        <TextMed color={theme.accentText} style={styles.link}>
          {text}
        </TextMed>
      </PlatformTouchable>
      <PhotoChooserSheet
        size={AVATAR_PHOTO_SIZE}
        isRound
        isVisible={photo.isChangePhotoModalVisible}
        onClose={() => photo.setIsChangePhotoModalVisible(false)}
        onPicked={photo.uploadPhoto.run}
        onDelete={user.userImageUrl ? photo.deletePhoto.run : undefined}
      />
    </>
  );
});

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  link: { textDecorationLine: 'underline' },
});
