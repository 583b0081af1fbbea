export interface DeviceLocale {
  languageTag: string;
  languageCode: string;
  countryCode: string | null;
  isRTL: boolean;
}

export interface Locale {
  /** The user's preferred locales, the first choice first. */
  getLocales(): DeviceLocale[];
  getCurrencies(): string[];
  getCountry(): string | null;
  getTimeZone(): string;
  /** Rejects on a device without a SIM card. */
  getSimCountry(): Promise<{ code: string }>;
}
