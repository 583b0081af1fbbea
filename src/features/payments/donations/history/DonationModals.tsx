import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import {
  donate,
  MODAL_DONATE_CONFIRM,
  MODAL_DONATE_FETCHING,
  MODAL_DONATE_HIDDEN,
  MODAL_DONATE_SUCCESS,
  modalDonateCloseSuccess,
  setIsErrorDialogVisible,
  setModalDonateMode,
} from '@/core/actions/slices/donations';
import { useActionState } from '@/core/actions/useActionState';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { persistQuietly } from '@/core/user/persist';
import { images } from '@/editions/pictures/images';
import { Checkbox } from '@/ui/choices/Checkbox';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Popups } from '@/ui/overlay/Popups';
import { Body } from '@/ui/text/typography';
import { useDonationPictures } from '../donationPictures';
import { ModalSuccessDonation } from '../ModalSuccessDonation';

const SkipConfirmation = observer(function SkipConfirmation() {
  const { userInfoStore } = useRootStore();
  function toggle(wasChecked: boolean) {
    userInfoStore.isCheckedDonationPressed = !wasChecked;
    void persistQuietly(userInfoStore);
  }
  return (
    <Checkbox value={userInfoStore.isCheckedDonationPressed} onPress={toggle} style={styles.skip}>
      <Body>{t('donations:confirm.skip')}</Body>
    </Checkbox>
  );
});

/** The confirmation, which also shows the request under way; the thanks; and the server's refusal. */
export const DonationModals = observer(function DonationModals() {
  const { heart } = useDonationPictures();
  const { dispatch } = useRootStore().reduxStore;
  const { modalDonateMode: mode, coinsToDonate, activeFundraiser, ...dialog } = useActionState('donations');
  const coins = Number(coinsToDonate);
  const orgName = activeFundraiser?.orgName ?? '';
  const isFetching = mode === MODAL_DONATE_FETCHING;
  const cancelDonatePressed = () => isFetching || dispatch(setModalDonateMode(MODAL_DONATE_HIDDEN));
  const onPressErrorOk = () => dispatch(setIsErrorDialogVisible(false));
  return (
    <Popups>
      <SimpleModal
        isVisible={mode === MODAL_DONATE_CONFIRM || isFetching}
        mainImage={<Illustration pictures={[heart, images.coinsImage]} size={130} />}
        title={t('donations:confirm.title', { coins: formatWithCommas(coins) })}
        description={t('donations:confirm.description', { orgName })}
        bottomComponent={!isFetching && <SkipConfirmation />}
        isLoading={isFetching}
        okText={t('donations:donate')}
        onOkPress={() => dispatch(donate())}
        testIdOkBtn="confirmDonation"
        cancelText={t('donations:confirm.cancel')}
        onCancelPress={cancelDonatePressed}
        onBackdropPress={cancelDonatePressed}
      />
      <ModalSuccessDonation
        isVisible={mode === MODAL_DONATE_SUCCESS && coinsToDonate !== null}
        coins={coins}
        orgName={orgName}
        closeAfterSuccessPressed={() => dispatch(modalDonateCloseSuccess())}
      />
      <SimpleModal
        isVisible={dialog.isErrorDialogVisible}
        mainImage={<Illustration pictures={[images.emptyWallet]} size={120} />}
        title={t('donations:error.title')}
        description={dialog.errorDialogMsg}
        okText={t('donations:success.close')}
        onOkPress={onPressErrorOk}
        onBackdropPress={onPressErrorOk}
        testIdOkBtn="closeDonationError"
      />
    </Popups>
  );
});

const styles = StyleSheet.create({ skip: { alignSelf: 'center', marginTop: 12 } });
