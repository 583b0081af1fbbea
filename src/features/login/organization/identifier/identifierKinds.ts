import type { TextKey } from '@/core/i18n/t';
import { tidyCode, tidyDigits, tidyListedPhone } from '@/core/validation/tidyText';
import type { IdentifierFlags, Identifiers } from '../contract';

interface IdentifierKind {
  /** The name under which the identifier travels. */
  field: keyof Identifiers;
  keyboardType: 'numeric' | 'default';
  tidy: (typed: string) => string;
  /** The kind's name, in a label or a mail's subject. */
  name: TextKey;
  /** Its name in the subject about an identifier that is taken, where that differs. */
  nameWhenRegistered?: TextKey;
  notFound: TextKey;
  alreadyRegistered: TextKey;
}

export const IDENTIFIER_KINDS = {
  isEmployeeNumber: {
    field: 'employeeNumber',
    keyboardType: 'numeric',
    tidy: tidyCode,
    name: 'organizationLogin:errorPopup.loginEployeeNumber',
    nameWhenRegistered: 'organizationLogin:errorPopup.loginEmployeeNumber',
    notFound: 'organizationLogin:uiStoreOrg.errorMsg7',
    alreadyRegistered: 'organizationLogin:uiStoreOrg.errorMsg8',
  },
  isMobilePhone: {
    field: 'mobilePhone',
    keyboardType: 'numeric',
    tidy: tidyListedPhone,
    name: 'organizationLogin:errorPopup.loginMobilePhone',
    notFound: 'organizationLogin:uiStoreOrg.errorMsg10',
    alreadyRegistered: 'organizationLogin:uiStoreOrg.errorMsg9',
  },
  isUserCode: {
    field: 'employeeNumber',
    keyboardType: 'default',
    tidy: tidyCode,
    name: 'organizationLogin:errorPopup.loginUserName',
    notFound: 'organizationLogin:uiStoreOrg.errorMsg11',
    alreadyRegistered: 'organizationLogin:uiStoreOrg.errorMsg12',
  },
  isIdNum: {
    field: 'idNum',
    keyboardType: 'numeric',
    tidy: tidyDigits,
    name: 'organizationLogin:errorPopup.loginIdNum',
    notFound: 'organizationLogin:uiStoreOrg.errorMsg5',
    alreadyRegistered: 'organizationLogin:uiStoreOrg.errorMsg4',
  },
} satisfies Record<keyof IdentifierFlags, IdentifierKind>;

const PRECEDENCE = ['isEmployeeNumber', 'isMobilePhone', 'isUserCode'] as const;

/** The first kind whose flag is set; an identity number when none is. */
export function kindOf(flags: IdentifierFlags): IdentifierKind {
  return IDENTIFIER_KINDS[PRECEDENCE.find((flag) => flags[flag]) ?? 'isIdNum'];
}

/** The identifier that was checked, under the name of its kind. */
export function getIdentifiersByLoginIdentifierType(flags: IdentifierFlags, identifier: string): Identifiers {
  return { [kindOf(flags).field]: identifier };
}

/** The identifier under the name of every kind that the organisation has. */
export function getIdentifiersOfAllKinds(flags: IdentifierFlags, identifier: string): Identifiers {
  return {
    ...getIdentifiersByLoginIdentifierType(flags, identifier),
    ...(flags.isMobilePhone && { mobilePhone: identifier }),
    ...(flags.isIdNum && { idNum: identifier }),
    ...(flags.isUserCode && { employeeNumber: identifier }),
  };
}
