/*
 * Lists one edition's drawer rows as a single group. Most entries spread a shared row and then add
 * a title, which holds because it comes after the spread. The version row goes in as it stands,
 * since it already works out its own title.
 */
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { rows } from './shared';
import type { DrawerSections } from './types';

export const merovaRows: DrawerSections = [
  [
    { ...rows.referral, title: 'MerovaDrawerNavigator:drawerItem.referral', isBold: true },
    { ...rows.giftCode, title: 'MerovaDrawerNavigator:drawerItem.giftCode' },
    {
      id: 'myCoupons',
      title: 'MerovaDrawerNavigator:drawerItem.myCoupons',
      icon: 'ticket-outline',
      // Has no shared counterpart, so the row is written out whole; without staysOpen, a press
      // also closes the drawer.
      onPress: () => navigate(routes.MyCoupons),
    },
    { ...rows.smartWatch, title: 'MerovaDrawerNavigator:drawerItem.smartWatch' },
    { ...rows.personalDetails, title: 'MerovaDrawerNavigator:drawerItem.personalDetails' },
    { ...rows.questions, title: 'MerovaDrawerNavigator:drawerItem.qa' },
    { ...rows.contactModal, title: 'MerovaDrawerNavigator:drawerItem.contactUs' },
    rows.version,
    { ...rows.settings, title: 'Drawer:settings.title' },
    { ...rows.logout, title: 'MerovaDrawerNavigator:drawerItem.logOut' },
  ],
];
