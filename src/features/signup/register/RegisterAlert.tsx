/*
 * Turns a sign-up error code into a note and, for some codes, a link that opens a mail to support.
 * The code's text and the choice of a link both come from `getTextFromRegisterErrorType`. A
 * `failureText` from the caller replaces that text and takes the link away.
 */
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailToUrl } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import type { OrganizationSegment } from '@/core/startup/contract';
import { convertAppTypeToSegment } from '@/editions/segments';
import { getHelpMailUrl } from '@/features/login/session/errorTexts';
import { device } from '@/platform/device';
import { ErrorLink, ErrorNote } from '@/ui/entry/ErrorNote';
import { errorTypes } from '../contract';
import { getTextFromRegisterErrorType } from './checkEmailPassword';

interface Props {
  /** A code of `errorTypes`. */
  error: number | undefined;
  /** Stands in place of the code's own text. */
  failureText?: string;
  idNum?: string;
  segment?: OrganizationSegment;
}

function getSupportMail({ error, idNum, segment }: Props) {
  // The mail about a taken unique id carries the device's id in its body; the other codes with a
  // link share the password help mail.
  if (error !== errorTypes.ERROR_UNIQUE_ID_ALREADY_EXISTS) return getHelpMailUrl('password', idNum);
  return getMailToUrl({
    subject: t('Registration:email.invalidUniqueId.title', null, convertAppTypeToSegment()),
    body: t('Registration:email.invalidUniqueId.text', { uniqueId: device.getUniqueId() }),
    segment: segment && { ...segment, segmentId: segment.segment_id },
    idNum,
  });
}

/** Why a new address and password were refused; with a link to support where the user cannot mend it alone. */
export function RegisterAlert(props: Props) {
  // No code draws nothing, while the negative codes -1 and -2 are truthy and get through.
  if (!props.error) return null;
  const { errorText, isWithMail } = getTextFromRegisterErrorType(props.error);
  // The default is used only when `failureText` is undefined.
  const { failureText = t(errorText, null, convertAppTypeToSegment()) } = props;
  return (
    <ErrorNote text={failureText} testID="registerErrorMsg">
      {isWithMail && !props.failureText && (
        <ErrorLink
          text={t('Registration:Alert.generalError.contactUs', { mail: getDefaultMail() })}
          onPress={() => openLink(getSupportMail(props))}
        />
      )}
    </ErrorNote>
  );
}
