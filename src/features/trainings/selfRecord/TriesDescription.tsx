/*
 * Draws one line about the user's tries from three ready-made pieces of text, with the count set
 * off in the middle. The wording and the decision that the tries are used up come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TextRegular, TitleSmall } from '@/ui/text/texts';
import type { Tries } from './tries';

/** How many videos were sent, with a check mark once the tries are used. */
export function TriesDescription({ texts: [before, count, after], isDone }: Tries) {
  // The count brings its own spaces: "2" becomes " 2 " between the other pieces. Without a count
  // those spaces disappear too. Nesting it in the outer text lets the sentence wrap as a whole.
  return (
    <View style={styles.row}>
      {isDone && <Icon name="checkmark-circle" size={18} color={theme.success} />}
      <TextRegular color={theme.textMuted} style={styles.text}>
        {before}
        {count && <TitleSmall color={theme.text}>{` ${count} `}</TitleSmall>}
        {after}
      </TextRegular>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
