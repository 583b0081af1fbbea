import { getIsCorvenaOrg } from '@/core/appTypes';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import type { SegmentTheme } from '@/core/user/segmentTheme';
import { byEdition } from '@/editions/byEdition';
import type { RegistrationWizardInfo } from '@/features/signup/contract';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { OrgLoginInfo } from '../organization/contract';
import type { LoginHost } from '../session/login';

/** The route parameters that a sign-in reads from its screen. */
export interface SignInParams {
  idNum?: string;
  orgLoginInfo?: OrgLoginInfo;
  registrationWizardInfo?: RegistrationWizardInfo;
  segmentFeatures?: SegmentFeatures;
  segmentTheme?: SegmentTheme;
}

export interface SocialHost extends LoginHost {
  setErrorText(text: string): void;
}

/** What a Facebook or Apple account brings to a sign-up. */
export type SocialAccount =
  | { fullName?: string; appleIdentityToken: string; appleNonce: string }
  | { facebookToken: string; idNum?: string };

/** Takes an account that has no user to the step of the edition's sign-up that follows the e-mail and password. */
export function continueToSignUp(account: SocialAccount, params: SignInParams): void {
  const { orgLoginInfo } = params;
  if (getIsCorvenaOrg()) {
    const registrationWizardInfo = { ...params.registrationWizardInfo, ...account, orgLoginInfo };
    navigate(routes.REGISTER_CORVENA_ORG_STEP_6, { ...params, registrationWizardInfo });
    return;
  }
  const next = { registrationWizardInfo: { ...account, ...orgLoginInfo } };
  if (byEdition({ default: false, TUSLAN: true })) navigate(routes.SELECT_TUSLAN_COMMUNITIES, next);
  else navigate(routes.REGISTER_STEP_2, next);
}
