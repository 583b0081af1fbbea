/*
 * Checks whose clock the closing hour follows: the server's zone when it sends one, or else the
 * phone's.
 */
import { render, screen } from '@testing-library/react-native';
import { localFallbackHe } from '@/core/i18n/languages';
import { locale } from '@/platform/locale';
import { setUpApp } from '@test/setUpApp';
import { EndRaceTimeText } from './EndRaceTimeText';

// 18:30 UTC in June is 19:30 in London and 21:30 in Jerusalem, so the hour shown tells which zone
// was used.
test.each([
  ['Europe/London', /19:30/],
  [undefined, /21:30/],
])('with the zone %s from the server, a registration closes at %s', async (timeZone, hour) => {
  const { rootStore } = setUpApp({ edition: 'HALVREN' });
  jest.spyOn(locale, 'getTimeZone').mockReturnValue('Asia/Jerusalem');
  rootStore.userInfoStore.appStartData = { localeInfo: { ...localFallbackHe, timeZone } };
  await render(<EndRaceTimeText registrationEnd="2026-06-20T18:30:00.000Z" />);
  expect(screen.getByText(hour)).toBeVisible();
});
