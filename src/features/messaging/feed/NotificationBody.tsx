/*
 * Renders the text block that the feed's rows and cards share, with the message in one outer text
 * and its age in smaller type below. Bold pieces from `splitLine` become nested texts and plain
 * ones stay strings, so the message flows as a single paragraph.
 */
import { StyleSheet, View } from 'react-native';
import { getFromNow } from '@/core/format/relativeTime';
import { getLanguage } from '@/core/i18n/locale';
import { theme } from '@/editions/theme';
import { TextMed } from '@/ui/text/texts';
import type { FeedItem } from '../notifications/contract';
import { rlm, splitLine } from './feedRules';

/** A notification's text with its bold pieces, over how long ago it came. */
export function NotificationBody({ item, color }: { item: FeedItem; color: string }) {
  // `splitLine` trims its pieces, so a bold one gets a space on each side again: "a |^b^| c" reads
  // "a b c".
  const language = getLanguage();
  return (
    <View style={styles.body}>
      <TextMed color={color}>
        {splitLine(item.text ?? '').map(({ text, isBold }, index) =>
          isBold ? (
            <TextMed key={index} color={color} style={styles.bold} testID="boldPiece">
              {` ${rlm(text, language)} `}
            </TextMed>
          ) : (
            rlm(text, language)
          ),
        )}
      </TextMed>
      <TextMed fontSize={13} color={color} style={styles.time}>
        {getFromNow(item.createdAt)}
      </TextMed>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: 5 },
  bold: { fontFamily: theme.fonts.bold },
  time: { fontFamily: theme.fonts.light },
});
