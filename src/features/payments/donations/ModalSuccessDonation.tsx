import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import { observer } from 'mobx-react-lite';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ShareWhatsAppButton } from '@/ui/sharing/ShareWhatsAppButton';
import { useDonationPictures } from './donationPictures';

interface Props {
  isVisible: boolean;
  coins: number;
  orgName?: string;
  closeAfterSuccessPressed: () => unknown;
}

/** Thanks the user, and offers to spread the word. */
export const ModalSuccessDonation = observer(function ModalSuccessDonation(props: Props) {
  const { isVisible, coins, orgName, closeAfterSuccessPressed } = props;
  const { heart, trophy } = useDonationPictures();
  const { segmentId, tabsColor } = useRootStore().userInfoStore;
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<Illustration pictures={[heart, partyPopper, trophy]} size={140} />}
      title={t('donations:success.title')}
      description={t('donations:success.description', { coins: formatWithCommas(coins), orgName: orgName ?? '' })}
      bottomComponent={
        <ShareWhatsAppButton coins={coins} orgName={orgName} segmentId={segmentId} style={{ marginTop: 12 }} />
      }
      btnColor={tabsColor}
      okText={t('donations:success.close')}
      onOkPress={closeAfterSuccessPressed}
      onBackdropPress={closeAfterSuccessPressed}
      testIdOkBtn="closeDonationSuccess"
    />
  );
});
