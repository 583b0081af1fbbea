/*
 * Describes the public event calls to the server: the short form of an event for lists, the full
 * form for its page, and the params and answer of each call. The calls are added to the shared
 * ServerFunctions interface, which ties a function's name to its types. Apart from two constants,
 * nothing here exists at run time.
 */
import type { ServerResult } from '@/core/server/functions';

export interface PublicEventSummary {
  /**
   * The id is the one field that is sure to be there; screens must cope with any of the others
   * missing.
   */
  public_event_id: number;
  title?: string;
  location?: string;
  time_display_short?: string;
  image_url_small?: string;
  isEventEnded?: boolean;
}

/** Times, prices and coins come ready for display. */
export interface PublicEvent extends PublicEventSummary {
  image_url_big?: string;
  logo_url?: string;
  /**
   * The event's page treats 0 like a missing value and shows no coins.
   */
  coins?: number;
  time_display_long?: string;
  description?: string;
  /**
   * May be ready-made text, so it can't be calculated with unless its type is checked first.
   */
  price?: number | string;
  priceInCoins?: number | string;
  telephone?: string;
  link_site?: string;
  link_instagram?: string;
  link_facebook?: string;
  link_registration?: string;
  coupon_title?: string;
  business_id?: number;
  /** Present when a confirmed participation is rewarded. */
  confirmation_reward_attributes?: object | null;
}

export const ALL_CATEGORIES = 1;

/** @provisional */
export interface EventCategory {
  id: number;
  name: string;
}

/** @provisional */
export const confirmParticipationErrorCodes = {
  NO_PARTICIPATION_IDENTIFIER: 1,
  USER_CANT_CONFIRM_EVENT: 2,
  USER_ALREADY_CONFIRM: 3,
  PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM: 4,
  CONFIRM_AFTER_END_DATE: 5,
  PARTICIPATION_IDENTIFIER_NOT_VALID: 6,
} as const;

/** @provisional */
interface ParticipationData {
  title: string;
  description: string;
  questionPlaceholder: string;
}

/**
 * As this is a module with imports, the block merges into the existing interface and does not
 * declare a new module.
 */
declare module '@/core/server/functions' {
  interface ServerFunctions {
    getpublicevents: {
      params: { lastPublicEventId: number | null; categoriesArr: (number | string)[] };
      answer: { publicEvents?: PublicEventSummary[]; categories?: EventCategory[] };
    };
    /**
     * Takes no params, and unlike getpublicevents its answer brings no categories.
     */
    getPublicEventsCorvena: { params: void; answer: { publicEvents?: PublicEventSummary[] } };
    /**
     * The event is optional: an answer without one is how PublicEventInfoStore learns that it is
     * gone, and it turns that into a refusal.
     */
    getPublicEvent: { params: { publicEventId: number }; answer: { publicEvent?: PublicEvent } };
    'screens/publicEventParticipationConfirmation/getData': {
      params: { publicEventId: number };
      answer: ServerResult<ParticipationData>;
    };
    /** A refusal's code is one of `confirmParticipationErrorCodes`. @changing */
    'screens/publicEventParticipationConfirmation/confirmParticipation': {
      params: { publicEventId: number; participationIdentifier: string };
      /** @provisional The balance, with the reward. */
      answer: ServerResult<{ coinsTotal?: number } | undefined>;
    };
  }
}
