/*
 * Shows a campaign poster in an `ImageModal`, with the title and the description laid over a
 * served picture. A tap outside or the back key only runs `onClose`, while the close button also
 * reports the popup as seen.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { TEXT_WHITE } from '@/editions/colors';
import vorrick from '@/resources/pictures/home/vorrick.svg';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMed, TitleBig } from '@/ui/text/texts';
import type { PopupProps } from '../popups/HomePopups';
import { ImageModal } from './ImageModal';

/** Halvren's campaign poster. Only its close button tells the server, so any other way out brings it back. */
export function ModalOperationVorrick({ onClose }: PopupProps) {
  // Closes at once and does not wait for the report. A failed one is logged, and the user sees
  // nothing of it.
  function closeForGood() {
    onClose();
    httpCall('screens/home/saveUserSeenPopup', { type: 'VORRICK_POPUP' }).catch((error: unknown) =>
      logException(error, 'ModalOperationVorrick'),
    );
  }

  // With no handler for OK or for the picture, the close button is the only control drawn. It
  // shows from the first render, because a `picture` counts as loaded.
  return (
    <ImageModal
      closeModal={onClose}
      onClosePress={closeForGood}
      picture={
        <ServedPicture
          name="vorrickPoster"
          standIn={vorrick}
          accessibilityLabel={t('home:modalOperationVorrick.title')}
          style={styles.poster}
        >
          <TitleBig role="heading" isCentered fontSize={24} color={TEXT_WHITE}>
            {t('home:modalOperationVorrick.title')}
          </TitleBig>
          <TextMed isCentered isWithoutScale color={TEXT_WHITE}>
            {t('home:modalOperationVorrick.description')}
          </TextMed>
        </ServedPicture>
      }
    />
  );
}

const styles = StyleSheet.create({
  poster: { justifyContent: 'flex-end', gap: 4, paddingHorizontal: 20, paddingBottom: 30 },
});
