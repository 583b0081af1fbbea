import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { screenReader } from '@/platform/screenReader';

interface Props {
  count: number;
  /** The current page, from 0. */
  index: number;
  /** Makes each dot a button. Without it the dots only tell the position, as in a wizard. */
  onSelect?: (index: number) => void;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** One dot per page, the current one drawn out. A single page has none. */
export function PageDots({ count, index, onSelect, color = theme.accentText, size = 8, style }: Props) {
  if (count < 2) return null;

  const nameOf = (page: number) => t('displays:page', { page: page + 1, count });
  const dots = Array.from({ length: count }, (_, page) => (
    <Pressable
      key={page}
      disabled={!onSelect}
      onPress={() => onSelect?.(page)}
      {...(onSelect
        ? { role: screenReader.tabRole, 'aria-label': nameOf(page), 'aria-selected': page === index }
        : // TalkBack would stop at each dot, too, and find nothing to say.
          { accessible: false, focusable: false })}
      style={styles.target}
    >
      <View
        style={[
          { width: size, height: size, borderRadius: size, backgroundColor: color },
          page === index ? { width: size * 2.25 } : styles.other,
        ]}
      />
    </Pressable>
  ));

  return onSelect ? (
    <View role="tablist" style={[styles.row, style]}>
      {dots}
    </View>
  ) : (
    <View accessible role="img" aria-label={nameOf(index)} style={[styles.row, style]}>
      {dots}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  target: { paddingHorizontal: 4, paddingVertical: 12 },
  other: { opacity: 0.25 },
});
