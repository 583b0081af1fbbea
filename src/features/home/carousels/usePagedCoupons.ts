import { useState } from 'react';
import { isToday } from '@/core/format/dates';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import { mergePage } from '@/features/coupons/lists/CouponList';

interface LaterPages {
  /** The last of them; 0 without any. */
  page: number;
  items: CouponType[];
  askedAt: number;
}

const NONE: LaterPages = { page: 0, items: [], askedAt: 0 };

/** The home's coupons of a category, followed by its later pages. Without a category there is no `loadMore`. */
export function usePagedCoupons(firstPage: CouponType[], categoryId: number | undefined) {
  const { userInfoStore, screens } = useRootStore();
  const [latest, setLatest] = useState(NONE);
  if (categoryId === undefined) return { items: firstPage };

  // The home stays open for days, and its own load brings only the first page anew.
  const later = isToday(latest.askedAt) ? latest : NONE;

  // After a failure the page stays, so the next end of the row asks for it again.
  const loadMore = (): Promise<void> => {
    const page = later.page + 1;
    const askedAt = Date.now();
    return screens.storeHome.getCouponsForCarousel(userInfoStore.locationCoord, categoryId, page).then(
      (answer) => setLatest({ page, items: mergePage(later.items, answer?.couponTypes?.carouselItems ?? []), askedAt }),
      (error: unknown) => logException(error, 'getCouponsForCarousel'),
    );
  };
  return { items: mergePage(firstPage, later.items), loadMore };
}
