/*
 * Turns a server record into the handlers that the popup's forms attach to their controls. Each
 * has the popup closed, then sends an analytics event, and the two for presses go on to a link or
 * a route. The event names depend on the edition, except for the picture's press, which has the
 * same name everywhere.
 */
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getAppType } from '@/core/appTypes';
import { openLink } from '@/core/links/openLink';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { byEdition } from '@/editions/byEdition';
import { navigateToServerRoute } from '@/navigation/actions';
import type { OnOpenModalParams } from './contract';

const PRESS_EVENT = 'onOpenModalPress';

/** Lets the popup go before the next screen comes. */
const PICTURE_PRESS_DELAY_MS = 300;

function getEvents() {
  const own = { ok: PRESS_EVENT, exit: 'onOpenModalExit' };
  const generic = { ok: 'OnOpenModalPendrix', exit: 'OnOpenModalPendrixExit' };
  return byEdition({ default: generic, MEROVA: own, TUSLAN: own, CORVENA_ORG: own });
}

/** What the controls of the server's popup do. Each closes it and reports. */
export function getOnOpenActions(record: OnOpenModalParams, { userId, segmentId }: UserInfoStore, onClose: () => void) {
  const events = getEvents();

  function closeWith(event: string) {
    onClose();
    sendAnalyticsEvent(event, { userId, appType: getAppType(), segmentId, reference: record.reference });
  }

  // With neither a link nor a route, a press only closes and reports.
  function follow(link: string | undefined) {
    if (link) void openLink(link);
    else if (record.buttonPressRoute) navigateToServerRoute(record.buttonPressRoute, record.routeParams);
  }

  return {
    exit: () => closeWith(events.exit),
    pressOk: () => {
      closeWith(events.ok);
      follow(record.buttonPressExternalLink);
    },
    pressPicture: () => {
      closeWith(PRESS_EVENT);
      // Nothing cancels this timer on unmounting, so it still fires once the popup is gone.
      setTimeout(() => follow(record.imagePressExternalLink), PICTURE_PRESS_DELAY_MS);
    },
  };
}
