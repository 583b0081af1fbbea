import type { OrganizationSegment } from '@/core/startup/contract';
import type { Applicant } from '@/features/login/merova/contract';
import type { OrgLoginInfo } from '@/features/login/organization/contract';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { RegistrationWizardInfo } from './contract';
import type { WizardParams } from './orgWizard/wizardParams';
import type { PhoneParams } from './phone/road';
import type { StepParams } from './questionnaire/steps';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.REGISTER_OPTIONS]: { isNewUser?: boolean; orgLoginInfo?: OrgLoginInfo };
    [routes.REGISTER]: { orgLoginInfo?: OrgLoginInfo; idNum?: string };
    [routes.REGISTER_STEP_2]: { registrationWizardInfo: RegistrationWizardInfo; form?: object };
    [routes.RESET_PASSWORD]: { email?: string; onSent?: (email: string) => void };

    [routes.SAVE_MEROVA_USER_PHONE_NUMBER]: PhoneParams;
    [routes.OTP_CODE]: PhoneParams;
    [routes.PARENTS_APPROVAL]: Applicant;

    [routes.REGISTER_MEROVA_QUESTIONS_INTRO]: {
      registrationWizardInfo: RegistrationWizardInfo;
      orgLoginInfo?: OrgLoginInfo;
    };
    [routes.REGISTER_MEROVA_STEP_1]: StepParams;
    [routes.REGISTER_MEROVA_STEP_2]: StepParams;
    [routes.REGISTER_MEROVA_STEP_3]: StepParams;
    [routes.REGISTER_MEROVA_STEP_4]: StepParams;
    [routes.REGISTER_MEROVA_STEP_5]: StepParams;

    [routes.REGISTER_CORVENA_ORG_STEP_3]: WizardParams & { organizationCode: string; segment?: OrganizationSegment };
    [routes.REGISTER_CORVENA_ORG_STEP_4]: WizardParams;
    [routes.REGISTER_CORVENA_ORG_STEP_5]: WizardParams;
    [routes.REGISTER_CORVENA_ORG_STEP_6]: WizardParams;
    [routes.REGISTER_CORVENA_ORG_STEP_7]: WizardParams;
    [routes.REGISTER_CORVENA_ORG_STEP_8]: WizardParams;
    [routes.REGISTER_CORVENA_ORG_STEP_9]: WizardParams;
  }
}

const questionnaireStep = (step: 1 | 2 | 3 | 4 | 5) => async () =>
  (await import('./questionnaire/ScreenRegisterMerovaStep')).createStepScreen(step);

export const signupScreens: Screens = {
  [routes.REGISTER_OPTIONS]: async () => (await import('./register/ScreenRegisterOptions')).ScreenRegisterOptions,
  [routes.REGISTER]: async () => (await import('./register/ScreenRegister')).ScreenRegister,
  [routes.REGISTER_STEP_2]: async () => (await import('./finish/ScreenRegister2')).ScreenRegister2,
  [routes.RESET_PASSWORD]: async () => (await import('./resetPassword/ScreenResetPassword')).ScreenResetPassword,

  [routes.SAVE_MEROVA_USER_PHONE_NUMBER]: async () =>
    (await import('./phone/ScreenSaveMerovaUserPhoneNumber')).ScreenSaveMerovaUserPhoneNumber,
  [routes.OTP_CODE]: async () => (await import('./phone/ScreenOtpCode')).ScreenOtpCode,
  [routes.PARENTS_APPROVAL]: async () => (await import('./parents/ScreenParentsApproval')).ScreenParentsApproval,

  [routes.REGISTER_MEROVA_QUESTIONS_INTRO]: async () =>
    (await import('./questionnaire/ScreenRegisterMerovaQuestionsIntro')).ScreenRegisterMerovaQuestionsIntro,
  [routes.REGISTER_MEROVA_STEP_1]: questionnaireStep(1),
  [routes.REGISTER_MEROVA_STEP_2]: questionnaireStep(2),
  [routes.REGISTER_MEROVA_STEP_3]: questionnaireStep(3),
  [routes.REGISTER_MEROVA_STEP_4]: questionnaireStep(4),
  [routes.REGISTER_MEROVA_STEP_5]: questionnaireStep(5),

  [routes.REGISTER_CORVENA_ORG_STEP_1]: async () =>
    (await import('./orgWizard/welcome/ScreenRegisterCorvenaOrgStep1')).ScreenRegisterCorvenaOrgStep1,
  [routes.REGISTER_CORVENA_ORG_STEP_2]: async () =>
    (await import('./orgWizard/code/ScreenOrganizationCode')).ScreenOrganizationCode,
  [routes.REGISTER_CORVENA_ORG_STEP_3]: async () =>
    (await import('./orgWizard/identifier/ScreenIdentifier')).ScreenIdentifier,
  [routes.REGISTER_CORVENA_ORG_STEP_4]: async () => (await import('./orgWizard/ScreenLoginChoice')).ScreenLoginChoice,
  [routes.REGISTER_CORVENA_ORG_STEP_5]: async () =>
    (await import('./orgWizard/credentials/ScreenCredentials')).ScreenCredentials,
  [routes.REGISTER_CORVENA_ORG_STEP_6]: async () => (await import('./orgWizard/consent/ScreenConsent')).ScreenConsent,
  [routes.REGISTER_CORVENA_ORG_STEP_7]: async () =>
    (await import('./orgWizard/nameAndGender/ScreenNameAndGender')).ScreenNameAndGender,
  [routes.REGISTER_CORVENA_ORG_STEP_8]: async () =>
    (await import('./orgWizard/birthDateAndPhone/ScreenBirthDateAndPhone')).ScreenBirthDateAndPhone,
  [routes.REGISTER_CORVENA_ORG_STEP_9]: async () => (await import('./orgWizard/photo/ScreenPhoto')).ScreenPhoto,
};
