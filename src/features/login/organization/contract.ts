import type { Acknowledgement } from '@/core/server/functions';
import type { OrganizationLookup, OrganizationSegment } from '@/core/startup/contract';

/** The kind of identifier that an organisation knows its people by. With no flag it is an identity number. */
export type IdentifierFlags = Pick<OrganizationLookup, 'isEmployeeNumber' | 'isMobilePhone' | 'isUserCode' | 'isIdNum'>;

/** An identifier under its own name. A user code travels as an employee number. */
export interface Identifiers {
  employeeNumber?: string;
  mobilePhone?: string;
  idNum?: string;
}

export interface ChosenGroup {
  name?: string;
  groupId: number;
}

export interface GroupOption extends ChosenGroup {
  /** The options of the next level. Every group but those of the last level needs some. */
  children?: GroupOption[];
}

/** The chosen group of each level, the top one being 0. */
export type OrganizationGroups = Record<number, ChosenGroup>;

/** What organisation entry hands from screen to screen, and on to the sign-up. */
export interface OrgLoginInfo extends IdentifierFlags, Identifiers {
  /** Exactly as typed. */
  organizationCode: string;
  segmentId?: number | string;
  segment?: OrganizationSegment;
  /** The user is logged in, and is changing organisation. */
  isFromSettings?: boolean;
  isHideGoToRegistration?: boolean;
  /** The identifier as typed. */
  externalIdentifier?: string;
  /** The member's name in the organisation's list. */
  nameFromExternalSheetData?: string;
  name?: string;
  /** The member must agree that personal details are passed to the organisation. */
  shouldConfirmPassInfoOrg?: boolean;
  organizationGroups?: OrganizationGroups;
}

export interface IdentifierCheck {
  isExternalIdentifierFound?: boolean;
  isAlreadyRegisteredInPendrix?: boolean;
  identifierRateLimiterIsExceeded?: boolean;
  userName?: string;
  segment?: OrganizationSegment;
  shouldConfirmPassInfoOrg?: boolean;
}

declare module '@/core/user/segmentTheme' {
  interface OrganizationLoginTheme {
    employeeIdPlaceholder?: string;
  }
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    checkExternalIdentifier: {
      params: { externalIdentifier: string; organizationCode: string; isMobilePhone?: boolean };
      answer: IdentifierCheck;
    };
    checkTuslanIdNum: {
      params: { idNum: string; organizationCode: string };
      answer: {
        isIdNumFound?: boolean;
        isOtherUserWithIdNumExists?: boolean;
        idNumRateLimiterIsExceeded?: boolean;
        segment?: OrganizationSegment;
      };
    };
    /** @changing */
    setsegmentByOrgCode: {
      params: Record<keyof Identifiers, string | null> & {
        organizationCode: string;
        uniqueId?: string;
        organizationGroups: OrganizationGroups | null;
      };
      answer: Acknowledgement;
    };
    'screens/organizationSelectGroup/getScreenData': {
      params: { segmentId: OrgLoginInfo['segmentId'] };
      answer: { options?: { levelLabels?: string[] }; groups?: GroupOption[] };
    };
  }
}
