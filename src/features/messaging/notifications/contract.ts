import type { Acknowledgement } from '@/core/server/functions';

/**
 * What a notification can be about.
 * @provisional the numbers, and all names but `OPEN_URL` and `SEND_MAIL`
 */
export const notificationActivityTypes = {
  OPEN_URL: 1,
  SEND_MAIL: 2,
  COMPETITION: 3,
  COMPETITION_DESCRIPTION: 4,
  COUPON: 5,
  AUCTION: 6,
  GROUP: 7,
  ARTICLE: 8,
  PUBLIC_EVENT: 9,
  CHALLENGE: 10,
  RACE: 11,
  PUBLIC_EVENTS: 12,
} as const;

export type ActivityType = keyof typeof notificationActivityTypes;

/** One notification, as a push and the feed both carry it: its kind, and the address or the ids that the kind needs. */
export interface NotificationDetails {
  notificationId?: number;
  /** The kind by its name in `notificationActivityTypes`, such as "AUCTION". One of this and the next two is enough. */
  type?: string;
  /** The same name behind "ACTIVITY_TYPE_". */
  activityName?: string;
  /** The kind's number. */
  activityType?: number | string;
  url?: string;
  businessId?: number;
  mailInfo?: { subject?: string; mailTo?: string; cc?: string; bcc?: string; body?: string };
  competitionId?: number;
  couponTypeId?: number;
  auctionId?: number;
  groupId?: number;
  articleId?: number;
  publicEventId?: number;
  challengeId?: number;
  challengeTypeId?: number;
}

export interface FeedItem extends NotificationDetails {
  notificationId: number;
  /** Pieces with "|" between them; a piece with a "^" is bold. */
  text?: string;
  imageUrl?: string;
  isShowBorder?: boolean;
  createdAt?: string;
  isRead: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/notifications/getFeed': { params: void; answer: { feed?: FeedItem[] } };
    'screens/notifications/setNotificationClicked': { params: { notificationId: number }; answer: Acknowledgement };
    setExternalNotificationClicked: { params: { deviceId: string; notificationId?: number }; answer: Acknowledgement };
  }
}
