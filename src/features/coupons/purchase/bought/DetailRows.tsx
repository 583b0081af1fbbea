/*
 * Lays out titled values as rows, with the value taking all the width that the title leaves. Rows
 * without a value are dropped first, and if none remain nothing is rendered, not even the empty
 * card.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';
import { usePurchaseLook } from '../look/purchaseLook';

export interface Detail {
  title: string;
  text?: string | null;
}

/** Labels and their values on a tinted card. A detail without a value is left out. */
export const DetailRows = observer(function DetailRows({ details }: { details: Detail[] }) {
  const { titleStyle, textStyle } = usePurchaseLook();
  // An empty string is dropped just like null, while the text "0" stays. Titles serve as row keys
  // below, so they must differ within one list.
  const present = details.filter(({ text }) => text);
  if (present.length === 0) return null;
  return (
    <View style={styles.card}>
      {present.map(({ title, text }) => (
        <View key={title} style={styles.row}>
          <TextRegular style={textStyle}>{title}</TextRegular>
          <TextRegular textAlign="end" style={[titleStyle, styles.value]}>
            {text}
          </TextRegular>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: 8, padding: 14, borderRadius: theme.radius.field, backgroundColor: theme.tint },
  row: { flexDirection: 'row', gap: 14 },
  value: { flex: 1 },
});
