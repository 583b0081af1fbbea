/*
 * Checks how the home's banners behave with a screen reader: what is announced, and when a banner
 * leaves the screen or stops lying over it. Where a test needs the reader, it switches it on
 * through the listener that the rendered code has registered, so rendering must come first. The
 * announcements are read from a mocked `AccessibilityInfo`.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import { settings } from '@/platform/settings';
import { createRootStore } from '@/shell/RootStore';
import { makeScreen } from '@test/makeScreen';
import { renderPopup } from '@test/renderPopup';
import { BannerActualSteps } from './BannerActualSteps';
import { TopBanner } from './TopBanner';

const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

/**
 * Calls the handler of the latest `addEventListener` call, as the platform does when the reader is
 * switched on. With nothing subscribed yet there is no call to take apart, and the test fails
 * here.
 */
async function turnReaderOn() {
  const [, tell] = jest.mocked(AccessibilityInfo.addEventListener).mock.lastCall!;
  await act(async () => (tell as (isOn: boolean) => void)(true));
}

test('a screen reader tells how the steps stand, and no banner lies over the buttons of the home', async () => {
  Object.assign(settings, { APP_EDITION: 'HALVREN' });
  const { storeHome } = createRootStore().screens;
  runInAction(() =>
    Object.assign(storeHome, { isBannerActualStepsVisible: true, dailySteps: 5360, stepsPerDay: 7500 }),
  );
  await renderPopup(<BannerActualSteps />);
  expect(screen.getByTestId('bannerActualSteps')).toBeOnTheScreen();
  expect(spoken).not.toHaveBeenCalled();

  await turnReaderOn();
  expect(screen.queryByTestId('bannerActualSteps')).not.toBeOnTheScreen();
  // 7500 - 5360 leaves 2140 steps to go, and the spoken text carries them with a thousands
  // separator.
  expect(spoken).toHaveBeenCalledWith(expect.stringContaining('2,140'), expect.anything());
});

test('the steps of today are not told while those of a Garmin are still to come', async () => {
  Object.assign(settings, { APP_EDITION: 'HALVREN' });
  const { userInfoStore, screens } = createRootStore();
  userInfoStore.isGarmin = true;
  runInAction(() =>
    Object.assign(screens.storeHome, {
      isBannerActualStepsVisible: true,
      isSyncingStepsBuckets: true,
      dailySteps: 5360,
      stepsPerDay: 7500,
    }),
  );
  await renderPopup(<BannerActualSteps />);
  expect(screen.queryByTestId('bannerActualSteps')).not.toBeOnTheScreen();
  // The next sync, such as that of a return, leaves the open banner alone.
  for (const isSyncing of [false, true]) {
    // The first pass ends the sync, which lets the banner in. The second starts another, and the
    // banner must still be there.
    await act(async () => runInAction(() => (screens.storeHome.isSyncingStepsBuckets = isSyncing)));
    expect(screen.getByTestId('bannerActualSteps')).toBeOnTheScreen();
  }
});

test('a banner over the top of a home is spoken, and makes room for the buttons there', async () => {
  createRootStore();
  await renderPopup(<TopBanner testID="banner" spokenText="Keep going!" pictures={[1]} motion={null} />);
  // A function, because the style has to be read afresh after the reader comes on and the banner
  // renders again.
  const getPosition = () => StyleSheet.flatten(screen.getByTestId('banner').props.style).position;
  expect(getPosition()).toBe('absolute');
  await turnReaderOn();
  expect(getPosition()).toBe('relative');
  expect(spoken).toHaveBeenLastCalledWith('Keep going!', expect.anything());
});

test('a banner that comes while another screen is open is spoken once, when the user is back on the home', async () => {
  createRootStore();
  const { screen: home, goTo } = makeScreen(false);
  await render(
    <NavigationContext value={home}>
      <TopBanner testID="banner" spokenText="Nearly there!" pictures={[1]} motion={null} />
    </NavigationContext>,
  );
  await turnReaderOn();
  expect(spoken).not.toHaveBeenCalledWith('Nearly there!', expect.anything());
  // The first focus has the text spoken. Leaving and coming back must not repeat it, so the count
  // below stays at one.
  for (const event of ['focus', 'blur', 'focus'] as const) await goTo(event);
  expect(spoken.mock.calls.filter(([text]) => text === 'Nearly there!')).toHaveLength(1);
});
