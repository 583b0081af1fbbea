/*
 * Draws a popup that consists of one picture, with an optional close button and OK button on top.
 * The picture is either a node handed in by the caller, which counts as loaded from the start, or
 * a `source` that loads behind a spinner. The two buttons wait for that load unless told
 * otherwise. The modal is drawn visible for as long as it is mounted, so the parent has to remove
 * it when a handler runs.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { ModalButtonRow } from '@/ui/modals/ModalButtonRow';
import { OkButton } from '@/ui/modals/OkButton';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';

interface Props {
  source?: { uri: string };
  /** In place of `source`: a picture that shows at once. */
  picture?: ReactNode;
  size?: { width: number; height: number };
  /** Called by a tap outside and by the back key. */
  closeModal: () => void;
  /** Each control is drawn only when it has a handler. */
  onClosePress?: () => void;
  /**
   * Makes the whole picture pressable, even before it has loaded.
   */
  onPicturePress?: () => void;
  onOkPress?: () => void;
  /**
   * Also names the pressable picture for a screen reader. When it is missing or empty, a general
   * text takes its place.
   */
  okText?: string;
  /** The buttons do not wait for the picture. */
  hasEarlyButtons?: boolean;
}

/**
 * Used when the caller gives no `size`.
 */
const POSTER = { width: 303, height: 505 };

/** A popup that is one picture, with its buttons over it. */
export function ImageModal(props: Props) {
  const {
    source,
    picture,
    size = POSTER,
    closeModal,
    onClosePress,
    onPicturePress,
    onOkPress,
    okText,
    hasEarlyButtons,
  } = props;
  // With a `source`, this turns true through `onLoad` alone. Until then, and without
  // `hasEarlyButtons`, the way out is `closeModal`.
  const [isLoaded, setIsLoaded] = useState(picture !== undefined);
  const hasButtons = isLoaded || hasEarlyButtons;

  return (
    <Modal
      isVisible
      testID="imageModal"
      accessibilityLabel={t('home:onOpenModal.picture')}
      style={[styles.card, size]}
      onBackdropPress={closeModal}
    >
      <View style={StyleSheet.absoluteFill}>{picture ?? <LoadingSpinner isFetching={!isLoaded} />}</View>
      {!picture && (
        <CommonImage
          source={source}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onLoad={() => setIsLoaded(true)}
        />
      )}
      {onPicturePress && (
        <PlatformTouchable
          testID="imageModalPicture"
          accessibilityLabel={okText || t('home:onOpenModal.open')}
          style={StyleSheet.absoluteFill}
          onPress={onPicturePress}
        />
      )}
      {hasButtons && onClosePress && (
        <CloseIconButton isBackTransparent testID="imageModalCloseBtn" onPressClose={onClosePress} />
      )}
      {hasButtons && onOkPress && (
        <ModalButtonRow>
          <OkButton text={okText || t('home:onOpenModal.open')} testID="imageModalOkBtn" onPress={onOkPress} />
        </ModalButtonRow>
      )}
    </Modal>
  );
}

/**
 * Pushes the OK button to the bottom. The picture is filled in absolutely, so the padding does not
 * inset it.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', overflow: 'hidden', paddingHorizontal: 20, paddingBottom: 30 },
});
