import type { AnswerOf, FunctionName, ParamsOf } from '@/core/server/functions';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import { type Localized, ownLanguageOf, toLanguage } from '../localized';
import { demoMember, findByToken, type Member } from '../people/members';
import { World } from '../world';
import { HttpFailure, type OpenCall } from './feature';
import { type AnyHandler, handlers } from './handlers';

type Headers = OpenCall['headers'];

/** `drop` closes the connection without an answer. */
export type Reply = { status: number; body: unknown } | 'drop';

interface Call {
  name: string;
  params: unknown;
  headers: Headers;
}

/** The locator and the log service are called, recorded and steered like the server's own functions. */
type Endpoint = FunctionName | 'locator' | 'logs';

type Interceptor = (next: () => Promise<Reply>, call: Call) => Promise<Reply>;

export interface MaintenanceInfo {
  isOn: number;
  supportEmail: string;
  title: Localized;
  description: Localized;
}

/** The server without its HTTP front: it answers calls, and lets a test read and steer them. */
export class Backend {
  readonly world: World;
  readonly calls: Call[] = [];
  /** Calls without a handler, and handlers that crashed. A test fails on any. */
  readonly problems: string[] = [];
  /** What the locator reports. */
  maintenance: MaintenanceInfo | undefined;
  /** How long every answer is on its way, once it is worked out. */
  delayMs = 0;
  private readonly interceptors = new Map<string, Interceptor>();

  constructor(startTime?: number) {
    this.world = new World(startTime);
  }

  /** The edition's demo member, to read or change. */
  member(edition: Edition): Member {
    return demoMember(this.world, edition);
  }

  /** The parameters of each call of this function so far. */
  callsTo<Name extends Endpoint>(name: Name) {
    const params = this.calls.filter((call) => call.name === name).map((call) => call.params);
    return params as (Name extends FunctionName ? ParamsOf<Name> : unknown)[];
  }

  /** Gives this answer in place of the handler's. */
  replace<Name extends FunctionName>(name: Name, answer: AnswerOf<Name>): void {
    this.interceptors.set(name, async () => ({ status: 200, body: answer }));
  }

  /** Runs the handler, then lets the test change a copy of its answer. */
  amend<Name extends FunctionName>(name: Name, change: (answer: AnswerOf<Name>) => unknown): void {
    this.interceptors.set(name, async (next) => {
      const reply = await next();
      if (reply !== 'drop' && reply.status === 200) change(reply.body as AnswerOf<Name>);
      return reply;
    });
  }

  fail(name: Endpoint, how: number | 'drop' = 500, body: object = { message: 'Failed on purpose.' }): void {
    this.interceptors.set(name, async () => (how === 'drop' ? how : { status: how, body }));
  }

  /** Keeps the calls waiting until the returned function is called, and only then works their answers out. */
  hold(name: Endpoint): () => void {
    const { promise, resolve } = Promise.withResolvers<void>();
    this.interceptors.set(name, (next) => promise.then(next));
    return resolve;
  }

  /**
   * Works each answer out at once, and delivers it only when the returned function is called: an old answer, as a slow
   * network brings it.
   */
  holdAnswer(name: Endpoint): () => void {
    const { promise, resolve } = Promise.withResolvers<void>();
    this.interceptors.set(name, async (next) => {
      const reply = await next();
      await promise;
      return reply;
    });
    return resolve;
  }

  /**
   * Works each answer out, and closes the connection without it: the change is made, and the app cannot know. An iPhone then
   * sends the call once more, which every server must take for the same one.
   */
  loseAnswer(name: Endpoint): void {
    let awaited: string | undefined;
    this.interceptors.set(name, async (next, { params, headers }) => {
      const call = JSON.stringify(params);
      const isRepeated = call === awaited;
      awaited = headers['os'] === 'ios' && !isRepeated ? call : undefined;
      if (!isRepeated) await next();
      return 'drop';
    });
  }

  /** Ends `replace`, `amend`, `fail`, `hold`, `holdAnswer` or `loseAnswer`. */
  restore(name: Endpoint): void {
    this.interceptors.delete(name);
  }

  async receive(name: string, params: unknown, headers: Headers): Promise<Reply> {
    const call = { name, params, headers };
    this.calls.push(call);
    const handle = () => this.handle(name, params, headers);
    const reply = await (this.interceptors.get(name)?.(handle, call) ?? handle());
    if (this.delayMs > 0) await new Promise((resolve) => setTimeout(resolve, this.delayMs));
    return reply;
  }

  private handlerOf(name: string): AnyHandler | undefined {
    if (name === 'logs') return () => ({});
    if (name !== 'locator') return handlers.get(name);
    return () => ({ baseUrl: `${this.world.origin}/api/`, isUseRender: true, maintenanceModeInfo: this.maintenance });
  }

  private async handle(name: string, params: unknown, headers: Headers): Promise<Reply> {
    const handler = this.handlerOf(name);
    if (!handler) return this.report(404, `No server function is named "${name}".`);
    try {
      const answer = await handler(params as never, this.describeCall(headers));
      // A copy, as on the wire: the caller must not hold the server's own data.
      return { status: 200, body: JSON.parse(JSON.stringify(answer ?? {})) };
    } catch (error) {
      if (!(error instanceof HttpFailure)) {
        return this.report(500, `"${name}" crashed: ${error instanceof Error ? error.stack : String(error)}`);
      }
      return { status: error.status, body: { message: error.message, pendrixError: error.pendrixError } };
    }
  }

  private describeCall(headers: Headers): OpenCall {
    const member = findByToken(this.world, headers.authorization?.replace('Bearer ', '') ?? '');
    const edition = EDITIONS[Number(headers['app-type']) - 1] ?? member?.edition ?? 'PENDRIX';
    const language =
      toLanguage(headers['accept-language']) ?? member?.language ?? this.languageAtStart() ?? ownLanguageOf(edition);
    this.world.appLanguage = language;
    return { world: this.world, edition, language, headers, member };
  }

  /** Before a login the headers name no language, but the app tells the locator, and Merova's login in case it was changed. */
  private languageAtStart() {
    const namesLanguage = ['locator', 'screens/loginMerova/loginMerova'];
    const request = this.calls.findLast(({ name }) => namesLanguage.includes(name))?.params;
    return request instanceof Object && 'language' in request ? toLanguage(String(request.language)) : undefined;
  }

  private report(status: number, message: string): Reply {
    this.problems.push(message);
    return { status, body: { message } };
  }
}
