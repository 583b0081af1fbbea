import { logException } from '@/core/logging/log';
import { isIos } from '@/platform/device';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

const STORAGE_KEY = 'openingLink';

/** Tells links apart without keeping the password or the token that they hold. */
const fingerprintOf = (link: string) =>
  String(Array.from(link).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 0));

/**
 * Hands the link that started the app to `follow`, and again at the next start if that rejects. From then on it is old
 * news: phones give it out again at every restart, and Android whenever it brings the closed app back. Never rejects.
 */
export async function followOpeningLink(follow: (link: string) => Promise<void>): Promise<void> {
  try {
    const link = await links.getInitialUrl();
    if (!link) return await storage.remove(STORAGE_KEY);
    const fingerprint = fingerprintOf(link);
    const followed = (await storage.get(STORAGE_KEY))?.split(' ') ?? [];
    if (followed.includes(fingerprint)) return;
    await follow(link);
    // Only Android may come back to one from before the latest.
    await storage.set(STORAGE_KEY, [...(isIos() ? [] : followed), fingerprint].join(' '));
  } catch (error) {
    logException(error, 'followOpeningLink');
  }
}
