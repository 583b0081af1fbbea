import type { ServerResult } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** Refused when the user is not in the group. */
    'screens/groups/createWhatsAppInviteToGroupLink': {
      params: { groupId: number; password?: string; segmentId: number | null };
      answer: ServerResult<{ joinGroupToken: string }>;
    };
  }
}
