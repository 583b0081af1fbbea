import { getIsCorvenaOrg } from '@/core/appTypes';
import { findRootStore } from '@/core/rootStore';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import pendrixCoin from '@/resources/pictures/coins/pendrix.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';
import { bySegment, convertAppTypeToSegment } from '../segments';

/** The coin of the user's client, or before the log-in the edition's, for a scene. By itself, `CoinImage` draws it. */
export function getCoin(): number {
  const segmentId = findRootStore()?.userInfoStore.segmentId ?? convertAppTypeToSegment();
  return bySegment(getIsCorvenaOrg() ? null : segmentId, {
    default: pendrixCoin,
    KESTRANE: kestraneCoin,
    HALVREN: halvrenCoin,
    MEROVA: merovaCoin,
    TUSLAN: tuslanCoin,
  });
}
