/*
 * Shows an announcement from the store's `whatsNewModalParams` and, on the main button, follows
 * its link. Both ways out lower the store's flag first; only the button then calls `openHomeLink`,
 * after a short wait. Without an announcement nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CommonImage } from '@/ui/images/CommonImage';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TextMedMerova } from '@/ui/text/texts';
import { openHomeLink } from './openHomeLink';

/**
 * How long the link waits after the popup is told to close, so that the navigation does not start
 * in the same moment.
 */
const CLOSING_MS = 300;

/** Announces a novelty, in the server's own words. */
export const ModalWhatsNew = observer(function ModalWhatsNew() {
  const { whatsNewModalParams: news, setIsModalWhatsNewVisible } = useHomeMerovaStore();
  if (!news) return null;
  const close = () => setIsModalWhatsNewVisible(false);
  const { title, description, okText, image } = news;

  return (
    <SimpleModal
      isVisible
      backgroundImage={image && <PopupBackground />}
      mainImage={
        image && (
          <CommonImage
            source={{ uri: image.uri }}
            widthPercentage={image.widthPercentage}
            ratio={image.ratio}
            style={styles.picture}
          />
        )
      }
      title={title}
      description={<TextMedMerova isCentered>{description}</TextMedMerova>}
      okText={okText || t('HomeMerova:ModalWhatsNew.button')}
      testIdOkBtn="whatsNewOk"
      onOkPress={() => {
        // The timer holds on to `news` from this render, so the link is still known after the
        // popup has gone.
        close();
        setTimeout(() => openHomeLink(news), CLOSING_MS);
      }}
      onBackdropPress={close}
    />
  );
});

const styles = StyleSheet.create({ picture: { borderRadius: 16 } });
