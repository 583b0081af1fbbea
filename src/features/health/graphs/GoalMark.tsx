import { StyleSheet, View } from 'react-native';
import { MEROVA_GREEN_4 } from '@/editions/colors';
import { Icon } from '@/ui/Icon';

const SIZE = 18;

/** The check mark of a goal that was met. Otherwise it keeps its place empty. */
export function GoalMark({ isReached }: { isReached: boolean }) {
  return (
    <View testID={isReached ? 'goalMark' : undefined} style={styles.slot}>
      {isReached && <Icon name="checkmark-circle" size={SIZE} color={MEROVA_GREEN_4} />}
    </View>
  );
}

const styles = StyleSheet.create({ slot: { width: SIZE, height: SIZE + 2 } });
