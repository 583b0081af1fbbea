import type { Backend, Reply } from '@devserver/api/Backend';

export type Fault = (answer: () => Promise<Reply>, name: string) => Promise<Reply>;

/** An ordinary slow line. */
export const ANSWER_MS = 800;
/** Just within the HTTP client's limit; beyond it a call ends like a dropped one. */
export const LATENESS_MS = 25_000;

const UNKNOWN_ERROR_CODE = 9999;

export const FAILURES: Record<string, Fault> = {
  dropped: async () => 'drop',
  'answering 500': async () => ({ status: 500, body: { message: 'Failed on purpose.' } }),
  // The newer functions refuse in their answer, the older ones by their status.
  async refusing(answer) {
    const reply = await answer();
    const isNewer = reply !== 'drop' && reply.body instanceof Object && 'isSuccess' in reply.body;
    return isNewer
      ? { status: 200, body: { isSuccess: false, errorCode: UNKNOWN_ERROR_CODE } }
      : { status: 400, body: { pendrixError: 'Refused on purpose.' } };
  },
};

const answerAfter =
  (milliseconds: number): Fault =>
  (answer) =>
    new Promise((resolve) => setTimeout(resolve, milliseconds)).then(answer);

export const answerSlowly = answerAfter(ANSWER_MS);
export const answerLate = answerAfter(LATENESS_MS);

/** The line to a server, on which every call meets a fault from the first moment that `begins` holds. */
export class FaultyLine {
  readonly faultyCalls: string[] = [];
  private state: 'armed' | 'faulty' | 'mended' = 'armed';

  constructor(
    private readonly fault: Fault,
    private readonly begins: () => boolean,
  ) {}

  attach(server: Backend): void {
    const receive = server.receive.bind(server);
    server.receive = (name, ...rest) => {
      if (this.state === 'armed' && this.begins()) this.state = 'faulty';
      if (this.state !== 'faulty') return receive(name, ...rest);
      this.faultyCalls.push(name);
      return this.fault(() => receive(name, ...rest), name);
    };
  }

  mend(): void {
    this.state = 'mended';
  }

  /** Makes the line sound until `begins` holds again. */
  rearm(): void {
    this.state = 'armed';
  }
}
