import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { WheelPicker } from './WheelPicker';

test.each([2, 2.625, 2.75, 3.5])('a wheel stops at a whole row on a phone of density %d', async (density) => {
  const years = Array.from({ length: 100 }, (_, index) => String(1920 + index));
  await render(<WheelPicker data={years} selectedItem={0} onItemSelected={() => {}} />);
  const [wheel] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  const { snapToInterval, snapToOffsets } = wheel!.props as {
    snapToInterval?: number;
    snapToOffsets?: number[];
  };
  const rowHeight = 38 * density;
  // Android cuts either to whole pixels.
  const stops = years.map((_, row) =>
    snapToOffsets ? Math.trunc(snapToOffsets[row]! * density) : row * Math.trunc(snapToInterval! * density),
  );
  const furthestOff = Math.max(...stops.map((stop, row) => Math.abs(stop - row * rowHeight)));
  expect(furthestOff).toBeLessThan(1);
});

test.each([
  ['the last hour is followed by the first', true, ['22', '23', '00', '23']],
  ['there is none after the last', false, ['22', '23', '23', '22']],
])('a screen reader hears a wheel’s name and value, and turns it row by row: %s', async (_title, isCyclic, heard) => {
  const hours = Array.from({ length: 24 }, (_, hour) => String(hour).padStart(2, '0'));
  function Hours() {
    const [hour, setHour] = useState(22);
    return (
      <WheelPicker
        testID="wheel"
        accessibilityLabel="Hour"
        data={hours}
        {...{ isCyclic, selectedItem: hour, onItemSelected: setHour }}
      />
    );
  }
  await render(<Hours />);
  const wheel = () => screen.getByTestId('wheel');
  const turn = (actionName: string) =>
    act(async () => wheel().props.onAccessibilityAction({ nativeEvent: { actionName } }));
  const values = [wheel().props.accessibilityValue.text];
  for (const action of ['increment', 'increment', 'decrement']) {
    await turn(action);
    values.push(wheel().props.accessibilityValue.text);
  }
  expect(values).toEqual(heard);
  expect(wheel().props).toMatchObject({
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: 'Hour',
  });
  // iOS turns it without being told how, and would offer what is listed here as further actions.
  const listed = wheel().props.accessibilityActions;
  expect(listed).toEqual(Platform.OS === 'ios' ? undefined : [{ name: 'increment' }, { name: 'decrement' }]);
  // Its rows are no stops of their own: going over them would turn it.
  expect(screen.queryAllByRole('radio')).toEqual([]);
});
