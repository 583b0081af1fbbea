import { isIos } from '@/platform/device';

/** On Android a name of more than `limit` characters is cut to that length, its last three being dots. */
export function shortenName(name = '', limit: number): string {
  const letters = Array.from(name);
  return !isIos() && letters.length > limit ? `${letters.slice(0, limit - 3).join('')}...` : name;
}
