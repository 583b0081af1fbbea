import { deliverAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { localFallbackEn, localFallbackHe } from '@/core/i18n/languages';
import { getRootStore } from '@/core/rootStore';
import { OneAtATime } from '@/core/state/OneAtATime';
import { persist } from '@/core/user/persist';
import { device } from '@/platform/device';
import { layoutDirection } from '@/platform/layoutDirection';
import { restartApp } from '@/platform/restart';

const MARKETS = {
  israel: { locale: localFallbackHe, eventName: 'to_pendrix_israel' },
  global: { locale: localFallbackEn, eventName: 'to_pendrix_global' },
};

export type Market = keyof typeof MARKETS;

/** The restart would cut the event off, yet a slow server must not hold the user. */
const EVENT_WAIT_MS = 1000;

function reportBriefly(eventName: string, parameters: object): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, EVENT_WAIT_MS);
    void deliverAnalyticsEvent(eventName, parameters).then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}

async function restartIn(market: Market, origin: { screen: string; popupLanguage?: string }): Promise<void> {
  const { locale, eventName } = MARKETS[market];
  const { userInfoStore } = getRootStore();
  // First, because a new language redraws the whole app.
  await reportBriefly(eventName, { ...origin, deviceId: device.getUniqueId() });
  userInfoStore.setLocaleInfo({ ...userInfoStore.localeInfo, ...locale });
  layoutDirection.force(locale.isRtl);
  await persist(userInfoStore);
  restartApp();
}

/** Restarts the app in a market's language, country and direction. When they cannot be stored it stays as it is. */
export const switchMarket = new OneAtATime('switchMarket', restartIn, () => undefined).run;
