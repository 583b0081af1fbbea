import type { ServerResult } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/searchGroups/joinGroup': {
      params: { groupId: number | string; password?: string };
      answer: ServerResult;
    };
    'screens/searchGroups/joinGroup/v2': {
      params: { joinGroupToken: string };
      answer: ServerResult<{ groupId: number } | undefined>;
    };
  }
}
