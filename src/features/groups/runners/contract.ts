/*
 * Adds this feature's call to the shared ServerFunctions interface by declaration merging, which
 * types its params and answer.
 */
import type { ServerResult } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional */
    'screens/pendrixRunners/answer': { params: { isJoining: boolean }; answer: ServerResult };
  }
}
