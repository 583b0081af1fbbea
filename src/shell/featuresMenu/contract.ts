import type { ServerResult } from '@/core/server/functions';

export interface MenuItem {
  /**
   * A screen by its name in the app; a wrong name does nothing. Without a `param` these can be opened: `GROUPS`, `LEADERBOARD`,
   * `PUBLIC_EVENTS_CORVENA`, `CHANNEL_LIST`, `ARTICLES`, `MINDFULNESS_START`, `TRAINING_SELF_RECORD_NEW`, `BMI`, `SMART_WATCH`,
   * `MY_ACTIVE_COUPONS`, `LIKED_COUPONS`, `AUCTIONS`, `DONATION_NEW`, `SCREEN_GIFT_CODE`, `Referral`,
   * `PERSONAL_DETAILS_CORVENA_ORG` and `HELP`.
   */
  navigateTo: string;
  /**
   * `ARTICLES` takes `{ isPodcasts: true }`, and likewise `isTrainings` or `isLectures`. These need theirs: `ARTICLE`
   * `{ articleId }`, `COUPON_TYPES` `{ categoryId }`, `COUPON_INFO_NEW` `{ couponTypeId }`, `AUCTION_INFO_NEW` `{ auctionId }`,
   * `COMPETITIONS` `{ competitionId }`, `PUBLIC_EVENT_INFO` `{ publicEventId }`, `WEB_VIEW_SCREEN` `{ title, webViewLink }`.
   */
  param?: unknown;
  icon: string;
  /** The picture's width over its height. */
  ratio: number;
  /** The label in right-to-left layout. */
  name?: string;
  nameEng?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg': {
      params: void;
      answer: ServerResult<{ featuresMenu: MenuItem[] }>;
    };
  }
}
