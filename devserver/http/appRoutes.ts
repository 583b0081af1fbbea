/*
 * Serves the page in which the app runs, its splash picture and, without a bundler, the files of
 * the browser build. The query of a request such as `/app/merova/?lang=en` is read into a `Start`,
 * which `phoneSetupOf` turns into the setup that the page assigns to a global ahead of the app's
 * script. The page then drops the launch parameters from its address, so those choices count for
 * one load only. The order of the routes matters: the build's catch-all comes last, and is left
 * out while a bundler serves the script.
 */
import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { FONT_BOLD, FONT_EXTRA, FONT_SANS_BOLD, FONT_SEMI } from '@/editions/fonts';
import { identities } from '@/editions/identities';
import { palettes } from '@/editions/palettes';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import type { PhoneSetup } from '@/platform/simulator/types';
import { endFolder } from '../../scripts/readSettings';
import { toLanguage } from '../localized';
import { type PhoneName, phones } from '../phones';
import { phoneSetupOf, type Start } from '../phoneSetup';
import type { World } from '../world';

/** Where a running bundler serves the app's script. */
export const LIVE_BUNDLE = '/index.web.bundle?platform=web&dev=true&hot=false';

// Our fonts have no Arabic, and a browser fills in with the system's regular weight even in a bold text.
const boldArabicOf = (family: string) => `@font-face {
    font-family: ${family};
    src: local('Geeza Pro Bold'), local('Segoe UI Bold'), local('Noto Sans Arabic Bold'), local('DejaVu Sans Bold');
    unicode-range: U+0600-06FF;
  }`;
const BOLD_ARABIC = [FONT_SANS_BOLD, FONT_SEMI, FONT_BOLD, FONT_EXTRA].map(boldArabicOf).join('\n  ');

async function builtScripts(webBuild: string): Promise<string> {
  // Read anew for each page, so a fresh build shows after a reload. Only script tags with nothing
  // between them are taken; an inline script stays behind, and a page without a match gives an
  // empty string.
  const html = await readFile(`${webBuild}/index.html`, 'utf8');
  return html.match(/<script[^>]*><\/script>/g)?.join('') ?? '';
}

/** A launching phone's own picture, which covers the app until the app removes it. */
const splashOf = (edition: Edition) => `<style>
  #splash { position: fixed; inset: 0; z-index: 1; display: grid; place-items: center; background: ${palettes[edition].accent}; }
</style>
<div id="splash"><img src="/splash/${edition.toLowerCase()}.png" alt="" width="160"></div>`;

/**
 * The setup stands before the scripts, so that the global exists when the app starts. Each
 * less-than sign in it is written as an escape, since a text that holds a closing script tag would
 * otherwise end the block early.
 */
function page(title: string, setup: PhoneSetup, splash: string, scripts: string): string {
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>
  html, body, #root { height: 100%; margin: 0; overflow: hidden; }
  #root { display: flex; }
  /* On a phone, a list that changes above what is in sight moves it. */
  * { scrollbar-width: none; overflow-anchor: none; }
  /* Like a phone's finger, a mouse that swipes selects no text and drags no picture: either would end the press. */
  body { user-select: none; -webkit-user-select: none; }
  ${BOLD_ARABIC}
</style>
<div id="root"></div>
${splash}
<script>
  addEventListener('dragstart', (event) => (event.preventDefault(), event.stopPropagation()), true);
  phoneSetup = ${JSON.stringify(setup).replaceAll('<', '\\u003c')};
  // A restart is a reload, and must not install the app again.
  const address = new URL(location);
  for (const name of ['user', 'lang', 'os', 'phone', 'stored']) address.searchParams.delete(name);
  history.replaceState(null, '', address);
</script>
${scripts}`;
}

const isPhoneName = (name: string | undefined): name is PhoneName => name !== undefined && name in phones;

function readStart(edition: Start['edition'], query: Record<string, string | undefined>): Start {
  // A missing parameter parses as `null` and ends up undefined. Malformed JSON throws a
  // SyntaxError, which the site answers with 400.
  const json = (name: string, revive?: typeof endFolder) => JSON.parse(query[name] ?? 'null', revive) ?? undefined;
  const language = toLanguage(query.lang);
  // Either a user or a known language makes this a first launch: `lang=en` alone gives the user
  // `none`, while an address with neither, as after a restart, leaves the user undefined. An
  // unknown code such as `fr` counts as no language.
  const isFreshInstall = query.user !== undefined || language !== undefined;
  return {
    edition,
    language,
    user: query.user === 'demo' ? 'demo' : isFreshInstall ? 'none' : undefined,
    phone: { ...(isPhoneName(query.os) && phones[query.os]), ...json('phone') },
    content: query.content === 'plates' ? query.content : undefined,
    settings: json('settings', endFolder),
    stored: json('stored'),
  };
}

/** The app itself. While `isLive`, its script comes from the running bundler instead of the build. */
export function appRoutes(world: World, webBuild: string, isLive: boolean): Hono {
  const routes = new Hono();
  // The query has to travel along, or the launch choices would be lost: `/app/merova?lang=en` goes
  // to `/app/merova/?lang=en`.
  routes.get('/app/:edition', (context) => context.redirect(`${context.req.path}/${new URL(context.req.url).search}`));
  routes.get('/app/:edition/', async (context) => {
    const slug = context.req.param('edition');
    // Matches lower case only: `corvena_org` finds the edition, `CORVENA_ORG` gets the 404.
    const edition = EDITIONS.find((name) => name.toLowerCase() === slug);
    if (!edition) return context.json({ message: `No edition is named "${slug}".` }, 404);

    const setup = phoneSetupOf(world, readStart(edition, context.req.query()));
    // The gallery shows parts of the app, which never starts.
    const splash = context.req.query('gallery') === undefined ? splashOf(edition) : '';
    return context.html(
      page(
        identities[edition].name,
        setup,
        splash,
        isLive ? `<script src="${LIVE_BUNDLE}" defer></script>` : await builtScripts(webBuild),
      ),
    );
  });
  routes.get('/splash/:name', async (context) => {
    // The folder to read from is then named after the entry in the list, not after the address.
    const edition = EDITIONS.find((name) => `${name.toLowerCase()}.png` === context.req.param('name'));
    if (!edition) return context.notFound();
    const picture = await readFile(`assets/editions/${edition.toLowerCase()}/splash.png`);
    return context.body(new Uint8Array(picture), 200, { 'content-type': 'image/png' });
  });
  if (!isLive) {
    // The build's file names carry a hash of their contents. A file that a running build has yet to write is asked for again.
    routes.get('/:folder{_expo|assets}/*', async (context, next) => {
      // The static handler below has to run first, because only its answer tells whether the file
      // was found.
      await next();
      if (context.res.ok) context.header('cache-control', 'max-age=31536000, immutable');
    });
    routes.get('/*', serveStatic({ root: webBuild }));
  }
  return routes;
}
