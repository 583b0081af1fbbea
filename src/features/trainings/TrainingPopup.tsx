import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { createText } from '@/ui/text/createText';
import { TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';

export interface TrainingPopupProps extends PropsWithChildren {
  title: string;
  image: ReactNode;
  buttonText: string;
  /** Without it the button closes the popup. */
  onPress?: () => unknown;
  onClose: () => void;
  /** A link under the button. */
  other?: { text: string; onPress: () => void };
  /** The button's is this with "Button" added, and the link's with "Link". */
  testID: string;
}

export const PopupText = createText({
  fontFamily: theme.fonts.regular,
  fontSize: 16,
  color: theme.text,
  textAlign: 'center',
});

/** A title, a picture, some lines and one button, for as long as it is mounted. */
export const TrainingPopup = observer(function TrainingPopup(props: TrainingPopupProps) {
  const { title, image, buttonText, onClose, onPress = onClose, testID, other, children } = props;
  return (
    <Modal isVisible onBackdropPress={onClose} accessibilityLabel={title} testID={testID} style={styles.card}>
      <CloseIconButton onPressClose={onClose} />
      <TitleBig role="heading" isCentered fontSize={20} style={styles.title}>
        {title}
      </TitleBig>
      {image}
      {children}
      <PendrixButton
        testID={`${testID}Button`}
        text={buttonText}
        backgroundColor={useMainColor()}
        onPress={onPress}
        style={styles.button}
      />
      {other && <PendrixButton testID={`${testID}Link`} variant="link" {...other} />}
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { marginHorizontal: 28 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
