/*
 * Finds the goal for a definition's type and sets that goal's icon beside the sentence built from
 * the same definition. The icon is twice the font size each way, so 15 gives a picture of 30 by
 * 30.
 */
import { StyleSheet, View } from 'react-native';
import { CommonImage } from '@/ui/images/CommonImage';
import { TitleMedMerova } from '@/ui/text/texts';
import { cardIcons } from '../cards/cardIcons';
import { type Definition, getChallengeDefinitionText } from './definitionText';
import { findGoal } from './goalTypes';

/** A challenge's definition beside the picture of its goal. */
export function Sentence({ fontSize, ...definition }: Definition & { fontSize: number }) {
  // The sentence is built through the same lookup, so once a goal is found here the text has a
  // goal name too, and no icon ever stands without its sentence.
  const goal = findGoal(definition.goalType);
  if (!goal) return null;
  return (
    <View testID="challengeSentence" style={styles.row}>
      <CommonImage source={cardIcons[goal.card]} width={2 * fontSize} height={2 * fontSize} />
      <TitleMedMerova fontSize={fontSize} textAlign="start" style={styles.text}>
        {getChallengeDefinitionText(definition)}
      </TitleMedMerova>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
