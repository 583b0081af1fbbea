import { DAY_MS } from '@/core/time';

/**
 * What only this run of the app can finish, such as a film that has not been sent or a donation without an answer: no
 * update that nobody asked for restarts the app meanwhile. After a day it counts as forgotten.
 */
export class Unfinished {
  private readonly since = new Map<object, number>();

  add(thing: object): void {
    this.since.set(thing, Date.now());
  }

  delete(thing: object): void {
    this.since.delete(thing);
  }

  get isAny(): boolean {
    return Array.from(this.since.values()).some((time) => Date.now() - time < DAY_MS);
  }
}
