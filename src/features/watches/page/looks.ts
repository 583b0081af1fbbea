import { getIsCorvenaOrg } from '@/core/appTypes';
import { HALVREN_SEGMENT_ID, MEROVA_SEGMENT_ID, PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';

/** A value for everybody, and those of the Merova segment and the Corvena edition where they differ. */
export interface ByLook<Value> {
  general: Value;
  merova?: Value;
  corvenaOrg?: Value;
}

export const hasMerovaLook = (user: UserInfoStore) => !getIsCorvenaOrg() && user.segmentId === MEROVA_SEGMENT_ID;

/** Halvren, and users without an organisation, have a white bar and quieter buttons. */
export const hasPendrixDesign = ({ segmentId }: UserInfoStore) =>
  segmentId === PENDRIX_SEGMENT_ID || segmentId === HALVREN_SEGMENT_ID;

export function byLook<Value>(user: UserInfoStore, { general, merova, corvenaOrg }: ByLook<Value>): Value {
  if (getIsCorvenaOrg()) return corvenaOrg ?? general;
  return hasMerovaLook(user) ? (merova ?? general) : general;
}
