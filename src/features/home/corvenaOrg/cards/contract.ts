import type { ServerResult } from '@/core/server/functions';
import type { CompetitionCardData, LeadersCardData } from '@/features/competitions/contract';
import type { NotificationDetails } from '@/features/messaging/notifications/contract';
import type { WeeklyBonusCardData } from '@/features/steps/weeklyBonus/WeeklyBonusCardView';

export const cardTypes = {
  WEEKLY_BONUS: 1,
  UPDATES: 2,
  AUCTION: 3,
  LEADERS: 4,
  ARTICLES: 5,
  VIDEOS: 6,
  COMPETITIONS: 7,
  EVENTS: 8,
} as const;

type CardTypeName = keyof typeof cardTypes;

interface FieldsByType {
  WEEKLY_BONUS: WeeklyBonusCardData;
  UPDATES: {
    imageUrl?: string;
    /** Leads where a notification of this name would. */
    redirectTo?: NotificationDetails & { notificationName?: string };
  };
  AUCTION: { topImage?: string | null; endAt?: string; rewardText?: string; lastAuctionBidCoins?: number | null };
  LEADERS: LeadersCardData;
  ARTICLES: { title?: string; image_big?: string; numOfQuestionsInArticle?: number; totalReward?: number };
  VIDEOS: {
    title?: string;
    imageBig?: string;
    trainingAttributes?: { difficulty?: number; durationInMinutes?: number };
    totalReward?: number;
  };
  COMPETITIONS: CompetitionCardData;
  EVENTS: {
    actualEvent?: {
      title?: string;
      location?: string;
      time_display_long?: string;
      coins?: number;
      price?: number | string;
      image_url_small?: string;
    };
  };
}

/** The data of a card of one type, or of any. */
export type CardData<Name extends CardTypeName = CardTypeName> = {
  [Each in Name]: FieldsByType[Each] & { cardType: (typeof cardTypes)[Each] };
}[Name];

export type CardAnswer = ServerResult<CardData>;

export interface CardViewProps<Name extends CardTypeName> {
  data: CardData<Name>;
  onPress: () => unknown;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/homeCorvenaOrg/getDataHomeCard': { params: { cardId: number }; answer: CardAnswer };
  }
}
