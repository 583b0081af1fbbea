import { settings } from '@/platform/settings';
import type { Edition } from '@/platform/settings/types';

/** An edition by name, such as 'MEROVA'. */
export type EditionKey = Edition;

/** The value for the build's edition, or `default` when the table gives it none. */
export function byEdition<T>(table: { default: T } & Partial<Record<EditionKey, T>>): T {
  const own = table[settings.APP_EDITION];
  return own === undefined ? table.default : own;
}
