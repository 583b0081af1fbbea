import { makeObservable, observable } from 'mobx';
import { logException } from '@/core/logging/log';
import { reportFailure } from '@/core/logging/reportFailure';

/**
 * An action that spends or sends: a call made while one is under way does nothing, so a double tap buys once.
 * A failure is logged under `tag` and goes to `onFailure`, the place to undo an optimistic change and tell the user;
 * without one, the general alert policy decides what the user sees.
 *
 *     readonly bid = new OneAtATime('StoreAuctionInfo-bid', (coins: number) => this.placeBid(coins));
 */
export class OneAtATime<Result, Args extends unknown[] = []> {
  isRunning = false;

  constructor(
    private readonly tag: string,
    private readonly work: (...args: Args) => Promise<Result>,
    private readonly onFailure?: (error: unknown) => void,
  ) {
    makeObservable(this, { isRunning: observable });
  }

  /** Never rejects; resolves to the work's result, or to nothing when it was skipped or failed. */
  readonly run = async (...args: Args): Promise<Result | undefined> => {
    if (this.isRunning) return undefined;
    this.isRunning = true;
    try {
      return await this.work(...args);
    } catch (error) {
      this.fail(error);
      return undefined;
    } finally {
      this.isRunning = false;
    }
  };

  private fail(error: unknown): void {
    if (!this.onFailure) return reportFailure(error, this.tag);
    logException(error, this.tag);
    this.onFailure(error);
  }
}
