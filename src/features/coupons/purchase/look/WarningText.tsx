/*
 * Shows one ready-made text in a tinted box, and takes no room on the screen when the text is
 * null, undefined or empty.
 */
import { StyleSheet, View } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';

/** A coupon's warnings in a red box; nothing without a text. */
export function WarningText({ text }: { text?: string | null }) {
  if (!text) return null;
  return (
    <View testID="couponWarning" style={styles.box}>
      <TextRegular isCentered color={theme.danger} style={styles.text}>
        {text}
      </TextRegular>
    </View>
  );
}

/**
 * The border and the fill are the danger colour at 40% and 4%. In TUSLAN and CORVENA_ORG the
 * border has no width, so the fill alone marks the box.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    padding: 10,
    borderRadius: theme.radius.field,
    borderWidth: byEdition({ default: 1, TUSLAN: 0, CORVENA_ORG: 0 }),
    borderColor: withOpacity(theme.danger, 0.4),
    backgroundColor: withOpacity(theme.danger, 0.04),
  },
  text: { fontFamily: theme.fonts.semi },
});
