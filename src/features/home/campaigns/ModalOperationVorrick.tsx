import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { TEXT_WHITE } from '@/editions/colors';
import { settings } from '@/platform/settings';
import { TextMed, TitleBig } from '@/ui/text/texts';
import type { PopupProps } from '../popups/HomePopups';
import { ImageModal } from './ImageModal';

/** @provisional */
const POSTER_PATH = `segments/${HALVREN_SEGMENT_ID}/popups/vorrick.svg`;

/** Halvren's campaign poster. Only its close button tells the server, so any other way out brings it back. */
export function ModalOperationVorrick({ onClose }: PopupProps) {
  function closeForGood() {
    onClose();
    httpCall('screens/home/saveUserSeenPopup', { type: 'VORRICK_POPUP' }).catch((error: unknown) =>
      logException(error, 'ModalOperationVorrick'),
    );
  }

  return (
    <ImageModal
      source={{ uri: `${settings.CONTENT_URL ?? ''}${POSTER_PATH}` }}
      closeModal={onClose}
      onClosePress={closeForGood}
    >
      <View style={styles.words}>
        <TitleBig role="heading" isCentered fontSize={24} color={TEXT_WHITE}>
          {t('home:modalOperationVorrick.title')}
        </TitleBig>
        <TextMed isCentered isWithoutScale color={TEXT_WHITE}>
          {t('home:modalOperationVorrick.description')}
        </TextMed>
      </View>
    </ImageModal>
  );
}

const styles = StyleSheet.create({ words: { gap: 4 } });
