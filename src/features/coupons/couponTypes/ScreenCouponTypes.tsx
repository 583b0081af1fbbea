/*
 * Shows the coupons of the business, collection or category that the route names. The parameters
 * go to the shared `storeCouponTypes`, which loads the rows; the bar, the header and the list then
 * draw from the same `list`. With a `type` the rows form a grid of small cards with a button to
 * the store below, and without one a column whose cards open through `fitCreditPreload`. The
 * popups stay mounted in both cases and follow their stores.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { appTypes, getAppType } from '@/core/appTypes';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import type { ScreenProps } from '@/navigation/params';
import { Base } from '@/ui/layout/Base';
import { Popups } from '@/ui/overlay/Popups';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ModalPreloadFitCredit } from '../fitCreditPreload/ModalPreloadFitCredit';
import { CouponTypesColumn } from '../lists/CouponTypesColumn';
import { CouponTypesList } from '../lists/CouponTypesList';
import { useFreshCoupons } from '../lists/useFreshCoupons';
import { ModalSortCoupons } from '../sort/ModalSortCoupons';
import { SortButton } from '../sort/SortButton';
import { CouponTypesHeader } from './CouponTypesHeader';
import { CouponTypesTopBar } from './CouponTypesTopBar';
import { ToStoreButton } from './ToStoreButton';

/** The coupons of a business or a collection as a grid, or without a `type` as a plain list. */
export const ScreenCouponTypes = observer(function ScreenCouponTypes({ params }: ScreenProps<'COUPON_TYPES'>) {
  // Taken apart so that the effect depends on single values: a new `params` object with the same
  // contents does not load the list again.
  const { categoryId, businessId, couponTypesCollectionId, origin, type } = params;
  // One store serves all openings of this screen, so it may still hold the rows and the sort of
  // the one before.
  const store = useRootStore().screens.storeCouponTypes;
  const { list, sort, fitCreditPreload } = store;
  // `||` lets an empty `imageUrl` fall through to `businessLogo`.
  const logo = params.imageUrl || params.businessLogo;

  // Before the first frame, which would show the rows of the opening before.
  useLayoutEffect(() => {
    // The store compares the ids with those it holds and empties the list at once if they differ,
    // before the request is answered. `origin` travels as `reqOrigin` and does not count in that
    // comparison, though a change of it loads again.
    void store.getCouponTypes({ categoryId, businessId, couponTypesCollectionId, reqOrigin: origin });
  }, [store, categoryId, businessId, couponTypesCollectionId, origin]);

  useFreshCoupons(list);

  // Both layouts take the same rows and paging, so the choice between them does not affect
  // loading.
  const listProps = { couponTypes: list.couponTypes, load: list, ...list.paging };
  // The sort button is for PENDRIX alone and waits for rows, as an empty list has nothing to sort.
  return (
    <Base>
      <CrossPlatformStatusBar />
      <CouponTypesTopBar {...params} />
      <CouponTypesHeader {...params} logo={logo} firstCouponType={list.couponTypes[0]} />
      {getAppType() === appTypes.PENDRIX && list.couponTypes.length > 0 && (
        <SortButton store={sort} isFromCollectionScreen />
      )}
      {type ? (
        <>
          <CouponTypesList
            {...listProps}
            cardSizes="small"
            cardProps={{ logo, type, couponTypesCollectionId, performanceOrigin: origin }}
          />
          <ToStoreButton {...params} />
        </>
      ) : (
        <CouponTypesColumn
          {...listProps}
          onCardPress={(item) =>
            fitCreditPreload.openCoupon(item, performanceDataForBusinessOrigins.COUPON_TYPES_SCREEN)
          }
        />
      )}
      <Popups>
        <ModalPreloadFitCredit store={fitCreditPreload} />
        <ModalSortCoupons store={sort} />
      </Popups>
    </Base>
  );
});
