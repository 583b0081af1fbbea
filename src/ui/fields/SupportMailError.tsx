import { StyleSheet, View, type ColorValue } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { directionStyles } from '../text/direction';
import { TextMed } from '../text/texts';
import { FieldError } from './FieldError';

interface Props {
  errorText?: string | null;
  /** The offer of help under the error; left out for errors that the user can mend alone. */
  contact?: { text: string; address: string; onPress: () => unknown };
  color?: ColorValue;
  testID?: string;
}

/** A centred error with a line that offers the support mailbox; nothing without an error. */
export function SupportMailError({ errorText, contact, color = theme.danger, testID }: Props) {
  if (!errorText) return null;
  const look = { color, fontSize: 15, isCentered: true };
  return (
    <View testID={testID} style={styles.error}>
      <FieldError {...look} text={errorText} />
      {contact && (
        <View style={styles.contact}>
          <TextMed {...look}>{contact.text}</TextMed>
          <PlatformTouchable role="link" hitSlop={10} onPress={contact.onPress}>
            <TextMed {...look} style={[styles.address, directionStyles.ltr]}>
              {contact.address}
            </TextMed>
          </PlatformTouchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { width: '90%', alignSelf: 'center', gap: 2 },
  contact: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  address: { textDecorationLine: 'underline' },
});
