import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import type { RecordedTrainingByUserParams } from '@/core/user/segmentFeatures';
import type { Challenge, RecordingAllowance } from '../contract';

export const findChallenge = (allowance: RecordingAllowance | undefined, id: number | undefined) =>
  allowance?.challenges?.find(({ challengeId }) => isSameId(challengeId, id));

export interface Tries {
  /** One text, or three of which the middle one is the count. */
  texts: [text: string] | [before: string, count: string, after: string];
  isDone?: boolean;
}

const CHALLENGES = 'TrainingSelfRecordNew:Challenges.triesDescription';
const TRAININGS = 'TrainingSelfRecordNew:Trainings.triesDescription';

export function describeChallengeTries(challenge: Pick<Challenge, 'amountOfTries' | 'recordedByUser'>): Tries {
  const [userTries, totalTries] = [Number(challenge.recordedByUser), Number(challenge.amountOfTries)];
  if (userTries === totalTries) return { texts: [t(`${CHALLENGES}.done`)], isDone: true };
  if (totalTries === 1) return { texts: [t(`${CHALLENGES}.oneTry`)] };
  if (userTries === 0) return { texts: [t(`${CHALLENGES}.manyTries`, { totalTries })] };
  return {
    texts: [
      t(`${CHALLENGES}.triesLeft1`),
      t(`${CHALLENGES}.triesLeft2`, { userTries, totalTries }),
      t(`${CHALLENGES}.triesLeft3`, { totalTries }),
    ],
  };
}

export function describeTrainingTries(allowance: RecordingAllowance, settings: RecordedTrainingByUserParams): Tries {
  const [userTries, totalTries] = [Number(allowance.currentAmountOfTrainings), Number(settings.maxAmountOfTrainings)];
  return {
    texts: [
      t(`${TRAININGS}.triesLeft1`),
      t(`${TRAININGS}.triesLeft2`, { userTries, totalTries }),
      settings.timeToShow ? t(`${TRAININGS}.triesLeft3`, { time: settings.timeToShow, totalTries }) : '',
    ],
    isDone: userTries === totalTries,
  };
}
