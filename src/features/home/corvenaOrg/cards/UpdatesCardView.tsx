import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import type { CardViewProps } from './contract';

/** The organisation's own announcement: a picture and nothing else. */
export function UpdatesCardView({ data, onPress }: CardViewProps<'UPDATES'>) {
  return (
    <PlatformTouchable
      aria-label={t('corvenaOrgHome:cards.update')}
      onPress={onPress}
      testID="updatesCard"
      style={styles.fill}
    >
      <ImageWithCache uri={data.imageUrl} style={styles.fill} />
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
