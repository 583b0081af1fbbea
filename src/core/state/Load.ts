import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { isToday } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { findRootStore } from '@/core/rootStore';
import { MINUTE_MS } from '@/core/time';

export type LoadStatus = 'loading' | 'failed' | 'ready';

const countUnanswered = () => findRootStore()?.changes.unanswered ?? 0;

/**
 * Something a screen waits for. Only the latest request writes, every ending clears the busy flags,
 * and a failure is logged under `tag` and can be retried. An answer that a change has overtaken is asked for again.
 *
 *     readonly load = new Load('StoreBMI-getData', () => httpCall('screens/bmi/getData').then(extraOf));
 */
export class Load<Data, Args extends unknown[] = []> {
  /** Starts as "loading", so that a screen never flashes empty before its first request. */
  status: LoadStatus = 'loading';
  /** The last answer. It is not observed deeply: to edit it, copy it to the store's fields in `onLoaded`. */
  data: Data | undefined = undefined;
  /** Why the last request failed: nothing after one that went well. */
  error: unknown = undefined;
  isFetching = false;

  /** When the last answer came. */
  loadedAt = 0;
  private unansweredBefore = 0;
  private latest: object | undefined = undefined;
  private lastArgs: Args | undefined = undefined;

  constructor(
    private readonly tag: string,
    private readonly request: (...args: Args) => Promise<Data>,
    private readonly onLoaded?: (data: Data) => void,
    /** Logged with a failure. */
    private readonly details?: object,
  ) {
    makeObservable(this, {
      status: observable,
      data: observableRef,
      error: observableRef,
      isFetching: observable,
      cancel: action,
      reset: action,
    });
  }

  /** Whether a request is under way behind data that is still shown. */
  get isRefreshing(): boolean {
    return this.isFetching && this.status === 'ready';
  }

  /** Whether the data is shown and over a minute old, so that a user who comes back is worth a `refresh`. */
  isOld(age = MINUTE_MS): boolean {
    return this.status === 'ready' && !this.isFetching && Date.now() - this.loadedAt > age;
  }

  /**
   * Whether its last request failed, or its data may be wrong by now: it is from an earlier day, or from before a change
   * whose answer was lost.
   */
  isOutdated(): boolean {
    if (this.isFetching) return false;
    // Worked out only where it counts: the first date of a run takes long, and a screen asks as it opens.
    const isOvertaken = () => !isToday(this.loadedAt) || this.unansweredBefore !== countUnanswered();
    return this.error !== undefined || (this.status === 'ready' && isOvertaken());
  }

  /** Loads behind the loading view. Never rejects; resolves to whether this request's answer was written. */
  readonly run = (...args: Args): Promise<boolean> => this.start(args, false);

  /** Like `run`, but data that is shown stays, while loading and after a failure. */
  readonly refresh = (...args: Args): Promise<boolean> => this.start(args, true);

  /** Repeats the last request. */
  readonly retry = (): void => {
    if (this.lastArgs) void this.run(...this.lastArgs);
  };

  /** Drops the answer of the request under way. */
  cancel(): void {
    this.latest = undefined;
    this.isFetching = false;
  }

  /** Forgets everything, as before the first request. */
  reset(): void {
    this.cancel();
    this.status = 'loading';
    this.data = undefined;
    this.error = undefined;
    this.lastArgs = undefined;
  }

  private async start(args: Args, mayKeepData: boolean): Promise<boolean> {
    const ticket = {};
    this.latest = ticket;
    this.lastArgs = args;
    runInAction(() => {
      if (!mayKeepData || this.status !== 'ready') this.status = 'loading';
      this.error = undefined;
      this.isFetching = true;
    });

    let data: Data;
    try {
      const request = () => this.request(...args);
      const options = { isWanted: () => this.latest === ticket, isAwaited: this.status !== 'ready' };
      data = await (findRootStore()?.changes.ask(request, options) ?? request());
    } catch (error) {
      logException(error, this.tag, false, this.details);
      if (this.latest === ticket) this.fail(error, mayKeepData);
      return false;
    }
    if (this.latest !== ticket) return false;

    const { data: lastData, status: lastStatus } = this;
    try {
      runInAction(() => {
        this.data = data;
        this.status = 'ready';
        this.isFetching = false;
        this.loadedAt = Date.now();
        this.unansweredBefore = countUnanswered();
        this.onLoaded?.(data);
      });
      return true;
    } catch (error) {
      logException(error, `${this.tag}-onLoaded`, false, this.details);
      if (this.latest !== ticket) return false;
      runInAction(() => {
        this.data = lastData;
        this.status = lastStatus;
        this.fail(error, mayKeepData);
      });
      return false;
    }
  }

  private fail(error: unknown, mayKeepData: boolean): void {
    runInAction(() => {
      if (!mayKeepData || this.status !== 'ready') this.status = 'failed';
      this.error = error;
      this.isFetching = false;
    });
  }
}
