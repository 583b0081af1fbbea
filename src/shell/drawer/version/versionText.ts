import { isInStaging } from '@/core/environment';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { jsVersion } from '@/core/versions/jsVersion';
import { device } from '@/platform/device';

/** The store version, its build and the script's version. */
export const getVersionText = () => `v${device.nativeVersion} (${device.buildNumber}) · JS ${jsVersion}`;

/** Whether the drawer tells this user the version. */
export const isVersionShown = (user: UserInfoStore) => user.isAdmin || user.isCanSeeVersion || isInStaging();
