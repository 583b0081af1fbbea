import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { noteTry } from '@/core/state/OneAtATime';
import { tidyPhone, tidyText } from '@/core/validation/tidyText';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import type { PurchaseExtra } from '../contract';

/** The name and phone that some businesses ask for before they sell. */
export class PersonalDetails {
  fullName = '';
  phoneNumber = '';
  isMailingApproved = false;
  errorText: string | undefined = undefined;
  /** What the purchase sends, once the details have passed the check. */
  confirmed: PurchaseExtra['personalDetails'] = undefined;

  constructor() {
    makeAutoObservable(this, { confirmed: observableRef }, { autoBind: true });
  }

  setFullName(text: string) {
    this.fullName = text;
    this.errorText = undefined;
  }

  setPhoneNumber(text: string) {
    this.phoneNumber = text;
    this.errorText = undefined;
  }

  toggleMailing() {
    this.isMailingApproved = !this.isMailingApproved;
  }

  /** Checks the details, and tells whether they can be sent. */
  confirm(): boolean {
    noteTry();
    const fullName = tidyText(this.fullName);
    const phoneNumber = tidyPhone(this.phoneNumber);
    if (!/\S\s+\S/.test(fullName))
      this.errorText = t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.fullNameInput.error');
    else if (!validatePhoneNumber(phoneNumber))
      this.errorText = t('couponInfo:modalProvidePersonalDetailsAndMailingBeforePurchase.phoneNumberInput.error');
    else this.confirmed = { fullName, phoneNumber, isMailingApproved: this.isMailingApproved };
    return !this.errorText;
  }
}
