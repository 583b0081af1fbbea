/*
 * Lets a date be picked through a draft. Opening the field fills the draft, the wheels change the
 * draft alone, and saving hands it to the caller. Closing in any other way drops it, so the caller
 * never hears of a choice that was given up.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { DatePicker } from '../pickers/DatePicker';
import type { DateLimits } from '../pickers/dateWheels';
import { PickerModal } from '../pickers/PickerModal';
import { TextMed } from '../text/texts';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

interface Props extends FieldFrameProps, Partial<DateLimits> {
  label: string;
  value: DateTime | null | undefined;
  onChange: (date: DateTime) => unknown;
  /** Where the wheels start while there is no value; the latest date allowed unless given. */
  initialDate?: DateTime;
  /** A pattern of `formatDate`. */
  dateFormat?: string;
  testID?: string;
}

/** A field that shows a date and opens wheels to change it. Only saving changes the value. */
export function DateField({
  value,
  onChange,
  initialDate,
  minimumDate,
  maximumDate,
  dateFormat,
  testID,
  ...frame
}: Props) {
  // Null means that the picker is closed: the modal and the frame's focus colour both follow from
  // this one state.
  const [draft, setDraft] = useState<DateTime | null>(null);
  const text = value ? formatDate(value.toISODate(), dateFormat) : t('controls:picker.chooseDate');

  const open = () => {
    Keyboard.dismiss();
    // The first date there is wins. Without a value or an initial date, a maximum of 31 May starts
    // the wheels at 31 May; without a maximum too, they start at today's midnight.
    setDraft(value ?? initialDate ?? maximumDate ?? DateTime.now().startOf('day'));
  };
  const close = () => setDraft(null);
  // The date comes in as an argument, so clearing the draft first does not lose it.
  const save = (date: DateTime) => {
    close();
    onChange(date);
  };

  return (
    <FieldFrame iconName="calendar-outline" {...frame} isFocused={draft !== null}>
      <PlatformTouchable
        aria-label={`${frame.label}, ${text}`}
        testID={testID}
        disabled={frame.disabled}
        onPress={open}
        style={styles.value}
      >
        <TextMed color={value ? theme.text : theme.textMuted}>{text}</TextMed>
      </PlatformTouchable>
      {draft && (
        <PickerModal isVisible questionText={frame.label} closeModal={close} onPressSave={() => save(draft)}>
          <DatePicker value={draft} onChange={setDraft} minimumDate={minimumDate} maximumDate={maximumDate} />
        </PickerModal>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
