import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { getMailLink, getPhoneLink } from '@/core/links/buildLinks';
import { openLink, openWebLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { NotEligibleFrame, type NotEligibleProps } from './NotEligibleFrame';

interface Props extends NotEligibleProps {
  /** A member with limited rights; counts only on the way in. */
  isLimitedUser?: boolean;
  /** Lets such a member in all the same. */
  onContinueLimited?: () => unknown;
}

type Wording = Record<'medText1' | 'linkToUrlText' | 'textForPhoneContact' | 'signUpLink', TextKey>;

const WORDINGS = {
  purchase: {
    medText1: 'couponInfo:ModalNotEligibleUserHalvren.purchase.MedText.1',
    linkToUrlText: 'couponInfo:ModalNotEligibleUserHalvren.MedText.2',
    textForPhoneContact: 'couponInfo:ModalNotEligibleUserHalvren.purchase.MedText.3',
    signUpLink: 'couponInfo:ModalNotEligibleUserHalvren.purchase.LinkToSignup',
  },
  notMember: {
    medText1: 'couponInfo:ModalNotEligibleUserHalvren.registration.notUser.MedText.1',
    linkToUrlText: 'couponInfo:ModalNotEligibleUserHalvren.registration.notUser.MedText.2',
    textForPhoneContact: 'couponInfo:ModalNotEligibleUserHalvren.regstration.MedText.3',
    signUpLink: 'couponInfo:ModalNotEligibleUserHalvren.registration.LinkToSignup',
  },
  limitedMember: {
    medText1: 'couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser.MedText.1',
    linkToUrlText: 'couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser.MedText.2',
    textForPhoneContact: 'couponInfo:ModalNotEligibleUserHalvren.regstration.MedText.3',
    signUpLink: 'couponInfo:ModalNotEligibleUserHalvren.registration.LinkToSignup',
  },
} satisfies Record<string, Wording>;

const writeToService = (subject = t('couponInfo:ModalNotEligibleUserHalvren.mail.subject')) =>
  openLink(
    getMailLink({
      to: settings.HALVREN_SERVICE_MAIL ?? '',
      bcc: settings.TEAM_HALVREN_PENDRIX,
      subject,
      body: t('couponInfo:ModalNotEligibleUserHalvren.mail.body'),
    }),
  );

/** Says that Halvren is for the members of its organisation, and how to become one. */
export function ModalNotEligibleUserHalvren({
  isVisible,
  onClose,
  isFromRegistration,
  isLimitedUser,
  onContinueLimited,
  mailSubject,
}: Props) {
  const callCentre = settings.BRADDEL_CALL_CENTER_PHONE;
  const isLimited = isFromRegistration && isLimitedUser;
  const wording = isFromRegistration ? WORDINGS[isLimited ? 'limitedMember' : 'notMember'] : WORDINGS.purchase;
  return (
    <NotEligibleFrame
      isVisible={isVisible}
      accessibilityLabel={t(wording.medText1)}
      testID="modalNotEligibleUserHalvren"
      onClose={onClose}
    >
      <TitleBig isCentered color={theme.text}>
        {t(wording.medText1)}
      </TitleBig>
      <TextMed isCentered color={theme.text}>
        {t(wording.linkToUrlText)}
      </TextMed>
      <PendrixButton text={t(wording.signUpLink)} onPress={() => openWebLink(settings.HALVREN_SIGNUP_URL)} />
      {isLimited && (
        <PendrixButton
          variant="outlined"
          text={t('couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser')}
          testID="continueLimitedBtn"
          onPress={onContinueLimited}
        />
      )}
      <TextMed isCentered fontSize={14} color={theme.textMuted}>
        {t(wording.textForPhoneContact)}
      </TextMed>
      {isFromRegistration ? (
        callCentre && (
          <TextLink
            text={callCentre}
            textStyle={styles.number}
            testID="callCentreLink"
            onPress={() => openLink(getPhoneLink(callCentre))}
          />
        )
      ) : (
        <PendrixButton
          variant="outlined"
          text={t('couponInfo:ModalNotEligibleUserHalvren.LinkToMail')}
          onPress={() => writeToService(mailSubject)}
        />
      )}
    </NotEligibleFrame>
  );
}

const styles = StyleSheet.create({
  number: { writingDirection: 'ltr' },
});
