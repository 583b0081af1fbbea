import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PendrixButton, type ButtonProps } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { Caption } from '@/ui/text/typography';
import { useAuctionLook } from '../look/auctionLook';
import { AuctionCoin } from '../look/Coins';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';
import { getSprintAuctionPeriodText } from '../sprintPeriodText';

/** The button that starts a bid. In a sprint, the line under it says which coins count and leads to the explanation. */
export const BidButton = observer(function BidButton(props: Pick<ButtonProps, 'text' | 'isFinal' | 'onPress' | 'ref'>) {
  const store = useStoreAuctionInfo();
  const { bidButton, sprintText } = useAuctionLook();
  const coinsEffectiveFrom = store.auction?.coinsEffectiveFrom;
  return (
    <>
      <PendrixButton
        {...props}
        testID="bidButton"
        isLoading={store.bidding.isSending}
        trailing={<AuctionCoin />}
        style={[styles.button, bidButton]}
      />
      {!!coinsEffectiveFrom && (
        <PlatformTouchable
          testID="sprintInfoLink"
          hitSlop={8}
          onPress={() => store.show('isModalSprintAuctionInfoVisible')}
          style={styles.sprint}
        >
          <Caption isCentered color={sprintText} style={styles.sprintText}>
            {getSprintAuctionPeriodText(coinsEffectiveFrom)}
          </Caption>
          <Icon name="information-circle-outline" size={17} color={sprintText} />
        </PlatformTouchable>
      )}
    </>
  );
});

/** The older page's button, which names the step that it adds. */
export const AddBidButton = observer(function AddBidButton() {
  const { bidStep, bidding, rootStore } = useStoreAuctionInfo();
  const isAskedFirst = !rootStore.userInfoStore.isDontShowModalApproveBidAnymore;
  const text = `${t('AuctionInfo:addBid.button')} ${t('AuctionInfo:addBid.button.bidStep', { bidStep })}`;
  return <BidButton isFinal={!isAskedFirst} text={text} onPress={() => bidding.addBid()} />;
});

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', height: 48 },
  sprint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  sprintText: { flexShrink: 1, fontFamily: theme.fonts.semi },
});
