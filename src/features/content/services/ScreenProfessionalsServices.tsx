/*
 * Shows professional services as a store-like page with a search row, category chips and a list of
 * coupons. The outer component creates the store through its provider, and the two observers
 * inside it read that store through the hook, so they work only below the provider. Pressing a
 * chip selects a category in the store, and the list and the chips follow from there.
 */
import stethoscope from 'fluentui-emoji/icons/flat/stethoscope.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { CouponTypesList } from '@/features/coupons/lists/CouponTypesList';
import { useFreshCoupons } from '@/features/coupons/lists/useFreshCoupons';
import { SearchRow } from '@/features/coupons/store/SearchRow';
import { StoreTopBar } from '@/features/coupons/store/StoreTopBar';
import { Chip } from '@/ui/choices/Chip';
import { Base } from '@/ui/layout/Base';
import { Siblings } from '@/ui/states/Boundary';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import {
  categoryAll,
  ProfessionalsServicesStoreProvider,
  useProfessionalsServicesStore,
} from './ProfessionalsServiceStore';

/**
 * Defined once outside the components, so each render passes the same object and the list sees no
 * change of props.
 */
const CARD_PROPS = { performanceOrigin: performanceDataForBusinessOrigins.STORE };

/** Coupons for professional services, laid out like the store. */
export function ScreenProfessionalsServices() {
  return (
    <ProfessionalsServicesStoreProvider>
      <Base>
        <CrossPlatformStatusBar />
        <StoreTopBar
          title={t('professionalServices:topBar:title')}
          picture={stethoscope}
          served="professionalServices"
        />
        <Services />
      </Base>
    </ProfessionalsServicesStoreProvider>
  );
}

const Services = observer(function Services() {
  const store = useProfessionalsServicesStore();
  const { categories, list } = store;
  // The arrow function calls catchUp on the store; handed over bare, the method would lose the
  // `this` it relies on.
  useFreshCoupons(list, () => store.catchUp());
  // The spinner follows the categories alone. Progress and failure of the coupons reach
  // CouponTypesList through its load and paging props, so changing the category does not set
  // isFetching for the whole page.
  return (
    <LoadingSpinner isFetching={categories.status === 'loading'}>
      <SearchRow isFromProfessionalServices placeHolder={t('professionalServices:searchBar.placeholder')} />
      <CategoriesMenu />
      <CouponTypesList couponTypes={list.couponTypes} load={list} cardProps={CARD_PROPS} {...list.paging} />
    </LoadingSpinner>
  );
});

const CategoriesMenu = observer(function CategoriesMenu() {
  const store = useProfessionalsServicesStore();
  // Without categories there is no menu at all, not even the chip for all services. The coupons
  // below do not depend on it.
  if (!store.categories.data) return null;
  // Shaped like a category from the server, so it can go first in the same row and offers the way
  // back to the unfiltered list.
  const all = { categoryId: categoryAll, name: t('professionalServices:categories:allServices') };
  // The chips are built during this component's own render, so the observer tracks the selected
  // category read there and redraws them when it changes.
  return (
    <View style={styles.chips}>
      <Siblings subject={store.categories.data}>
        {[all, ...store.categories.data].map(({ categoryId, name }) => (
          <Chip
            key={categoryId}
            testID={`serviceCategory-${categoryId}`}
            text={name}
            isSelected={isSameId(categoryId, store.selectedCategoryId)}
            onPress={() => store.setSelectedCategoryId(categoryId)}
          />
        ))}
      </Siblings>
    </View>
  );
});

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
});
