/*
 * Lets the user take a photo, choose one or delete the present one, in a bottom sheet. A press
 * goes through `pick` to `tryToPick`, which turns a refusal, a cancellation or an error into
 * `undefined`, so that `pick` has only one question to ask: is there a picture? Before the camera
 * opens, a photo left from an earlier run is offered first. The sheet holds no visibility of its
 * own: it asks the caller to close it, and then hands over the result.
 */
import cameraPicture from 'fluentui-emoji/icons/flat/camera.svg';
import galleryPicture from 'fluentui-emoji/icons/flat/framed-picture.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/core/toast/showToast';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { pickPicture, recoverPicture } from '@/platform/picturePicker';
import type { CropOptions, Picture, PictureSource } from '@/platform/picturePicker/types';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon, type IconName } from '../Icon';
import { CommonImage } from '../images/CommonImage';
import { TextMed } from '../text/texts';
import { BottomSheet } from './BottomSheet';

/** For a user's or a group's picture. At a camera's own size it would be megabytes of Base64 in one call. */
export const AVATAR_PHOTO_SIZE = 480;

/**
 * The crop options are props of the sheet itself: whatever the component doesn't take out by name
 * is gathered into `crop` and reaches the picker.
 */
interface Props extends CropOptions {
  isVisible: boolean;
  /** Also called just before `onPicked` and `onDelete`. */
  onClose: () => unknown;
  onPicked: (picture: Picture) => unknown;
  /** Adds the delete row: pass it only while there is a picture. */
  onDelete?: () => unknown;
  /** Two large pictures in place of rows. */
  isRace?: boolean;
  /** A screen's own words for the title and the rows. */
  texts?: Record<'title' | PictureSource | 'delete', TextKey>;
}

/**
 * The default for `texts`. A caller's record replaces it whole, which is why its type demands
 * every key.
 */
const TEXTS = {
  title: 'photoChooser:title',
  camera: 'MerovaPersonalDetails:changePhoto.modal.camera',
  gallery: 'MerovaPersonalDetails:changePhoto.modal.gallery',
  delete: 'MerovaPersonalDetails:changePhoto.modal.delete',
} as const;

/**
 * In the order in which they show. Rows use `icon` and take their words from `texts`; tiles use
 * `picture` and `tileText`, so a caller's `texts` doesn't change the words on the tiles.
 */
const CHOICES = [
  {
    source: 'camera',
    icon: 'camera-outline',
    picture: cameraPicture,
    tileText: 'ImagePickerModal:camera.label',
  },
  {
    source: 'gallery',
    icon: 'images-outline',
    picture: galleryPicture,
    tileText: 'ImagePickerModal:gallery.label',
  },
] as const;

const LOG_TAGS = { camera: 'imagePickerCamera', gallery: 'imagePickerGallery' };

/** Offers the camera and the gallery. It stays open when the user cancels or the picker fails. */
export function PhotoChooserSheet({ isVisible, onClose, onPicked, onDelete, isRace, texts = TEXTS, ...crop }: Props) {
  // A double tap opens one picker.
  const [picking] = useState(() => new OneAtATime('pickPicture', tryToPick));

  async function pick(source: PictureSource) {
    const picture = await picking.run(source, crop);
    // Without a picture neither callback runs, so the sheet stays open for another try.
    if (!picture) return;
    // Closing comes first, so whatever `onPicked` opens or shows doesn't have to reckon with a
    // sheet that its owner still counts as open.
    onClose();
    onPicked(picture);
  }

  function deletePhoto() {
    onClose();
    onDelete?.();
  }

  // The delete row stands outside the view with the choices, so it remains a full row below them
  // even when they are tiles.
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} title={t(texts.title)} testID="photoChooser">
      <View style={isRace && styles.tiles}>
        {CHOICES.map(({ source, icon, picture, tileText }) =>
          isRace ? (
            <Tile key={source} picture={picture} text={t(tileText)} onPress={() => pick(source)} />
          ) : (
            <Row key={source} icon={icon} text={t(texts[source])} onPress={() => pick(source)} />
          ),
        )}
      </View>
      {onDelete && <Row isDestructive icon="trash-outline" text={t(texts.delete)} onPress={deletePhoto} />}
    </BottomSheet>
  );
}

/** A phone asks only once. Afterwards the row would do nothing. */
function offerSettings(source: PictureSource) {
  showAlert(t(source === 'camera' ? 'photoChooser:noCamera' : 'photoChooser:noPhotos'), undefined, [
    { text: t('appAlert:close'), style: 'cancel' },
    { text: t('appAlert:openSettings'), onPress: () => void links.openSettings() },
  ]);
}

/** Android can end the app while the camera is open, and keeps its picture. */
async function offerLastPhoto(crop: CropOptions): Promise<Picture | undefined> {
  // A failed recovery is logged and treated as no photo, so it doesn't keep the user from the
  // camera.
  const photo = await recoverPicture(crop).catch((error: unknown) => logException(error, 'recoverPicture'));
  if (!photo) return undefined;
  // Turns the alert's buttons into an answer that `tryToPick` can await. Taking a new photo
  // resolves to `undefined`, the same as having found none, and so leads on to the camera.
  return new Promise((resolve) => {
    showAlert(t('photoChooser:lastPhoto'), undefined, [
      { text: t('photoChooser:lastPhoto.takeNew'), onPress: () => resolve(undefined) },
      { text: t('photoChooser:lastPhoto.use'), onPress: () => resolve(photo) },
    ]);
  });
}

async function tryToPick(source: PictureSource, crop: CropOptions): Promise<Picture | undefined> {
  try {
    // The gallery skips the recovery: `lastPhoto` is then `false`, and the picker opens straight
    // away.
    const lastPhoto = source === 'camera' && (await offerLastPhoto(crop));
    if (lastPhoto) return lastPhoto;
    const result = await pickPicture(source, crop);
    // The alert isn't awaited. The pick ends with `undefined` at once, and the sheet is still
    // there behind the alert.
    if (result.status === 'denied') offerSettings(source);
    return result.status === 'picked' ? result : undefined;
  } catch (error) {
    // The error stops here, since the press handlers don't catch anything: it is logged under the
    // source's own tag, and the user gets a toast.
    logException(error, LOG_TAGS[source]);
    showToast(t('Common:Error'), 'error');
    return undefined;
  }
}

interface ChoiceProps {
  text: string;
  onPress: () => unknown;
}

function Row({ icon, text, isDestructive, onPress }: ChoiceProps & { icon: IconName; isDestructive?: boolean }) {
  return (
    <PlatformTouchable isFinal={isDestructive} style={styles.row} onPress={onPress}>
      <View style={[styles.disc, isDestructive && styles.destructiveDisc]}>
        <Icon name={icon} size={22} color={isDestructive ? theme.danger : theme.accentText} />
      </View>
      <TextMed color={isDestructive ? theme.danger : theme.text}>{text}</TextMed>
    </PlatformTouchable>
  );
}

function Tile({ picture, text, onPress }: ChoiceProps & { picture: number }) {
  return (
    <PlatformTouchable style={styles.tile} onPress={onPress}>
      <CommonImage source={picture} widthPercentage={22} ratio={1} />
      <TextMed isCentered fontSize={17} color={theme.text}>
        {text}
      </TextMed>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, height: 56 },
  disc: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  destructiveDisc: { backgroundColor: withOpacity(theme.danger, 0.1) },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
});
