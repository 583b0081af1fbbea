import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Popover } from '@/ui/sheets/Popover';
import { Body, Strong } from '@/ui/text/typography';
import { AuctionCoin } from '../look/Coins';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';
import { getSprintAuctionPeriodText } from '../sprintPeriodText';
import type { EditionBar } from './EditionTopBar';

interface Props {
  look?: EditionBar['coinsLook'] | 'row';
  isBold?: boolean;
}

/** The user's coins. During a sprint they are those that count for it, and a press explains why. */
export const UsableCoins = observer(function UsableCoins({ look, isBold }: Props) {
  const store = useStoreAuctionInfo();
  const anchor = useRef<ViewInstance>(null);
  const coinsEffectiveFrom = store.auction?.coinsEffectiveFrom;
  if (!coinsEffectiveFrom || store.state !== 'running') return <TopBarCoins look={look} isBold={isBold} />;

  const { coinsUserCanUse } = store;
  const title = t('couponTypes:auctionType.explanation.title');
  const close = () => store.hide('showPopoverSprintExplanation');
  return (
    <>
      <PlatformTouchable ref={anchor} testID="sprintCoins" onPress={() => store.show('showPopoverSprintExplanation')}>
        <TopBarCoins look={look} isBold={isBold} coins={coinsUserCanUse} />
      </PlatformTouchable>
      <Popover
        isVisible={store.showPopoverSprintExplanation}
        anchor={anchor}
        width={310}
        onClose={close}
        accessibilityLabel={title}
        testID="sprintExplanation"
      >
        <CloseIconButton onPressClose={close} buttonStyle={styles.close} />
        <View style={styles.title}>
          <AuctionCoin size={20} />
          <Strong style={styles.titleText}>{title}</Strong>
        </View>
        <Body isCentered>{getSprintAuctionPeriodText(coinsEffectiveFrom, true)}</Body>
      </Popover>
    </>
  );
});

const styles = StyleSheet.create({
  close: { top: -4, start: -4 },
  title: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 6, marginStart: 42, marginBottom: 10 },
  titleText: { flex: 1 },
});
