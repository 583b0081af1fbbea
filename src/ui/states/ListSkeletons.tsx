import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Bone, Skeleton } from './Skeleton';

/**
 * The lines grow to the room they are given, beside a round picture or under a card's, and the
 * bones' percentages are taken from that width.
 */
function TwoLines() {
  return (
    <View style={styles.lines}>
      <Bone width="75%" />
      <Bone width="45%" height={11} />
    </View>
  );
}

/** Stands in for rows of a round picture and two lines. */
export function RowsSkeleton({ count = 6 }: { count?: number }) {
  return (
    <Skeleton style={styles.list}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.row}>
          <Bone width={48} height={48} radius={24} />
          <TwoLines />
        </View>
      ))}
    </Skeleton>
  );
}

interface CardsProps {
  rows?: number;
  columns?: number;
  pictureHeight?: number;
}

/** Stands in for a list or grid of cards, each a picture over two lines. */
export function CardsSkeleton({ rows = 3, columns = 1, pictureHeight = 140 }: CardsProps) {
  // Cards in a row share its width equally. With the defaults a card is 140 + 10 + 14 + 8 + 11 =
  // 183 high.
  return (
    <Skeleton style={styles.list}>
      {Array.from({ length: rows }, (_, row) => (
        <View key={row} style={styles.row}>
          {Array.from({ length: columns }, (_, column) => (
            <View key={column} style={styles.card}>
              <Bone height={pictureHeight} radius={theme.radius.card} />
              <TwoLines />
            </View>
          ))}
        </View>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, gap: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  lines: { flexGrow: 1, gap: 8 },
  card: { flex: 1, gap: 10 },
});
