import creditCard from 'fluentui-emoji/icons/flat/credit-card.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useFreshLoad } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { Heading } from '@/ui/text/typography';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CreditCardImage } from '../CreditCardImage';
import { LockRow } from '../LockRow';
import { CreditCardsStoreProvider, useCreditCardsStore } from './StoreCreditCards';

const SavedCard = observer(function SavedCard() {
  const { load, lastFourDigits, deleteCreditCard } = useCreditCardsStore();
  useFreshLoad(load);
  return (
    <LoadState load={load}>
      {lastFourDigits ? (
        <ScrollView contentContainerStyle={styles.page}>
          <CreditCardImage width={280} lastFourDigits={lastFourDigits} />
          <Heading isCentered>{t('creditCardScreen:endsWith', { lastFourDigits })}</Heading>
          <LockRow />
          <PendrixButton
            text={t('creditCardScreen:delete')}
            iconName="trash-outline"
            isLoading={deleteCreditCard.isRunning}
            onPress={deleteCreditCard.run}
            style={styles.button}
            testID="deleteCard"
            isFinal
          />
        </ScrollView>
      ) : (
        <EmptyState
          picture={creditCard}
          title={t('creditCardScreen:empty.title')}
          description={t('creditCardScreen:empty.description')}
          testID="noSavedCard"
        />
      )}
    </LoadState>
  );
});

/** Shows the saved card, and deletes it. */
export function ScreenCreditCards() {
  return (
    <CreditCardsStoreProvider>
      <ScreenRoot>
        <TopBar isBack center={<HeadLine>{t('creditCardScreen:header')}</HeadLine>} />
        <SavedCard />
      </ScreenRoot>
    </CreditCardsStoreProvider>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20, paddingTop: 40 },
  button: { alignSelf: 'center', minWidth: '50%' },
});
