import { render, screen } from '@testing-library/react-native';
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
