import { StyleSheet } from 'react-native';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { RING_SIZE } from '../circles/ringSize';

/** The pager, the ring and the week, before the first load has ended. */
export function HomeSkeleton() {
  return (
    <Skeleton style={styles.page}>
      <Bone width={208} height={44} radius={22} />
      <Bone width={RING_SIZE} height={RING_SIZE} radius={RING_SIZE / 2} />
      <Bone height={200} radius={20} style={styles.week} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 12, padding: 16 },
  week: { marginTop: 24 },
});
