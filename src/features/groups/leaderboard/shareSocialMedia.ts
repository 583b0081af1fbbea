/*
 * Puts the user's place and steps into a translated message, sends it out by one of two ways, and
 * logs the event. Nothing here is awaited, so the caller goes on at once and the event says that
 * sharing was started, not that it was completed.
 */
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getWhatsAppShareLink } from '@/core/links/buildLinks';
import { withAppLink } from '@/core/links/getAppLink';
import { openLink } from '@/core/links/openLink';
import { shareText } from '@/core/links/shareText';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { getClientName } from '@/editions/appName';

/** Shares the user's place: through WhatsApp, or in CORVENA_ORG through the share sheet. */
export function shareSocialMedia(
  { position, steps = 0 }: { position?: number; steps?: number },
  groupName?: string,
): void {
  const { segmentId } = getRootStore().userInfoStore;
  const segmentName = getClientName();
  // Only a null or undefined `groupName` gives way to the client's name; an empty one stays empty.
  const place = { currUserSteps: formatSteps(steps), currUserNumber: position, groupName: groupName ?? segmentName };

  if (getIsCorvenaOrg()) {
    const message = withAppLink(t('CorvenaOrg.groupmain:shareSteps', { ...place, segmentName }));
    // The promise is not returned, so a failure has to be caught here or it would become an
    // unhandled rejection.
    shareText({ message, title: t('CorvenaOrg.groupmain:shareSteps.title') }).catch((error: unknown) =>
      logException(error, 'shareSocialMedia'),
    );
  } else {
    void openLink(getWhatsAppShareLink(withAppLink(t('groupmain:groupmainContainer.shareUrl2', place, segmentId))));
  }
  logAnalyticEvent(analyticEventNumbers.EVENT_SHARE_GROUP_MY_PLACE);
}
