/*
 * Shows one business with the coupons it offers. The business id comes from the `couponTypes`
 * action state, while the business and the loading status come from `businessesStore`. A layout
 * effect fetches the business whenever the id changes, and the rows are picked out of the coupon
 * types already held in the action state. Header and rows therefore have separate sources, and
 * either can appear before the other.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { useOnReturn } from '@/navigation/focus';
import { routes } from '@/navigation/routes';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import { EmptyCategoryScreen } from '../lists/EmptyCategoryScreen';
import { BusinessCover } from './BusinessCover';
import { BusinessNameRow } from './BusinessNameRow';
import { CouponTypeCard } from './CouponTypeCard';
import { HowToUseBox } from './HowToUseBox';

function openCoupon(couponTypeId: number) {
  navigate(routes.COUPON_INFO_NEW, { couponTypeId, origin: performanceDataForBusinessOrigins.SCREEN_COUPON_TYPES });
}

/** The page of the business last chosen with `setBusinessId`: its coupons, cheapest first. */
export const ScreenChooseCouponType = observer(function ScreenChooseCouponType() {
  const { businessesStore } = useRootStore();
  const { businessId, couponTypesById } = useActionState('couponTypes');

  // Nothing is fetched while the id is null. The promise is dropped with `void`; the screen learns
  // about loading through the status and error it reads from the store.
  useLayoutEffect(() => {
    if (businessId !== null) void businessesStore.fetchBusiness(businessId);
  }, [businessesStore, businessId]);

  const business = businessId === null ? undefined : businessesStore.businessesById[businessId];
  // Both ids go through `Number`, so a record with "12" matches a business id of 12. `filter`
  // returns a new array, so the in-place `sort` leaves the held records in their order.
  const couponTypes = Object.values(couponTypesById)
    .filter((record) => Number(record.business_id) === Number(businessId))
    .sort((first, second) => first.coins - second.coins);
  // Without a chosen business the list gets no loading state, because there would be nothing to
  // retry.
  const load =
    businessId === null
      ? undefined
      : {
          status: businessesStore.status,
          error: businessesStore.error,
          retry: () => void businessesStore.fetchBusiness(businessId),
        };
  // With a null id the callback stops at `false` and never reaches `catchUp`.
  useOnReturn(() => businessId !== null && businessesStore.catchUp(businessId));

  const header = business && (
    <>
      <BusinessCover business={business} onPressBusinessInfo={() => navigate(routes.BUSINESS_INFO)} />
      <BusinessNameRow {...business} />
      <HowToUseBox />
    </>
  );

  return (
    <ScreenRoot testID="businessPage" style={styles.page}>
      <CrossPlatformStatusBar />
      <TopHeader
        isBack
        isCoins
        titleText={business?.name && t('couponTypes:couponTypes.topHeader', { name: business.name })}
      />
      <List
        data={couponTypes}
        load={load}
        keyExtractor={(record) => String(record.coupon_type_id)}
        renderItem={({ item }) => <CouponTypeCard couponType={item} onPressCouponType={openCoupon} />}
        ListHeaderComponent={header}
        ListEmptyComponent={<EmptyCategoryScreen />}
        contentContainerStyle={styles.content}
      />
    </ScreenRoot>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: theme.background },
  content: { paddingBottom: 16 },
});
