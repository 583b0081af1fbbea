import { StyleSheet } from 'react-native';
import { donate, MODAL_DONATE_CONFIRM, setCoinsToDonate, setModalDonateMode } from '@/core/actions/slices/donations';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { AmountInput } from '../AmountInput';
import { NoFundRaiser } from '../NoFundRaiser';
import { OrganizationCard } from '../OrganizationCard';
import { useShownGift } from '../useShownGift';
import { FundraiserCard } from './FundraiserCard';
import { onPressBusiness } from './onPressBusiness';

/** The open fundraiser, with the amount to give and the way to its sponsor. */
export function ActiveDonation({ isLoaded, reload }: { isLoaded: boolean; reload: () => unknown }) {
  const rootStore = useRootStore();
  const { dispatch } = rootStore.reduxStore;
  const { activeFundraiser, coinsToDonate } = useActionState('donations');
  useShownGift(isLoaded ? activeFundraiser : null);
  if (!activeFundraiser) return <NoFundRaiser />;

  const onCoinsToDonateChange = (text: string) => /^[0-9]*$/.test(text) && dispatch(setCoinsToDonate(text));
  const onPressDonate = () =>
    dispatch(rootStore.userInfoStore.isCheckedDonationPressed ? donate() : setModalDonateMode(MODAL_DONATE_CONFIRM));

  return (
    <FormScroll contentContainerStyle={styles.page}>
      <FundraiserCard {...activeFundraiser} />
      <AmountInput value={coinsToDonate ?? ''} onChangeText={onCoinsToDonateChange} />
      <PendrixButton
        text={t('donations:donate')}
        iconName="heart"
        disabled={!Number(coinsToDonate)}
        onPress={onPressDonate}
        testID="donate"
      />
      <OrganizationCard {...activeFundraiser} />
      {activeFundraiser.sponsor && (
        <PendrixButton
          variant="outlined"
          text={t('donations:sponsor')}
          onPress={() => {
            reload();
            onPressBusiness(rootStore, activeFundraiser.sponsor);
          }}
          testID="sponsor"
        />
      )}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { gap: 14, padding: 16 } });
