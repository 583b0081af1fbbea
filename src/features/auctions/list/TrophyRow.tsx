/*
 * Puts a trophy before a text that the caller has already translated, as the two cards word it
 * differently.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Caption } from '@/ui/text/typography';

/** The line that names an ended auction's winner. */
export function TrophyRow({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <CommonImage source={images.trophy} width={17} height={17} />
      <Caption numberOfLines={1} color={theme.text} style={styles.text}>
        {text}
      </Caption>
    </View>
  );
}

/**
 * Row and text may both shrink, so a long name is cut short instead of pushing out what stands
 * beside it.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
