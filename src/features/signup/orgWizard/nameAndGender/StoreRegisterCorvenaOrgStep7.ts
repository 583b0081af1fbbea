/*
 * Keeps the name and gender of one wizard step and chooses the screen that follows. Each setter
 * stores its input and clears that field's error, and submitting checks both before it navigates
 * with an extended copy of the record. The store is opened through openStep, so what was entered
 * survives leaving the step and returning.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { noteTry } from '@/core/state/OneAtATime';
import type { Gender } from '@/core/user/gender';
import { tidyText } from '@/core/validation/tidyText';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import {
  isWithoutStep8PhoneAndBirthDate,
  openStep,
  withFields,
  type WizardParams,
  type WizardProps,
} from '../wizardParams';

export class StoreRegisterCorvenaOrgStep7 {
  name = '';
  gender: Gender | undefined = undefined;
  nameErrorText = '';
  genderErrorText = '';

  constructor(readonly params: WizardParams) {
    const { name, nameFromExternalSheetData, fullName } = params.registrationWizardInfo ?? {};
    // With `||` an empty string falls through too: a name of '' and a fullName of 'Dana', with
    // nothing between them, start the field as 'Dana'.
    this.name = name || nameFromExternalSheetData || fullName || '';
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  setName(text: string) {
    this.name = text;
    this.nameErrorText = '';
  }

  setGender(gender: Gender) {
    this.gender = gender;
    this.genderErrorText = '';
  }

  registerStep7() {
    const { params, gender } = this;
    const name = tidyText(this.name);
    noteTry();
    this.nameErrorText = name ? '' : t('registerStep2:Alert.emptyName.text');
    // Both errors are set before the return below, so one press on an empty form shows both.
    this.genderErrorText = gender ? '' : t('RegisterCorvenaOrgStep7:noGender');
    if (!name || !gender) return;

    const next = isWithoutStep8PhoneAndBirthDate(params)
      ? routes.REGISTER_CORVENA_ORG_STEP_9
      : routes.REGISTER_CORVENA_ORG_STEP_8;
    navigate(next, withFields(params, { name, gender }));
  }
}

export const [RegisterCorvenaOrgStep7StoreProvider, useRegisterCorvenaOrgStep7Store] = createStoreContext(
  (_rootStore, { params }: WizardProps) => openStep(StoreRegisterCorvenaOrgStep7, params),
);
