import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { setBusinessId } from '@/core/actions/slices/businessInfo';
import { t } from '@/core/i18n/t';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigateToChooseCouponType } from '@/navigation/shortcuts';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Chip } from '@/ui/choices/Chip';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { List } from '@/ui/lists/List';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import type { Business } from '../catalogue/contract';
import { CouponTypesColumn } from '../lists/CouponTypesColumn';
import { getLocationTypeDisplay, getSortTypeDisplay } from './filters';

const { STORE } = performanceDataForBusinessOrigins;

/** The older store's body: the two filters, a row of businesses and the coupons. */
export const BusinessesAndCouponTypes = observer(function BusinessesAndCouponTypes() {
  const store = useRootStore().screens.storeFindCoupons;
  const { list, businesses } = store;
  const isReady = store.status === 'ready';

  const header = (
    <>
      <View style={styles.filters}>
        <Chip
          iconName="swap-vertical"
          text={getSortTypeDisplay(store.selectedSort)}
          testID="sortFilter"
          onPress={() => store.setIsSortModalOpen(true)}
        />
        <Chip
          iconName="location-sharp"
          text={getLocationTypeDisplay(store.selectedLocation)}
          testID="locationFilter"
          onPress={() => store.setIsLocationModalOpen(true)}
        />
      </View>
      {isReady && businesses.length > 0 && (
        <>
          <Header text={t('findCoupons:businesses')} />
          <List
            horizontal
            data={businesses}
            keyExtractor={(business) => String(business.business_id)}
            renderItem={({ item }) => <BusinessTile business={item} />}
            contentContainerStyle={styles.businesses}
          />
        </>
      )}
      {isReady && list.couponTypes.length > 0 && <Header text={t('findCoupons:couponTypes')} />}
    </>
  );

  return (
    <CouponTypesColumn
      couponTypes={list.couponTypes}
      load={store}
      originForPerformanceData={STORE}
      onCardPress={(item) => store.fitCreditPreload.openCoupon(item, STORE)}
      ListHeaderComponent={header}
    />
  );
});

function Header({ text }: { text: string }) {
  return (
    <TitleBig role="heading" isWithoutScale color={theme.text} style={styles.header}>
      {text}
    </TitleBig>
  );
}

function BusinessTile({ business }: { business: Business }) {
  const { reduxStore } = useRootStore();

  function openBusiness() {
    reduxStore.dispatch(setBusinessId(business.business_id));
    navigateToChooseCouponType();
  }

  return (
    <PlatformTouchable testID="businessTile" onPress={openBusiness} style={styles.tile}>
      <View style={styles.logo}>
        <ImageWithCache uri={business.image_url} style={StyleSheet.absoluteFill} />
      </View>
      <TextSmall isCentered numberOfLines={2} color={theme.text}>
        {business.name}
      </TextSmall>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15, paddingTop: 14 },
  header: { marginHorizontal: 15, marginTop: 14 },
  businesses: { gap: 4, paddingHorizontal: 9, paddingTop: 8 },
  tile: { width: 80, alignItems: 'center', gap: 6 },
  logo: { width: 68, height: 68, overflow: 'hidden', borderRadius: 16, backgroundColor: theme.tint },
});
