import { makeAutoObservable } from 'mobx';
import { createStoreContext } from '@/core/state/createStoreContext';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { withFields, type WizardParams, type WizardProps } from '../wizardParams';

/** The terms, which must be accepted, and the updates, which may be. */
export class StoreRegisterCorvenaOrgStep6 {
  isConfirmTermsOfUseAndPrivacyPolicy = false;
  isRecieveUpdates = false;
  showAlert = false;

  private isAnswered = false;
  private isInView = false;

  constructor(readonly params: WizardParams) {
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  /** The sheet makes way for the terms page, and is back when the user is. */
  get isShowIConfirmModal(): boolean {
    return this.isInView && !this.isAnswered;
  }

  setIsInView(isInView: boolean) {
    this.isInView = isInView;
  }

  toggle(consent: 'isConfirmTermsOfUseAndPrivacyPolicy' | 'isRecieveUpdates') {
    this[consent] = !this[consent];
    this.showAlert = false;
  }

  validateConfirmTermsOfUse() {
    this.isAnswered = this.isConfirmTermsOfUseAndPrivacyPolicy;
    this.showAlert = !this.isAnswered;
  }

  registerStep6() {
    const { isConfirmTermsOfUseAndPrivacyPolicy, isRecieveUpdates } = this;
    navigate(
      routes.REGISTER_CORVENA_ORG_STEP_7,
      withFields(this.params, { isConfirmTermsOfUseAndPrivacyPolicy, isRecieveUpdates }),
    );
  }
}

export const [RegisterCorvenaOrgStep6StoreProvider, useRegisterCorvenaOrgStep6Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => new StoreRegisterCorvenaOrgStep6(params),
);
