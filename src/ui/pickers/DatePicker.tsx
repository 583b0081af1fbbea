import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { clampDate, getWheelNumbers, type DateLimits, type DateUnit } from './dateWheels';
import { WheelPicker } from './WheelPicker';

interface Props extends Partial<DateLimits> {
  value: DateTime;
  onChange: (date: DateTime) => void;
  testID?: string;
}

const UNITS: DateUnit[] = ['day', 'month', 'year'];
const OLDEST_AGE = 120;

const monthName = (month: number) => formatDate(DateTime.utc(2000, month), 'MMMM');

/** Wheels for day, month and year. The limits default to a birth date's: from 120 years ago until today. */
export function DatePicker({
  value,
  onChange,
  maximumDate = DateTime.now(),
  minimumDate = maximumDate.minus({ years: OLDEST_AGE }).startOf('year'),
  testID,
}: Props) {
  const limits = { minimumDate: minimumDate.setZone(value.zone), maximumDate: maximumDate.setZone(value.zone) };
  const date = clampDate(value, limits);

  return (
    <View testID={testID} style={styles.row}>
      {UNITS.map((unit) => {
        const numbers = getWheelNumbers(date, unit, limits);
        return (
          <WheelPicker
            key={unit}
            accessibilityLabel={t(`controls:picker.${unit}`)}
            data={numbers.map(unit === 'month' ? monthName : String)}
            selectedItem={numbers.indexOf(date[unit])}
            onItemSelected={(index) => onChange(clampDate(date.set({ [unit]: numbers[index] }), limits))}
            style={styles[unit]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 6 },
  day: { flex: 2 },
  month: { flex: 5 },
  year: { flex: 3 },
});
