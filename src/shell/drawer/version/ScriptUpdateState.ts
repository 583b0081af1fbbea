import { makeAutoObservable } from 'mobx';
import { settings } from '@/platform/settings';
import { updates } from '@/platform/updates';
import type { UpdateInfo } from '@/platform/updates/types';

// Only staff see these, so they are not translated.
const STATUS_TEXTS = {
  checking: 'Checking for updates',
  downloading: 'Downloading package',
  installed: 'Update installed',
  waitsForRestart: 'Restart app to apply',
  upToDate: undefined,
  failed: 'Unknown error',
};
const ERROR_PREVIEW_LENGTH = 10;

/** What the version row knows of over-the-air script updates. */
export class ScriptUpdateState {
  bundleServer: UpdateInfo | null = null;
  bundleRunning: UpdateInfo | null = null;
  bundlePending: UpdateInfo | null = null;
  bundleError: string | undefined = undefined;
  /** Stands in place of the row's title while it is set. */
  codePushStatus: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isUpdateWaiting(): boolean {
    return Boolean(this.bundleServer ?? this.bundlePending);
  }

  /** Reads which updates exist, and starts to fetch an offered one for the next restart. */
  async refresh() {
    this.codePushStatus = STATUS_TEXTS.checking;
    this.bundlePending = await updates.getMetadata('pending');
    this.bundleRunning = await updates.getMetadata('running');
    this.bundleServer = settings.IS_DISABLE_CODEPUSH ? null : await updates.checkForUpdate();
    this.bundleError = undefined;
    void this.sync('nextRestart');
  }

  /** Installs the waiting update when the app next returns to the foreground. */
  updateVersion() {
    return this.sync('nextResume');
  }

  fail(error: unknown) {
    this.bundleError = String(error);
    this.codePushStatus = this.bundleError.slice(0, ERROR_PREVIEW_LENGTH);
  }

  private showProgress(share: number) {
    this.codePushStatus = `${STATUS_TEXTS.downloading}: ${Math.floor(share * 100)}%`;
  }

  private async sync(installOn: 'nextResume' | 'nextRestart') {
    this.codePushStatus = this.bundleServer ? STATUS_TEXTS.downloading : STATUS_TEXTS.checking;
    try {
      const status = settings.IS_DISABLE_CODEPUSH ? 'upToDate' : await updates.sync(installOn, this.showProgress);
      const isWaiting = status === 'installed' && installOn === 'nextRestart';
      this.codePushStatus = STATUS_TEXTS[isWaiting ? 'waitsForRestart' : status];
    } catch (error) {
      this.bundleError = String(error);
      this.codePushStatus = STATUS_TEXTS.failed;
    }
  }
}
