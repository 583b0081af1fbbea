import { t } from '@/core/i18n/t';
import type { SegmentId } from '@/core/segmentIds';

/** What coins are worth in money, as the words before the logo and after it. */
export function getRateTexts(rate: number, segmentId?: SegmentId): [coins: string, money: string] {
  const coinsText =
    rate > 1
      ? t('donations:activeDonation.ConvertRateText1', { coins: rate })
      : t('donations:activeDonation.ConvertRateText1.oneCoin', { coins: 1 });
  const moneyText =
    rate < 1
      ? t('donations:activeDonation.ConvertRateText2New', { shekelsToPass: Number((1 / rate).toFixed(2)) })
      : t('donations:activeDonation.ConvertRateText2', null, segmentId);
  return [coinsText, moneyText];
}
