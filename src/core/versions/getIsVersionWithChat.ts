import { device } from '@/platform/device';
import { getIsCorvenaOrg } from '../appTypes';
import { compareVer } from './compareVer';
import { nativeVersionGates } from './nativeVersion';

/** Only CORVENA_ORG has a chat, and only in the native versions after its gate. */
export const getIsVersionWithChat = () =>
  getIsCorvenaOrg() && compareVer(device.nativeVersion, nativeVersionGates.chat) > 0;
