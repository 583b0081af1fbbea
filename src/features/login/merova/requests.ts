import { getAppType } from '@/core/appTypes';
import type { ParamsOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import type { ParentsApprovalRequest } from './contract';

/** The organisation's contact details, with the words of its contact modal. */
export const getContactUsModal = (request: ParamsOf<'screens/login/getContactSupportModal'>) =>
  httpCall('screens/login/getContactSupportModal', request);

/** What a new member is asked to agree to. */
export const getMerovaConfirmationInfoNewRegistration = () =>
  httpCall('screens/loginMerova/getMerovaConfirmationInfoNewRegistration', { appType: getAppType() });

/** Has the server text a minor's parent the approval form. */
export const parentsApprovalForUnderage = (request: ParentsApprovalRequest) =>
  httpCall('screens/loginMerova/parentsApprovalForUnderage', { ...request, isWithIdValidation: true });

export const getParentsApprovalStatus = (idNum: string) =>
  httpCall('screens/loginMerova/getParentsApprovalStatus', { idNum });
