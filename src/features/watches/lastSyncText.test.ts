/*
 * Pins the wording of sync times by language, with Hebrew for a missing or unknown code. In
 * Arabic, a time one hour ahead is cut back to now and reads 11:00.
 */
import { HOUR_MS } from '@/core/time';
import { NOW, setUpMerova } from '@test/setUpMerova';
import { getLastSyncTextFromTimestamp } from './lastSyncText';

test.each([
  [NOW - 3 * HOUR_MS, 'en', '3 hours ago'],
  [NOW - 3 * HOUR_MS, undefined, 'לפני 3 שעות'],
  [NOW - 3 * HOUR_MS, 'heb', 'לפני 3 שעות'],
  [NOW - 3 * HOUR_MS, 'ar', '17/06/2026 08:00'],
  [NOW + HOUR_MS, 'ar', '17/06/2026 11:00'],
  [NOW + HOUR_MS, 'en', expect.stringMatching(/ ago$/)],
  [0, 'en', null],
])('a sync at %d reads in %s as %s', (timestamp, language, text) => {
  setUpMerova();
  expect(getLastSyncTextFromTimestamp({ timestamp, language })).toEqual(text);
});
