import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { RED_ERROR, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { Caption } from '@/ui/text/typography';
import { PaymentTopBar } from '../../PaymentTopBar';
import { useDonationPictures } from '../donationPictures';
import { ActiveDonation } from './ActiveDonation';
import { createFundraisersLoad } from './createFundraisersLoad';
import { DonationModals } from './DonationModals';
import { FundraiserCard } from './FundraiserCard';

function NoConnectionBar() {
  if (useActionState('network').isConnected) return null;
  return (
    <View role="alert" style={styles.noConnection}>
      <Caption isCentered color={TEXT_WHITE}>
        {t('common:noConnection.NoConnectionText')}
      </Caption>
    </View>
  );
}

/** The open fundraiser beside those that have ended. */
export const ScreenDonations = observer(function ScreenDonations() {
  const rootStore = useRootStore();
  const { emptyStateHistory } = useDonationPictures();
  const { activeFundraiser, pastFundraisers, shouldStartOnHistory } = useActionState('donations');
  const [view, setView] = useState(shouldStartOnHistory ? 'history' : 'active');
  const [load] = useState(() => createFundraisersLoad(rootStore));
  useEffect(() => void load.run(), [load]);
  useFreshLoad(load);

  const body =
    view === 'active' ? (
      <ActiveDonation isLoaded={load.status === 'ready'} reload={load.refresh} />
    ) : (
      <List
        data={pastFundraisers}
        renderItem={({ item }) => <FundraiserCard {...item} />}
        ListEmptyComponent={<EmptyState picture={emptyStateHistory} title={t('donations:NoPreviousDonationText')} />}
        contentContainerStyle={styles.list}
      />
    );
  const hasEarlierData = activeFundraiser !== null || pastFundraisers.length > 0;

  return (
    <ScreenRoot style={styles.root}>
      <PaymentTopBar title={t('donations:donationsContainer.header')} />
      <SegmentedTabs
        tabs={[
          { value: 'active', label: t('donations:tabs.active'), testID: 'activeDonationTab' },
          { value: 'history', label: t('donations:tabs.history') },
        ]}
        selected={view}
        onSelect={setView}
        style={styles.tabs}
      />
      {hasEarlierData ? body : <LoadState load={load}>{body}</LoadState>}
      <DonationModals />
      <NoConnectionBar />
    </ScreenRoot>
  );
});

const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  tabs: { marginTop: 16, marginHorizontal: 16 },
  list: { flexGrow: 1, gap: 14, padding: 16 },
  noConnection: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 30,
    justifyContent: 'center',
    backgroundColor: RED_ERROR,
  },
});
