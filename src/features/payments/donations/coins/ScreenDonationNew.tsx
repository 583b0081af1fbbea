import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { setShouldStartOnHistory } from '@/core/actions/slices/donations';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { useFreshLoad, useOnFocus } from '@/navigation/focus';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Card } from '@/ui/cards/Card';
import { FieldError } from '@/ui/fields/FieldError';
import { FormScroll } from '@/ui/fields/FormScroll';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { Heading } from '@/ui/text/typography';
import { PaymentTopBar } from '../../PaymentTopBar';
import { AmountInput } from '../AmountInput';
import { ModalSuccessDonation } from '../ModalSuccessDonation';
import { NoFundRaiser } from '../NoFundRaiser';
import { OrganizationCard } from '../OrganizationCard';
import { StatisticsStripNew } from './StatisticsStripNew';
import { DonationsStoreProvider, useDonationsStore } from './StoreDonations';

const CoinsToDonateInputNew = observer(function CoinsToDonateInputNew() {
  const store = useDonationsStore();
  return (
    <Card style={styles.amount}>
      <Heading role="heading" isCentered>
        {store.activeFundraiser?.orgName}
      </Heading>
      <View style={styles.row}>
        <View style={styles.field}>
          <AmountInput value={store.coinsToDonate} onChangeText={store.setCoinsToDonate} />
        </View>
        <PendrixButton
          text={t('donations:donate')}
          iconName="heart"
          backgroundColor={store.rootStore.userInfoStore.tabsColor}
          isLoading={store.donate.isRunning}
          onPress={store.donate.run}
          testID="donate"
        />
      </View>
      <FieldError isCentered text={store.errorMessage} />
    </Card>
  );
});

const DonationsNew = observer(function DonationsNew() {
  const store = useDonationsStore();
  const fundraiser = store.activeFundraiser;
  useFreshLoad(store.load);
  // The older screen, which opens from here, takes gifts too.
  useOnFocus(() => store.load.isOld(0) && store.load.refresh());

  function openHistory() {
    store.rootStore.reduxStore.dispatch(setShouldStartOnHistory(true));
    navigate(routes.DONATIONS);
  }

  return (
    <>
      <LoadState load={store.load}>
        <FormScroll>
          {fundraiser ? (
            <>
              <ImageWithCache uri={fundraiser.backgroundUrl} style={StyleSheet.absoluteFill} />
              <View style={styles.cards}>
                <CoinsToDonateInputNew />
                <StatisticsStripNew {...fundraiser} />
                <OrganizationCard {...fundraiser} />
              </View>
            </>
          ) : (
            <NoFundRaiser />
          )}
          <PendrixButton
            variant="plain"
            text={t('donations:tabs.history')}
            iconName="time-outline"
            onPress={openHistory}
            style={styles.history}
            testID="pastDonations"
          />
        </FormScroll>
      </LoadState>
      <Popups>
        <ModalSuccessDonation
          isVisible={store.isSuccessModalVisible}
          coins={store.donatedCoins}
          orgName={fundraiser?.orgName}
          closeAfterSuccessPressed={store.closeAfterSuccessPressed}
        />
      </Popups>
    </>
  );
});

/** Gives coins to the open fundraiser. */
export function ScreenDonationNew() {
  return (
    <DonationsStoreProvider>
      <ScreenRoot style={styles.root}>
        <PaymentTopBar title={t('donations:donationsContainer.header')} />
        <DonationsNew />
      </ScreenRoot>
    </DonationsStoreProvider>
  );
}

const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  cards: { gap: 14, flexGrow: 1, paddingTop: 145, paddingHorizontal: 16 },
  amount: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  history: { margin: 16, backgroundColor: theme.surface },
});
