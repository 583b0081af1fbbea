/*
 * Draws a small pressable line of underlined text, coloured by the ground it stands on unless the
 * caller gives a colour.
 */
import { StyleSheet } from 'react-native';
import { PlatformTouchable, type TouchableProps } from '@/ui/buttons/PlatformTouchable';
import { EntryText } from './EntryHeading';
import { useGround } from './ground';

interface Props extends Pick<TouchableProps, 'onPress' | 'style' | 'testID'> {
  text: string;
  /** The ground's ink unless given. */
  color?: string;
}

/** A lesser action, as underlined text. */
export function TextLink({ text, color, style, ...touchProps }: Props) {
  const { ink } = useGround();
  // The caller's style comes last in the array and so wins over the link's own. With a minimum
  // height of 32 and a hitSlop of 6 above and below, the touch area is at least 44 high.
  return (
    <PlatformTouchable hitSlop={6} {...touchProps} style={[styles.link, style]}>
      <EntryText fontSize={15} color={color ?? ink} style={styles.text}>
        {text}
      </EntryText>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 32, justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
