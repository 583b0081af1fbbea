import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import type { Load } from '@/core/state/Load';
import { bySegment } from '@/editions/segments';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FailedState } from '@/ui/states/FailedState';
import type { Loadable } from '@/ui/states/LoadState';
import { TitleMed } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';

interface Props extends PropsWithChildren {
  load: Loadable & Pick<Load<unknown>, 'isFetching' | 'loadedAt'>;
  /** For the bought coupons: stands in while the first one may be on its way. */
  placeholder?: ReactNode;
  picture: ReactNode;
  title?: string;
  /** A press on the store button is sent to analytics. */
  isReported?: boolean;
}

/** Stands in for an empty list of the user's coupons, and leads to the store where the user has one. */
export const NoCoupons = observer(function NoCoupons({
  load,
  placeholder,
  picture,
  title,
  isReported,
  children,
}: Props) {
  const { boughtAt } = useRootStore().screens.storeMyCoupons.couponPurchases;
  // The list was empty at the last visit, and a coupon may have been bought since.
  if (load.error) return <FailedState error={load.error} onRetry={() => load.retry()} />;
  if (placeholder && load.isFetching && boughtAt >= load.loadedAt) return placeholder;
  return (
    <View testID="noCoupons" style={styles.root}>
      {picture}
      {title ? <TitleMed role="heading">{title}</TitleMed> : null}
      {children}
      <EmptyStateButton isReported={isReported} />
    </View>
  );
});

const EmptyStateButton = observer(function EmptyStateButton({ isReported }: Pick<Props, 'isReported'>) {
  const { userId, segmentId, isSelfServiceSegment } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  const hasStore = bySegment(segmentId, {
    default: getIsCorvenaOrg() && !isSelfServiceSegment,
    PENDRIX: true,
    TUSLAN: true,
  });
  if (!hasStore) return null;

  function openStore() {
    if (isReported) sendAnalyticsEvent(analyticsEvents.NAV_TO_STORE_FROM_MY_COUPONS, { userId, segmentId });
    navigate(segmentId === TUSLAN_APP_SEGMENT_ID && !getIsCorvenaOrg() ? routes.FIND_COUPONS_NEW : routes.FIND_COUPONS);
  }

  return (
    <PendrixButton
      testID="goToStore"
      text={t('MyCoupons:emptyState.Button')}
      backgroundColor={mainColor}
      onPress={openStore}
      style={styles.button}
    />
  );
});

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 22, padding: 32 },
  button: { minWidth: 220 },
});
