import type { TextKey } from '@/core/i18n/t';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { ExternalWatchAccount } from '../contract';
import type { ByLook } from '../page/looks';
import type { Connection, DevicePicture, Guide } from '../page/wording';
import type { ExternalWatchType, SmartWatchStatus } from '../smartWatchTypes';

type SyncField = Extract<keyof UserInfoStore, `lastSyncWith${string}`>;

interface MerovaConnection extends Connection {
  /** Follows the heart-rate title while the server's watch tags are on. */
  heartRateNote?: TextKey;
}

/** A watch that we never talk to: it syncs with its maker's app, which writes to the phone's health store. */
export interface ExternalWatch {
  type: ExternalWatchType;
  picture: DevicePicture;
  title: ByLook<TextKey>;
  guide: ByLook<Guide>;
  connection: ByLook<Connection>;
  lastSyncField: SyncField;
  /** Only Merova tells the statuses apart, and only for the watches that it offers. */
  merova?: {
    wording: Record<Exclude<SmartWatchStatus, 'disconnected'>, MerovaConnection>;
    /** The last-sync row shows once this is set. */
    syncedField: SyncField;
    permissionButton: TextKey;
  };
  /** Present where the server keeps the user as a user of this watch's app, until they disconnect. */
  account?: {
    flag: 'isXiaomi' | 'isPolar';
    describe(user: UserInfoStore): ExternalWatchAccount;
    disconnectButton: TextKey;
    logTag: string;
  };
}
