import type { ServerResult } from '@/core/server/functions';

export interface MenuItem {
  /** A route's name. */
  navigateTo: string;
  param?: unknown;
  icon: string;
  /** The picture's width over its height. */
  ratio: number;
  /** The label in right-to-left layout. */
  name?: string;
  nameEng?: string;
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg': {
      params: void;
      answer: ServerResult<{ featuresMenu: MenuItem[] }>;
    };
  }
}
