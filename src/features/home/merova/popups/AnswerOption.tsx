/*
 * Shows an answer as a bordered row with a picture and a text, and hands the remaining touch
 * props, such as onPress, to PlatformTouchable.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextMedMerova } from '@/ui/text/texts';

/** One of the answers to a popup's question. */
export function AnswerOption({ picture, text, ...touchProps }: { picture: number; text: string } & TouchableProps) {
  // The style comes after the spread, so a style passed by the caller is overridden.
  return (
    <PlatformTouchable {...touchProps} style={styles.row}>
      <CommonImage source={picture} width={30} height={30} />
      <TextMedMerova style={styles.text}>{text}</TextMedMerova>
    </PlatformTouchable>
  );
}

/**
 * The height is only a minimum, and the text takes the width beside the picture, so a long answer
 * wraps and the row grows.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderRadius: 15,
    borderWidth: 1.5,
    borderColor: theme.accent,
  },
  text: { flex: 1 },
});
