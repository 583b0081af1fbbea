/*
 * Shows the amount about to be bid and waits for a yes or no. Visibility, amounts and the checkbox
 * state all come from the page's store, and the answers go back to its `bidding` part, so the
 * dialog holds no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { Body, Caption, Heading } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import { Coins } from '../look/Coins';
import { SegmentPicture } from '../look/SegmentPicture';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';

/** Asks before a bid of the auction's own step. */
export const ModalApproveBid = observer(function ModalApproveBid() {
  // The amount shown is the leading bid plus one step: with a leading bid of 120 and a step of 5
  // it reads 125. Both are observed, so a bid that raises `highestBid` while the dialog is open
  // changes the figure on screen.
  const { isModalApproveBidIsVisible, highestBid, bidStep, bidding } = useStoreAuctionInfo();
  const color = readableOnWhite(useMainColor(), theme.accentText);
  const title = t('AuctionInfo:approveBidModal.title');
  // Shared by the cancel button and the backdrop, so both routes tell `bidding` that the approval
  // was refused. `bidding.approve.run`, in contrast, is handed over without a wrapper and must
  // work without `bidding.approve` as its `this`.
  const cancel = () => bidding.cancelApproval();
  return (
    <PendrixCommonModal
      isVisible={isModalApproveBidIsVisible}
      accessibilityLabel={title}
      testID="modalApproveBid"
      okText={t('AuctionInfo.confirmModal.ok')}
      onOkPress={bidding.approve.run}
      testIdOkBtn="approveBidOk"
      cancelText={t('AuctionInfo.confirmModal.cancel')}
      onCancelPress={cancel}
      onBackdropPress={cancel}
      bottomComponent={
        <Caption isCentered marginTop={8}>
          {t('AuctionInfo:approveBidModal.footerText')}
        </Caption>
      }
    >
      <View style={styles.body}>
        <SegmentPicture name="approveBidHammer" />
        <Heading isCentered>{title}</Heading>
        <Coins amount={highestBid + bidStep} fontSize={36} testID="bidToApprove" />
        <Checkbox
          value={bidding.modalApproveBidCheckBoxIsChecked}
          onPress={() => bidding.toggleModalApproveBidCheckBoxIsChecked()}
          checkedColor={color}
          borderColor={color}
        >
          <Body>{t('AuctionInfo.confirmModal.dontShowAgain')}</Body>
        </Checkbox>
      </View>
    </PendrixCommonModal>
  );
});

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 8 } });
