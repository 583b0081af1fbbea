import { MINUTE_MS } from '@/core/time';
import type { Member } from '../../people/members';
import type { World } from '../../world';
import { type Entry, entryOf, HEATS } from './race';

/** Puts a member into the heat of 5,000 steps in an hour, at one stage of it. For tests. */
export function enterRace(world: World, member: Member, stage: 'registered' | 'running' | 'finished'): Entry {
  const now = world.now().toMillis();
  const stages = {
    registered: {},
    running: { startedAt: now - 20 * MINUTE_MS, launchedAt: now - 20 * MINUTE_MS },
    finished: {
      startedAt: now - 50 * MINUTE_MS,
      launchedAt: now - 50 * MINUTE_MS,
      finishedAt: now - 50 * MINUTE_MS + 2_525_000,
      steps: 5040,
    },
  };
  return Object.assign(entryOf(member), { heat: HEATS[1] }, stages[stage]);
}
