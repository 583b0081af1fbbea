/*
 * Lets a date picker and a time picker edit one shared moment, printed below them to the minute,
 * and a separate size picker report its choice in a toast.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { showToast } from '@/core/toast/showToast';
import { DatePicker } from '@/ui/pickers/DatePicker';
import { Picker } from '@/ui/pickers/Picker';
import { TimePicker } from '@/ui/pickers/TimePicker';
import { TextMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';

const SIZES = ['XS', 'S', 'M', 'L', 'XL'].map((size) => ({ label: size, value: size }));

export function PickersPage() {
  // The last day of a long month, late in the evening: in luxon, setting only the month to
  // February gives 28 February 1990. `moment.set(time)` changes only the units it is given, so
  // picking a time keeps the date.
  const [moment, setMoment] = useState<DateTime>(() => DateTime.local(1990, 1, 31, 23, 30));
  const [size, setSize] = useState('S');

  return (
    <Page>
      <Section title="DatePicker, TimePicker">
        <DatePicker value={moment} onChange={setMoment} />
        <TimePicker value={moment} onChange={(time) => setMoment(moment.set(time))} />
        <TextMed isCentered testID="picked">
          {moment.toFormat("yyyy-MM-dd'T'HH:mm")}
        </TextMed>
      </Section>
      <Section title="Picker">
        <Picker
          accessibilityLabel="Size"
          options={SIZES}
          selected={size}
          setSelected={setSize}
          onPressOk={(value) => showToast(value)}
        />
      </Section>
    </Page>
  );
}
