import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { CoinImage } from '@/ui/images/CoinImage';
import { SubText } from './SubText';

/** The coins that an item can give. */
export const Coins = observer(function Coins({ totalReward, isFirst }: { totalReward?: number; isFirst: boolean }) {
  const { segmentId } = useRootStore().userInfoStore;
  if (!totalReward) return null;

  const isCorvena = getIsCorvenaOrg();
  const { size, color } = bySegment(segmentId, {
    default: { size: 20, color: theme.textMuted },
    TUSLAN: { size: 16, color: TUSLAN_DARK_BLUE },
  });
  return (
    <View style={[styles.row, isCorvena && !isRightToLeft() && styles.coinLast]}>
      {isCorvena ? <StackedCoinsImage widthPercentage={5} /> : <CoinImage size={size} />}
      <SubText isFirst={isFirst || isCorvena} color={color} style={styles.text}>
        {t('articles:coins', { totalReward }, segmentId)}
      </SubText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  coinLast: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  text: { flexShrink: 1 },
});
