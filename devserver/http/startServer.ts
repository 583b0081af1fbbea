import { once } from 'node:events';
import { createServer } from 'node:http';
import { connect } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import type { Backend } from '../api/Backend';
import { features } from '../api/handlers';
import { apiRoutes } from './apiRoutes';
import { appRoutes } from './appRoutes';
import { contentRoutes } from './contentRoutes';
import { launcherRoutes } from './launcherRoutes';

export const LOOPBACK = '127.0.0.1';

interface Options {
  /** This computer's address in the network, for phones. By default only this computer reaches the server. */
  host?: string;
  /** 0 takes any free port. */
  port: number;
  /** Where a running bundler serves the app with fast refresh. */
  bundlerPort?: number;
  /** The folder of the browser build. */
  webBuild?: string;
}

function createSite(backend: Backend, { bundlerPort, webBuild = 'build/web' }: Options): Hono {
  const vendors = new Hono();
  const callbacks = new Hono();
  for (const feature of features) {
    feature.vendors?.(vendors, backend.world);
    feature.callbacks?.(callbacks, backend.world);
  }

  const site = new Hono()
    .route('/', apiRoutes(backend))
    .route('/', launcherRoutes(backend))
    .route('/content', contentRoutes())
    .route('/api', callbacks)
    .route('/vendors', vendors)
    .route('/', appRoutes(backend.world, webBuild, bundlerPort !== undefined));
  if (bundlerPort) {
    site.all('*', ({ req }) =>
      proxy(`http://${LOOPBACK}:${bundlerPort}${req.path}${new URL(req.url).search}`, {
        raw: req.raw,
        headers: { ...req.header(), 'x-forwarded-host': req.header('host') },
      }),
    );
  }
  site.notFound((context) => context.json({ message: `Nothing is served at ${context.req.path}.` }, 404));
  site.onError((error, context) => context.json({ message: error.message }, error instanceof SyntaxError ? 400 : 500));
  return site;
}

/** Serves the backend, and resolves to the function that stops it. */
export async function startServer(backend: Backend, options: Options): Promise<() => void> {
  const { host = LOOPBACK, port, bundlerPort } = options;
  const listener = getRequestListener(createSite(backend, options).fetch);
  const server = createServer((request, response) => void listener(request, response));

  // Fast refresh talks to the bundler over a socket at the page's own address.
  server.on('upgrade', (request, socket) => {
    if (!bundlerPort) return void socket.destroy();
    const bundler = connect(bundlerPort, LOOPBACK);
    const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
    bundler.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
    socket
      .on('error', () => bundler.destroy())
      .pipe(bundler.on('error', () => socket.destroy()))
      .pipe(socket);
  });

  await once(server.listen(port, host), 'listening');
  const address = server.address();
  backend.world.origin = `http://${host}:${typeof address === 'object' ? address?.port : port}`;
  return () => server.close().closeAllConnections();
}
