/*
 * Shows the last wizard step, where a photo may be added and the registration is sent. Pressing
 * the picture or the link below it opens the same chooser sheet, whose result goes into the store
 * and comes back as the picture shown. The final button runs the store's submit, which also
 * supplies the loading state. A refusal appears as an error note on this screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { AvatarAndCameraIcon } from '@/ui/cards/AvatarAndCameraIcon';
import { useUserDefaultPic } from '@/ui/cards/useUserDefaultPic';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import { WizardFrame } from '../WizardFrame';
import { getWizardColor, type WizardProps } from '../wizardParams';
import { RegisterCorvenaOrgStep9StoreProvider, useRegisterCorvenaOrgStep9Store } from './StoreRegisterCorvenaOrgStep9';

/** In pixels: the photo travels inside the registration, so it is kept small. */
const PHOTO_SIZE = 200;

/**
 * These are translation keys and not finished texts. `as const` keeps their literal types, so that
 * they can be checked as keys where they are used.
 */
const SHEET_TEXTS = {
  title: 'RegisterCorvenaOrgStep9:imageTitle',
  camera: 'RegisterCorvenaOrgStep9:useCamera',
  gallery: 'RegisterCorvenaOrgStep9:useGallery',
  delete: 'RegisterCorvenaOrgStep9:deletePhoto',
} as const;

export function ScreenPhoto({ params }: WizardProps) {
  return (
    <RegisterCorvenaOrgStep9StoreProvider params={params}>
      <PhotoStep />
    </RegisterCorvenaOrgStep9StoreProvider>
  );
}

const PhotoStep = observer(function PhotoStep() {
  const store = useRegisterCorvenaOrgStep9Store();
  // While no photo is selected, newPhotoSelected is undefined: the avatar gets no uri and has the
  // default picture as its fallback, and the sheet gets no delete handler.
  const { params, newPhotoSelected } = store;
  // The defaults let the step render even when the params carry no record or the record has no
  // name.
  const { name = '', gender } = params.registrationWizardInfo ?? {};
  const openSheet = () => store.setIsChangePhotoModalVisible(true);

  // useUserDefaultPic is a hook called within this markup, so it must run on every render. An
  // early return above this point, or a condition around the avatar, would break the order of
  // hooks.
  return (
    <WizardFrame
      step={9}
      params={params}
      button={{
        text: t('RegisterCorvenaOrgStep9:continueButton'),
        isLoading: store.submit.isRunning,
        testID: 'finishRagisterBtnCorvena',
        isFinal: true,
        onPress: store.submit.run,
      }}
    >
      <EntryHeading title={t('RegisterCorvenaOrgStep9:title')} subtitle={t('RegisterCorvenaOrgStep9:description')} />
      <PlatformTouchable aria-label={t('RegisterCorvenaOrgStep9:imageTitle')} style={styles.photo} onPress={openSheet}>
        <AvatarAndCameraIcon
          name={name}
          size={160}
          uri={newPhotoSelected?.uri}
          fallback={useUserDefaultPic(gender)}
          badgeColor={getWizardColor(params)}
        />
      </PlatformTouchable>
      <EntryLink text={t('RegisterCorvenaOrgStep9:chooseImage')} testID="chooseImageCorvena" onPress={openSheet} />
      <ErrorNote text={store.errorText} />
      <PhotoChooserSheet
        isVisible={store.isChangePhotoModalVisible}
        size={PHOTO_SIZE}
        isRound
        texts={SHEET_TEXTS}
        onClose={() => store.setIsChangePhotoModalVisible(false)}
        onPicked={store.uploadPhoto}
        onDelete={newPhotoSelected && store.deletePhoto}
      />
    </WizardFrame>
  );
});

const styles = StyleSheet.create({
  photo: { alignSelf: 'center' },
});
