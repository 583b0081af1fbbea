/*
 * Explains the sprint rule in fixed texts around one variable part, the date from which coins
 * count. That date comes from the auction in the page's store and is written in the user's own
 * format. Both ways of closing run the same handler, which hides the dialog and reports an
 * analytics event.
 */
import stopwatch from 'fluentui-emoji/icons/flat/stopwatch.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { DATE_FORMAT } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { Body, Heading, Strong } from '@/ui/text/typography';
import { editionPictures } from '../look/pictures';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';

/** Explains which coins count in a sprint auction. */
export const ModalSprintAuctionInfo = observer(function ModalSprintAuctionInfo() {
  const store = useStoreAuctionInfo();
  // The auction may not be loaded yet, in which case `formatDate` receives undefined for the date.
  // `||` is used and not `??`, so an empty format text also falls back to `DATE_FORMAT`.
  const date = formatDate(store.auction?.coinsEffectiveFrom, store.rootStore.userInfoStore.dateFormat || DATE_FORMAT);
  const title = t('AuctionInfo:modalSprintAuctionInfo.text1');

  // The OK button and the backdrop both end here, so either one reports the event. It is sent on
  // closing, not on opening: a dialog still on screen has not been counted.
  function close() {
    store.hide('isModalSprintAuctionInfoVisible');
    sendAnalyticsEvent(analyticEventNumbers.AUCTION_SHOW_SPRINT_INFO.name);
  }

  return (
    <PendrixCommonModal
      isVisible={store.isModalSprintAuctionInfoVisible}
      accessibilityLabel={title}
      testID="modalSprintAuctionInfo"
      okText={t('AuctionInfo:modalSprintAuctionInfo.closebtn')}
      onOkPress={close}
      onBackdropPress={close}
    >
      <View style={styles.body}>
        <Illustration pictures={[stopwatch, editionPictures.hammer]} size={110} />
        <Heading isCentered>{title}</Heading>
        <Body isCentered>{t('AuctionInfo:modalSprintAuctionInfo.text2')}</Body>
        <Strong isCentered color={theme.accentText}>
          {t('AuctionInfo:modalSprintAuctionInfo.date', { date })}
        </Strong>
        <Strong isCentered marginTop={14}>
          {t('AuctionInfo:modalSprintAuctionInfo.text3')}
        </Strong>
        <Body isCentered>{t('AuctionInfo:modalSprintAuctionInfo.text4')}</Body>
      </View>
    </PendrixCommonModal>
  );
});

const styles = StyleSheet.create({ body: { alignSelf: 'stretch', gap: 6 } });
