import type { Acknowledgement, ServerResult } from '@/core/server/functions';
import type { ExternalWatchType } from './smartWatchTypes';

/** Stands in place of the authorisation address when the account is linked already. */
export const ALREADY_CONNECTED = 'alreadyConnected';

/** @provisional the code of a refused unlink: the app reads only `isSuccess` */
export const NOT_LINKED = 1;

export type ExternalWatchAccount =
  | { lastSyncWithMiFitTimestamp?: number; isXiaomi: true }
  | { lastSyncWithPolarTimestamp?: number; isPolar: true };

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'garmin/getGraminAuthUrl': { params: void; answer: { url?: string } };
    /** @changing */
    'screens/garmin/disconnectGarmin': { params: void; answer: ServerResult };
    'fitbit/getlastSyncWithFitbit': {
      params: void;
      answer: { lastSyncWithFitbit?: number | string | null; clientId?: string };
    };
    /** @changing */
    'fitbit/disconnect': { params: void; answer: Acknowledgement };
    /** @changing */
    changeExternalWatchAppUserToRegularUser: { params: ExternalWatchAccount; answer: Acknowledgement };
    /** @changing */
    'screens/smartWatch/setIsSmartWatch': { params: { watchTag: ExternalWatchType }; answer: Acknowledgement };
  }
}
