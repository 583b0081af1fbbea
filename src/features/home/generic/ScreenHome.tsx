import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { getRootStore, useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import type { RootStore } from '@/shell/RootStore';
import { HomePopups } from '../popups/HomePopups';
import { openActiveCouponModal } from '../startChecks/openActiveCouponModal';
import { checkIsAnsweredPendrixRunners } from '../store/checkIsAnsweredPendrixRunners';
import { openHome } from '../store/openHome';
import { genericPopups } from './genericPopups';
import { HomeHealthCoins } from './HomeHealthCoins';

function onResume(): void {
  if (getAppType() === appTypes.HALVREN) getRootStore().screens.storeHome.isBannerActualStepsVisible = true;
}

/** The home of the editions that have none of their own. */
export function ScreenHome({ params }: ScreenProps<'HOME'>) {
  const rootStore = useRootStore();

  useEffect(() => {
    void openHome(rootStore, rootStore.screens.storeHome.getScreenData);
    void checkIsAnsweredPendrixRunners(rootStore.userInfoStore);
  }, [rootStore]);

  useEffect(() => showCouponOf(params, rootStore), [params, rootStore]);

  return (
    <View testID="home" style={styles.screen}>
      <HomeHealthCoins />
      <HomePopups popups={genericPopups} onResume={onResume} />
    </View>
  );
}

/** A coupon that the home does not hold yet waits for the next load's start checks. */
function showCouponOf({ couponId }: ScreenProps<'HOME'>['params'], { screens: { storeHome } }: RootStore): void {
  storeHome.couponIdToOpen = couponId;
  openActiveCouponModal(storeHome, couponId);
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.background } });
