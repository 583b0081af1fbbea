import { getIsCorvenaOrg } from '@/core/appTypes';
import { compareVer } from '@/core/versions/compareVer';
import { nativeVersionGates } from '@/core/versions/nativeVersion';
import { device } from '@/platform/device';

/** Only CORVENA_ORG has a chat, and only in the native versions after its gate. */
export const getIsVersionWithChat = () =>
  getIsCorvenaOrg() && compareVer(device.nativeVersion, nativeVersionGates.chat) > 0;
