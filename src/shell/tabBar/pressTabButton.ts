import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { navigate, openDrawer } from '@/navigation/actions';
import { endGuard } from '@/navigation/secondTap';
import type { RootStore } from '../RootStore';
import type { TabButton } from './tabButtons';

/** A tap on any button of the bar but the features menu's, which has a store of its own. */
export function pressTabButton(
  { opens, waitsForTour, clearsBadge, event }: TabButton,
  { userInfoStore: user, homeCorvenaOrgStore }: RootStore,
): void {
  if (waitsForTour && homeCorvenaOrgStore.tour.isOnSelfServiceTour) return;
  if (opens === 'drawer') openDrawer();
  else if (opens !== 'featuresMenu') {
    navigate(opens);
    // The bar stays under the finger: whoever has missed a tab taps the one beside it at once.
    endGuard();
  }
  if (clearsBadge) user.isHasUnSeenActivities = false;
  if (event) sendAnalyticsEvent(event, { userId: user.userId, segmentId: user.segmentId });
}
