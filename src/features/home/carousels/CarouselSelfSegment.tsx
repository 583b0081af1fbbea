import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { getClientName } from '@/editions/appName';
import { LikedCouponsButton } from '@/features/coupons/likes/LikedCouponsButton';
import { CouponTypesList } from '@/features/coupons/lists/CouponTypesList';
import { useFreshCoupons } from '@/features/coupons/lists/useFreshCoupons';
import { FindCouponsNewStoreProvider, useFindCouponsNewStore } from '@/features/coupons/store/FindCouponsNewStore';
import { OnceSeen } from '@/ui/lists/OnceSeen';
import { getCarouselLook } from './carouselLook';
import { carouselTypes } from './contract';
import { Headline } from './Headline';

const SHORT_LIST_LIMIT = 6;

const CARD_PROPS = {
  isForSelfService: true,
  isSmallBottomMargin: true,
  performanceOrigin: performanceDataForBusinessOrigins.CAROUSEL_SELF_SERVICE,
};

const Rewards = observer(function Rewards() {
  const { rootStore, list, couponTypes, catchUp } = useFindCouponsNewStore();
  // The home stays open for days, and its own load does not bring these.
  useFreshCoupons(list, catchUp);
  const { segmentId } = rootStore.userInfoStore;
  const { isLoadingMore, onRetryMore } = list.paging;
  const isShort = couponTypes.length <= SHORT_LIST_LIMIT;

  return (
    <View testID="carouselSelfSegment">
      <Headline
        look={{ ...getCarouselLook(segmentId), titleEnding: undefined }}
        title={t('SelfService:homeScreen.carousel.rewards', { segmentName: getClientName() })}
      >
        <LikedCouponsButton isForSelfService />
      </Headline>
      <CouponTypesList
        couponTypes={couponTypes}
        load={list}
        cardSizes={isShort ? 'big' : 'small'}
        cardProps={CARD_PROPS}
        scrollEnabled={false}
        isLoadingMore={isLoadingMore}
        onRetryMore={onRetryMore}
        // The home scrolls, not the list, so the list cannot tell when its end is reached. During a load no page is asked for.
        ListFooterComponent={
          isShort || list.isFetching ? null : (
            <OnceSeen key={couponTypes.length} style={styles.end} onSeen={() => void list.loadMore()} />
          )
        }
      />
    </View>
  );
});

/** The rewards of a self-service organisation, which stand in place of its carousel. */
export function CarouselSelfSegment() {
  return (
    <FindCouponsNewStoreProvider categoryId={carouselTypes.CATEGORY_SEGMENT}>
      <Rewards />
    </FindCouponsNewStoreProvider>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 240, pointerEvents: 'none' },
});
