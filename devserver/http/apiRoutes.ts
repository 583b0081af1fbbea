/*
 * Turns the app's HTTP calls into calls of `backend.receive`, and its replies back into HTTP. A
 * name comes from the path, `/api/fitbit/disconnect` giving `fitbit/disconnect`, or is fixed, as
 * for `/logs`; the body becomes the parameters. A reply goes out as JSON or, when it is `drop`, is
 * cut short on the socket.
 */
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import type { Backend } from '../api/Backend';

type Environment = { Bindings: HttpBindings };

function parseBody(text: string): object | undefined {
  try {
    // An empty body counts as `{}`, so a call without parameters goes through; a bare `5` or
    // `null` does not.
    const body: unknown = JSON.parse(text || '{}');
    return typeof body === 'object' && body !== null ? body : undefined;
  } catch {
    return undefined;
  }
}

export function apiRoutes(backend: Backend) {
  async function forward(name: string, context: Context<Environment>) {
    const params = parseBody(await context.req.text());
    if (!params) return context.json({ message: 'The body must be a JSON object.' }, 400);

    const reply = await backend.receive(name, params, context.req.header());
    const headers = { date: backend.world.now().toHTTP() };
    if (reply !== 'drop') return Response.json(reply.body, { status: reply.status, headers });
    // Half an answer: a browser would silently repeat a request whose connection closed before any.
    context.env.incoming.socket.end('HTTP/1.1 200 OK\r\ncontent-length: 1\r\n\r\n');
    // Keeps the Node adapter from writing a second answer to a socket that has already ended.
    return RESPONSE_ALREADY_SENT;
  }

  return new Hono<Environment>()
    .post('/api/*', (context) => forward(context.req.path.slice('/api/'.length), context))
    .post('/locator', (context) => forward('locator', context))
    .post('/logs', (context) => forward('logs', context))
    .get('/probe', (context) => context.body(null, 204));
}
