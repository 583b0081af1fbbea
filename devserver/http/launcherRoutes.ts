import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { transform } from 'esbuild';
import { Hono } from 'hono';
import { EDITIONS } from '@/platform/settings/types';
import type { Backend } from '../api/Backend';
import { features } from '../api/handlers';

const FOLDER = 'devserver/launcher';
const SLOW_ANSWER_MS = 5000;

export function launcherRoutes(backend: Backend) {
  const hintsByEdition = () =>
    EDITIONS.map((edition) => [
      edition.toLowerCase(),
      Object.assign({}, ...features.map((feature) => feature.hints?.(backend.world, edition))),
    ]);

  return new Hono()
    .get('/', serveStatic({ path: `${FOLDER}/index.html` }))
    .get('/launcher/style.css', serveStatic({ path: `${FOLDER}/style.css` }))
    .get('/launcher/hints', (context) => context.json(Object.fromEntries(hintsByEdition())))
    .get('/launcher/network', (context) => context.json({ isSlow: backend.delayMs > 0 }))
    .post('/launcher/network', async (context) => {
      const { isSlow } = await context.req.json<{ isSlow: boolean }>();
      backend.delayMs = isSlow ? SLOW_ANSWER_MS : 0;
      return context.body(null, 204);
    })
    .get('/launcher/script.js', async (context) => {
      const { code } = await transform(await readFile(`${FOLDER}/script.ts`, 'utf8'), { loader: 'ts' });
      return context.body(code, 200, { 'content-type': 'text/javascript' });
    });
}
