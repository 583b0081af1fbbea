/*
 * Renders components that report errors, periods and failed loads, then reads the simulator's
 * activity log to see what was spoken. Each test first sets the system and empties that log, since
 * the announcements are counted from it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { t } from '@/core/i18n/t';
import { phoneControls } from '@/platform/simulator/controls';
import { makeScreen } from '@test/makeScreen';
import { FieldError } from '../fields/FieldError';
import { PeriodPager } from '../paging/PeriodPager';
import { FailedState } from '../states/FailedState';

const pager = { canGoBack: true, canGoForward: true, onBack() {}, onForward() {} };
/**
 * Keeps the announcements' details in the order spoken; other kinds of activity become empty
 * arrays, which `flatMap` drops.
 */
const spoken = () =>
  phoneControls.read().activity.flatMap(({ kind, detail }) => (kind === 'announcement' ? detail : []));

// The repeated 'Too short', the null and the first label, 'April', add nothing to the list, and
// the two failed states add one entry between them.
test.each<['ios' | 'android', unknown[]]>([
  ['ios', ['Too short', 'Too long', 'May', expect.stringContaining(t('displays:failed.title'))]],
  // It has live regions.
  ['android', []],
])('on %s, errors and failed loads are announced as they appear, and a period as it changes', async (os, texts) => {
  phoneControls.change({ os, activity: [] });
  await render(<FieldError />);
  for (const text of ['Too short', 'Too short', 'Too long', null]) await screen.rerender(<FieldError text={text} />);
  await render(<PeriodPager {...pager} label="April" />);
  await screen.rerender(<PeriodPager {...pager} label="May" />);
  await render(<FailedState error={new AxiosError('Network Error', 'ERR_NETWORK')} onRetry={() => {}} />);
  await render(<FailedState isCompact onRetry={() => {}} />);
  expect(spoken()).toEqual(texts);
});

test('whoever comes back to a screen that had failed hears what becomes of the next try, not of the last', async () => {
  phoneControls.change({ os: 'ios', activity: [] });
  const { screen: home, goTo } = makeScreen();
  const onRetry = jest.fn();
  await render(
    <NavigationContext value={home}>
      <FailedState onRetry={onRetry} />
    </NavigationContext>,
  );
  expect(spoken()).toHaveLength(1);
  // Leaving and returning retries once by itself, and the old failure must not be spoken again:
  // the count stays at one.
  await goTo('blur');
  await goTo('focus');
  await act(async () => new Promise((resolve) => setTimeout(resolve, 5)));
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(spoken()).toHaveLength(1);
});
