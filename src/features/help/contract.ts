export interface HelpData {
  supportPhoneNumber?: string;
  COINS_FOR_GIFT_CODE_OWNER?: number;
  COINS_FOR_GIFT_CODE_ACTIVATOR?: number;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/help': { params: { segmentId: number }; answer: HelpData };
  }
}
