import identificationCard from 'fluentui-emoji/icons/flat/identification-card.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { getMailLink, getPhoneLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { TextMedTuslan, TitleMedTuslan } from '@/ui/text/texts';

interface Props {
  isVisible: boolean;
  onClose: () => unknown;
  /** Shown on the way into the app, not on a purchase. */
  isFromRegistration?: boolean;
  /** In place of the modal's own. */
  mailSubject?: string;
}

const writeToSupport = (subject = t('couponInfo:ModalNotEligibleUserTuslan.mail.subject')) =>
  openLink(
    getMailLink({
      to: settings.TEAM_TUSLAN ?? '',
      bcc: settings.TEAM_TUSLAN_PENDRIX,
      subject,
      body: t('couponInfo:ModalNotEligibleUserTuslan.mail.body'),
    }),
  );

/** Says that the user is not entitled to Tuslan's programme, and offers its support by phone and mail. */
export function ModalNotEligibleUserTuslan({ isVisible, onClose, isFromRegistration, mailSubject }: Props) {
  const title = t('couponInfo:ModalNotEligibleUserTuslan.title');
  return (
    <Modal
      isVisible={isVisible}
      accessibilityLabel={title}
      testID="modalNotEligibleUserTuslan"
      style={styles.card}
      onBackdropPress={onClose}
    >
      <CloseIconButton onPressClose={onClose} />
      <Illustration pictures={[identificationCard, locked]} size={112} />
      <TitleMedTuslan>{title}</TitleMedTuslan>
      <TextMedTuslan isCentered fontSize={16}>
        {t(
          isFromRegistration
            ? 'couponInfo:ModalNotEligibleUserTuslan.registration.description'
            : 'couponInfo:ModalNotEligibleUserTuslan.description',
        )}
      </TextMedTuslan>
      <PendrixButton
        text={t('couponInfo:ModalNotEligibleUserTuslan.button.call')}
        iconName="call-outline"
        onPress={() => openLink(getPhoneLink(settings.TUSLAN_SUPPORT_PHONE))}
      />
      <PendrixButton
        variant="outlined"
        text={t('couponInfo:ModalNotEligibleUserTuslan.button.close')}
        iconName="mail-outline"
        onPress={() => writeToSupport(mailSubject)}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 12 },
});
