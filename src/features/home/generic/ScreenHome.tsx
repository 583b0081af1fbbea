import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRootStore, useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { StepsNotice } from '@/features/steps/access/StepsNotice';
import type { ScreenProps } from '@/navigation/params';
import { Siblings } from '@/ui/states/Boundary';
import { BannerActualSteps } from '../banners/BannerActualSteps';
import { HomePopups } from '../popups/HomePopups';
import { useCouponOfParams } from '../startChecks/useCouponOfParams';
import { checkIsAnsweredPendrixRunners } from '../store/checkIsAnsweredPendrixRunners';
import { openHome, resumeHome } from '../store/openHome';
import { genericPopups } from './genericPopups';
import { HomeHealthCoins } from './HomeHealthCoins';

const onResume = () => resumeHome(getRootStore());

/** The home of the editions that have none of their own. */
export function ScreenHome({ params }: ScreenProps<'HOME'>) {
  const rootStore = useRootStore();
  const { storeHome } = rootStore.screens;
  const { getScreenData } = storeHome;

  useEffect(() => {
    void openHome(rootStore, getScreenData);
    void checkIsAnsweredPendrixRunners(rootStore.userInfoStore);
  }, [rootStore, getScreenData]);

  useCouponOfParams(params);

  return (
    <View testID="home" style={styles.screen}>
      <HomeHealthCoins />
      <Siblings>
        <StepsNotice />
        <BannerActualSteps />
      </Siblings>
      <HomePopups popups={genericPopups} load={storeHome} reload={getScreenData} onResume={onResume} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.background } });
