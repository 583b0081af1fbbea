import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { letNotificationsThrough } from '@/core/push/letNotificationsThrough';
import { getIsNotificationPermitted, initOnesignal } from '@/core/push/pushService';
import { persistQuietly } from '@/core/user/persist';
import { navigate } from '@/navigation/actions';
import type { ParamsOf } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import { links } from '@/platform/links';
import { restartApp } from '@/platform/restart';
import type { RootStore } from '@/shell/RootStore';

type Params = ParamsOf<typeof routes.ALLOW_NOTIFICATIONS>;

function goOn({ registrationWizardInfo, isRestartApp, isUnderage }: Params): void {
  if (registrationWizardInfo) navigate(routes.REGISTER_MEROVA_QUESTIONS_INTRO, { registrationWizardInfo });
  // On Android the home asks for the health data.
  else if (!isIos()) restartApp();
  else navigate(routes.ALLOW_PERMISSIONS, { isRestartApp, isFromLogin: true, isUnderage });
}

/** Remembers that the user was asked, or the first home would ask again. */
function noteAnswer({ userInfoStore: user }: RootStore): Promise<void> {
  user.isAskedForNotifications = true;
  user.notificationsAnsweredAt = new Date().toISOString();
  return persistQuietly(user);
}

/**
 * Goes on after the system's question, whatever its answer. Where the phone asks no more, only its settings help: whoever
 * leaves for them finds the screen again.
 */
export async function acceptNotifications(rootStore: RootStore, params: Params): Promise<void> {
  if (await letNotificationsThrough('screenAllowNotifications:notAllowed')) return;
  await noteAnswer(rootStore);
  try {
    initOnesignal(rootStore);
    goOn(params);
  } catch {
    // The sign-up record holds the one-time code and the identity number, so it stays out of the log.
    const { isRestartApp, isUnderage } = params;
    const extra = { permission: await getIsNotificationPermitted(), isRestartApp, isUnderage };
    sendLog('error after AllowNotifications', rootStore.userInfoStore.userId, extra, LOG_LEVEL_WARN);
  }
}

/** On iOS goes on without asking. On Android notifications are turned off in the phone's settings. */
export async function declineNotifications(rootStore: RootStore, params: Params): Promise<void> {
  if (!isIos()) return links.openSettings();
  await noteAnswer(rootStore);
  goOn(params);
}
