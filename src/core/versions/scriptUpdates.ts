import { when } from 'mobx';
import { LOG_LEVEL_ERROR, logException, sendLog, TAG_MANDATORY_JS } from '@/core/logging/log';
import { restartApp } from '@/platform/restart';
import { settings } from '@/platform/settings';
import { updates } from '@/platform/updates';
import { jsVersion } from './jsVersion';

const RESTART_DELAY_MS = 1000;

/** Whoever shows the modal that blocks the app while a mandatory update downloads. */
export interface MandatoryJsModal {
  setModalMandatoryJsIsVisible(isVisible: boolean): void;
}

// When the download fails the modal stays: this script is too old to go on with, and the modal links to support.
async function downloadNewCodePushPackage(modal: MandatoryJsModal): Promise<void> {
  sendLog({ message: 'codePushUpdateStarted', tags: 'codepush' });
  const startedAt = Date.now();
  if ((await updates.sync('nextRestart')) !== 'installed') return;

  const codePushMilliSeconds = Date.now() - startedAt;
  const message = `codePushUpdateFinished ${codePushMilliSeconds}`;
  sendLog({ message, extra: { codePushMilliSeconds }, tags: 'codepush' });
  modal.setModalMandatoryJsIsVisible(false);
  setTimeout(restartApp, RESTART_DELAY_MS);
}

const logFailedDownload = (error: unknown) => logException(error, 'codepush');

/**
 * Picks up a script update: quietly, for the return from a longer absence, or behind the modal and with a restart when
 * this script is older than `mandatoryJsVersion`. Does not wait for the download, and never rejects.
 */
export async function syncWithCodePush(
  mandatoryJsVersion: number | null | undefined,
  modal: MandatoryJsModal,
): Promise<void> {
  if (settings.IS_DISABLE_CODEPUSH) return;
  if (!mandatoryJsVersion || jsVersion >= mandatoryJsVersion) {
    updates.sync('longerAbsence').catch(logFailedDownload);
    return;
  }
  try {
    if (!(await updates.checkForUpdate())) return;
    await when(() => !updates.isPostponed());
    modal.setModalMandatoryJsIsVisible(true);
    downloadNewCodePushPackage(modal).catch(logFailedDownload);
  } catch (error) {
    const extra = { mandatoryJsVersion, errorMsg: String(error) };
    sendLog('error in syncWithCodePush', null, extra, LOG_LEVEL_ERROR, false, [TAG_MANDATORY_JS]);
  }
}
