/*
 * Shows that a parent's approval has already been asked for, and lets the minor have the request
 * sent again. Its state lives in the store passed in: a defined minor opens the popup, and both
 * the close button and the backdrop call the store's close. The resend button shows its loading
 * state for as long as the store's resend task runs.
 */
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import incomingEnvelope from 'fluentui-emoji/icons/flat/incoming-envelope.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { MerovaCloseButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import type { PendingApprovalStore } from './PendingApprovalStore';

/**
 * Must stay an observer: minor and resend.isRunning are read during the render, and without
 * tracking the popup would neither open nor stop loading when they change.
 */
export const AlreadySentParentsApprovalPopup = observer(function AlreadySentParentsApprovalPopup({
  store,
}: {
  store: PendingApprovalStore;
}) {
  // Used twice, as the visible heading and as the modal's accessibility label, so the two cannot
  // differ.
  const title = t('loginMerova:alreadySentPopup.title');
  return (
    <Modal
      isVisible={store.minor !== undefined}
      accessibilityLabel={title}
      testID="alreadySentParentsApproval"
      style={styles.card}
      onBackdropPress={store.close}
    >
      <MerovaCloseButton onPress={store.close} />
      <Illustration pictures={[incomingEnvelope, hourglass]} size={128} />
      <TitleMedMerova role="heading">{title}</TitleMedMerova>
      <TextMedMerova isCentered>{t('loginMerova:alreadySentPopup.description')}</TextMedMerova>
      <TextMedMerova isCentered fontSize={14} color={theme.textMuted}>
        {t('loginMerova:alreadySentPopup.notReceived')}
      </TextMedMerova>
      <PendrixButton
        variant="outlined"
        text={t('loginMerova:alreadySentPopup.sendAgain')}
        isLoading={store.resend.isRunning}
        onPress={store.resend.run}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 12, paddingVertical: 26 },
});
