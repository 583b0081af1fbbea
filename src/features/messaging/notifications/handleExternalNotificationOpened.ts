/*
 * Takes an opened push to the screen that it is about. The details arrive as JSON text, which is
 * parsed, reported to the server and passed on to `onPressNotification`. Before that come several
 * waits whose order matters: the pause, the token for server calls, the home of a signed-in user,
 * and `untilNothingIsSpent`. The caller gets nothing back, and a rejection from `openNews` ends in
 * the log.
 */
import { LOG_LEVEL_INFO, logException, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { makeSureJwtIsSet } from '@/core/server/makeSureJwtIsSet';
import { settleAnswer } from '@/core/server/settleAnswer';
import { byEdition } from '@/editions/byEdition';
import { untilHomeMounted } from '@/navigation/actions';
import { openNews, untilNothingIsSpent } from '@/navigation/stayHere';
import { device } from '@/platform/device';
import type { OpenedNotification } from '@/platform/push/types';
import type { RootStore } from '@/shell/RootStore';
import type { NotificationDetails } from './contract';
import { onPressNotification } from './onPressNotification';

const DELAY_MS = 3000;
const HALVREN_SIGNED_OUT_DELAY_MS = 5000;

/**
 * Throws for malformed JSON, and also for a missing text or a value such as `5`. `null` needs its
 * own check, because its `typeof` is "object" too.
 */
function parseDetails(text: unknown): NotificationDetails {
  const details: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
  if (typeof details !== 'object' || details === null) throw new Error('The notification details are not a record');
  return settleAnswer(details);
}

/** Reports an opened push and opens its screen, after a pause in which an app that it started can come up. */
export function handleExternalNotificationOpened(openResult: OpenedNotification, rootStore: RootStore): void {
  // These values are from the moment of opening and serve the log and the choice of delay. `open`
  // reads `isUserLoggedIn` from the store again, as it may have changed during the pause.
  const { isUserLoggedIn, userId, externalUserId } = rootStore.userInfoStore;
  const { additionalData } = openResult.notification;
  const record = { isUserLoggedIn, userId, externalUserId, openResult, additionalData };
  const log = (step: string, extra: object) =>
    sendLog(`Logging external notification - ${step}`, userId, extra, LOG_LEVEL_INFO, true);

  async function open() {
    // The two early returns log different steps, which tells a push without any data from one that
    // only lacks its details.
    if (!additionalData) return log('return 1', record);
    if (!additionalData.notificationDetails) return log('return 2', record);
    await makeSureJwtIsSet();
    const notificationDetails = parseDetails(additionalData.notificationDetails);
    log('httpCall', { ...record, notificationDetails });
    const { notificationId } = notificationDetails;
    // Not awaited, and its failure is swallowed, so a report that does not get through cannot keep
    // the screen from opening.
    httpCall('setExternalNotificationClicked', { deviceId: device.getUniqueId(), notificationId }).catch(
      () => undefined,
    );
    // On a slow start the home is still to come, and would discard a screen opened before it.
    if (rootStore.userInfoStore.isUserLoggedIn) await untilHomeMounted();
    await untilNothingIsSpent();
    onPressNotification(notificationDetails, rootStore);
  }

  function fail(error: unknown) {
    log('error', { error });
    logException(error, 'handleExternalNotificationOpened', true);
  }

  // Only a signed-out user of Halvren waits 5 seconds; everyone else waits 3.
  const delay = isUserLoggedIn ? DELAY_MS : byEdition({ default: DELAY_MS, HALVREN: HALVREN_SIGNED_OUT_DELAY_MS });
  const openLater = async () => {
    await new Promise((resolve) => setTimeout(resolve, delay));
    await open();
  };
  // `openLater` is handed over uncalled, so the pause begins when `openNews` runs it and not
  // before.
  openNews(openLater).catch(fail);
}
