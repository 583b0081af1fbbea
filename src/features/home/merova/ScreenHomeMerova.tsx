import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { StepsNotice } from '@/features/steps/access/StepsNotice';
import { appState } from '@/platform/appState';
import { Siblings } from '@/ui/states/Boundary';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { BannerCurrentSteps } from './banners/BannerCurrentSteps';
import { Header } from './frame/Header';
import { HomePage } from './frame/HomePage';
import { HomeSkeleton } from './frame/HomeSkeleton';
import { HomeScreenPopups } from './popups/HomeScreenPopups';
import { runNoticeChecks } from './popups/runNoticeChecks';
import { HomeTour } from './tour/HomeTour';
import { WelcomeBack } from './WelcomeBack';

/** The Merova home: the day's health measurements, the week's goals and the rewards. */
export const ScreenHomeMerova = observer(function ScreenHomeMerova() {
  const store = useHomeMerovaStore();
  const { status, error, data: homeData } = store.loader.load;

  useEffect(() => {
    store.loader.arrive();
    void store.getScreenData();
    return appState.subscribe((state) => state === 'active' && store.loader.arrive());
  }, [store]);
  useEffect(() => {
    if (homeData) void runNoticeChecks(homeData, store.rootStore.screens.storeHome);
  }, [homeData, store]);

  return (
    <View testID="merovaHome" style={styles.root}>
      <CrossPlatformStatusBar backgroundColor={theme.surface} />
      <Siblings>{!store.isTourOn && <Header />}</Siblings>
      <View style={styles.root}>
        <LoadState load={{ status, error, retry: () => void store.getScreenData() }} placeholder={<HomeSkeleton />}>
          <HomePage />
        </LoadState>
        <Siblings>
          <BannerCurrentSteps />
        </Siblings>
      </View>
      <Siblings>
        <StepsNotice />
      </Siblings>
      {store.isTourOn && <HomeTour />}
      <HomeScreenPopups />
      <WelcomeBack />
    </View>
  );
});

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: theme.surface } });
