import { getIsoCountryCodeAsync } from 'expo-cellular';
import { getCalendars, getLocales } from 'expo-localization';
import type { Locale } from './types';

export const locale: Locale = {
  getLocales: () =>
    getLocales().map(({ languageTag, languageCode, regionCode, textDirection }) => ({
      languageTag,
      languageCode: languageCode ?? languageTag,
      countryCode: regionCode,
      isRTL: textDirection === 'rtl',
    })),
  getCurrencies: () => [...new Set(getLocales().flatMap(({ currencyCode }) => currencyCode ?? []))],
  getCountry: () => getLocales()[0].regionCode,
  getTimeZone: () => getCalendars()[0].timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
  async getSimCountry() {
    const code = await getIsoCountryCodeAsync();
    if (!code) throw new Error('No SIM card');
    return { code: code.toUpperCase() };
  },
};
