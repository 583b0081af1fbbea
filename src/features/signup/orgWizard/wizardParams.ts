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

/** The parameters for the next step, with a step's fields added to the record. */
export const withFields = (params: WizardParams, fields: RegistrationWizardInfo): WizardParams => ({
  ...params,
  registrationWizardInfo: { ...params.registrationWizardInfo, ...fields },
});

/** The organisation's colour, once the organisation is known. */
export const getWizardColor = ({ segmentTheme }: WizardParams) => segmentTheme?.mainColor ?? segmentTheme?.color;

export const isWithoutStep8PhoneAndBirthDate = ({ segmentFeatures }: WizardParams) =>
  Boolean(segmentFeatures?.isHideBirthDateOnRegistration && segmentFeatures.isHidePhoneOnRegistration);
