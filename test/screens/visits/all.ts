/*
 * Merges the visits of all areas into one table and answers which of them apply to an edition. The
 * sweep takes its rows from visitsIn, while visitOf looks up a single route.
 */
import { namesOf } from '@/core/state/fields';
import type { Edition } from '@/platform/settings/types';
import { accountVisits } from './account';
import { activityVisits } from './activity';
import { communityVisits } from './community';
import { contentVisits } from './content';
import { entryVisits } from './entry';
import { raceVisits } from './races';
import { rewardVisits } from './rewards';
import type { AnyVisit, RouteKey, Visits } from './types';

/** A route without a row here does not compile. */
export const visits: Visits = {
  ...entryVisits,
  ...activityVisits,
  ...rewardVisits,
  ...raceVisits,
  ...communityVisits,
  ...contentVisits,
  ...accountVisits,
};

/** The screens that are visited in an edition. */
export function visitsIn(edition: Edition): [RouteKey, AnyVisit][] {
  // Each key yields one pair or an empty list, which flatMap removes, so noScreen rows and other
  // editions disappear.
  return namesOf(visits).flatMap((key) => {
    const visit = visits[key];
    return 'editions' in visit && visit.editions.includes(edition) ? [[key, visit]] : [];
  });
}

export function visitOf(key: RouteKey): AnyVisit {
  const visit = visits[key];
  // Throws for a noScreen row, so callers never receive a visit without editions.
  if (!('editions' in visit)) throw new Error(`${key} has no screen`);
  return visit;
}
