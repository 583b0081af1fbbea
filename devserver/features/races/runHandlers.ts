/*
 * Walks a member through one run: the start screen, the start itself, the launch time, step syncs
 * and the finish. All of them work on the single entry that `entryOf` gives for the member, so
 * each call depends on what earlier ones left there. The step count from the last sync decides at
 * the finish whether coins are paid, so steps have to be synced before the run is closed.
 */
import { registerToRaceErrorCodes } from '@/features/races/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { unpackDataPoints } from '../steps/upload';
import { entryOf, hasEnded, hasLaunched, hasReachedGoal, isRunning, raceOf, spanOf } from './race';
import { comingLaunchOf, heatRecord } from './records';

const refusal = refuse(registerToRaceErrorCodes.GENERAL_ERROR);

/** Someone who is running may go through the start again, which only returns them to their run. */
function mayStart({ world, member }: Call): boolean {
  // Entering for the first time needs a chosen heat, no earlier finish, and a race that has
  // launched and not ended. A running member skips all four checks.
  const entry = entryOf(member);
  return isRunning(entry) || (entry.heat !== undefined && !entry.finishedAt && hasLaunched(world) && !hasEnded(world));
}

export const raceRun = defineFeature({
  signedIn: {
    'screens/raceStartupInfo/getScreenData'(_params, call) {
      const { heat } = entryOf(call.member);
      if (!heat) return refusal;
      return succeed({
        heat: heatRecord(heat, call),
        heatGoal: heat.goal,
        isAllowBegin: mayStart(call),
        launchAllowBegin: comingLaunchOf(call),
        registrationEnd: raceOf(call.world).end.toISO(),
      });
    },

    'screens/startupRace'(_params, call) {
      if (!mayStart(call)) return refusal;
      // `??=` keeps the first start time when a running member passes through again, so
      // re-entering doesn't restart the run.
      entryOf(call.member).startedAt ??= call.world.now().toMillis();
      return succeed();
    },

    'screens/duringRace/getScreenData'(_params, { world, member, language }) {
      const { heat, steps, startedAt, launchedAt } = entryOf(member);
      if (!heat || !startedAt) return refusal;
      return succeed({
        raceId: raceOf(world).raceId,
        heatName: heat.name[language],
        heatGoal: heat.goal,
        heatColor: heat.color,
        coinsReward: heat.coinsReward,
        durationInSeconds: heat.durationMinutes * 60,
        steps,
        start: launchedAt ? new Date(launchedAt).toISOString() : undefined,
      });
    },

    'race/setRaceLaunch'({ start }, { member }) {
      const entry = entryOf(member);
      // Only the first launch time sent during a run is kept, and one sent outside a run is
      // dropped, though the answer is the same empty object.
      if (isRunning(entry)) entry.launchedAt ??= Date.parse(start);
      return {};
    },

    'race/getRaceSyncParams'(_params, { member }) {
      const entry = entryOf(member);
      const span = isRunning(entry) ? spanOf(entry) : undefined;
      return {
        startOfRaceForUser: span?.start,
        endOfRaceForUser: span?.end,
        bucketInterval: 1,
        unitMinutes: 'minutes',
      };
    },

    'race/syncStepsBuckets'({ dataPointsJsonString }, { world, member }) {
      const entry = entryOf(member);
      const span = spanOf(entry);
      // With no span or a finished entry the upload is ignored: the held count goes back and the
      // app is told to finish.
      if (!span || entry.finishedAt) return { stepsFromStartOfRace: entry.steps, shouldFinishRace: true };

      // A data point counts by its start alone, so one that began before the run is left out
      // whole, even if it reaches into it. A point without `steps` adds 0.
      const sent = unpackDataPoints(dataPointsJsonString)
        .filter(({ start }) => start >= span.start)
        .reduce((total, { steps = 0 }) => total + steps, 0);
      // Uploads can overtake each other, and each holds the whole run.
      entry.steps = Math.max(entry.steps, sent);
      return {
        stepsFromStartOfRace: entry.steps,
        shouldFinishRace: hasReachedGoal(entry) || world.now().toMillis() >= span.end,
      };
    },

    'race/finishRace'({ isStoppedManually }, { world, member }) {
      const entry = entryOf(member);
      // An entry that isn't running leaves here, before the finish time or the coins are touched.
      if (!isRunning(entry)) return {};
      entry.finishedAt = world.now().toMillis();
      entry.isStoppedManually = isStoppedManually;
      // The reward depends on the goal alone, so a manual stop after reaching it still pays.
      if (hasReachedGoal(entry)) member.coinsTotal += entry.heat?.coinsReward ?? 0;
      return {};
    },
  },
});
