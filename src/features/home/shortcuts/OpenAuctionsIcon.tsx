import { observer } from 'mobx-react-lite';
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { HomeShortcut } from './HomeShortcut';
import { HummerAnimation } from './HummerAnimation';
import { openAuctions } from './openAuctions';

/** The swinging hammer that shows while auctions are open. */
export const OpenAuctionsIcon = observer(function OpenAuctionsIcon() {
  const { userInfoStore, screens } = useRootStore();
  const { segmentId } = userInfoStore;
  const auctionIds = screens.storeHome.activeAuctionIds ?? [];
  if (auctionIds.length === 0) return null;

  function onPress() {
    const appType = getAppType();
    const isHalvrenHome = segmentId === HALVREN_SEGMENT_ID;
    const details = { auctionId: auctionIds[0], ...(!isHalvrenHome && { appType, segmentId }) };
    logAnalyticEvent(analyticEventNumbers.PRESS_HOME_ACTIVE_AUCTIONS, auctionIds.length > 1 ? undefined : details);
    openAuctions(auctionIds, isHalvrenHome || appType === appTypes.HALVREN);
  }

  return (
    <HomeShortcut
      testID="openAuctionsIcon"
      label={t('home:shortcuts.auctions')}
      accessibilityLabel={t('home:accessibility.openAuctions.icon')}
      onPress={onPress}
    >
      <HummerAnimation size={38} />
    </HomeShortcut>
  );
});
