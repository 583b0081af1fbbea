import locked from 'fluentui-emoji/icons/flat/locked.svg';
import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getPhoneLink, getWhatsAppChatLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { getIsInternational } from '@/editions/segments';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { Modal } from '@/ui/modals/Modal';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';

interface Props {
  store: { isNotEntitledPopupVisible: boolean; supportPhoneNumber?: string };
  isNotAllowdToCloseThePopUp?: boolean;
  isFromLogin?: boolean;
}

function hide(store: Props['store']) {
  store.isNotEntitledPopupVisible = false;
}

/** Says that the user is not entitled to Merova's programme, and offers its service centre. */
export const NotEntitledErrorPopup = observer(function NotEntitledErrorPopup({
  store,
  isNotAllowdToCloseThePopUp,
  isFromLogin,
}: Props) {
  const title = t('loginMerova:genericErrorPopup.title');
  return (
    <Modal
      isVisible={store.isNotEntitledPopupVisible}
      accessibilityLabel={title}
      testID="notEntitledPopup"
      style={styles.card}
      onBackdropPress={isNotAllowdToCloseThePopUp ? undefined : () => hide(store)}
    >
      <Illustration pictures={[locked, speechBalloon]} size={104} />
      <TitleMedMerova role="heading">{title}</TitleMedMerova>
      <TextMedMerova isCentered>
        {t(
          isFromLogin
            ? 'loginMerova:genericErrorPopup.descriptionFromLogin'
            : 'loginMerova:genericErrorPopup.description',
        )}
      </TextMedMerova>
      <PendrixButton
        text={t('MerovaSideDrawer:modal.whatsApp')}
        iconName="logo-whatsapp"
        onPress={() => openLink(getWhatsAppChatLink(settings.MEROVA_SERVICE_WHATSAPP_NUMBER))}
      />
      {getAppType() === appTypes.MEROVA && !getIsInternational() && (
        <PendrixButton
          text={t('help:common.contactByPhone')}
          iconName="call-outline"
          onPress={() => openLink(getPhoneLink(store.supportPhoneNumber || settings.MEROVA_SUPPORT_PHONE))}
        />
      )}
      {!isFromLogin && <TextMedMerova isCentered>{t('loginMerova:genericErrorPopup.bottomText')}</TextMedMerova>}
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 14, paddingVertical: 26 },
});
