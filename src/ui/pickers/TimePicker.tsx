import { StyleSheet, View } from 'react-native';
import { twoDigits } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getLtrRow } from '../layout/ltrRow';
import { TitleBig } from '../text/texts';
import { WheelPicker } from './WheelPicker';

/** A time on the 24-hour clock. A Luxon `DateTime` is one, and takes one back through `set`. */
export interface TimeOfDay {
  hour: number;
  minute: number;
}

interface Props {
  value: TimeOfDay;
  onChange: (time: TimeOfDay) => void;
  testID?: string;
}

const countTo = (length: number) => Array.from({ length }, (_, number) => twoDigits(number));
const HOURS = countTo(24);
const MINUTES = countTo(60);

/** Wheels for the hour and the minute. */
export function TimePicker({ value: { hour, minute }, onChange, testID }: Props) {
  return (
    <View testID={testID} style={[styles.row, getLtrRow()]}>
      <WheelPicker
        isCyclic
        accessibilityLabel={t('controls:picker.hour')}
        data={HOURS}
        selectedItem={hour}
        onItemSelected={(picked) => onChange({ hour: picked, minute })}
      />
      <TitleBig aria-hidden>:</TitleBig>
      <WheelPicker
        isCyclic
        accessibilityLabel={t('controls:picker.minute')}
        data={MINUTES}
        selectedItem={minute}
        onItemSelected={(picked) => onChange({ hour, minute: picked })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center', gap: 8 },
});
