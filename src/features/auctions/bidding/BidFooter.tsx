import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Popover } from '@/ui/sheets/Popover';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';
import { BidButton } from './BidButton';
import { PopoverContent } from './PopoverContent';

/** The foot of the newer page while the auction runs: the bid button, and the steps that it opens. */
export const BidFooter = observer(function BidFooter() {
  const store = useStoreAuctionInfo();
  const anchor = useRef<ViewInstance>(null);
  const { width } = useWindowDimensions();
  if (store.state !== 'running') return null;

  const label = t('AuctionInfo:addBid.button');
  return (
    <View style={styles.footer}>
      <BidButton ref={anchor} text={label} onPress={() => store.show('showPopover')} />
      <Popover
        isVisible={store.showPopover}
        anchor={anchor}
        width={width * 0.85}
        onClose={() => store.hide('showPopover')}
        accessibilityLabel={label}
        testID="bidPopover"
      >
        <PopoverContent />
      </Popover>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: {
    gap: 8,
    paddingHorizontal: 25,
    paddingVertical: 11,
    backgroundColor: theme.surface,
    boxShadow: '0 -5px 12px rgba(5, 4, 4, 0.06)',
  },
});
