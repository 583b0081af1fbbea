/*
 * Renders the steps banner in the Halvren edition, first without a screen reader and then with
 * one, and checks that it is drawn or spoken, never both.
 */
import { act, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AccessibilityInfo } from 'react-native';
import { settings } from '@/platform/settings';
import { createRootStore } from '@/shell/RootStore';
import { renderPopup } from '@test/renderPopup';
import { BannerActualSteps } from './BannerActualSteps';

test('a screen reader tells how the steps stand, and no banner lies over the buttons of the home', async () => {
  Object.assign(settings, { APP_EDITION: 'HALVREN' });
  const { storeHome } = createRootStore().screens;
  // These figures leave 7,500 − 5,360 = 2,140 steps, the number looked for in the announcement
  // below.
  runInAction(() =>
    Object.assign(storeHome, { isBannerActualStepsVisible: true, dailySteps: 5360, stepsPerDay: 7500 }),
  );
  await renderPopup(<BannerActualSteps />);
  expect(screen.getByTestId('bannerActualSteps')).toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).not.toHaveBeenCalled();

  // Takes the listener that was added last, so that the test can play a screen reader being turned
  // on.
  const [, tell] = jest.mocked(AccessibilityInfo.addEventListener).mock.lastCall!;
  await act(async () => (tell as (isOn: boolean) => void)(true));
  expect(screen.queryByTestId('bannerActualSteps')).not.toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledWith(
    expect.stringContaining('2,140'),
    expect.anything(),
  );
});
