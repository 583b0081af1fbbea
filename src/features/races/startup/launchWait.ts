import { HOUR_MS, MINUTE_MS } from '@/core/time';

/** Also spares the server when the phone's clock is ahead of its own. */
const SOONEST_MS = 5000;
/** Later than this after the launch, a shut start is no matter of clocks. */
const CLOCK_LEEWAY_MS = 10 * MINUTE_MS;

/** In how many milliseconds to ask again whether a race that is still shut has opened; nothing when there is no point. */
export function getLaunchWait(launchAllowBegin = ''): number | undefined {
  const wait = Date.parse(launchAllowBegin) - Date.now();
  return wait > -CLOCK_LEEWAY_MS ? Math.min(HOUR_MS, Math.max(SOONEST_MS, wait)) : undefined;
}
