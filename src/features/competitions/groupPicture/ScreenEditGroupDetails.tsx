/*
 * Lets the user change or remove the picture of a group. The screen creates the store for the
 * group in the route, and `GroupAvatar` below it reads that store, loads it and draws the picture.
 * Pressing the avatar sets a flag in the store that opens the chooser, whose choices go back to
 * the store's upload and delete actions. The avatar then follows the store's picture and busy
 * state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { AvatarAndCameraIcon } from '@/ui/cards/AvatarAndCameraIcon';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { useServedSource } from '@/ui/served/useServedSource';
import { AVATAR_PHOTO_SIZE, PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import { Body, Strong } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { EditGroupDetailsProvider, useEditGroupDetailsStore } from './StoreEditGroupDetails';

/**
 * The group comes from the route and reaches the store through the provider. The top bar carries
 * coins except where `getIsCorvenaOrg` is true.
 */
export function ScreenEditGroupDetails({ params }: ScreenProps<'EDIT_GROUP_DETAILS'>) {
  return (
    <EditGroupDetailsProvider groupId={params.groupId}>
      <ScreenRoot>
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t('corvenaOrg:EditGroupDetails.backButton.text')} />
        <View style={styles.content}>
          <GroupAvatar />
          <Body isCentered color={theme.textMuted}>
            {t('corvenaOrg:EditGroupDetails.mainText')}
          </Body>
        </View>
      </ScreenRoot>
    </EditGroupDetailsProvider>
  );
}

/**
 * A component of its own because the hook needs the provider above it, and the screen is what
 * renders that provider.
 */
const GroupAvatar = observer(function GroupAvatar() {
  const store = useEditGroupDetailsStore();
  // The same `load` is watched below: the avatar is busy while it fetches or while a save runs.
  useFreshLoad(store.load);
  // `uploadPhoto` and `deletePhoto` are passed as bare references, so they must work without being
  // called on the store. Removal is offered only when there is a picture. `useServedSource` is a
  // hook called inside the props, so this part must be rendered unconditionally to keep the order
  // of hooks.
  return (
    <>
      <PlatformTouchable
        aria-label={t('corvenaOrg:changePhoto.link')}
        onPress={() => store.setIsChangePhotoModalVisible(true)}
        style={styles.avatar}
        testID="changeGroupPhoto"
      >
        <AvatarAndCameraIcon
          name={t('corvenaOrg:EditGroupDetails.backButton.text')}
          uri={store.userGroupImage}
          fallback={useServedSource('groupPhoto', images.groupIconCommunity)}
          camera="groupPhotoCamera"
          size={scale(144)}
          isBusy={store.load.isFetching || store.save.isRunning}
        />
        <Strong color={theme.accentText} style={styles.link}>
          {t('corvenaOrg:changePhoto.link')}
        </Strong>
      </PlatformTouchable>
      <PhotoChooserSheet
        size={AVATAR_PHOTO_SIZE}
        isVisible={store.isChangePhotoModalVisible}
        onClose={() => store.setIsChangePhotoModalVisible(false)}
        onPicked={store.uploadPhoto}
        onDelete={store.userGroupImage ? store.deletePhoto : undefined}
      />
    </>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 30, padding: 30 },
  avatar: { alignItems: 'center', gap: 14 },
  link: { textDecorationLine: 'underline' },
});
