/*
 * Carries a minor's request for a parent's approval from the form to the answer. The form stores a
 * claim by identity number, the app then attaches a channel name to it, and approving on the page
 * sets the flag and notifies the listeners on that channel. The state lives in two collections per
 * world, the claims and the open listeners, and the status can also be asked for directly.
 */
import { html } from 'hono/html';
import { streamSSE } from 'hono/streaming';
import { HOUR_MS } from '@/core/time';
import { errorCodesMerovaParentsApproval as codes } from '@/features/login/merova/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { slice, type World } from '../../world';
import { attemptsAt } from './attempts';

export const MINOR_ID_NUM = '200000002';

const TOKEN_LIFE_MS = HOUR_MS;

interface Claim {
  name: string;
  /**
   * Goes back to false whenever the form is accepted again, even after an approval.
   */
  isApproved: boolean;
  /**
   * Absent until the app reports its channel, which needs an existing claim. An approval before
   * that notifies nobody, but the status handler still shows it.
   */
  channelName?: string;
}

/** The requests for a parent's approval, by the minor's identity number. */
export const claimsOf = slice((_world: World) => new Map<string, Claim>());

const listenersOf = slice((_world: World) => new Set<{ channelName: string; notify(): void }>());

/** Does what a parent does by filling in the form. */
export function approveMinor(world: World, idNum: string): void {
  const claim = claimsOf(world).get(idNum);
  if (!claim) return;
  // Set before the listeners are notified, so one that asks for the status in response already
  // sees the approval.
  claim.isApproved = true;
  for (const listener of listenersOf(world)) if (listener.channelName === claim.channelName) listener.notify();
}

function approvalPage(world: World) {
  // Hono's html tag escapes plain strings such as the name but inserts nested html results as
  // markup, which is why the forms are built with the same tag.
  const forms = [...claimsOf(world)].map(([idNum, { name, isApproved }]) =>
    isApproved
      ? html`<p>${name} is approved.</p>`
      : html`<form method="post"><button name="idNum" value="${idNum}">Approve ${name}</button></form>`,
  );
  return html`<!doctype html>
    <meta charset="utf-8" />
    <title>Parents' approval</title>
    <body style="font: 18px system-ui; margin: 2em">
      <h1>Parents' approval</h1>
      ${forms.length > 0 ? forms : 'No minor has asked yet.'}
    </body>`;
}

export const parentsApproval = defineFeature({
  open: {
    'screens/loginMerova/parentsApprovalForUnderage'(request, call) {
      const { idNum, parentIdNum } = request;
      const claims = claimsOf(call.world);
      const attempts = attemptsAt('parent', call);
      if (attempts.isExceeded) return refuse(codes.RATE_LIMITER_IS_EXCEEDED);
      // With isClaimExist the request just asks whether a claim is there; it neither changes one
      // nor goes through attempts.fail.
      if (request.isClaimExist) return claims.has(idNum) ? succeed() : refuse(codes.DETAILS_ARE_NOT_VALID);

      if (idNum !== MINOR_ID_NUM) return attempts.fail(refuse(codes.DETAILS_ARE_NOT_VALID));
      // A missing parentIdNum ends here too, since undefined never equals the length.
      if (parentIdNum?.length !== idNum.length) return attempts.fail(refuse(codes.INVALID_PARENT_ID_STRUCTURE));
      if (parentIdNum === idNum) return attempts.fail(refuse(codes.PARENTS_DETAILS_ARE_NOT_VALID));
      // A form that is sent again keeps the channel on which the minor waits.
      claims.set(idNum, { ...claims.get(idNum), name: `${request.firstName} ${request.lastName}`, isApproved: false });
      return succeed();
    },

    createTokenRequest(_params, { world }) {
      const issued = world.now().toMillis();
      return {
        token: `development-realtime-${world.nextId()}`,
        capability: '{"*":["subscribe"]}',
        issued,
        expires: issued + TOKEN_LIFE_MS,
        standInUrl: `${world.origin}/vendors/realtime/`,
      };
    },

    'screens/loginMerova/updateParentsApprovalChannelName'({ idNum, channelName }, { world }) {
      const claim = claimsOf(world).get(idNum);
      if (!claim) return refuse(codes.DETAILS_ARE_NOT_VALID);
      claim.channelName = channelName;
      return null;
    },

    'screens/loginMerova/getParentsApprovalStatus': ({ idNum }, { world }) => ({
      isApproved: claimsOf(world).get(idNum)?.isApproved ?? false,
    }),
  },

  vendors(routes, world) {
    routes.get('/realtime/:channelName', (context) =>
      streamSSE(context, async (stream) => {
        const channelName = context.req.param('channelName');
        // The write is not awaited, so approveMinor does not wait for a slow connection.
        const listener = { channelName, notify: () => void stream.writeSSE({ data: 'answered' }) };
        // Added before 'attached' is sent, so a client that has seen that event is already being
        // listened for.
        listenersOf(world).add(listener);
        await stream.writeSSE({ event: 'attached', data: channelName });
        // streamSSE closes the stream when this callback returns, so the promise holds it open
        // until the client disconnects.
        await new Promise<void>((resolve) => stream.onAbort(resolve));
        listenersOf(world).delete(listener);
      }),
    );
    routes.get('/parents-approval', (context) => context.html(approvalPage(world)));
    routes.post('/parents-approval', async (context) => {
      // A form field can also be parsed as a file, hence the string check.
      const { idNum } = await context.req.parseBody();
      if (typeof idNum === 'string') approveMinor(world, idNum);
      return context.html(approvalPage(world));
    });
  },
});
