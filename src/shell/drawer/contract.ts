/** What the drawer knows of the account. */
export interface DrawerData {
  isEmailVerified: boolean;
  isShowChangeSegment: boolean;
  isBusinessDashboard: boolean;
  isShowSelfServiceDashboard: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/settings/getData': { params: void; answer: DrawerData };
  }
}
