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
  return {
    checkForUpdate: check,
    async sync(installOn) {
      if (pending) return 'installed';
      const update = await check();
      if (!update) return 'upToDate';
      await download();
      pending = update;
      if (installOn === 'nextResume') restartOnNextResume();
      return 'installed';
    },
    getMetadata: async (which) => ({ running, pending, latest: pending ?? running })[which],
  };
}
