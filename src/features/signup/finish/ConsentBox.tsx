import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
import { useGround } from '@/ui/entry/ground';
import { createText } from '@/ui/text/createText';
import { openTerms } from './openTerms';

interface Props {
  text: string;
  /** Follows the text, and opens the terms. */
  termsLink?: string;
  /** Puts an asterisk before the text. */
  isMarked?: boolean;
  value: boolean;
  onToggle: () => void;
  color?: string;
  testID: string;
}

const Words = createText({ fontFamily: theme.fonts.regular, fontSize: 14 });

export function ConsentBox({ text, termsLink, isMarked, value, onToggle, color, testID }: Props) {
  const { ink, isColored } = useGround();
  const linkColor = { color: isColored ? ink : theme.accentText };
  return (
    <Checkbox
      // Nobody accepts anything with an impatient tap on the button that led here.
      isFinal
      value={value}
      checkedColor={color ?? theme.accentText}
      borderColor={isColored ? ink : theme.textMuted}
      hitSlop={6}
      testID={testID}
      style={styles.row}
      onPress={onToggle}
      // Screen readers take the row for one control, and offer the link beside it.
      {...(termsLink && {
        accessibilityActions: [{ name: 'terms', label: termsLink }],
        onAccessibilityAction: openTerms,
      })}
    >
      <Words color={ink} style={styles.words}>
        {isMarked && <Words style={styles.mark}>* </Words>}
        {text}
        {termsLink ? (
          <>
            {' '}
            <Words role="link" testID="termsLink" style={[styles.link, linkColor]} onPress={openTerms}>
              {termsLink}
            </Words>
          </>
        ) : null}
      </Words>
    </Checkbox>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch' },
  words: { flex: 1 },
  mark: { fontFamily: theme.fonts.bold, color: theme.accentText },
  link: { fontFamily: theme.fonts.semi, textDecorationLine: 'underline' },
});
