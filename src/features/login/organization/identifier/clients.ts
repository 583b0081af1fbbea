import type { TextKey } from '@/core/i18n/t';
import { segmentIds } from '@/core/segmentIds';
import type { EditionKey } from '@/editions/byEdition';

/** A client whose identifier screen is its own, in place of the one drawn from the server's theme. */
export interface Client {
  explanation: TextKey;
  logoBox?: { width: number; height: number };
  /** Its logo is that of this edition, which the app carries. */
  brand?: EditionKey;
  /** Its list is asked through the identity-number check. */
  hasIdNumCheck?: boolean;
}

const CLIENTS: Record<number, Client> = {
  [segmentIds.TUSLAN_SEGMENT_ID]: {
    explanation: 'organizationLogin:tuslan.textExplain',
    brand: 'TUSLAN',
    hasIdNumCheck: true,
  },
  [segmentIds.STRANDEL]: { explanation: 'organizationLogin:strandel.textExplain' },
  [segmentIds.TUVREL]: { explanation: 'organizationLogin:tuvrel.textExplain' },
  [segmentIds.QZN]: { explanation: 'organizationLogin:QZN.textExplain', logoBox: { width: 180, height: 72 } },
  [segmentIds.VRX]: { explanation: 'organizationLogin:vrx.textExplain' },
  [segmentIds.LUDRANE]: { explanation: 'organizationLogin:ludrane.textExplain', logoBox: { width: 110, height: 26 } },
  [segmentIds.JKW]: { explanation: 'organizationLogin:jkw.textExplain' },
  [segmentIds.XNB]: { explanation: 'organizationLogin:xnb.textExplain', logoBox: { width: 177, height: 42 } },
  [segmentIds.DOVRANE]: { explanation: 'organizationLogin:dovrane.textExplain', logoBox: { width: 237, height: 62 } },
  [segmentIds.HOVICK]: { explanation: 'organizationLogin:hovick.textExplain', logoBox: { width: 167, height: 92 } },
  [segmentIds.PANTREL]: { explanation: 'organizationLogin:pantrel.textExplain' },
};

export const findClient = (segmentId: number | string | undefined) => CLIENTS[Number(segmentId)];
