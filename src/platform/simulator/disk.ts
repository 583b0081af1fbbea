import { hasDocument, setup } from './setup';

const memory = new Map<string, string>();

// Editions share one origin, so each keeps its records under its own prefix.
const prefix = () => `${setup.settings.APP_EDITION}/`;

export const disk = {
  read(key: string): string | null {
    return hasDocument ? localStorage.getItem(prefix() + key) : (memory.get(key) ?? null);
  },
  write(key: string, value: string): void {
    if (hasDocument) localStorage.setItem(prefix() + key, value);
    else memory.set(key, value);
  },
  remove(key: string): void {
    if (hasDocument) localStorage.removeItem(prefix() + key);
    else memory.delete(key);
  },
  clear(folder = ''): void {
    const keys = hasDocument
      ? Object.keys(localStorage).flatMap((key) => (key.startsWith(prefix()) ? key.slice(prefix().length) : []))
      : [...memory.keys()];
    for (const key of keys) if (key.startsWith(folder)) disk.remove(key);
  },
};
