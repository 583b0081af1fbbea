/** The places that analytics events name as their `origin`. */
export const analyticsOrigins = {
  SERVICES_SCREEN: 'SERVICES_SCREEN',
  STORE: 'STORE',
  CAROUSEL_SAME_BUSINESS: 'CAROUSEL_SAME_BUSINESS',
  CAROUSEL_SIMILAR_ITEMS: 'CAROUSEL_SIMILAR_ITEMS',
  COMPETITION_DESCRIPTION: 'COMPETITION_DESCRIPTION',
} as const;

export type AnalyticsOrigin = keyof typeof analyticsOrigins;
