import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { config } from './cards/config';

export function HomeSkeleton() {
  return (
    <Skeleton style={styles.page}>
      <Bone width="45%" height={20} radius={10} />
      <Bone width="50%" height={60} radius={30} />
      <Bone width={160} height={160} radius={80} />
      <Bone width={config.ITEM_WIDTH} height={config.SLIDE_HEIGHT} radius={theme.radius.card} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', gap: 20, paddingTop: 16 } });
