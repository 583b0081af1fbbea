/*
 * Types the server call for an administrator's message by merging into ServerFunctions.
 */
import type { Acknowledgement } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @changing */
    sendadminmsg: { params: { adminMsg: string }; answer: Acknowledgement };
  }
}
