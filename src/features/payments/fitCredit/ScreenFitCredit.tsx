import creditCard from 'fluentui-emoji/icons/flat/credit-card.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadState } from '@/ui/states/LoadState';
import { Strong } from '@/ui/text/typography';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { useMainColor } from '@/ui/useMainColor';
import { FitCreditModals } from './FitCreditModals';
import { LevelsTable } from './LevelsTable';
import { Questions } from './Questions';
import { FitCreditStoreProvider, useFitCreditStore } from './StoreFitCredit';

const TopBarMoney = observer(function TopBarMoney() {
  const store = useFitCreditStore();
  const { fitCreditTotal } = store.rootStore.userInfoStore;
  return (
    <PlatformTouchable
      onPress={() => store.showModal(fitCreditTotal ? 'alreadyHaveCredit' : 'noCredit')}
      style={styles.money}
      testID="fitCreditBalance"
    >
      <CommonImage source={creditCard} width={26} height={26} />
      <HeadLine fontSize={15}>{`₪${formatWithCommas(fitCreditTotal || 0)}`}</HeadLine>
    </PlatformTouchable>
  );
});

const PurchaseRow = observer(function PurchaseRow() {
  const { offeredLevel, start, onPressPurchase } = useFitCreditStore();
  return (
    <View style={styles.purchaseRow}>
      <CommonImage source={images.CreditCardIcon} width={38} height={26} />
      <Strong style={styles.credit}>
        {!!offeredLevel?.givenCredit &&
          t('LoadFitCredit:purchaseRow.priceInCurrencyCoins', { givenCredit: offeredLevel.givenCredit })}
      </Strong>
      <PendrixButton
        text={t('LoadFitCredit:Body.buyDiscountButton')}
        backgroundColor={useMainColor()}
        isLoading={start.isRunning}
        onPress={onPressPurchase}
        style={styles.loadButton}
        testID="loadFitCredit"
      />
    </View>
  );
});

const Offer = observer(function Offer() {
  const { load, offeredLevel, isHaveMoreLoadLevelsToGo, showModal } = useFitCreditStore();
  const { userSum, givenCredit } = offeredLevel ?? {};
  useFreshLoad(load);
  return (
    <LoadState load={load}>
      <ScrollView>
        {settings.PARTNER_CLUBS_IMAGE_URL !== undefined && (
          <ImageWithCache uri={settings.PARTNER_CLUBS_IMAGE_URL} style={styles.picture} />
        )}
        <View style={styles.page}>
          <Strong isCentered>
            {!isHaveMoreLoadLevelsToGo && t('LoadFitCredit:Body.offerDescription.noLevelsLeft')}
            {isHaveMoreLoadLevelsToGo &&
              !!userSum &&
              !!givenCredit &&
              t('LoadFitCredit:Body.offerDescription', { userSum, givenCredit })}
          </Strong>
          <LevelsTable />
          <PendrixButton
            variant="plain"
            text={t('FitCredit:loadLevels.title')}
            iconName="information-circle-outline"
            onPress={() => showModal('loadLevels')}
            testID="aboutLevels"
          />
          <Questions />
        </View>
      </ScrollView>
      <PurchaseRow />
    </LoadState>
  );
});

/** The fit-credit balance, the ladder of loads, and the way to load the next. */
export function ScreenFitCredit() {
  return (
    <FitCreditStoreProvider>
      <ScreenRoot>
        <TopBar isBack center={<HeadLine>{t('LoadFitCredit:TopBar.title')}</HeadLine>} right={<TopBarMoney />} />
        <Offer />
        <FitCreditModals />
      </ScreenRoot>
    </FitCreditStoreProvider>
  );
}

const styles = StyleSheet.create({
  money: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingEnd: 14 },
  picture: { width: '100%', aspectRatio: 1.76 },
  page: { gap: 14, padding: 20 },
  purchaseRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  loadButton: { minWidth: 140 },
  credit: { flex: 1 },
});
