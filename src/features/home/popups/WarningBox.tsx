/*
 * Draws a centred title in the danger colour above a centred text, inside a bordered box.
 */
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { TextRegular, TitleReg } from '@/ui/text/texts';

/** The boxed lower section of a notice: what the user must know before agreeing. */
export function WarningBox({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.box}>
      <TitleReg isCentered color={theme.danger}>
        {title}
      </TitleReg>
      <TextRegular isCentered color={theme.text}>
        {text}
      </TextRegular>
    </View>
  );
}

/**
 * Border and fill share the danger colour, the fill at 4% opacity so that the text stays readable.
 * Stretching keeps the box at full width in a parent that centres its children.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 2,
    marginTop: 6,
    padding: 10,
    borderWidth: 1.5,
    borderColor: theme.danger,
    borderRadius: theme.radius.field,
    backgroundColor: withOpacity(theme.danger, 0.04),
  },
});
