/*
 * Supplies the visual parts of the scan feature: a top bar, a row with the coins for one floor,
 * and a button that takes its colour from the user's theme. None of them keeps state. Only the
 * button reads the root store, and as an observer it is drawn again when the theme there changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { formatCoins } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon } from '@/ui/Icon';
import { CoinImage } from '@/ui/images/CoinImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { TitleReg } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

export function ScanTopBar() {
  return (
    <>
      <CrossPlatformStatusBar />
      <TopBar
        isBack
        isDontShowGradient
        isWiderCenter
        center={<HeadLine>{t('screenScanQrCode:headlineText')}</HeadLine>}
        image={<ServedPicture name="scanTopBar" standIn={<Icon name="qr-code-outline" size={22} />} width={24} />}
      />
    </>
  );
}

/** What one floor is worth. */
export function FloorAndCoinsRow({ coinsPerScan }: { coinsPerScan: number }) {
  // `accessible` makes the row a single element for a screen reader, so text and amount are read
  // together. The left-to-right style keeps the plus sign in front of the number in a
  // right-to-left language.
  return (
    <View accessible style={styles.row}>
      <TitleReg color={theme.text}>{t('screenScanQrCode:innerText3')}</TitleReg>
      <ServedPicture name="coinStack" standIn={<CoinImage />} width={20} />
      <TitleReg color={theme.text} style={directionStyles.ltr}>
        +{formatCoins(coinsPerScan)}
      </TitleReg>
    </View>
  );
}

/** A round button in the organisation's colour. */
export const ScanButton = observer(function ScanButton(props: ButtonProps) {
  // The theme may be absent, and then the button gets an undefined colour.
  const look = useRootStore().userInfoStore.theme;
  const color = getIsCorvenaOrg() ? look?.mainColor : look?.color;
  // The order matters: `backgroundColor` follows the spread and so overrides one from the caller,
  // while the caller's `style` comes last and wins over the default shape.
  return <PendrixButton {...props} backgroundColor={color} style={[styles.button, props.style]} />;
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: theme.tint,
  },
  button: { alignSelf: 'stretch', borderRadius: 25 },
});
