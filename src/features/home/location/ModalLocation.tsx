import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { BLACK_HEX } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Modal } from '@/ui/modals/Modal';
import { Title } from '@/ui/modals/Title';
import { TextMedCentered } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';

interface Props {
  isCorvenaOrg?: boolean;
  /** Drawn in place of the segment's picture. */
  popupImage?: PictureSource;
}

/** The modal of the location check on resume. That check waits for its answer, so every home that runs it draws this. */
export const ModalLocation = observer(function ModalLocation({ isCorvenaOrg, popupImage }: Props) {
  const { userInfoStore, screens } = useRootStore();
  const { storeHome } = screens;
  const button = { backgroundColor: useMainColor(), style: [styles.button, isCorvenaOrg && styles.shadow] };
  if (!storeHome.isModalLocationVisible || userInfoStore.segmentFeatures?.isHideLocation) return null;

  const isSettings = storeHome.modalLocationMode === 'MODAL_LOCATION_MODE_SETTINGS';
  const text = t(isCorvenaOrg ? 'home:modalLocationCorvenaOrg.description' : 'home:modalLocation.bigText');
  const cancel = () => storeHome.modalLocationPromiseResolve?.('cancel');

  return (
    <Modal isVisible accessibilityLabel={text} testID="modalLocation" style={styles.card}>
      {isCorvenaOrg && <Title title={t('home:modalLocationCorvenaOrg.title')} />}
      {popupImage ? (
        <CommonImage source={popupImage} width={65} height={82} />
      ) : (
        <EditionPicture name="locationModalImg" style={styles.picture} />
      )}
      <TextMedCentered color={theme.text} style={!isCorvenaOrg && styles.bigText}>
        {text}
      </TextMedCentered>
      {isSettings && !isCorvenaOrg && (
        <TextMedCentered fontSize={14} color={theme.textMuted}>
          {t('home:modalLocation.smallText')}
        </TextMedCentered>
      )}
      {isSettings ? (
        <PendrixButton {...button} text={t('home:modalLocation.confirmButton1')} onPress={cancel} />
      ) : (
        <>
          <PendrixButton
            {...button}
            testID="modalLocationApproveButton"
            text={t(isCorvenaOrg ? 'home:modalLocationCorvenaOrg.confirmButton' : 'home:modalLocation.confirmButton2')}
            onPress={() => storeHome.modalLocationPromiseResolve?.('ok')}
          />
          <PendrixButton
            variant="link"
            text={t('home:modalLocation.cancelText')}
            textColor={theme.textMuted}
            onPress={cancel}
          />
        </>
      )}
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { gap: 10 },
  picture: { marginVertical: 8 },
  bigText: { fontFamily: theme.fonts.semi, fontSize: 20, lineHeight: 26 },
  button: { alignSelf: 'stretch', marginTop: 10 },
  shadow: { boxShadow: `0 0 4px ${withOpacity(BLACK_HEX, 0.2)}` },
});
