/*
 * Pins down the two wordings of a duration around the edges of their rounding.
 */
import { setUpApp } from '@test/setUpApp';
import { getDurationText, getTimeLimitText } from './durations';

// 57 / 6 = 9.5 rounds to 10, which makes 1 hour: the label calls that "one hour", while the
// sentence keeps those words for exactly 60 minutes.
test.each([
  [2, '0 hours', '0 hours'],
  [30, '30 minutes', '30 minutes'],
  [45, '0.8 hours', '0.8 hours'],
  [57, 'one hour', '1 hour'],
  [60, 'one hour', 'one hour'],
  [63, '1.1 hours', '1.1 hours'],
  [118, '2 hours', 'two hours'],
  [120, '2 hours', 'two hours'],
])('%d minutes are "%s" under a hexagon and "%s" in a sentence', (durationMinutes, label, sentence) => {
  setUpApp({ edition: 'HALVREN' });
  expect([getTimeLimitText({ durationMinutes }), getDurationText({ durationMinutes })]).toEqual([label, sentence]);
});
