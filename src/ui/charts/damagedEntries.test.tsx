import { fireEvent, render, screen } from '@testing-library/react-native';
import { BarChart } from './BarChart';
import type { ChartColumn } from './ChartAxis';
import { LineChart } from './LineChart';

const damaged = { value: 3, label: { he: 'ב' } } as unknown as ChartColumn;
const columns: ChartColumn[] = [
  { value: 1, label: 'Sun' },
  damaged,
  { value: NaN, label: 'Tue' },
  { value: null, label: 'Wed' },
  { value: 5, label: 'Thu' },
];
const labels = () =>
  screen.getAllByText(/^(Sun|Tue|Wed|Thu)$/, { includeHiddenElements: true }).map(({ children }) => children[0]);

test('a bar whose entry is damaged is left out, and the others keep their places in the list', async () => {
  const onPressBar = jest.fn();
  await render(<BarChart bars={columns} accessibilityLabel="Steps" onPressBar={onPressBar} />);
  expect(labels()).toEqual(['Sun', 'Wed', 'Thu']);
  await fireEvent.press(screen.getByLabelText('Thu: 5'));
  expect(onPressBar).toHaveBeenCalledWith(4);
});

test('so is a point of a line', async () => {
  await render(<LineChart points={columns} accessibilityLabel="BMI" />);
  expect(labels()).toEqual(['Sun', 'Wed', 'Thu']);
});
