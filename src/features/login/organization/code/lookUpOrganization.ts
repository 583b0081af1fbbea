import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import type { OrganizationSegment } from '@/core/startup/contract';
import type { OrgLoginInfo } from '../contract';

export type CodeVerdict =
  | { errorMsg: string; isUnknown: boolean; orgLoginInfo?: undefined }
  | {
      orgLoginInfo: OrgLoginInfo & { segment: OrganizationSegment };
      shouldConfirmPassInfoOrg: boolean | undefined;
    };

/** Asks whose code this is: the start of an `orgLoginInfo`, or the text of the refusal. Rejects when the call fails. */
export async function lookUpOrganization(organizationCode: string): Promise<CodeVerdict> {
  const answer = await httpCall('getSegmentByOrganizationCode', { organizationCode });
  const { segment, shouldConfirmPassInfoOrg, isMobilePhone, isEmployeeNumber, isIdNum, isUserCode } = answer;
  if (answer.orgCodeRateLimiterIsExceeded)
    return { errorMsg: t('auth:uiStoreOrgCodeRateLimiterIsExceeded.errorMsg'), isUnknown: false };
  if (!segment) return { errorMsg: t('auth:uiStoreLoginOrRegister.errorMsg'), isUnknown: true };

  const flags = { isMobilePhone, isEmployeeNumber, isIdNum, isUserCode };
  return {
    orgLoginInfo: { organizationCode, segmentId: segment.segment_id, segment, ...flags },
    shouldConfirmPassInfoOrg,
  };
}
