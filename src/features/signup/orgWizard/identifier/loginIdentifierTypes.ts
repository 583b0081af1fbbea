import type { TextKey } from '@/core/i18n/t';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import { tidyCode, tidyDigits, tidyListedPhone } from '@/core/validation/tidyText';
import type { Identifiers, IdentifierFlags } from '@/features/login/organization/contract';
import type { IconName } from '@/ui/Icon';
import type { RegistrationWizardInfo } from '../../contract';

interface IdentifierType {
  description: TextKey;
  label: TextKey;
  iconName: IconName;
  tidy(typed: string): string;
  toOrgLoginInfo(identifier: string): IdentifierFlags & Identifiers;
  toRecord(identifier: string): RegistrationWizardInfo;
}

export const loginIdentifierTypes: Record<NonNullable<SegmentFeatures['loginIdentifier']>, IdentifierType> = {
  employeeNumber: {
    description: 'CorvenaOrg:registration.step3.description1',
    label: 'CorvenaOrg:registration.step3.placeholder.employee',
    iconName: 'id-card-outline',
    tidy: tidyCode,
    toOrgLoginInfo: (employeeNumber) => ({ isEmployeeNumber: true, employeeNumber }),
    toRecord: (employeeNumber) => ({ employeeNumber }),
  },
  idNum: {
    description: 'CorvenaOrg:registration.step3.description2',
    label: 'CorvenaOrg:registration.step3.placeholder.idNumber',
    iconName: 'id-card-outline',
    tidy: tidyDigits,
    toOrgLoginInfo: (idNum) => ({ isIdNum: true, idNum }),
    toRecord: (idNum) => ({ idNum }),
  },
  phone: {
    description: 'CorvenaOrg:registration.step3.description3',
    label: 'CorvenaOrg:registration.step3.placeholder.phone',
    iconName: 'call-outline',
    tidy: tidyListedPhone,
    toOrgLoginInfo: (mobilePhone) => ({ isMobilePhone: true, mobilePhone }),
    toRecord: (phone) => ({ phoneNumber: phone, mobilePhone: phone, isMobilePhone: true }),
  },
};
