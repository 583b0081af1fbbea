import { isRightToLeft } from '@/core/i18n/locale';

const FONT_STEPS = {
  rtl: [
    { leastLength: 9, fontSize: 14.7 },
    { leastLength: 7, fontSize: 17.5 },
  ],
  ltr: [
    { leastLength: 5, fontSize: 15.3 },
    { leastLength: 4, fontSize: 18 },
  ],
};

/** The font size at which a formatted total fits a coins column. */
export function getCoinsFont(text: string) {
  const step = FONT_STEPS[isRightToLeft() ? 'rtl' : 'ltr'].find(({ leastLength }) => text.length >= leastLength);
  return { fontSize: step?.fontSize ?? 20 };
}

/** The two rounded decimals of an amount, such as ".50"; null for a whole one. */
export function getCoinsDecimal(coins: number | null | undefined) {
  const decimals = Number(coins).toFixed(2).split('.')[1];
  return decimals && decimals !== '00' ? `.${decimals}` : null;
}
