import { render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { createRootStore } from '@/shell/RootStore';
import { DatePicker } from '@/ui/pickers/DatePicker';
import { formatDate } from './dates';

const DATE = '2026-03-03T20:30:00+02:00';

test.each([
  ['he', 'שלישי, 3 מרץ', 'ג׳ 3 מרץ, 08:30 PM'],
  ['ar', 'الثلاثاء, 3 مارس', 'الثلاثاء 3 مارس, 08:30 م'],
  ['en', 'Tuesday, 3 March', 'Tue 3 Mar, 08:30 PM'],
] as const)('days and months have their %s names', (language, long, short) => {
  expect(formatDate(DATE, 'dddd, D MMMM', language)).toBe(long);
  expect(formatDate(DATE, 'ddd D MMM, hh:mm A', language)).toBe(short);
});

test.each([
  ['he', 'פברואר'],
  ['ar', 'فبراير'],
] as const)('the birth date is picked from months with %s names', async (language, name) => {
  createRootStore().userInfoStore.setLocaleInfo({ language, isRtl: true, countryCode: 'IL' });
  await render(<DatePicker value={DateTime.fromISO('1990-02-07')} onChange={() => {}} />);
  expect(screen.getByText(name, { includeHiddenElements: true })).toBeOnTheScreen();
});
