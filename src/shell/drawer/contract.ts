/** What the drawer knows of the account. */
export interface DrawerData {
  /** Without it, what the phone knows holds. */
  isEmailVerified?: boolean;
  isShowChangeSegment: boolean;
  isBusinessDashboard: boolean;
  isShowSelfServiceDashboard: boolean;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/settings/getData': { params: void; answer: DrawerData };
  }
}
