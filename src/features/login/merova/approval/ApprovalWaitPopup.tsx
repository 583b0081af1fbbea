/*
 * Tells a minor that the parent has been asked, and offers to send the request again or to correct
 * the parent's details. It keeps no state: visibility, texts and actions come from its owner,
 * which must also hide it once onClose is called. The backdrop and the close button share that
 * callback.
 */
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import incomingEnvelope from 'fluentui-emoji/icons/flat/incoming-envelope.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import type { OneAtATime } from '@/core/state/OneAtATime';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryLink } from '@/ui/entry/EntryLink';
import { MerovaCloseButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';

/**
 * The title and description are passed in, while the hint and both button texts are fixed here.
 */
interface Props {
  /**
   * Reaches the Modal through the rest props, as testID does, so a prop added here and not
   * destructured is forwarded as well.
   */
  isVisible: boolean;
  title: string;
  description: string;
  /** Sends the parent the form again. */
  resend: OneAtATime<void>;
  /** Leads to the parent's details, which may have been mistyped. */
  onCorrect: () => void;
  onClose: () => void;
  testID: string;
}

/** Stands while a minor waits for the parent's answer. */
export const ApprovalWaitPopup = observer(function ApprovalWaitPopup({
  title,
  description,
  resend,
  onCorrect,
  onClose,
  ...modal
}: Props) {
  // The label follows the spread, so the title always names the modal. resend arrives as a whole
  // task because isRunning must be read in this observer for the button to show and end its
  // loading state.
  return (
    <Modal {...modal} accessibilityLabel={title} style={styles.card} onBackdropPress={onClose}>
      <MerovaCloseButton onPress={onClose} />
      <ServedPicture name="parentsApprovalSent" standIn={[incomingEnvelope, hourglass]} style={styles.picture} />
      <TitleMedMerova role="heading">{title}</TitleMedMerova>
      <TextMedMerova isCentered>{description}</TextMedMerova>
      <TextMedMerova isCentered fontSize={14} color={theme.textMuted}>
        {t('loginMerova:alreadySentPopup.notReceived')}
      </TextMedMerova>
      <PendrixButton
        variant="outlined"
        text={t('loginMerova:alreadySentPopup.sendAgain')}
        isLoading={resend.isRunning}
        onPress={resend.run}
      />
      <EntryLink
        text={t('loginMerova:alreadySentPopup.correct')}
        color={theme.accentText}
        testID="correctParentBtn"
        onPress={onCorrect}
      />
    </Modal>
  );
});

/**
 * The card stretches its children, so the picture needs its own alignSelf to stay centred.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  card: { alignItems: 'stretch', gap: 12, paddingVertical: 26 },
});
