/*
 * Draws a bell with a badge that opens the activities screen. The user store drives the spoken
 * label, and a press clears its unseen flag, which brings back the plain label. The click is
 * reported only when `isHalvren` is set or the app is TUSLAN.
 */
import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getScreenDimensions } from '@/editions/scale';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Icon } from '../Icon';
import { NotificationsCircle } from './badges';
import { TopBarButton } from './TopBarIcon';
import { TOP_BAR_HEIGHT, useTopBarTint } from './TopBarRow';

/**
 * Worked out once, as the module loads: a screen 359 wide gets half the bar's height, one 360 wide
 * the full height.
 */
const SIZE = { width: getScreenDimensions().width < 360 ? TOP_BAR_HEIGHT / 2 : TOP_BAR_HEIGHT };

/** The bell that opens the notifications, with the number of unseen ones. */
export const NotificationsIcon = observer(function NotificationsIcon({ isHalvren }: { isHalvren?: boolean }) {
  const user = useRootStore().userInfoStore;

  function openNotifications() {
    navigate(routes.ACTIVITIES);
    user.isHasUnSeenActivities = false;
    if (isHalvren || getAppType() === appTypes.TUSLAN) {
      sendAnalyticsEvent(analyticsEvents.ACTIVITIES_ICON_CLICK, {
        userId: user.userId,
        appType: getAppType(),
        segmentId: user.segmentId,
      });
    }
  }

  // The flag alone chooses the wording; the count only fills in the unseen text.
  const label = user.isHasUnSeenActivities
    ? t('topBar:notifications.unseen', { count: user.unSeenActivitiesCount })
    : t('topBar:notifications');
  return (
    <TopBarButton accessibilityLabel={label} testID="notificationsIcon" style={SIZE} onPress={openNotifications}>
      <Icon name="notifications-outline" size={28} color={useTopBarTint()} />
      <NotificationsCircle />
    </TopBarButton>
  );
});
