import type { Acknowledgement } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    sendadminmsg: { params: { adminMsg: string }; answer: Acknowledgement };
  }
}
