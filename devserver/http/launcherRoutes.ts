import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { transform } from 'esbuild';
import { Hono } from 'hono';
import { EDITIONS } from '@/platform/settings/types';
import { features } from '../api/handlers';
import type { World } from '../world';

const FOLDER = 'devserver/launcher';

export function launcherRoutes(world: World) {
  const hintsByEdition = () =>
    EDITIONS.map((edition) => [
      edition.toLowerCase(),
      Object.assign({}, ...features.map((feature) => feature.hints?.(world, edition))),
    ]);

  return new Hono()
    .get('/', serveStatic({ path: `${FOLDER}/index.html` }))
    .get('/launcher/style.css', serveStatic({ path: `${FOLDER}/style.css` }))
    .get('/launcher/hints', (context) => context.json(Object.fromEntries(hintsByEdition())))
    .get('/launcher/script.js', async (context) => {
      const { code } = await transform(await readFile(`${FOLDER}/script.ts`, 'utf8'), { loader: 'ts' });
      return context.body(code, 200, { 'content-type': 'text/javascript' });
    });
}
