import type { TextKey } from '@/core/i18n/t';
import { segmentIds } from '@/core/segmentIds';
import type { ServedPictureName } from '@/editions/served/all';

/** A client whose identifier screen is its own, in place of the one drawn from the server's theme. */
export interface Client {
  explanation: TextKey;
  /** The operator's picture of its logo. Tuslan's is the edition's, which the app carries. */
  logo?: ServedPictureName;
  /** Its list is asked through the identity-number check. */
  hasIdNumCheck?: boolean;
}

const CLIENTS: Record<number, Client> = {
  [segmentIds.TUSLAN_SEGMENT_ID]: {
    explanation: 'organizationLogin:tuslan.textExplain',
    hasIdNumCheck: true,
  },
  [segmentIds.STRANDEL]: { explanation: 'organizationLogin:strandel.textExplain', logo: 'strandelLogo' },
  [segmentIds.TUVREL]: { explanation: 'organizationLogin:tuvrel.textExplain', logo: 'tuvrelLogo' },
  [segmentIds.QZN]: { explanation: 'organizationLogin:QZN.textExplain', logo: 'qznLogo' },
  [segmentIds.VRX]: { explanation: 'organizationLogin:vrx.textExplain', logo: 'vrxLogo' },
  [segmentIds.LUDRANE]: { explanation: 'organizationLogin:ludrane.textExplain', logo: 'ludraneLogo' },
  [segmentIds.JKW]: { explanation: 'organizationLogin:jkw.textExplain', logo: 'jkwLogo' },
  [segmentIds.XNB]: { explanation: 'organizationLogin:xnb.textExplain', logo: 'xnbLogo' },
  [segmentIds.DOVRANE]: { explanation: 'organizationLogin:dovrane.textExplain', logo: 'dovraneLogo' },
  [segmentIds.HOVICK]: { explanation: 'organizationLogin:hovick.textExplain', logo: 'hovickLogo' },
  [segmentIds.PANTREL]: { explanation: 'organizationLogin:pantrel.textExplain', logo: 'pantrelLogo' },
};

export const findClient = (segmentId: number | string | undefined) => CLIENTS[Number(segmentId)];
