import type { ServerResult } from '@/core/server/functions';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    sendverification: { params: void; answer: ServerResult };
  }
}
