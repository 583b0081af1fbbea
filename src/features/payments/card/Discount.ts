import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import { toNumber } from '@/core/math';
import { httpCall } from '@/core/server/httpCall';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { tidyCode, tidyText } from '@/core/validation/tidyText';
import { errorCodesDiscount as codes } from '../contract';

const errorTexts: Partial<Record<number, TextKey>> = {
  [codes.CODE_WAS_ACTIVATED]: 'PurchaseWithCreditCard:discountCode.error:wasActivated',
  [codes.CODE_WAS_ACTIVATED_BY_YOU]: 'PurchaseWithCreditCard:discountCode.error:wasActivatedByYou',
  [codes.CODE_EXPIRED]: 'PurchaseWithCreditCard:discountCode.error:codeExpired',
};

const getErrorDiscount = (errorCode: number | undefined) =>
  t(errorTexts[errorCode ?? 0] ?? 'PurchaseWithCreditCard:discountCode.error:wrongCode');

/** The discount code of a card purchase. Each code that is checked replaces the result of the one before. */
export class Discount {
  discountInput = '';
  /** The code that earned the price below, whatever has been typed since. */
  discountCode: string | undefined = undefined;
  priceAfterDiscount: number | undefined = undefined;
  discountError: string | undefined = undefined;
  discountText: string | undefined = undefined;

  readonly check = new OneAtATime(
    'getDiscountViaCode purchaseWithCreditCard',
    () => this.getDiscountViaCode(tidyCode(this.discountInput)),
    // Nothing is charged before the code is checked, so whoever cannot wait has to know the way on.
    (error) => showFailureToast(error, 'PurchaseWithCreditCard:discountCode.checkFailed'),
  );

  constructor(private readonly getCouponTypeId: () => number | undefined) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The code in the field has neither earned the price nor been refused. */
  get isUnchecked() {
    const typed = tidyCode(this.discountInput);
    return typed !== '' && typed !== this.discountCode && !this.discountError;
  }

  setDiscountInput(text: string) {
    this.discountInput = text;
    this.discountError = undefined;
    // Whoever takes the code out again wants its price back, and the saved card, which takes no codes.
    if (!tidyText(text)) this.priceAfterDiscount = this.discountCode = this.discountText = undefined;
  }

  /** Checks the applied code again, for a price that has changed since. */
  async renew() {
    if (this.discountCode) await this.getDiscountViaCode(this.discountCode);
  }

  private async getDiscountViaCode(code: string) {
    if (!code) return;
    const { priceAfterDiscount, errorCode, discountText } = await httpCall(
      'screens/purchaseWithCreditCard/applyDiscount',
      { code, couponTypeId: this.getCouponTypeId() },
    );
    const typed = tidyCode(this.discountInput);
    // It was taken out again meanwhile.
    if (!typed) return;
    // A code may pay for everything, so 0 is a price; beside an error it is none.
    this.priceAfterDiscount = errorCode ? undefined : toNumber(priceAfterDiscount);
    const isAccepted = this.priceAfterDiscount !== undefined;
    this.discountCode = isAccepted ? code : undefined;
    this.discountError = isAccepted || typed !== code ? undefined : getErrorDiscount(errorCode);
    this.discountText =
      isAccepted && discountText
        ? t('PurchaseWithCreditCard:discountCode.text:discountIs', { discountText })
        : undefined;
  }
}
