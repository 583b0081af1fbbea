import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { openSearch } from '@/features/coupons/search/openSearch';
import { SearchButton } from '@/ui/search/SearchField';
import { Siblings } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { ActiveCouponsList } from '../activeCoupons/ActiveCouponsList';
import { CouponsAutoChange } from '../autoChange/CouponsAutoChange';
import { BannerEncourageSteps } from '../banners/BannerEncourageSteps';
import { PADDING } from '../carousels/CouponsCarousel';
import { HomeHeader } from '../header/HomeHeader';
import { openHome } from '../store/openHome';
import { FitCreditButton } from './FitCreditButton';
import { HomeCarousels } from './HomeCarousels';

/** The generic home's sections, top to bottom. Each draws nothing when it has nothing to show. */
export const HomeHealthCoins = observer(function HomeHealthCoins() {
  const rootStore = useRootStore();
  const { userInfoStore, screens } = rootStore;
  const { load, getScreenData } = screens.storeHome;
  if (userInfoStore.isKelvaneHomePage) return null;
  const { isHideActiveCoupons, isHideSearchBarOnHomeScreen, isHideAllCarousels } = userInfoStore.segmentFeatures ?? {};

  return (
    <>
      <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
        <Siblings subject={load.data}>
          <HomeHeader />
          {load.status === 'failed' && (
            <FailedState isCompact error={load.error} onRetry={() => void openHome(rootStore, getScreenData)} />
          )}
          <FitCreditButton />
          {!isHideActiveCoupons && <ActiveCouponsList />}
          <CouponsAutoChange />
          {!isHideSearchBarOnHomeScreen && (
            <SearchButton
              text={t('home:searchBar.placeholder')}
              testID="homeSearchBar"
              style={styles.search}
              onPress={() => openSearch()}
            />
          )}
          {!isHideAllCarousels && <HomeCarousels />}
        </Siblings>
      </ScrollView>
      <Siblings subject={load.data}>
        <BannerEncourageSteps />
      </Siblings>
    </>
  );
});

const styles = StyleSheet.create({
  sections: { paddingBottom: 24 },
  search: {
    marginTop: 12,
    marginBottom: 8,
    marginHorizontal: PADDING,
    borderWidth: 1,
    borderColor: theme.border,
  },
});
