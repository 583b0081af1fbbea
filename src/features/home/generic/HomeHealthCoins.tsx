import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { FailedState } from '@/ui/states/FailedState';
import { CouponsAutoChange } from '../autoChange/CouponsAutoChange';
import { BannerEncourageSteps } from '../banners/BannerEncourageSteps';
import { HomeHeader } from '../header/HomeHeader';
import { FitCreditButton } from './FitCreditButton';

/** The generic home's sections, top to bottom. Each draws nothing when it has nothing to show. */
export const HomeHealthCoins = observer(function HomeHealthCoins() {
  const { userInfoStore, screens } = useRootStore();
  const { load, getScreenData } = screens.storeHome;
  if (userInfoStore.isKelvaneHomePage) return null;

  return (
    <>
      <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
        <HomeHeader />
        {load.status === 'failed' && <FailedState isCompact onRetry={() => void getScreenData()} />}
        <FitCreditButton />
        <CouponsAutoChange />
      </ScrollView>
      <BannerEncourageSteps />
    </>
  );
});

const styles = StyleSheet.create({ sections: { paddingBottom: 24 } });
