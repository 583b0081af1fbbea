import { ActivityIndicator, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { GREEN } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';

export interface RefreshProps {
  onRefresh?: () => unknown;
  isRefreshing?: boolean;
}

const ICON_COLOR = byEdition({ default: GREEN, CORVENA_ORG: theme.text, TUSLAN: theme.text });

/** Stands beside a countdown, and asks for the latest bids. */
export function RefreshButton({ onRefresh, isRefreshing, color = ICON_COLOR }: RefreshProps & { color?: string }) {
  return (
    <PlatformTouchable
      testID="refreshAuction"
      aria-label={t('AuctionInfo:refresh')}
      aria-busy={isRefreshing}
      hitSlop={8}
      onPress={isRefreshing ? undefined : onRefresh}
      style={styles.button}
    >
      {isRefreshing ? <ActivityIndicator color={color} /> : <Icon name="refresh" size={27} color={color} />}
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
});
