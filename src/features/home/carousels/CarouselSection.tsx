/*
 * Draws one home carousel: its headline, its coupon cards and the loading of further ones. The
 * look, chosen by the user's segment, decides between the wide cards of `Item` and the `ListCard`
 * of the store, and whether there is paging at all. `usePagedCoupons` takes the carousel's own
 * items, and its list goes to `CouponsCarousel` together with the function that draws a card.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType } from '@/core/appTypes';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { ListCard } from '@/features/coupons/cards/ListCard';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Item } from './cards/Item';
import { getCarouselLook } from './carouselLook';
import { carouselTypes } from './contract';
import { type CarouselCard, CouponsCarousel } from './CouponsCarousel';
import { Headline } from './Headline';
import type { ShownCarousel } from './shownCarousels';
import { usePagedCoupons } from './usePagedCoupons';

interface Props {
  carousel: ShownCarousel;
  /** The organisation's coupons are all that the home has, so the wide cards stand in a column. */
  isShowOnlySegmentCarousel: boolean;
}

/** One carousel under its headline. */
export const CarouselSection = observer(function CarouselSection({ carousel, isShowOnlySegmentCarousel }: Props) {
  const { userInfoStore, screens } = useRootStore();
  const { categoryId, carouselIndex, origin, title, analyticsEventName } = carousel;
  const look = getCarouselLook(userInfoStore.segmentId);
  // A look without paging passes no category instead of leaving out the call, since a hook must
  // run on every render.
  const { items, loadMore } = usePagedCoupons(carousel.items, look.hasPaging ? carousel.pagedCategoryId : undefined);
  // Both conditions are needed: the newer look stays horizontal even when the organisation's
  // coupons are all there is.
  const isVertical = look.isOlder && isShowOnlySegmentCarousel;

  function showAll() {
    const { HOME } = performanceDataForBusinessOrigins;
    // The origin sent here is the home itself. The carousel's own `origin` goes along when a
    // single coupon is opened.
    navigate(routes.FIND_COUPONS_NEW, { categoryId, categoryName: title, origin: HOME, isFromShowAll: true });
  }

  // Reports the press itself and then opens the coupon through the home store's preload. The store
  // card below is given the event name and the origin as props instead.
  function renderWideCard({ item, itemIndexInArray, testID }: CarouselCard) {
    function open() {
      const { couponTypeId, businessId } = item;
      sendAnalyticsEvent(analyticsEventName, { couponTypeId, businessId, categoryId, itemIndexInArray, carouselIndex });
      screens.storeHome.fitCreditPreload.openCoupon(item, origin);
    }
    // The column wins over the mini form, so a mini carousel also gets vertical cards there.
    return (
      <Item
        item={item}
        form={isVertical ? 'vertical' : carousel.isMini ? 'mini' : 'regular'}
        testID={testID}
        onPress={open}
      />
    );
  }

  function renderStoreCard({ item, itemIndexInArray, testID }: CarouselCard) {
    return (
      <View style={styles.holder}>
        <ListCard
          item={item}
          index={itemIndexInArray}
          categoryId={categoryId}
          performanceOrigin={origin}
          analyticsEventName={analyticsEventName}
          isCardBig={categoryId === carouselTypes.CATEGORY_SEGMENT && getAppType() === appTypes.PENDRIX}
          isHomeCarousel
          isSmallBottomMargin
          testID={testID}
        />
      </View>
    );
  }

  // A carousel marked `isNotExpandable` gives its headline no show-all handler.
  return (
    <View testID={`carousel-${categoryId}`}>
      <Headline look={look} title={title} onShowAll={carousel.isNotExpandable ? undefined : showAll} />
      <CouponsCarousel
        items={items}
        categoryId={categoryId}
        carouselIndex={carouselIndex}
        origin={origin}
        isVertical={isVertical}
        renderCard={look.isOlder ? renderWideCard : renderStoreCard}
        onEndReached={loadMore}
      />
    </View>
  );
});

// Room for the logo and the ribbon that stand out above a card.
const styles = StyleSheet.create({ holder: { paddingTop: 30 } });
