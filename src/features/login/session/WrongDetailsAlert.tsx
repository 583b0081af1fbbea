import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import type { MailFields } from '@/core/user/segmentFeatures';
import { byEdition } from '@/editions/byEdition';
import { ErrorLink, ErrorNote } from '@/ui/entry/ErrorNote';
import { describeLoginError, getHelpMailUrl } from './errorTexts';

interface Props {
  store: { error?: number; errorText?: string };
  /** The code is one of `errorCodes`, not of `loginErrors`. */
  isRegistration?: boolean;
  idNum?: string;
  /** Whom the mails go to, in place of the edition's support. */
  mailToInfo?: MailFields;
}

/** Why an e-mail address and password, or a social account, were refused; for some codes with a link to support. */
export const WrongDetailsAlert = observer(function WrongDetailsAlert({
  store,
  isRegistration,
  idNum,
  mailToInfo,
}: Props) {
  const { text = store.errorText, link } = describeLoginError(store.error, isRegistration) ?? {};
  const isInSentence = byEdition({ default: false, TUSLAN: true });
  return (
    <ErrorNote text={text} testID="loginError">
      {link && (
        <>
          {isInSentence && `${t('Login:Alert.wrongPasswordEmail.subText1')} `}
          <ErrorLink text={link.text} onPress={() => openLink(getHelpMailUrl(link.mail, idNum, mailToInfo))} />
          {isInSentence && ` ${t('Login:Alert.wrongPasswordEmail.subText2')}`}
        </>
      )}
    </ErrorNote>
  );
});
