import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TextMed } from '@/ui/text/texts';

interface Props {
  text: string;
  /** For a link that only dismisses. */
  isMuted?: boolean;
  testID: string;
  onPress: () => unknown;
}

/** An underlined line of a popup that can be pressed. */
export function TextLink({ text, isMuted, testID, onPress }: Props) {
  return (
    <PlatformTouchable testID={testID} style={styles.touch} onPress={onPress}>
      <TextMed isCentered isWithoutScale color={isMuted ? theme.textMuted : theme.accentText} style={styles.text}>
        {text}
      </TextMed>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { minHeight: 40, justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
