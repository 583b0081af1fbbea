import { render, screen } from '@testing-library/react-native';
import { phoneControls } from '@/platform/simulator/controls';
import { FieldError } from '../fields/FieldError';
import { PeriodPager } from '../paging/PeriodPager';

const pager = { canGoBack: true, canGoForward: true, onBack() {}, onForward() {} };
const spoken = () =>
  phoneControls.read().activity.flatMap(({ kind, detail }) => (kind === 'announcement' ? detail : []));

test.each([
  ['ios', ['Too short', 'Too long', 'May']],
  // It has live regions.
  ['android', []],
] as const)('on %s, errors are announced as they appear, and a period as it changes', async (os, texts) => {
  phoneControls.change({ os, activity: [] });
  await render(<FieldError />);
  for (const text of ['Too short', 'Too short', 'Too long', null]) await screen.rerender(<FieldError text={text} />);
  await render(<PeriodPager {...pager} label="April" />);
  await screen.rerender(<PeriodPager {...pager} label="May" />);
  expect(spoken()).toEqual(texts);
});
