import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PageDots } from './PageDots';
import { SegmentedTabs } from './SegmentedTabs';

test.each([
  ['only tell the position are one stop', undefined, 1],
  ['lead to their pages are one each', () => {}, 3],
])('for a screen reader, dots that %s', async (_title, onSelect, stops) => {
  await render(<PageDots count={3} index={0} onSelect={onSelect} />);
  expect(screen.container.queryAll(({ props }) => props.accessible || props.focusable)).toHaveLength(stops);
});

// iOS has no trait for a tab: VoiceOver would read it like any text.
test('each phone says that a tab can be pressed', async () => {
  const tabs = [
    { value: 1, label: 'Day' },
    { value: 2, label: 'Week' },
  ];
  await render(<SegmentedTabs tabs={tabs} selected={2} onSelect={() => {}} />);
  const role = Platform.OS === 'ios' ? 'button' : 'tab';
  expect(screen.getByRole(role, { selected: true })).toHaveTextContent('Week');
});
