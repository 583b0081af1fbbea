import { readFileSync } from 'node:fs';
import type { Backend } from '@devserver/api/Backend';

/** Without its HTTP front the server has no content host, from which some screens fetch their animations. */
export function serveAnimations(server: Backend): void {
  const receive = server.receive.bind(server);
  server.receive = async (path, ...rest) => {
    const file = /^content\/(.*\.json)$/.exec(path)?.[1];
    if (!file) return receive(path, ...rest);
    return { status: 200, body: JSON.parse(readFileSync(`devserver/content/files/${file}`, 'utf8')) };
  };
}
