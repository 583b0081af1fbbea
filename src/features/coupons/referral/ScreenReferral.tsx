import { ScrollView, StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { useOnReturn } from '@/navigation/focus';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { CopyCode } from './CopyCode';
import { corvenaOrgLook } from './looks/corvenaOrg';
import { generalLook } from './looks/general';
import { merovaLook } from './looks/merova';

/** The user's referral code, what it is worth, and the way to send it to friends. */
export function ScreenReferral() {
  const { load, getScreenData } = useRootStore().screens.storeReferral;
  useOnReturn(getScreenData);
  const { TopBar, Offer, Footer, getShareText } = byEdition({
    default: generalLook,
    MEROVA: merovaLook,
    CORVENA_ORG: corvenaOrgLook,
  });
  return (
    <ScreenRoot testID="referralScreen">
      <CrossPlatformStatusBar />
      <TopBar />
      <LoadState load={load}>
        {(referrals) => (
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <Offer {...referrals} />
            <CopyCode invitation={referrals} getShareText={getShareText} />
            <Footer {...referrals} />
          </ScrollView>
        )}
      </LoadState>
    </ScreenRoot>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 24 } });
