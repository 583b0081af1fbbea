import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_TEXT_DARK_BLUE_2 } from '@/editions/colors';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { PendrixButton, type ButtonProps } from '../buttons/PendrixButton';
import { CloseIconButton } from '../modals/closeButtons';
import { Modal } from '../modals/Modal';
import { TitleMed } from '../text/texts';

interface Props extends PropsWithChildren {
  isVisible: boolean;
  questionText: string;
  /** On the button; "save" unless given. */
  saveText?: string;
  closeModal: () => void;
  /** Stores the value and closes the modal, which does neither by itself. */
  onPressSave: () => unknown;
}

/** A question over a picker, with a save button. */
export const PickerModal = observer(function PickerModal({
  isVisible,
  questionText,
  saveText,
  closeModal,
  onPressSave,
  children,
}: Props) {
  const segmentId = useRootStore().userInfoStore.segmentId ?? convertAppTypeToSegment();
  return (
    <Modal
      isUsableAtOnce
      isVisible={isVisible}
      onBackdropPress={closeModal}
      accessibilityLabel={questionText}
      style={styles.card}
    >
      <CloseIconButton onPressClose={closeModal} />
      <TitleMed role="heading" style={styles.question}>
        {questionText}
      </TitleMed>
      {children}
      <SaveButton
        testID="merovaSaveBtn"
        isFinal
        text={saveText ?? t('SetPersonalDetails:button.text', null, segmentId)}
        onPress={onPressSave}
      />
    </Modal>
  );
});

const SaveButton = byEdition({
  default: (props: ButtonProps) => <PendrixButton {...props} style={styles.save} />,
  MEROVA: (props: ButtonProps) => <MerovaButton {...props} isInRow />,
});

const styles = StyleSheet.create({
  card: { borderRadius: 20, paddingTop: 56, paddingBottom: 28, gap: 20 },
  question: {
    fontFamily: theme.fonts.bold,
    fontSize: 20,
    color: byEdition({ default: theme.text, MEROVA: MEROVA_TEXT_DARK_BLUE_2 }),
  },
  save: { minWidth: 160 },
});
