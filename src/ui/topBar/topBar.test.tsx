import Ionicons from '@expo/vector-icons/Ionicons';
import { render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { t } from '@/core/i18n/t';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { setUpApp } from '@test/setUpApp';
import { CrossPlatformStatusBar, StatusBarBand } from './CrossPlatformStatusBar';
import { HamburgerIcon } from './HamburgerIcon';
import { HelpIcon } from './HelpIcon';
import { TopBarIcon } from './TopBarIcon';

test.each(['TUSLAN', 'CORVENA_ORG'] as const)('a confirm button keeps its tick in %s', async (edition) => {
  setUpApp({ edition });
  await render(<TopBarIcon iconName="checkmark" accessibilityLabel="Save" />);
  const tick = String.fromCodePoint(Number(Ionicons.glyphMap.checkmark));
  expect(await screen.findByText(tick, { includeHiddenElements: true })).toBeTruthy();
});

test.each([
  [6, 'Home:shareHeaderButton.alt'],
  [8, 'Home:helpHeaderButton.alt'],
] as const)('%d days after the install the help slot is %s', async (days, label) => {
  setUpApp().rootStore.userInfoStore.setFirstInstallTime(DateTime.now().minus({ days }).toISO());
  await render(<HelpIcon onSharePress={jest.fn()} />);
  expect(screen.getByLabelText(t(label))).toBeTruthy();
});

test.each([
  { isEmailVerified: false, dots: 1 },
  { isEmailVerified: true, dots: 0 },
])('the Tuslan burger has $dots dots when isEmailVerified is $isEmailVerified', async ({ isEmailVerified, dots }) => {
  setUpApp({ edition: 'TUSLAN' }).rootStore.userInfoStore.isEmailVerified = isEmailVerified;
  await render(<HamburgerIcon />);
  expect(screen.queryAllByTestId('redDot')).toHaveLength(dots);
});

test.each([
  { os: 'android', top: 24, shown: TUSLAN_DARK_BLUE },
  { os: 'ios', top: 20, shown: TUSLAN_DARK_BLUE },
  { os: 'ios', top: 47, shown: '#FFFFFF' },
] as const)('on $os a status bar $top high is $shown, until its screen goes', async ({ os, top, shown }) => {
  setUpApp({ edition: 'TUSLAN', phone: { os } });
  const app = (isScreenShown: boolean) => (
    <SafeAreaInsetsContext value={{ top, bottom: 0, left: 0, right: 0 }}>
      <StatusBarBand color="#FFFFFF" />
      {isScreenShown && <CrossPlatformStatusBar />}
    </SafeAreaInsetsContext>
  );
  await render(app(true));
  expect(screen.getByTestId('statusBarBand')).toHaveStyle({ height: top, backgroundColor: shown });
  await screen.rerender(app(false));
  expect(screen.getByTestId('statusBarBand')).toHaveStyle({ backgroundColor: '#FFFFFF' });
});
