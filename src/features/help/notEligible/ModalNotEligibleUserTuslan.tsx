import { t } from '@/core/i18n/t';
import { getMailLink, getPhoneLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TextMedTuslan, TitleMedTuslan } from '@/ui/text/texts';
import { NotEligibleFrame, type NotEligibleProps } from './NotEligibleFrame';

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
export function ModalNotEligibleUserTuslan({ isVisible, onClose, isFromRegistration, mailSubject }: NotEligibleProps) {
  const title = t('couponInfo:ModalNotEligibleUserTuslan.title');
  return (
    <NotEligibleFrame
      isVisible={isVisible}
      accessibilityLabel={title}
      testID="modalNotEligibleUserTuslan"
      onClose={onClose}
    >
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
    </NotEligibleFrame>
  );
}
