import { StyleSheet, View } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { TextRegular, TitleReg } from '../text/texts';

interface Props {
  title?: string;
  text?: string | null;
}

/** What the user must know before agreeing, in a red box; nothing without a text. */
export function WarningBox({ title, text }: Props) {
  if (!text) return null;
  return (
    <View testID="warningBox" style={styles.box}>
      {title ? (
        <TitleReg isCentered color={theme.danger} style={styles.title}>
          {title}
        </TitleReg>
      ) : null}
      <TextRegular isCentered color={title ? theme.text : theme.danger} style={title ? styles.text : styles.alone}>
        {text}
      </TextRegular>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 2,
    padding: 10,
    borderRadius: theme.radius.field,
    borderWidth: byEdition({ default: 1, TUSLAN: 0, CORVENA_ORG: 0 }),
    borderColor: withOpacity(theme.danger, 0.4),
    backgroundColor: withOpacity(theme.danger, 0.04),
  },
  title: { fontFamily: theme.fonts.bold },
  text: { fontFamily: theme.fonts.regular },
  alone: { fontFamily: theme.fonts.semi },
});
