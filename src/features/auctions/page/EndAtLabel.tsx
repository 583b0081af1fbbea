/*
 * Shows the time left until an auction ends, with a button that reloads the auction, or a hammer
 * and a closing text once it is over. The store decides which: its own clock moves the state to
 * 'ended', so the label changes without a press or a new prop.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Spinner } from '@/ui/states/Spinner';
import { Body, Strong } from '@/ui/text/typography';
import { getTimeLeft } from '@/ui/timers/timeUnits';
import { useSecondsLeft } from '@/ui/timers/useSecondsLeft';
import { SegmentPicture } from '../look/SegmentPicture';
import { Digits } from '../timers/Digits';
import { RefreshButton } from '../timers/RefreshButton';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

/** The older page's countdown, or the word that the auction is over. */
export const EndAtLabel = observer(function EndAtLabel({ endAt }: { endAt: string }) {
  const store = useStoreAuctionInfo();
  if (store.state === 'ended') {
    return (
      <View style={styles.label}>
        <SegmentPicture name="hammerImage" size={64} />
        <Strong>{t('AuctionInfo:finish.text')}</Strong>
      </View>
    );
  }
  // A press calls getScreenData(true), which turns on the small spinner. The spinner then takes
  // the place of both the button and the digits, so no second press can be made during the load.
  return (
    <View style={styles.label}>
      <Body color={theme.textMuted}>{t('AuctionInfo:endAt.text')}</Body>
      <View style={styles.row}>
        {store.isFetchingSmallSpinner ? (
          <Spinner size="large" testID="refreshingAuction" />
        ) : (
          <>
            <RefreshButton color={theme.text} onRefresh={() => store.getScreenData(true)} />
            <CountDown endAt={endAt} />
          </>
        )}
      </View>
    </View>
  );
});

/**
 * The spinner unmounts this component, so its timer hook starts afresh after a refresh.
 */
function CountDown({ endAt }: { endAt: string }) {
  return <Digits fields={getTimeLeft(useSecondsLeft({ timerEndAt: endAt }), Infinity)} look="olderPage" />;
}

const styles = StyleSheet.create({
  label: { alignItems: 'center', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 50 },
});
