import { isOnNetwork } from '@/core/server/connection';
import { isAnswerLost } from '@/core/server/httpErrors';
import { isRecord } from '@/core/storage/json';
import type { Unsubscribe } from '@/platform/emitter';
import { CHANGING_CALLS } from './changingCalls';

/** After so many, the user is quicker than the network, and what is shown is newer than any answer. */
const MOST_ASKS = 5;

/**
 * Keeps an old answer from writing over a newer change. `httpCall` counts the changing calls, and `Load` asks again for
 * an answer that one of them has overtaken. Only code without a `Load` does it by hand:
 *
 *     const homeData = await rootStore.changes.ask(() => httpCall('screens/homeMerova/getData'));
 */
export class Changes {
  /** A change got no answer: until the server next tells of the user, the balance may be another than the one shown. */
  isOneUnanswered = false;
  /** How many changes have got no answer so far: data from before one of them may be wrong. */
  unanswered = 0;
  private sent = 0;
  private ended = 0;
  /** Which change brought the latest balance. */
  private balanceFrom = 0;
  private readonly underWay = new Set<Promise<unknown>>();
  private readonly listeners = new Set<() => void>();
  private readonly lostAnswers = new WeakSet<object>();

  /** Counts a change that came by another way than a changing call. */
  note(): void {
    this.ended += 1;
    for (const listener of Array.from(this.listeners)) listener();
  }

  /** Calls back at the end of each change. A screen does it by `useOnChange`. */
  subscribe(listener: () => void): Unsubscribe {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  /** Whether a call failed that changes something and may have reached the server: its answer was lost on the way. */
  mayBeDone(error: unknown): boolean {
    return this.lostAnswers.has(error as object);
  }

  /** The connection is back: what shows the result of a change without an answer asks for it again. */
  catchUp(): void {
    if (this.isOneUnanswered) this.note();
  }

  /** Counts a call that changes something, however it ends: one without an answer may have reached the server. */
  count<Answer>(name: string, call: Promise<Answer>): Promise<Answer> {
    if (!CHANGING_CALLS.has(name)) return call;
    this.sent += 1;
    const place = this.sent;
    const wasOnNetwork = isOnNetwork();
    call.catch((error: unknown) => {
      if (!isAnswerLost(error)) return;
      this.isOneUnanswered = true;
      this.unanswered += 1;
      // The phone notices a new connection later than the first call that passes through it.
      if (wasOnNetwork || isOnNetwork()) this.lostAnswers.add(error as object);
    });
    const change = call
      .then((answer) => this.dropOldBalance(answer, place))
      .finally(() => {
        this.underWay.delete(change);
        this.note();
      });
    this.underWay.add(change);
    return change;
  }

  /** Of changes that were under way together the last one sent knows the balance, whichever answer comes last. */
  private dropOldBalance<Answer>(answer: Answer, place: number): Answer {
    const extra = isRecord(answer) ? answer['extra'] : undefined;
    for (const record of [answer, extra]) {
      if (!isRecord(record) || record['coinsTotal'] === undefined) continue;
      if (place < this.balanceFrom) delete record['coinsTotal'];
      else this.balanceFrom = place;
    }
    return answer;
  }

  /**
   * Repeats a request until no change has overtaken its answer. It must not make a changing call itself.
   * With `isAwaited` a user sees nothing before the answer: then it does not wait for the end of a change under way,
   * whose own answer comes later and is written over this one.
   */
  async ask<Answer>(
    request: () => Promise<Answer>,
    { isWanted = (): boolean => true, isAwaited = false } = {},
  ): Promise<Answer> {
    for (let asks = 0; asks < MOST_ASKS; asks += 1) {
      const endedBefore = this.ended;
      const answer = await request();
      const isOvertaken = this.ended !== endedBefore || (!isAwaited && this.underWay.size > 0);
      if (!isOvertaken || !isWanted()) return answer;
      if (!isAwaited) await Promise.allSettled(this.underWay);
    }
    throw new Error('Every answer was overtaken by a change.');
  }
}
