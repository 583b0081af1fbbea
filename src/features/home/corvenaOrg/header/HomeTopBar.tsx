import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CommonImage } from '@/ui/images/CommonImage';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TOP_BAR_HEIGHT } from '@/ui/topBar/TopBarRow';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { TourZone } from '@/ui/tour/TourZone';
import { tourZones } from '../tour/steps';

const DEFAULT_TOPBAR_WIDTH_PERCENTAGE = 36;

/** The drawer's button, the organisation's logo and the user's coins. */
export const HomeTopBar = observer(function HomeTopBar() {
  const { targetHeight, logo } = useRootStore().userInfoStore.theme?.corvenaOrgTopBarParams ?? {};
  const height = targetHeight || TOP_BAR_HEIGHT;
  const size = logo?.dimensions;
  const logoColumn =
    logo?.uri && size?.width && size.height ? (
      <CommonImage
        source={{ uri: logo.uri }}
        widthPercentage={logo.widthPercentage || DEFAULT_TOPBAR_WIDTH_PERCENTAGE}
        ratio={size.width / size.height}
        testID="organizationLogo"
        style={{ maxHeight: height }}
      />
    ) : undefined;

  return (
    <TourZone name={tourZones.topBar} style={styles.bar}>
      <CrossPlatformStatusBar backgroundColor={theme.surface} />
      <TransparentTopBar
        isHamburger
        tintColor={TEXT_LIGHT_BLACK}
        center={logoColumn}
        right={<TopBarCoins look="column" />}
        style={{ height }}
      />
    </TourZone>
  );
});

const styles = StyleSheet.create({ bar: { backgroundColor: theme.surface } });
