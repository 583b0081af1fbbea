/*
 * Serves the launcher's page, its style and script, and the data that its controls need.
 * `/launcher/editions` gathers the hints and samples of the features for each edition, keyed by
 * its lower-case name, which is also its part of the `/app/` address. `/launcher/network` reads
 * and sets the delay on the backend, so the choice outlives a reload of the launcher.
 */
import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { transform } from 'esbuild';
import { Hono } from 'hono';
import { identities } from '@/editions/identities';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import type { Backend } from '../api/Backend';
import type { ControlSamples } from '../api/feature';
import { features } from '../api/handlers';
import { type Language, ownLanguageOf, toLanguage } from '../localized';
import type { World } from '../world';

const FOLDER = 'devserver/launcher';
const SLOW_ANSWER_MS = 5000;

/** What the launcher shows of an edition. */
export interface LauncherEdition {
  name: string;
  hints: Record<string, string>;
  samples: ControlSamples;
}

/**
 * A feature without hints or samples adds nothing, and where two give the same key, the later one
 * in `features` wins. An undefined language falls back to the edition's own.
 */
function describe(world: World, edition: Edition, language: Language = ownLanguageOf(edition)): LauncherEdition {
  return {
    name: identities[edition].name,
    hints: Object.assign({}, ...features.map((feature) => feature.hints?.(world, edition, language))),
    samples: Object.assign({}, ...features.map((feature) => feature.samples?.(world, edition))),
  };
}

export function launcherRoutes(backend: Backend) {
  return new Hono()
    .get('/', serveStatic({ path: `${FOLDER}/index.html` }))
    .get('/launcher/style.css', serveStatic({ path: `${FOLDER}/style.css` }))
    .get('/launcher/editions', ({ req, json }) => {
      const language = toLanguage(req.query('lang'));
      return json(
        Object.fromEntries(
          EDITIONS.map((edition) => [edition.toLowerCase(), describe(backend.world, edition, language)]),
        ),
      );
    })
    .get('/launcher/network', (context) => context.json({ isSlow: backend.delayMs > 0 }))
    .post('/launcher/network', async (context) => {
      const { isSlow } = await context.req.json<{ isSlow: boolean }>();
      backend.delayMs = isSlow ? SLOW_ANSWER_MS : 0;
      return context.body(null, 204);
    })
    .get('/launcher/script.js', async (context) => {
      // Strips the types but bundles nothing, and reads the file on each request, so an edit shows
      // after a reload.
      const { code } = await transform(await readFile(`${FOLDER}/script.ts`, 'utf8'), { loader: 'ts' });
      return context.body(code, 200, { 'content-type': 'text/javascript' });
    });
}
