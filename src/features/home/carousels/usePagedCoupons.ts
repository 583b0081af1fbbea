import { useState } from 'react';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import type { CouponType } from '@/features/coupons/catalogue/couponType';
import { mergePage } from '@/features/coupons/lists/CouponList';

/** The home's coupons of a category, followed by its later pages. Without a category there is no `loadMore`. */
export function usePagedCoupons(firstPage: CouponType[], categoryId: number | undefined) {
  const { userInfoStore, screens } = useRootStore();
  const [later, setLater] = useState<{ page: number; items: CouponType[] }>({ page: 0, items: [] });
  if (categoryId === undefined) return { items: firstPage };

  // After a failure the page stays, so the next end of the row asks for it again.
  const loadMore = (): Promise<void> => {
    const page = later.page + 1;
    return screens.storeHome.getCouponsForCarousel(userInfoStore.locationCoord, categoryId, page).then(
      (answer) =>
        setLater(({ items }) => ({ page, items: mergePage(items, answer?.couponTypes?.carouselItems ?? []) })),
      (error: unknown) => logException(error, 'getCouponsForCarousel'),
    );
  };
  return { items: mergePage(firstPage, later.items), loadMore };
}
