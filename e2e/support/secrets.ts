import type { Page, Request } from '@playwright/test';
import type { Backend } from '@devserver/api/Backend';
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { TEST_CARD } from '@devserver/features/payments/paymentPage';
import { chatTokenOf, membersOf, tokenOf } from '@devserver/people/members';

const SECRET_PARAMETER = /password$|(facebook|identity|joinGroup)Token$|nonce$|^otpCode$/i;
/** A shorter text could turn up by chance. */
const MIN_LENGTH = 6;
const LOG_DELAY_MS = 5_000;

/** Where one kind of secret has to go. */
const KEPT: { kind: string; where: RegExp; reason: string }[] = [
  { kind: 'token', where: /^link \S+redirect\?access_token=/, reason: 'The self-service dashboard signs in by it.' },
  { kind: 'token', where: /^link \S+\/api\/tuslanFaceBookLike/, reason: 'A page of our own server reads it.' },
  { kind: 'token', where: /^link \S+fitbit\S+state=token/, reason: 'Fitbit hands it back to our server.' },
  {
    kind: 'token',
    where: /^request \S+\/(locator|content\/\S+) Bearer /,
    reason: 'Here they share our server’s origin, the only one to get the header.',
  },
  { kind: 'chat token', where: /^request \S+\/vendors\/chat\//, reason: 'It is the chat service’s own.' },
  { kind: 'card number', where: /^request \S+\/vendors\/payments\//, reason: 'It is typed on the payment page.' },
  { kind: 'group password', where: /^(link|share|copy) /, reason: 'An invitation hands it to a friend.' },
];

type Secret = [kind: string, value: string];

/** The secrets that a user typed, found in what the server got. */
function secretsIn(value: unknown, call: string): Secret[] {
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, field]): Secret[] => {
    if (typeof field !== 'string' || !SECRET_PARAMETER.test(name)) return secretsIn(field, call);
    return [[/group/i.test(call) ? 'group password' : name, field]];
  });
}

function secretsOf(server: Backend): Secret[] {
  const secrets: Secret[] = [
    ['one-time code', DEMO_OTP_CODE],
    ['card number', TEST_CARD],
    ['card number', TEST_CARD.replaceAll(' ', '')],
    ...membersOf(server.world).flatMap(({ userId, password }): Secret[] => [
      // The tokens of later logins start with it.
      ['token', tokenOf(userId)],
      ['chat token', chatTokenOf(userId)],
      ['password', password],
    ]),
    ...server.calls.flatMap(({ name, params }) => (name === 'logs' ? [] : secretsIn(params, name))),
  ];
  return secrets.filter(([, value]) => value.length >= MIN_LENGTH);
}

/** The places in a script that a stack names: a line may have a code's number. */
const PLACES_IN_SCRIPTS = /(?<=\.js)(:\d+)+/g;

/** As a whole word, plain or as an address or form encodes it. */
function holds(text: string, secret: string): boolean {
  const forms = [secret, encodeURIComponent(secret), new URLSearchParams({ '': secret }).toString().slice(1)];
  const literal = (form: string) => form.replace(/\W/g, '\\$&');
  return new RegExp(`(^|\\W|%\\w\\w)(${forms.map(literal).join('|')})(?!\\w)`).test(
    text.replaceAll(PLACES_IN_SCRIPTS, ''),
  );
}

/** The log service, the content host and the vendors share the development server's address, but are other hosts. */
const isToOurServer = (request: Request) => /^\/(api|app)\//.test(new URL(request.url()).pathname);

/** Notes all that leaves the app for anywhere but our server. Returns what lists the secrets among it. */
export function watchForLeaks(page: Page, server: Backend): () => Promise<string[]> {
  const outputs: string[] = [];
  page.on('console', (message) => outputs.push(`console ${message.text()}`));
  page.on('request', (request) => {
    if (!request.url().startsWith('http') || isToOurServer(request)) return;
    const { authorization = '' } = request.headers();
    outputs.push(`request ${request.url()} ${authorization} ${request.postData() ?? ''}`);
  });

  return async () => {
    // Logs leave in timed batches. A page that restarts meanwhile takes its last batch with it.
    const activity = await page.clock
      .fastForward(LOG_DELAY_MS)
      .then(() => page.evaluate(async () => ('phone' in globalThis ? phone.read().activity : [])))
      .catch(() => []);
    outputs.push(...activity.map(({ kind, detail }) => `${kind} ${detail}`));

    const isKept = (kind: string, output: string) => KEPT.some((kept) => kept.kind === kind && kept.where.test(output));
    const leaks = secretsOf(server).flatMap(([kind, value]) =>
      outputs
        .filter((output) => holds(output, value) && !isKept(kind, output))
        .map((output) => `A ${kind} in: ${output}`),
    );
    return [...new Set(leaks)];
  };
}
