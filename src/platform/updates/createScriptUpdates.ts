import { appState } from '../appState';
import { restartApp } from '../restart';
import type { OnProgress, ScriptUpdates, UpdateInfo } from './types';

interface UpdateSource {
  running: UpdateInfo | null;
  check(): Promise<UpdateInfo | null>;
  download(onProgress: OnProgress): Promise<void>;
}

function restartOnNextResume(isPostponed: () => boolean): void {
  let wasInBackground = false;
  const unsubscribe = appState.subscribe((state) => {
    if (state === 'background') wasInBackground = true;
    if (state !== 'active' || !wasInBackground) return;
    wasInBackground = false;
    if (isPostponed()) return;
    unsubscribe();
    restartApp();
  });
}

export function createScriptUpdates({ running, check, download }: UpdateSource): ScriptUpdates {
  let pending: UpdateInfo | null = null;
  let fetching: Promise<void> | undefined;
  let isRestartPlanned = false;
  let isPostponed = () => false;
  const progressListeners = new Set<OnProgress>();

  async function fetchUpdate(): Promise<void> {
    const update = await check();
    if (update) await download((share) => progressListeners.forEach((listen) => listen(share)));
    pending = update;
  }

  function endFetch(): void {
    fetching = undefined;
    progressListeners.clear();
  }

  return {
    checkForUpdate: check,
    async sync(installOn, onProgress) {
      // The home and the drawer both sync as they mount, and share one download.
      if (!pending && onProgress) progressListeners.add(onProgress);
      if (!pending) await (fetching ??= fetchUpdate().finally(endFetch));
      if (!pending) return 'upToDate';
      if (installOn === 'nextResume' && !isRestartPlanned) {
        isRestartPlanned = true;
        restartOnNextResume(() => isPostponed());
      }
      return 'installed';
    },
    postponeWhile: (isBusy) => void (isPostponed = isBusy),
    isPostponed: () => isPostponed(),
    getMetadata: async (which) => ({ running, pending, latest: pending ?? running })[which],
  };
}
