import { makeObservable, observable } from 'mobx';
import { logException } from '@/core/logging/log';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { hideErrorToast } from '@/core/toast/showToast';

/** When the action that has ended last was started. */
export const lastTry = observable.box(0);

/** For a form that refuses by itself, and has no action to start. */
export const noteTry = (startedAt = Date.now()) => lastTry.set(startedAt);

/**
 * Whatever the user starts: a call made while one is under way does nothing, so a double tap buys once.
 * A failure is logged under `tag`, and the user is told why. `onFailure` takes that over, to undo an optimistic change
 * or to say it in other words (`showFailureToast` takes them).
 *
 *     readonly bid = new OneAtATime('StoreAuctionInfo-bid', (coins: number) => this.placeBid(coins));
 */
export class OneAtATime<Result, Args extends unknown[] = []> {
  isRunning = false;
  private visits = 0;

  constructor(
    private readonly tag: string,
    private readonly work: (...args: Args) => Promise<Result>,
    private readonly onFailure: (error: unknown) => void = (error) => showFailureToast(error),
  ) {
    makeObservable(this, { isRunning: observable });
  }

  /** Another after each `release`, which tells work that it was left. */
  get visit(): number {
    return this.visits;
  }

  /** Never rejects; resolves to the work's result, or to nothing when it was skipped or failed. */
  readonly run = async (...args: Args): Promise<Result | undefined> => {
    if (this.isRunning) return undefined;
    this.isRunning = true;
    const { visit } = this;
    const startedAt = Date.now();
    hideErrorToast();
    try {
      return await this.work(...args);
    } catch (error) {
      logException(error, this.tag);
      this.onFailure(error);
      return undefined;
    } finally {
      if (visit === this.visit) this.isRunning = false;
      noteTry(startedAt);
    }
  };

  /** For a screen or popup that opens anew: what was left under way goes on, and holds up nothing. */
  release(): void {
    this.visits += 1;
    this.isRunning = false;
  }
}
