/*
 * Fills the general training popup with the instructions for one kind of training or one
 * challenge. The title and description come from the same lookup, and the picture is chosen from
 * the same two values, so the three belong together.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import type { ChallengeDetails, TrainingType } from './contract';
import { TrainingPicture } from './TrainingPicture';
import { PopupText, TrainingPopup, type TrainingPopupProps } from './TrainingPopup';
import { describeLongestVideo, describeTraining } from './workouts';

/**
 * The omitted props are worked out here; the rest, such as the button text and the close handler,
 * pass through untouched.
 */
interface Props extends Omit<TrainingPopupProps, 'title' | 'image' | 'children'> {
  trainingType: TrainingType | undefined;
  challenge: ChallengeDetails | undefined;
  maxVideoLength: number | undefined;
}

/** What a video must show. The user reads it before filming, and the trainer before judging. */
export function TrainingDescriptionPopup({ trainingType, challenge, maxVideoLength, ...popup }: Props) {
  const { title, description } = describeTraining(trainingType, challenge);
  const image = (
    <View style={styles.disc}>
      <TrainingPicture trainingType={trainingType} challenge={challenge} width={84} />
    </View>
  );
  // A missing description or limit must give null: React Native does not accept a bare 0 or string
  // outside a text element.
  return (
    <TrainingPopup {...popup} title={title} image={image}>
      {description ? <PopupText>{description}</PopupText> : null}
      {maxVideoLength ? <PopupText style={styles.limit}>{describeLongestVideo(maxVideoLength)}</PopupText> : null}
    </TrainingPopup>
  );
}

const styles = StyleSheet.create({
  disc: { padding: 22, borderRadius: 64, backgroundColor: theme.tint },
  limit: { fontFamily: theme.fonts.bold },
});
