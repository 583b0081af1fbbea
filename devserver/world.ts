import { DateTime } from 'luxon';
import type { Language } from './localized';

export const TIME_ZONE = 'Asia/Jerusalem';

/** One running server's clock and address. All demo data hangs from it through `slice`. */
export class World {
  /** Where this server is reached, without a trailing slash. */
  origin = 'http://localhost';
  /** The language of the app's latest call, for the web pages that it opens without naming one. */
  appLanguage: Language = 'he';
  private clockOffset: number;
  private lastId = 10_000;

  constructor(startTime = Date.now()) {
    this.clockOffset = startTime - Date.now();
  }

  now(): DateTime<true> {
    const now = DateTime.fromMillis(Date.now() + this.clockOffset, { zone: TIME_ZONE });
    if (!now.isValid) throw new Error(`The clock is invalid: ${now.invalidReason}`);
    return now;
  }

  advance(milliseconds: number): void {
    this.clockOffset += milliseconds;
  }

  nextId(): number {
    return ++this.lastId;
  }
}

/**
 * Data that belongs to an owner (the world, or one member) and is made the first time it is asked for:
 *
 *     const auctionsOf = slice((world: World) => demoAuctions(world));
 *     const bidsOf = slice((member: Member, world: World) => demoBids(member, world));
 */
export function slice<Args extends [owner: object, ...rest: unknown[]], Data extends object>(
  create: (...args: Args) => Data,
): (...args: Args) => Data {
  const byOwner = new WeakMap<object, Data>();
  return (...args) => {
    const data = byOwner.get(args[0]) ?? create(...args);
    byOwner.set(args[0], data);
    return data;
  };
}

/** A number from 0 up to 1 that is always the same for the same seeds, so that demo data is repeatable. */
export function chance(...seeds: (number | string)[]): number {
  let hash = 2_166_136_261;
  for (const character of seeds.join('/')) hash = Math.imul(hash ^ character.charCodeAt(0), 16_777_619);
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}
