import { readPhone } from '../simulator/state';
import type { DeviceLocale, Locale } from './types';

function currentLocale(): DeviceLocale {
  const languageTag = readPhone().locale;
  const [languageCode = 'he', countryCode = null] = languageTag.split('-');
  return { languageTag, languageCode, countryCode, isRTL: ['he', 'ar'].includes(languageCode) };
}

export const locale: Locale = {
  getLocales: () => [currentLocale()],
  getCurrencies: () => [currentLocale().countryCode === 'IL' ? 'ILS' : 'USD'],
  getCountry: () => currentLocale().countryCode,
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  async getSimCountry() {
    const code = readPhone().simCountry;
    if (!code) throw new Error('No SIM card');
    return { code };
  },
};
