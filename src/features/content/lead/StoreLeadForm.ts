import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { findFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyCase, tidyPhone, tidyText } from '@/core/validation/tidyText';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { Lead } from '../contract';
import { validateInputs } from './validateInputs';

export type LeadField = 'name' | 'phone' | 'email' | 'freeText';

export type LeadValues = Record<LeadField, string>;

interface Options {
  origin: Lead['origin'];
  /** Adds the e-mail field, and the consent box that comes with it. */
  isWithEmail?: boolean;
  isWithFreeText?: boolean;
}

const EMPTY: LeadValues = { name: '', phone: '', email: '', freeText: '' };

/** The details that a user leaves for a business, on a screen or in a modal. They stay until they have been sent. */
export class StoreLeadForm {
  values = EMPTY;
  isConfirmedPassInfo = false;
  errorText = '';
  /** Resolves to true when the lead has reached the server. */
  readonly saveLead = new OneAtATime(
    'StoreLeadForm-saveLead',
    () => this.send(),
    (error) => {
      this.errorText =
        findFailureText(error, 'content:lead.maybeSent') ?? t('Parvelo:CallModal:errorText.generalError');
      // Whoever has left the form does not see it there, and finds what they typed when they come back.
      if (!this.isStillHere()) showToast(this.errorText, 'error', true);
      this.unsent.set(this.options.origin.articleId, this.values);
    },
  );
  /** A form in a popup is closed, and perhaps opened again, while the same screen stays in view. */
  private isOpen = true;
  private isScreenInView = () => true;

  private readonly unsent = getRootStore().unsentLeads;

  constructor(readonly options: Options) {
    this.values = this.unsent.get(options.origin.articleId) ?? EMPTY;
    makeAutoObservable<this, 'isScreenInView' | 'unsent'>(
      this,
      { options: false, isScreenInView: false, unsent: false },
      { autoBind: true },
    );
  }

  setValue(field: LeadField, text: string) {
    this.values = { ...this.values, [field]: text };
    this.errorText = '';
  }

  setIsOpen(isOpen: boolean) {
    this.isOpen = isOpen;
  }

  /** Whether the user sees the form that was last sent. */
  isStillHere(): boolean {
    return this.isOpen && this.isScreenInView();
  }

  toggleConsent() {
    this.isConfirmedPassInfo = !this.isConfirmedPassInfo;
    this.errorText = '';
  }

  private get tidyValues(): LeadValues {
    const { name, phone, email, freeText } = this.values;
    return { name: tidyText(name), phone: tidyPhone(phone), email: tidyCase(email), freeText: tidyText(freeText) };
  }

  private findError(): TextKey | null {
    const { name, phone, email, freeText } = this.tidyValues;
    const { isWithEmail = false, isWithFreeText } = this.options;
    const inputError = validateInputs(name, phone, email, isWithEmail);
    if (inputError) return inputError;
    if (isWithFreeText && !freeText) return 'content:lead.error.freeText';
    return isWithEmail && !this.isConfirmedPassInfo ? 'content:lead.error.consent' : null;
  }

  private async send(): Promise<boolean> {
    const error = this.findError();
    this.errorText = error ? t(error) : '';
    if (error) return false;

    this.isScreenInView = rememberScreen();
    const { values } = this;
    const { name, phone, email, freeText } = this.tidyValues;
    const { origin, isWithFreeText } = this.options;
    const leadData = isWithFreeText ? { name, phone, freeText } : { name, phone, email };
    throwIfRefused(await httpCall('createNewLead', { origin, leadData }));
    this.unsent.delete(origin.articleId);
    // What was typed meanwhile has not been sent.
    if (this.values === values) this.values = EMPTY;
    this.isConfirmedPassInfo = false;
    showToast(t('content:lead.sent'), 'success');
    return true;
  }
}
