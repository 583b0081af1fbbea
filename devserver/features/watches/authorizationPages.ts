import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { vendorPage } from '../../content/vendorPage';
import { findByToken, type Member, membersOf } from '../../people/members';
import { slice, type World } from '../../world';

export const FITBIT_CLIENT_ID = 'DEMO23';

const garminRequestOf = slice((_member: Member) => ({ id: randomUUID() }));

export const garminPageOf = (world: World, member: Member) =>
  `${world.origin}/vendors/garmin/authorize/${garminRequestOf(member).id}`;

const consentForm = (vendor: string) =>
  vendorPage(
    `Test ${vendor} account`,
    html`<h1>Share your ${vendor} data?</h1>
      <p>A test page. No real account is involved.</p>
      <form method="post">
        <button class="main" name="consent" value="allow">Allow</button>
        <button name="consent" value="deny">Deny</button>
      </form>`,
  );

const outcome = (isLinked: boolean) =>
  vendorPage(
    'Test account',
    html`<h1>${isLinked ? 'Connected' : 'Not connected'}</h1>
      <p>Go back to the app: in the launcher, send it to the background and bring it back.</p>`,
  );

/** Stands in for the pages on which Garmin and Fitbit ask for the user's consent. */
export function serveAuthorizationPages(routes: Hono, world: World): void {
  routes.get('/garmin/authorize/:id', (context) => context.html(consentForm('Garmin')));
  routes.post('/garmin/authorize/:id', async (context) => {
    const { consent } = await context.req.parseBody();
    const member = membersOf(world).find((candidate) => garminRequestOf(candidate).id === context.req.param('id'));
    if (!member || consent !== 'allow') return context.html(outcome(false));
    Object.assign(member.info, { isGarmin: true, lastSyncWithGarmin: world.now().toMillis() });
    return context.html(outcome(true));
  });

  routes.get('/fitbit/oauth2/authorize', (context) => context.html(consentForm('Fitbit')));
  routes.post('/fitbit/oauth2/authorize', async (context) => {
    const { consent } = await context.req.parseBody();
    const { client_id: clientId, redirect_uri: callback, state = '' } = context.req.query();
    const isRegistered = clientId === FITBIT_CLIENT_ID && callback === `${world.origin}/api/fitbit/logincallback`;
    if (!isRegistered || consent !== 'allow') return context.html(outcome(false));
    return context.redirect(`${callback}?${new URLSearchParams({ code: randomUUID(), state })}`);
  });
}

/** Where Fitbit sends the browser back. The user is known by the token in `state`. */
export function serveFitbitCallback(routes: Hono, world: World): void {
  routes.get('/fitbit/logincallback', (context) => {
    const { code, state = '' } = context.req.query();
    const member = findByToken(world, state.replace('token=', ''));
    if (!member || !code) return context.html(outcome(false));
    Object.assign(member.info, { isFitbit: true, lastSyncWithFitBit: world.now().toMillis() });
    return context.html(outcome(true));
  });
}
