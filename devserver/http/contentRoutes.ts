/*
 * Serves pictures, fonts and plain files for the app, under `/content`. Composed pictures and
 * plates are made on request by `composePicture` and `drawPlate`, and a name for which these give
 * nothing gets a 404. The other paths map to folders, with the mount prefix cut off first; the
 * catch-all stays last, so that it sees only what the others leave.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { composePicture } from '../content/compose';
import { drawPlate } from '../content/plates';

export function contentRoutes(): Hono {
  const routes = new Hono();
  routes.get('/composed/:tone/:ratio/:file', async (context) => {
    const { tone, ratio, file } = context.req.param();
    // `red-heart+school.svg` gives `red-heart` and `school`; a name of another form gives
    // undefined, and so the 404.
    const names = /^([a-z\d+-]+)\.svg$/.exec(file)?.[1]?.split('+');
    // A ratio that is no number, or is 0, becomes 1, and a failure to compose also ends in the
    // 404.
    const svg = names && (await composePicture(names, tone, Number(ratio) || 1).catch(() => undefined));
    if (!svg) return context.json({ message: `No picture is named "${file}".` }, 404);
    return context.body(svg, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
  });
  routes.get('/plates/*', (context) => {
    const path = new URL(context.req.url).pathname.split('/plates/')[1] ?? '';
    const plate = drawPlate(path);
    if (!plate) return context.json({ message: `The app asks for no file at "${path}".` }, 404);
    return typeof plate === 'string'
      ? context.body(plate, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' })
      : context.json(plate);
  });
  routes.get(
    '/fonts/*',
    async (context, next) => {
      // A page in a web view has no origin, and gets a font only from a host that lets anyone have it.
      context.header('access-control-allow-origin', '*');
      await next();
    },
    serveStatic({
      root: 'node_modules/@expo-google-fonts',
      rewriteRequestPath: (url) => url.slice('/content/fonts'.length),
    }),
  );
  routes.get(
    '/*',
    serveStatic({ root: 'devserver/content/files', rewriteRequestPath: (url) => url.slice('/content'.length) }),
  );
  return routes;
}
