/*
 * Lays out the start page of scan and earn: an introduction, two totals, the coins of today and
 * the button to the scanner. The outer component provides the store, and Body reads it, reloads it
 * through the focus hooks and draws the loaded data inside LoadState. A press on the button runs
 * store.startScan, which either opens the scanner or sets the flag that shows the limit popup
 * here. Today's coins are withheld while the store calls its count old.
 */
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatCoins, formatSteps } from '@/core/format/numbers';
import { t, type TextKey } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { verticalScale } from '@/editions/scale';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { useNewDay, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import stairs from '@/resources/pictures/steps/stairs.svg';
import { Card } from '@/ui/cards/Card';
import { CoinImage } from '@/ui/images/CoinImage';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LoadState } from '@/ui/states/LoadState';
import { directionStyles } from '@/ui/text/direction';
import { TextMedCentered, TextRegular, TextSmall, TitleBig, TitleSmall } from '@/ui/text/texts';
import type { UserScansData } from './contract';
import { ModalQRScan } from './ModalQRScan';
import { FloorAndCoinsRow, ScanButton, ScanTopBar } from './pieces';
import { StoreScanAndEarnProvider, useScanAndEarnStore } from './StoreScanAndEarn';

/** The floors that the user has climbed, what they earned, and the button that opens the scanner. */
export function ScreenScanAndEarn() {
  // The provider has to enclose Body, since a component cannot read a context that it provides
  // itself; this is why the page is split in two.
  return (
    <StoreScanAndEarnProvider>
      <ScreenRoot>
        <ScanTopBar />
        <Body />
      </ScreenRoot>
    </StoreScanAndEarnProvider>
  );
}

/**
 * Being an observer, it redraws when the load, the running scan check or the popup flag in the
 * store changes.
 */
const Body = observer(function Body() {
  const store = useScanAndEarnStore();
  // Also on the way back from the scanner, whose count starts from this one, and on the next morning.
  useOnReturn(store.load.refresh);
  useWhenOutdated(store.load.refresh);
  // isCountOld compares with the clock, which MobX does not observe: without a new render after
  // midnight, yesterday's coins would stay in the row.
  useNewDay();

  // The content is a function of the loaded data, so it needs no checks for missing data. In
  // YouCanEarnRow userCoinsToday must follow the spread: the later prop wins, even when it is
  // undefined, and so hides the old figure.
  return (
    <LoadState load={store.load}>
      {(data) => (
        <ScreenRootScroll contentContainerStyle={styles.page}>
          <Illustration
            pictures={[stairs, mobilePhone, runningShoe]}
            size={verticalScale(170)}
            style={styles.afterGap}
          />
          <TextMedCentered color={theme.text}>{t('screenScanQrCode:intro')}</TextMedCentered>
          <FloorAndCoinsRow coinsPerScan={data.coinsPerScan} />
          <View style={styles.totals}>
            <Total
              title="screenScanQrCode:innerText6"
              picture={stairs}
              served="scanStairs"
              figure={formatSteps(data.numberOfAllValidScans)}
              note="screenScanQrCode:innerText7"
            />
            <Total
              title="screenScanQrCode:innerText8"
              picture={images.coinsImage}
              served="scanCoinStack"
              figure={`+${formatCoins(data.coinsEarnedForAllScans)}`}
              note="screenScanQrCode:innerText9"
            />
          </View>
          <YouCanEarnRow {...data} userCoinsToday={store.isCountOld() ? undefined : data.userCoinsToday} />
          <ScanButton
            text={t('screenScanQrCode:buttonText')}
            iconName="scan-outline"
            isLoading={store.startScan.isRunning}
            onPress={store.startScan.run}
            testID="scanQrCodeButton"
          />
          {store.isShowModalQRScan && <ModalQRScan popup="LIMIT_REACHED" onClose={store.closePopup} />}
        </ScreenRootScroll>
      )}
    </LoadState>
  );
});

interface TotalProps {
  title: TextKey;
  /**
   * The bundled picture that stands in for the served one named by `served`.
   */
  picture: number;
  served: ServedPictureName;
  /**
   * Already formatted by the caller, sign included, since one total counts floors and the other
   * coins.
   */
  figure: string;
  note: TextKey;
}

/**
 * The card is one accessible element, so a screen reader reads title, figure and note together.
 * The figure is set left to right, which keeps the plus of the coins before the number in a
 * right-to-left language too.
 */
function Total({ title, picture, served, figure, note }: TotalProps) {
  return (
    <Card accessible style={styles.total}>
      <TitleSmall isCentered color={theme.text}>
        {t(title)}
      </TitleSmall>
      <View style={styles.row}>
        <ServedPicture name={served} standIn={picture} width={32} />
        <TitleBig fontSize={28} color={theme.accentText} style={directionStyles.ltr}>
          {figure}
        </TitleBig>
      </View>
      <TextSmall isCentered color={theme.textMuted}>
        {t(note)}
      </TextSmall>
    </Card>
  );
}

/**
 * An unknown amount arrives as undefined, becomes -1, fails the test for 0 or more and is shown as
 * "--". A real 0 passes that test and is formatted like any other amount, so "nothing earned yet"
 * and "not known" stay apart.
 */
function YouCanEarnRow({ maxCoinsPerDay, userCoinsToday = -1 }: UserScansData) {
  return (
    <View accessible testID="youCanEarn" style={[styles.row, styles.afterGap]}>
      <TextRegular
        color={theme.textMuted}
      >{`${t('screenScanQrCode:innerText4')} ${formatCoins(maxCoinsPerDay)}`}</TextRegular>
      <ServedPicture name="coinStack" standIn={<CoinImage size={15} />} width={15} />
      <TextRegular color={theme.textMuted}>
        {`${t('screenScanQrCode:innerText5')} ${(userCoinsToday >= 0 && formatCoins(userCoinsToday)) || '--'}`}
      </TextRegular>
      <ServedPicture name="coinStack" standIn={<CoinImage size={15} />} width={15} />
    </View>
  );
}

/**
 * flexGrow lets a short page fill the screen, which creates the spare height that the auto margins
 * share out; on a page taller than the screen they shrink to nothing and `gap` alone separates the
 * parts.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, padding: 20, paddingBottom: 24 },
  totals: { flexDirection: 'row', gap: 12, marginTop: 4 },
  total: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 5 },
  // The spare height is shared between the two places that have this.
  afterGap: { marginTop: 'auto' },
});
