import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import type { PictureStyle } from '@/editions/sets/types';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import type { ChallengeDetails, TrainingType } from './contract';
import { workouts } from './workouts';

interface Props {
  trainingType: TrainingType | undefined;
  challenge?: ChallengeDetails;
  width: number;
  height?: number;
  style?: PictureStyle | false;
}

/** The picture of a kind of training, or else of the challenge. */
export function TrainingPicture({ trainingType, challenge, width, height = width, style }: Props) {
  const workout = workouts.find(({ type }) => type === trainingType);
  // A known workout wins even when a challenge with an image is given, so this address is used
  // only for kinds that the workout list lacks.
  if (!workout && challenge?.image)
    return <CommonImage source={{ uri: challenge.image }} width={width} height={height} style={style} />;
  return (
    <ServedPicture
      name={workout?.served ?? 'trainingChallenge'}
      standIn={workout?.picture ?? trophy}
      style={[{ width, height }, style]}
    />
  );
}
