import type { SignInParams } from '@/features/login/social/continueToSignUp';
import type { RegistrationWizardInfo } from '../contract';

/** What each step of the organisation's sign-up hands the next one, whole. */
export interface WizardParams extends Pick<
  SignInParams,
  'registrationWizardInfo' | 'orgLoginInfo' | 'segmentTheme' | 'segmentFeatures'
> {
  isSelfServiceSegment?: boolean;
  dateFormat?: string;
}

export interface WizardProps {
  params: WizardParams;
}

const stepStores = new WeakMap<object, Map<unknown, object>>();

/** A step's store. Whoever goes back to an earlier step finds what they had entered here when they come on again. */
export function openStep<Store extends WizardProps>(
  Step: new (params: WizardParams) => Store,
  params: WizardParams,
): Store {
  // It belongs to one sign-up, and every step hands it on as it is.
  const signUp = params.orgLoginInfo ?? params;
  const stores = stepStores.get(signUp) ?? new Map<unknown, object>();
  stepStores.set(signUp, stores);
  const store = (stores.get(Step) as Store | undefined) ?? new Step(params);
  stores.set(Step, store);
  return Object.assign(store, { params });
}

/** The parameters for the next step, with a step's fields added to the record. */
export const withFields = (params: WizardParams, fields: RegistrationWizardInfo): WizardParams => ({
  ...params,
  registrationWizardInfo: { ...params.registrationWizardInfo, ...fields },
});

/** The organisation's colour, once the organisation is known. */
export const getWizardColor = ({ segmentTheme }: WizardParams) => segmentTheme?.mainColor ?? segmentTheme?.color;

export const isWithoutStep8PhoneAndBirthDate = ({ segmentFeatures }: WizardParams) =>
  Boolean(segmentFeatures?.isHideBirthDateOnRegistration && segmentFeatures.isHidePhoneOnRegistration);
