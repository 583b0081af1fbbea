import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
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

const Words = createText({ fontFamily: theme.fonts.regular, fontSize: 14, color: theme.text });

export function ConsentBox({ text, termsLink, isMarked, value, onToggle, color = theme.accentText, testID }: Props) {
  return (
    <Checkbox
      value={value}
      checkedColor={color}
      borderColor={theme.textMuted}
      hitSlop={6}
      testID={testID}
      style={styles.row}
      onPress={onToggle}
    >
      <Words style={styles.words}>
        {isMarked && <Words style={styles.mark}>* </Words>}
        {text}
        {termsLink ? (
          <>
            {' '}
            <Words role="link" testID="termsLink" style={styles.link} onPress={openTerms}>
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
  link: { fontFamily: theme.fonts.semi, color: theme.accentText, textDecorationLine: 'underline' },
});
