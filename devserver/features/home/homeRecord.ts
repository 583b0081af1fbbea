import type { HomeScreenData } from '@/features/home/contract';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { locationRecordOf } from '../onboarding/locationRecord';

type Home = HomeScreenData['home'];

const STEPS_PER_DAY = 8000;
const COINS_PER_DAY = 5;

/** Laid over a member's home record. No popup is due until a test, or another handler, asks for one here. */
export const homeOverridesOf = slice((_member: Member): Home => ({}));

/** A member's home record, as of now. */
export function homeOf(world: World, member: Member): Home {
  return {
    stepsPerDay: STEPS_PER_DAY,
    coinsPerDay: COINS_PER_DAY,
    isUserWithCalculatedStepsGoal: true,
    numDaysInCurrentMonth: world.now().daysInMonth,
    totalMoneySaved: 340,
    ...locationRecordOf(member),
    ...homeOverridesOf(member),
  };
}
