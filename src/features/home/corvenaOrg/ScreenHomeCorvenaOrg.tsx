import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { CoinsReward } from '@/features/competitions/winner/WinnerCompetitionPopup';
import { StepsNotice } from '@/features/steps/access/StepsNotice';
import { useOnBlur, useOnFocus } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Siblings } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { Carousels } from '../carousels/Carousels';
import { HomePopups } from '../popups/HomePopups';
import { useCouponOfParams } from '../startChecks/useCouponOfParams';
import { CardSlider } from './cards/CardSlider';
import { UnusedCoupons } from './coupons/UnusedCoupons';
import { Hero } from './header/Hero';
import { HomeTopBar } from './header/HomeTopBar';
import { HomeScroll } from './HomeScroll';
import { HomeSkeleton } from './HomeSkeleton';
import { corvenaOrgPopups } from './popups/corvenaOrgPopups';
import { HomeTourOverlay } from './tour/HomeTourOverlay';
import { useHomeCorvenaOrgStore } from './useHomeCorvenaOrgStore';

export const ScreenHomeCorvenaOrg = observer(function ScreenHomeCorvenaOrg({ params }: ScreenProps<'HOME'>) {
  const store = useHomeCorvenaOrgStore();
  useEffect(() => void store.onScreenLoaded(), [store]);
  useOnFocus(() => store.tour.setIsHomeInView(true));
  useOnBlur(() => store.tour.setIsHomeInView(false));
  useCouponOfParams(params);

  return (
    <View testID="home" style={styles.screen}>
      <Siblings>
        <HomeTopBar />
      </Siblings>
      <Body />
      <Siblings>
        <StepsNotice />
        <HomeTourOverlay />
      </Siblings>
      <HomePopups
        popups={corvenaOrgPopups}
        isOnHold={store.tour.isOnSelfServiceTour}
        load={store.load}
        reload={store.getScreenData}
        onResume={store.onScreenLoaded}
      />
      <Siblings>
        <CoinsReward />
      </Siblings>
    </View>
  );
});

const Body = observer(function Body() {
  const { load, onScreenLoaded, rootStore } = useHomeCorvenaOrgStore();
  if (load.status === 'loading') return <HomeSkeleton />;
  if (load.status === 'failed') {
    return <FailedState error={load.error} onRetry={() => void onScreenLoaded()} />;
  }
  return (
    <HomeScroll>
      <Siblings subject={load.data}>
        <Hero />
        <CardSlider />
        <UnusedCoupons />
        <Carousels lists={rootStore.screens.storeHome} carouselNamesById={load.data?.carouselNamesById} />
      </Siblings>
    </HomeScroll>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.background } });
