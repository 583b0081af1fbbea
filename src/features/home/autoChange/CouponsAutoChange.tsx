/*
 * Shows the featured coupons in a pager that moves on after five seconds a card, and holds the
 * index that both the pager and the cards go by. Under end-to-end tests the cards do not advance
 * by themselves.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getEnvironmentParameter } from '@/core/environment';
import { t } from '@/core/i18n/t';
import { SwipePager } from '@/ui/paging/SwipePager';
import { AFTER_SWIPE_ADDITIONAL_TIME_MILLISEC, PAGINATION_DOT_SIZE } from '@/ui/timers/couponLayout';
import { useStoreHome } from '../store/useStoreHome';
import { CouponItem } from './CouponItem';

const TIME_PER_COUPON_MS = 5000;

/** The featured coupons, one at a time. They change by themselves while the home is in view. */
export const CouponsAutoChange = observer(function CouponsAutoChange() {
  const { couponsAutoChange } = useStoreHome();
  // Kept here and not in the pager, because each card compares its place with it to learn whether
  // it is current.
  const [index, setIndex] = useState(0);
  // Must stay below the hooks, since the list may fill in a later render.
  if (!couponsAutoChange?.length) return null;

  return (
    <SwipePager
      testID="couponsAutoChange"
      accessibilityLabel={t('home:couponsAutoChange.label')}
      items={couponsAutoChange}
      renderItem={(item, place) => <CouponItem key={item.couponTypeId} item={item} isCurrent={place === index} />}
      index={index}
      onIndexChange={setIndex}
      autoAdvanceAfter={getEnvironmentParameter('IS_MAKE_E2E_TEST_COMPATIBLE') ? undefined : TIME_PER_COUPON_MS}
      pauseAfterSwipe={AFTER_SWIPE_ADDITIONAL_TIME_MILLISEC}
      dotSize={PAGINATION_DOT_SIZE}
      style={styles.strip}
    />
  );
});

const styles = StyleSheet.create({ strip: { marginTop: 5 } });
