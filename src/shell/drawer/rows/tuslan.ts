import { t } from '@/core/i18n/t';
import { rows } from './shared';
import type { DrawerSections } from './types';

export const tuslanRows: DrawerSections = [
  [
    { ...rows.giftCode, title: 'DrawerNavigatorTuslan:giftCode' },
    { ...rows.referral, title: 'DrawerNavigatorTuslan:referral' },
  ],
  [
    {
      ...rows.personalDetails,
      title: 'DrawerNavigatorTuslan:personalDetails',
      detail: ({ isEmailVerified }) =>
        isEmailVerified ? undefined : { text: t('DrawerNavigatorTuslan:personalDetails.notVerified'), tone: 'warning' },
    },
    { ...rows.questions, title: 'DrawerNavigatorTuslan:qa' },
    { ...rows.contactModal, title: 'DrawerNavigatorTuslan:mailToItem' },
  ],
  [
    { ...rows.settings, title: 'Drawer:settings.title' },
    { ...rows.logout, title: 'DrawerNavigatorTuslan:logOut' },
  ],
];
