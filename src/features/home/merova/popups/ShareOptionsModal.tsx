/*
 * Offers two pictures to share and passes the choice to the store. The ready-made one goes
 * straight to `shareDefaultImage`; the user's own first goes through a second sheet, whose result
 * is handed to `uploadPhoto` as a type and base64 data. The flag that opened the popup is lowered
 * here only by closing the first sheet.
 */
import selfie from 'fluentui-emoji/icons/flat/selfie-default.svg';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import type { PopupProps } from '../../popups/HomePopups';
import { AnswerOption } from './AnswerOption';

/** Offers to share the week's achievement with the ready-made picture or with a photo; both lead to the preview. */
export function ShareOptionsModal({ onClose }: PopupProps) {
  const store = useHomeMerovaStore();
  // The two sheets show in turn, never both. Closing the photo chooser without a choice therefore
  // brings the options back instead of ending the whole popup.
  const [isChoosingPhoto, setIsChoosingPhoto] = useState(false);
  return (
    <>
      <BottomSheet
        isVisible={!isChoosingPhoto}
        onClose={onClose}
        title={t('HomeMerova:ShareOptionsModal.title')}
        style={styles.options}
      >
        <AnswerOption
          picture={images.trophy}
          text={t('HomeMerova:ShareOptionsModal.defaultImage')}
          testID="shareDefaultImage"
          onPress={store.shareDefaultImage}
        />
        <AnswerOption
          picture={selfie}
          text={t('HomeMerova:ShareOptionsModal.ownImage')}
          testID="shareOwnImage"
          onPress={() => setIsChoosingPhoto(true)}
        />
      </BottomSheet>
      <PhotoChooserSheet
        isVisible={isChoosingPhoto}
        onClose={() => setIsChoosingPhoto(false)}
        onPicked={({ mimeType, base64 }) => store.uploadPhoto({ mime: mimeType, data: base64 })}
      />
    </>
  );
}

const styles = StyleSheet.create({ options: { gap: 12, paddingTop: 4 } });
