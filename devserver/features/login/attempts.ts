import { MINUTE_MS } from '@/core/time';
import type { OpenCall } from '../../api/feature';
import { slice, type World } from '../../world';

const MAX_FAILURES = 8;
const WINDOW_MS = 5 * MINUTE_MS;

const failuresOf = slice((_world: World) => new Map<string, number[]>());

/** A phone's recent wrong guesses at one kind of secret. */
export function attemptsAt(kind: string, { world, headers }: OpenCall) {
  const key = `${kind}/${headers['device-id']}`;
  const now = world.now().toMillis();
  const recent = (failuresOf(world).get(key) ?? []).filter((time) => now - time < WINDOW_MS);
  return {
    isExceeded: recent.length >= MAX_FAILURES,
    /** Counts a wrong guess, and passes its answer on. */
    fail<Answer>(answer: Answer): Answer {
      failuresOf(world).set(key, [...recent, now]);
      return answer;
    },
  };
}
