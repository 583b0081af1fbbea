import type { DateTime } from 'luxon';
import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { noteTry } from '@/core/state/OneAtATime';
import { validateAnyPhone, validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { openStep, withFields, type WizardParams, type WizardProps } from '../wizardParams';

/** Only a self-service organisation has people abroad. */
function validatePhoneInput(phone: string, isSelfServiceSegment: boolean | undefined): string {
  if (!phone) return t('registerStep2:Alert.noPhoneNumberPassed.text');
  const isValid = isSelfServiceSegment ? validateAnyPhone(phone) : validatePhoneNumber(phone);
  return isValid ? '' : t('registerStep2:Alert.wrongPhoneNumberPassed.text');
}

/** The birth date and the mobile number, either of which the organisation may leave out. */
export class StoreRegisterCorvenaOrgStep8 {
  birthDate: DateTime | undefined = undefined;
  userPhone = '';
  inputErrorBirthDate = '';
  inputErrorPhoneNumber = '';

  constructor(readonly params: WizardParams) {
    makeAutoObservable(this, { params: false, birthDate: observableRef }, { autoBind: true });
  }

  get isHideBirthDate(): boolean {
    return Boolean(this.params.segmentFeatures?.isHideBirthDateOnRegistration);
  }

  get isHidePhone(): boolean {
    return Boolean(this.params.segmentFeatures?.isHidePhoneOnRegistration);
  }

  setBirthDate(date: DateTime) {
    this.birthDate = date;
    this.inputErrorBirthDate = '';
  }

  setUserPhone(digits: string, errorText: string | null) {
    this.userPhone = digits;
    this.inputErrorPhoneNumber = errorText ?? '';
  }

  registerStep8() {
    noteTry();
    const { isHidePhone, isHideBirthDate, userPhone } = this;
    const birthDate = this.birthDate?.toISODate();
    this.inputErrorPhoneNumber = isHidePhone ? '' : validatePhoneInput(userPhone, this.params.isSelfServiceSegment);
    this.inputErrorBirthDate = isHideBirthDate || birthDate ? '' : t('RegisterCorvenaOrgStep8:birthDate:noBirthDate');
    if (this.inputErrorPhoneNumber || this.inputErrorBirthDate) return;

    const fields = { ...(!isHidePhone && { phoneNumber: userPhone }), ...(birthDate && { birthDate }) };
    navigate(routes.REGISTER_CORVENA_ORG_STEP_9, withFields(this.params, fields));
  }
}

export const [RegisterCorvenaOrgStep8StoreProvider, useRegisterCorvenaOrgStep8Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => openStep(StoreRegisterCorvenaOrgStep8, params),
);
