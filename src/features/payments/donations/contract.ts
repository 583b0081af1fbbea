export interface Fundraiser {
  fundraiserId: number;
  orgName: string;
  orgAbout?: string;
  logoUrl?: string | null;
  backgroundUrl?: string | null;
  /** The goal. */
  destCoins?: number;
  currCoins?: number;
  myCoins?: number;
  /** The coins that make one shekel; it may be below 1. */
  coinsPerOneMoney?: number;
  sponsor?: { url?: string; business_id?: number } | null;
  customizeTexts?: { donationSlogan?: string } | null;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'fundraising/getinfo': {
      params: void;
      answer: { activeFundraiser?: Fundraiser | null; pastFundraisers?: Fundraiser[] };
    };
    /** Answers nothing when the donation was taken, else the reason, for the user. @changing */
    'fundraising/donate': { params: { coins: string | null; fundraiserId: number }; answer: string | null };
  }
}
