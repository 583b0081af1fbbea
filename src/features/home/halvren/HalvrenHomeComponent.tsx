import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HalvrenClientLogo } from '@/ui/brand/HalvrenClientLogo';
import { CoinImage } from '@/ui/images/CoinImage';
import { CoinsTotal } from '../dashboard/CoinsTotal';
import { PulseCircle } from '../deposit/PulseCircle';
import { GradientOrImage } from '../header/GradientOrImage';
import { Row } from '../header/Row';
import { BigFigureText, RegularText } from '../header/texts';
import { RaceBanner } from '../raceBanner/RaceBanner';
import { RunningGroupsIcon } from '../shortcuts/LeftIconButton';
import { OpenAuctionsIcon } from '../shortcuts/OpenAuctionsIcon';
import { CoinsButton, DEPOSIT_CIRCLE_SIZE } from './CoinsButton';
import { DONUT_SIZE } from './Donut';
import { DonutsRow } from './DonutsRow';
import { MenuBars } from './MenuBars';

function MainCircleMenu() {
  return (
    <View style={styles.menu}>
      <PulseCircle width={DEPOSIT_CIRCLE_SIZE} />
      <MenuBars />
      <CoinsButton />
    </View>
  );
}

const CoinsRow = observer(function CoinsRow() {
  const { userInfoStore, screens } = useRootStore();
  const { coinsTotal } = userInfoStore;
  const isLong = coinsTotal >= 1_000_000;
  return (
    <View style={styles.coinsRow}>
      <View style={styles.side}>{screens.storeHome.isShowHomeRunningGroups && <RunningGroupsIcon />}</View>
      <View style={styles.coins}>
        <View style={styles.total}>
          <CoinImage size={isLong ? 18 : 26} />
          <BigFigureText testID="coinsTotal" style={isLong && styles.long}>
            <CoinsTotal />
          </BigFigureText>
        </View>
        <RegularText>{t('home:halvren.healthCoins.label', { count: Math.floor(coinsTotal) })}</RegularText>
      </View>
      <View style={styles.side}>
        <OpenAuctionsIcon />
      </View>
    </View>
  );
});

/** The header of Halvren's members: four shortcuts around the deposit circle, the coins, three goal rings and the race. */
export function HalvrenHomeComponent() {
  return (
    <GradientOrImage>
      <Row isNotifications isHalvren />
      <MainCircleMenu />
      <CoinsRow />
      <DonutsRow />
      <HalvrenClientLogo style={styles.logo} />
      <RaceBanner />
    </GradientOrImage>
  );
}

const styles = StyleSheet.create({
  menu: { height: 170, alignItems: 'center', justifyContent: 'center' },
  // The height of the shortcuts, which come with the home's data: the rings below must not move under a finger then.
  coinsRow: { width: '90%', minHeight: 82, alignSelf: 'center', flexDirection: 'row' },
  side: { width: DONUT_SIZE, alignItems: 'center' },
  coins: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  long: { fontSize: 18 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { alignSelf: 'center', marginTop: 8 },
});
