/*
 * Arranges one edition's drawer in three groups, made from the shared rows with this edition's
 * titles.
 */
import { getEmailNote, rows } from './shared';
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
      // A verified address gets no line. Otherwise the note says that the address is missing when
      // user.email is empty, and that it is not verified when there is one.
      detail: (drawer) =>
        drawer.isEmailVerified ? undefined : getEmailNote(drawer, 'DrawerNavigatorTuslan:personalDetails.notVerified'),
    },
    { ...rows.questions, title: 'DrawerNavigatorTuslan:qa' },
    { ...rows.contactModal, title: 'DrawerNavigatorTuslan:mailToItem' },
  ],
  [
    { ...rows.settings, title: 'Drawer:settings.title' },
    { ...rows.logout, title: 'DrawerNavigatorTuslan:logOut' },
  ],
];
