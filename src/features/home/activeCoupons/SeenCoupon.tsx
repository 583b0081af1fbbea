import { useRef, useState } from 'react';
import { View, type HostInstance, type ViewProps } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { openPopups } from '@/navigation/openPopups';
import { TAB_BAR_HEIGHT } from '@/ui/layout/tabBarHeight';
import { SEEN_SHARE, useWatchOnScreen } from '@/ui/lists/onScreen';
import { TOP_BAR_HEIGHT } from '@/ui/topBar/TopBarRow';
import type { HomeActiveCoupon } from '../contract';

/**
 * Around a card of a bought coupon, which tells what a purchase without an answer has brought. Whoever has not really
 * seen it would pay twice, so its middle has to be clear of the bars and of popups.
 */
export function SeenCoupon({ coupon, ...viewProps }: ViewProps & { coupon: HomeActiveCoupon }) {
  const view = useRef<HostInstance>(null);
  const [seenId, setSeenId] = useState<number>();
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();

  function look(share: number) {
    if (share < SEEN_SHARE || openPopups.size > 0) return;
    view.current?.measureInWindow((_x, y, _width, height) => {
      const middle = y + height / 2;
      const end = frame.height - insets.bottom - TAB_BAR_HEIGHT;
      if (middle < insets.top + TOP_BAR_HEIGHT || middle > end) return;
      getRootStore().screens.storeMyCoupons.couponPurchases.noteSeen([coupon]);
      setSeenId(coupon.couponId);
    });
  }
  useWatchOnScreen(() => view.current, look, isSameId(seenId, coupon.couponId));

  return <View ref={view} collapsable={false} {...viewProps} />;
}
