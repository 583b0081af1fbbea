import cartwheel from 'fluentui-emoji/icons/flat/person-cartwheeling-default.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import runner from 'fluentui-emoji/icons/flat/person-running-default.svg';
import stopwatch from 'fluentui-emoji/icons/flat/stopwatch.svg';
import { t } from '@/core/i18n/t';
import { type ChallengeDetails, type TrainingType, trainingTypes } from './contract';

export const describeLongestVideo = (maxVideoLength: number) =>
  maxVideoLength % 60 === 0
    ? t('TrainingSelfRecordNew:RecordSelectionPopup.maxVideoMinutes', { minutes: maxVideoLength / 60 })
    : t('TrainingSelfRecordNew:RecordSelectionPopup.maxVideoLengthDescription', { maxVideoLength });

/** The four kinds of training, in the order of their tiles. */
export const workouts = [
  {
    type: trainingTypes.STRENGTH,
    served: 'strengthTraining',
    picture: weightLifter,
    title: 'TrainingSelfRecordNew:Trainings.strengthTitle',
    name: 'TrainingApproveNew:trainingName:strength',
    description: 'trainings:description.strength',
  },
  {
    type: trainingTypes.FLEXIBILITY,
    served: 'flexibilityTraining',
    picture: cartwheel,
    title: 'TrainingSelfRecordNew:Trainings.flexibilityTitle',
    name: 'TrainingApproveNew:trainingName:flexibility',
    description: 'trainings:description.flexibility',
  },
  {
    type: trainingTypes.HIIT,
    served: 'hiitTraining',
    picture: stopwatch,
    title: 'TrainingSelfRecordNew:Trainings.hiitTitle',
    name: 'TrainingApproveNew:trainingName:hiit',
    description: 'trainings:description.hiit',
  },
  {
    type: trainingTypes.AEROBIC,
    served: 'aerobicTraining',
    picture: runner,
    title: 'TrainingSelfRecordNew:Trainings.aerobicTitle',
    name: 'TrainingApproveNew:trainingName:aerobic',
    description: 'trainings:description.aerobic',
  },
] as const;

export type Workout = (typeof workouts)[number];

/** The name and instructions of a kind of training, or else of the challenge. */
export function describeTraining(trainingType: TrainingType | undefined, challenge?: ChallengeDetails) {
  const workout = workouts.find(({ type }) => type === trainingType);
  if (workout) return { title: t(workout.name), description: t(workout.description) };
  return {
    title: challenge?.name ?? t('trainings:unnamedVideo'),
    description: challenge?.description,
  };
}
