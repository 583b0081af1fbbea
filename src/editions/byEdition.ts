import { appTypes, getAppType } from '@/core/appTypes';

/** An edition by name, such as 'MEROVA'. */
export type EditionKey = keyof typeof appTypes;

/** The value for the build's edition, or `default` when the table does not list it. */
export function byEdition<T>(table: { default: T } & Partial<Record<EditionKey, T>>): T {
  const edition = Object.entries(appTypes).find(([, appType]) => appType === getAppType())?.[0];
  const own = Object.entries(table).find(([key]) => key === edition);
  return own ? own[1] : table.default;
}
