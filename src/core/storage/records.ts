import { findRootStore } from '@/core/rootStore';
import type { StoredUserInfo } from '@/core/user/userInfo';
import { secureStorage, storage } from '@/platform/storage';
import { inTurn, readJson } from './json';
import { LEGACY_STATE_KEY } from './legacyState';

export const storageKeys = { USER_INFO: 'USER_INFO', HOME: 'HOME' } as const;

/** What lies under each key. The feature that owns a record declares it by augmenting this interface. */
export interface StoredRecords {
  USER_INFO: StoredUserInfo;
}

/** These fields of the user-info record rest in the phone's secure store, each under its own name. */
const SECRET_FIELDS = ['token', 'chatToken'] as const;

type Secrets = Pick<StoredUserInfo, (typeof SECRET_FIELDS)[number]>;

/** What the secure store holds, as far as this run knows: its writes are slow, and the record is written often. */
const secretsAtRest = new Map<string, string | undefined>();

async function writeSecret(name: string, secret: string | undefined): Promise<void> {
  if (secretsAtRest.has(name) && secretsAtRest.get(name) === secret) return;
  // Unknown until the write has ended well.
  secretsAtRest.delete(name);
  await (secret ? secureStorage.set(name, secret) : secureStorage.remove(name));
  secretsAtRest.set(name, secret);
}

async function writeWithoutSecrets(key: string, record: Secrets): Promise<void> {
  const plain = { ...record };
  for (const name of SECRET_FIELDS) {
    await writeSecret(name, record[name] || undefined);
    delete plain[name];
  }
  await storage.set(key, JSON.stringify(plain));
}

async function addSecrets(key: string, record: Secrets): Promise<void> {
  // Older versions of the app left the tokens in the plain record.
  if (SECRET_FIELDS.some((name) => record[name])) return writeWithoutSecrets(key, record);
  for (const name of SECRET_FIELDS) {
    record[name] = (await secureStorage.get(name)) ?? undefined;
    secretsAtRest.set(name, record[name]);
  }
}

/** The record stored under `key`, or null when there is none. */
export function getObjectByKey<Key extends keyof StoredRecords>(key: Key): Promise<StoredRecords[Key] | null> {
  return inTurn(async () => {
    const record = await readJson<StoredRecords[Key] & Secrets>(key);
    // The iOS keychain outlives an uninstall, so secrets without their record are no session.
    if (record && key === storageKeys.USER_INFO) await addSecrets(key, record);
    return record;
  });
}

/** Stores `record`, as it is now, in place of what was under `key`; not after a logout. Rejects when the write fails. */
export async function persistObjectToKey<Key extends keyof StoredRecords>(
  key: Key,
  record: StoredRecords[Key],
): Promise<void> {
  if (findRootStore()?.hasLoggedOut) return;
  const text = JSON.stringify(record);
  await inTurn(() =>
    key === storageKeys.USER_INFO ? writeWithoutSecrets(key, JSON.parse(text)) : storage.set(key, text),
  );
}

/** Removes every stored record and the tokens. Of the user, the phone keeps what `left` holds. */
export function clearStorage(left?: StoredUserInfo): Promise<void> {
  return inTurn(async () => {
    for (const key of [LEGACY_STATE_KEY, ...Object.values(storageKeys)]) await storage.remove(key);
    secretsAtRest.clear();
    for (const name of SECRET_FIELDS) await writeSecret(name, undefined);
    if (left) await storage.set(storageKeys.USER_INFO, JSON.stringify(left));
  });
}
