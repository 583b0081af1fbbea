import { StyleSheet } from 'react-native';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { TextLink, type TextLinkProps } from '@/ui/buttons/TextLink';
import { useGround } from './ground';

/** A lesser action of an entry screen, by default in the colour that reads on its ground. */
export function EntryLink({ style, color, ...linkProps }: TextLinkProps) {
  const { ink } = useGround();
  return (
    <TextLink hitSlop={6} color={color ?? ink} {...linkProps} style={[styles.link, style]} textStyle={styles.text} />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 32 },
  text: { fontFamily: theme.fonts.regular, fontSize: scaleText(15) },
});
