import { appState } from '../appState';
import { restartApp } from '../restart';
import type { ScriptUpdates, UpdateInfo } from './types';

interface UpdateSource {
  running: UpdateInfo | null;
  check(): Promise<UpdateInfo | null>;
  download(): Promise<void>;
}

function restartOnNextResume(): void {
  let wasInBackground = false;
  const unsubscribe = appState.subscribe((state) => {
    if (state === 'background') wasInBackground = true;
    if (state !== 'active' || !wasInBackground) return;
    unsubscribe();
    restartApp();
  });
}

export function createScriptUpdates({ running, check, download }: UpdateSource): ScriptUpdates {
  let pending: UpdateInfo | null = null;
  let fetching: Promise<void> | undefined;
  let isRestartPlanned = false;

  async function fetchUpdate(): Promise<void> {
    const update = await check();
    if (update) await download();
    pending = update;
  }

  return {
    checkForUpdate: check,
    async sync(installOn) {
      // The home and the drawer both sync as they mount, and share one download.
      if (!pending) await (fetching ??= fetchUpdate().finally(() => (fetching = undefined)));
      if (!pending) return 'upToDate';
      if (installOn === 'nextResume' && !isRestartPlanned) {
        isRestartPlanned = true;
        restartOnNextResume();
      }
      return 'installed';
    },
    getMetadata: async (which) => ({ running, pending, latest: pending ?? running })[which],
  };
}
