import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { CancelButton } from './CancelButton';
import { Modal, type ModalProps } from './Modal';
import { ModalButtonRow } from './ModalButtonRow';
import { OkButton, type OkButtonProps } from './OkButton';

/** The `customModalId` of a challenge coupon's modal: no cancel button, and the backdrop cancels. */
export const CHALLENGE_COUPON_CUSTOM_MODAL = 'CHALLENGE_COUPON_CUSTOM_MODAL';

export interface CommonModalProps
  extends ModalProps, Omit<OkButtonProps, 'text' | 'onPress' | 'isWithCancel' | 'testID'> {
  okText?: string;
  onOkPress?: () => unknown;
  testIdOkBtn?: string;
  /** Without it there is no cancel button. */
  cancelText?: string;
  onCancelPress?: () => unknown;
  /** What was begun can no longer be called back. */
  isCancelDisabled?: boolean;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
  testIdCancelBtn?: string;
  /** The cancel button comes first. */
  reverseButtons?: boolean;
  /** Between the content and the buttons. */
  bottomComponent?: ReactNode;
  /** Under the buttons. */
  bottomText?: ReactNode;
  isFromGiftCodePopup?: boolean;
  customModalId?: typeof CHALLENGE_COUPON_CUSTOM_MODAL;
}

/** A modal with the caller's content above an ok and a cancel button. */
export function PendrixCommonModal({
  isVisible,
  onBackdropPress,
  style,
  accessibilityLabel,
  testID,
  children,
  okText,
  onOkPress,
  testIdOkBtn,
  cancelText,
  onCancelPress,
  isCancelDisabled,
  cancelButtonTextStyle,
  testIdCancelBtn,
  reverseButtons,
  bottomComponent,
  bottomText,
  isFromGiftCodePopup,
  customModalId,
  btnColor,
  ...okProps
}: CommonModalProps) {
  const isChallengeCoupon = customModalId === CHALLENGE_COUPON_CUSTOM_MODAL;
  const okButton = (
    <OkButton
      {...okProps}
      key="ok"
      text={okText}
      onPress={onOkPress}
      btnColor={isChallengeCoupon ? undefined : btnColor}
      isWithCancel={Boolean(cancelText)}
      testID={testIdOkBtn}
    />
  );
  const cancelButton = (
    <CancelButton
      key="cancel"
      text={cancelText}
      onPress={onCancelPress}
      disabled={isCancelDisabled}
      btnColor={btnColor}
      textStyle={cancelButtonTextStyle}
      isSmallerFontSize={okProps.isSmallerFontSize}
      isHideCancelButton={isChallengeCoupon}
      isFromGiftCodePopup={isFromGiftCodePopup}
      testID={testIdCancelBtn}
    />
  );

  return (
    <Modal
      isVisible={isVisible}
      onBackdropPress={onBackdropPress ?? (isChallengeCoupon ? onCancelPress : undefined)}
      style={[styles.card, style]}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {children}
      {bottomComponent}
      <ModalButtonRow style={styles.buttons}>
        {reverseButtons ? [cancelButton, okButton] : [okButton, cancelButton]}
      </ModalButtonRow>
      {bottomText}
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  buttons: { marginBottom: 12 },
});
