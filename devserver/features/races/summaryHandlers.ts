/*
 * Builds the result screens shown after a run, plus the state of the separate organisation race.
 * The personal screens combine `resultRecord` with figures from the member's race entry, while the
 * organisation race is read from the steps ledger. Nothing here changes state, so the calls can
 * come in any order.
 */
import { raceStatus } from '@/features/races/organization/contract';
import { defineFeature, succeed } from '../../api/feature';
import { ledgerOf } from '../steps/ledger';
import { entryOf, hasReachedGoal, raceOf } from './race';
import { resultRecord, secondsOf, statusOf } from './records';

const EARLY_MEMBERS = 1200;
const SECONDS_PER_NEW_MEMBER = 90;
const STEPS_PER_SECOND = 47;

export const raceSummaries = defineFeature({
  signedIn: {
    'race/memberHeat/getScreenData'(_params, call) {
      const entry = entryOf(call.member);
      return {
        ...resultRecord(call),
        marathonName: raceOf(call.world).name[call.language],
        userRaceTime: secondsOf(entry),
        isStoppedManually: entry.isStoppedManually,
        coinsReward: hasReachedGoal(entry) ? entry.heat?.coinsReward : 0,
        coinsTotal: call.member.coinsTotal,
      };
    },

    'screens/getRaceSummaryScreenData'(_params, call) {
      const seconds = secondsOf(entryOf(call.member));
      // The seconds are padded to two digits: 125 seconds become 2 minutes and '05'. A time of 0
      // leaves the duration out of the answer altogether.
      const duration = { minutes: Math.floor(seconds / 60), restOfMinute: String(seconds % 60).padStart(2, '0') };
      return {
        extra: {
          ...resultRecord(call),
          heatDurationInMinutesAndSeconds: seconds ? duration : undefined,
          raceStatus: { status: statusOf(call) },
        },
      };
    },

    // A made-up crowd, which keeps growing for as long as the race is open.
    'screens/getLiveDataForRaceSummary'(_params, { world, member }) {
      const { launch, end } = raceOf(world);
      const { heat, steps } = entryOf(member);
      // Seconds the race has been open, held at 0 before the launch and frozen once it has ended.
      // After 900 seconds the crowd is 1200 + 10, plus 1 if the member has a heat, with 42,300
      // steps plus the member's own.
      const seconds = Math.max(0, Math.min(world.now().toSeconds(), end.toSeconds()) - launch.toSeconds());
      return succeed({
        members: EARLY_MEMBERS + Math.floor(seconds / SECONDS_PER_NEW_MEMBER) + (heat ? 1 : 0),
        membersSteps: Math.floor(seconds * STEPS_PER_SECOND) + steps,
      });
    },

    'screens/organizationRace/getScreenData'(_params, { world, member }) {
      const { raceDepositStart, raceDepositEnd } = ledgerOf(member, world).raceTimes;
      // The end is tested first because a finished race normally still holds its start, which
      // would otherwise read as ongoing.
      if (raceDepositEnd) return succeed({ userRaceStatus: raceStatus.FINISHED });
      return succeed({ userRaceStatus: raceDepositStart ? raceStatus.ONGOING : raceStatus.NOT_STARTED });
    },
  },
});
