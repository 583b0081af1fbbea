/*
 * Checks how a notification's text is divided into pieces, and where new items end and older ones
 * begin.
 */
import { HOUR_MS } from '@/core/time';
import { getNotificationObjectSorted, splitLine } from './feedRules';

test('pieces are trimmed before their marks are removed', () => {
  // The middle piece is "^ b ^" when it is trimmed, so its inner spaces survive.
  expect(splitLine(' a |^ b ^| c')).toEqual([
    { text: 'a', isBold: false },
    { text: ' b ', isBold: true },
    { text: 'c', isBold: false },
  ]);
});

test('an item is new for 96 hours, and so is one from the future', () => {
  const now = Date.parse('2026-06-17T08:00:00Z');
  jest.useFakeTimers({ now });
  // -5 lies five hours ahead. 96 falls exactly on the limit, and only later times are new, so
  // `slice(0, 2)` leaves it out.
  const feed = [-5, 95, 96].map((hours) => ({
    notificationId: hours,
    text: '',
    isRead: true,
    createdAt: new Date(now - hours * HOUR_MS).toISOString(),
  }));
  expect(getNotificationObjectSorted(feed).lastThreeDaysNotifications).toEqual(feed.slice(0, 2));
  jest.useRealTimers();
});
