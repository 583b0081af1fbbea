/*
 * Lets the user pick one text from a list in a modal. The outer component decides whether there is
 * anything to show and fills in a starting value; `OpenModal` holds the selection until it is
 * confirmed. The caller gets the result through `onPressOk` and has to hide the modal itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { isIos } from '@/platform/device';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { Title } from '@/ui/modals/Title';
import { Picker } from '@/ui/pickers/Picker';
import type { PickerOption } from './colorAndSize';

interface Props {
  isVisible: boolean;
  title: string;
  options: PickerOption[];
  /** The earlier choice. */
  value?: string;
  onPressOk: (value: string) => void;
  onPressClose: () => void;
}

/** A choice among texts: a wheel with two buttons on iOS, and on Android a list in which a tap confirms. */
export function ModalSelectOption({ isVisible, ...props }: Props) {
  // `OpenModal` is mounted only while visible, so its state starts afresh at each opening and an
  // abandoned selection is forgotten. An empty list shows no modal.
  const [first] = props.options;
  return isVisible && first ? (
    <OpenModal {...props} value={props.value || first.value} isChosen={!!props.value} />
  ) : null;
}

type OpenProps = Omit<Props, 'isVisible'> & { value: string; isChosen: boolean };

function OpenModal({ title, options, value, isChosen, onPressOk, onPressClose }: OpenProps) {
  // Stays undefined without an earlier choice, so the picker is not told that the first option was
  // chosen.
  const [selected, setSelected] = useState(isChosen ? value : undefined);
  const buttons = {
    okText: t('DeliveryForm:ModalSelectItem.button.ok'),
    cancelText: t('DeliveryForm:ModalSelectItem.button.cancel'),
    // Covers a user who confirms without touching the wheel: with options S and M and no earlier
    // choice this passes S, with M chosen earlier it passes M.
    onOkPress: () => onPressOk(selected ?? value),
    onCancelPress: onPressClose,
  };
  return (
    <PendrixCommonModal
      {...(isIos() && buttons)}
      isVisible
      reverseButtons
      accessibilityLabel={title}
      testID="modalSelectOption"
      onBackdropPress={onPressClose}
    >
      {!isIos() && <CloseIconButton onPressClose={onPressClose} />}
      <View style={!isIos() && styles.besideCloseButton}>
        <Title title={title} />
      </View>
      <VerticalSpace height={16} />
      <Picker
        options={options}
        selected={selected}
        setSelected={setSelected}
        onPressOk={onPressOk}
        accessibilityLabel={title}
      />
    </PendrixCommonModal>
  );
}

const styles = StyleSheet.create({
  besideCloseButton: { paddingHorizontal: 38 },
});
