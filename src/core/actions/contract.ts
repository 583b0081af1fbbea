import type { Acknowledgement } from '@/core/server/functions';
import type { UserInfo } from '@/core/user/userInfo';

export interface ListedGroup {
  group_id: number;
  name: string;
}

/** What the user gave on entering an organisation. */
export interface OrganizationEntry {
  segmentId?: number | null;
  idNum?: string;
  organizationCode?: string;
  isReferrer?: boolean;
  mobilePhone?: string;
  employeeNumber?: string;
}

interface OldLoginRequest extends OrganizationEntry {
  email: string | null;
  password: string | null;
  facebookToken?: string | null;
  uniqueId: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @changing */
    'termsandcondition/confirm': { params: void; answer: Acknowledgement };
    /** Nothing in the app leads to it. A null `lastGroupId` asks for the first page. */
    getgroups: { params: { filter: string; lastGroupId: number | null }; answer: { groups: ListedGroup[] } };
    /** Nothing in the app leads to it. */
    login: { params: OldLoginRequest; answer: UserInfo };
  }
}
