import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { composePicture } from '../content/compose';

export function contentRoutes(): Hono {
  const routes = new Hono();
  routes.get('/composed/:tone/:ratio/:file', async (context) => {
    const { tone, ratio, file } = context.req.param();
    const names = /^([a-z\d+-]+)\.svg$/.exec(file)?.[1]?.split('+');
    const svg = names && (await composePicture(names, tone, Number(ratio) || 1).catch(() => undefined));
    if (!svg) return context.json({ message: `No picture is named "${file}".` }, 404);
    return context.body(svg, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
  });
  routes.get(
    '/*',
    serveStatic({ root: 'devserver/content/files', rewriteRequestPath: (url) => url.slice('/content'.length) }),
  );
  return routes;
}
