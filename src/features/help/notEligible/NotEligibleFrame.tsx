import identificationCard from 'fluentui-emoji/icons/flat/identification-card.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';

export interface NotEligibleProps {
  isVisible: boolean;
  onClose: () => unknown;
  /** Shown on the way into the app, not on a purchase. */
  isFromRegistration?: boolean;
  /** In place of the modal's own. */
  mailSubject?: string;
}

interface Props extends PropsWithChildren<Pick<NotEligibleProps, 'isVisible' | 'onClose'>> {
  accessibilityLabel: string;
  testID: string;
}

/** The card in which an organisation tells a user that they are not one of its members. */
export function NotEligibleFrame({ onClose, children, ...modalProps }: Props) {
  return (
    <Modal {...modalProps} style={styles.card} onBackdropPress={onClose}>
      <CloseIconButton onPressClose={onClose} />
      <Illustration pictures={[identificationCard, locked]} size={112} />
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 12 },
});
