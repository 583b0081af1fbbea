import { type MaybeDate, toDateTime } from '@/core/format/dates';
import type { FeedItem } from '../notifications/contract';

const NEW_FOR_HOURS = 96;

/** The pieces of a notification's text. */
export function splitLine(text: string): { text: string; isBold: boolean }[] {
  return text.split('|').map((piece) => ({ text: piece.trim().replaceAll('^', ''), isBold: piece.includes('^') }));
}

/** Keeps a Hebrew piece right to left even when it starts with a Latin name or a number. */
export const rlm = (text: string, language: string) => (language === 'he' ? `\u200F${text}` : text);

// By the wall clock, so that a change to summer time moves no item.
const wallClockOf = (date: MaybeDate) => toDateTime(date).toLocal().setZone('utc', { keepLocalTime: true });

/** Divides the feed into what is at most three whole days old and the rest, each in the server's order. */
export function getNotificationObjectSorted(feed: FeedItem[]) {
  const limit = wallClockOf(Date.now()).minus({ hours: NEW_FOR_HOURS });
  const isNew = ({ createdAt }: FeedItem) => wallClockOf(createdAt) > limit;
  return {
    lastThreeDaysNotifications: feed.filter(isNew),
    olderThenThreeDaysNotifications: feed.filter((item) => !isNew(item)),
  };
}
