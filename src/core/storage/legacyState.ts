import type { Segment } from '@/core/user/segment';
import type { UserInfo } from '@/core/user/userInfo';
import { storage } from '@/platform/storage';
import { inTurn, isRecord, readJson } from './json';

export const LEGACY_STATE_KEY = 'state';

/** The whole state, as older versions of the app stored it. */
export interface LegacyState {
  auth?: UserInfo & { ratePopupShownCount?: number; ratePopupDepositsCount?: number };
  segment?: Partial<Segment>;
}

function merge(base: unknown, change: unknown): unknown {
  if (!isRecord(base) || !isRecord(change)) return change;
  const changed = Object.entries(change).map(([name, value]) => [name, merge(base[name], value)]);
  return { ...base, ...Object.fromEntries(changed) };
}

/** The legacy record, or null when there is none. */
export function getStateFromStorage(): Promise<LegacyState | null> {
  return inTurn(() => readJson(LEGACY_STATE_KEY));
}

/** Merges `partial` into the legacy record, nested records key by key. */
export function updateStateInStorage(partial: LegacyState): Promise<void> {
  return inTurn(async () => {
    await storage.set(LEGACY_STATE_KEY, JSON.stringify(merge(await readJson(LEGACY_STATE_KEY), partial)));
  });
}

export function removeStateFromStorage(): Promise<void> {
  return inTurn(() => storage.remove(LEGACY_STATE_KEY));
}
