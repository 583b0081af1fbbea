import { getIsCorvenaOrg } from '@/core/appTypes';
import type { OrganizationSegment } from '@/core/startup/contract';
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
  /** False for someone who came to log in. */
  isNewUser?: boolean;
  orgLoginInfo?: OrgLoginInfo;
  registrationWizardInfo?: RegistrationWizardInfo;
  segmentFeatures?: SegmentFeatures;
  segmentTheme?: SegmentTheme;
}

export interface SocialHost extends LoginHost {
  setErrorText(text: string): void;
  /** Goes on with an account that has no user. */
  signUpWith(account: SocialAccount): void;
}

/** What a Facebook or Apple account brings to a sign-up. */
export type SocialAccount =
  | { fullName?: string; appleIdentityToken: string; appleNonce: string }
  | { facebookToken: string; idNum?: string };

/** Whether a login turns an account without a user away: in Tuslan only a number that is registered leads to it. */
export const isForMembersOnly = ({ idNum }: SignInParams) =>
  byEdition({ default: false, HALVREN: true, TUSLAN: Boolean(idNum) });

/** What an organisation settles for Corvena's sign-up. */
export const getWizardSettings = (segment: OrganizationSegment) => ({
  segmentTheme: segment.theme,
  segmentFeatures: segment.segmentFeatures,
  isSelfServiceSegment: segment.isSelfServiceSegment,
  dateFormat: segment.segmentLocaleSelfService?.dateFormat,
});

/** Takes an account that has no user to the step of the edition's sign-up that follows the e-mail and password. */
export function continueToSignUp(account: SocialAccount, form: { params: SignInParams }): void {
  const { isNewUser: _, ...params } = form.params;
  const { orgLoginInfo } = params;
  if (getIsCorvenaOrg()) {
    // Whoever came by an install link has no record yet.
    const record = params.registrationWizardInfo ?? orgLoginInfo;
    const registrationWizardInfo = { ...record, ...account, orgLoginInfo };
    const settings = orgLoginInfo?.segment && getWizardSettings(orgLoginInfo.segment);
    navigate(routes.REGISTER_CORVENA_ORG_STEP_6, { ...settings, ...params, registrationWizardInfo });
    return;
  }
  const next = { registrationWizardInfo: { ...account, ...orgLoginInfo } };
  if (byEdition({ default: false, TUSLAN: true })) navigate(routes.SELECT_TUSLAN_COMMUNITIES, next);
  else navigate(routes.REGISTER_STEP_2, { ...next, form });
}
