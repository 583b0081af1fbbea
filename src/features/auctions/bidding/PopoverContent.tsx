import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { directionStyles } from '@/ui/text/direction';
import { Body, Figure, Strong } from '@/ui/text/typography';
import { useAuctionLook } from '../look/auctionLook';
import { Coins } from '../look/Coins';
import { BusinessCoupons } from '../page/BusinessCoupons';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';

/** The user's coins against the leading bid, then three steps, or why there are none. */
export const PopoverContent = observer(function PopoverContent() {
  const store = useStoreAuctionInfo();
  const close = () => store.hide('showPopover');
  return (
    <>
      <CloseIconButton onPressClose={close} buttonStyle={styles.close} />
      <StatusRow text={t('AuctionInfo:popover.text1')} amount={store.coinsUserCanUse} testID="popoverCoins" />
      <StatusRow text={t('AuctionInfo:popover.text2')} amount={store.highestBid} testID="popoverLeadingBid" />
      {store.isEligibleToBid ? (
        <View style={styles.options}>
          <Strong isCentered>{t('AuctionInfo:popover.text4')}</Strong>
          <View style={styles.steps}>
            {[0, 1, 2].map((index) => (
              <BidImageButton key={index} step={store.bidStepsOptions[index]} />
            ))}
          </View>
        </View>
      ) : (
        <View style={styles.options}>
          <Body isCentered>
            {t(store.isLeading ? 'AuctionInfo:modalAuctionError.errorCode6' : 'AuctionInfo:popover.text3New')}
          </Body>
          <BusinessCoupons text="AuctionInfo:popover.text5" onLeave={close} testID="popoverCouponsLink" />
        </View>
      )}
    </>
  );
});

function StatusRow({ text, amount, testID }: { text: string; amount: number; testID: string }) {
  return (
    <View style={styles.status}>
      <Body canShrink color={theme.textMuted}>
        {text}
      </Body>
      <Coins amount={Math.floor(amount)} fontSize={18} testID={testID} />
    </View>
  );
}

const BidImageButton = observer(function BidImageButton({ step }: { step: number | undefined }) {
  const store = useStoreAuctionInfo();
  const { backgroundColor, picture, color } = useAuctionLook().stepButton;
  const isEnabled = step !== undefined && store.canAfford(step);
  return (
    <PlatformTouchable
      testID={`bidStep-${step ?? 'none'}`}
      disabled={!isEnabled}
      onPress={isEnabled ? () => store.bidding.bidWithStep(step) : undefined}
      style={[styles.step, { backgroundColor }, !isEnabled && styles.dimmed]}
    >
      {picture !== undefined && <CommonImage source={picture} style={StyleSheet.absoluteFill} />}
      <Figure color={color} style={directionStyles.ltr}>
        +{step}
      </Figure>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  close: { top: -4, start: -4 },
  status: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginStart: 46,
    marginEnd: 12,
  },
  options: { gap: 12, marginTop: 10, paddingTop: 12, paddingBottom: 4, borderTopWidth: 1, borderColor: theme.border },
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 18 },
  step: {
    minWidth: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 31,
  },
  dimmed: { opacity: 0.5 },
});
