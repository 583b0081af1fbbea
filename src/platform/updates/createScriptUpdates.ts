import { appState } from '../appState';
import { restartApp } from '../restart';
import type { OnProgress, ScriptUpdates, UpdateInfo } from './types';

interface UpdateSource {
  running: UpdateInfo | null;
  check(): Promise<UpdateInfo | null>;
  download(onProgress: OnProgress): Promise<void>;
}

/** Android sends the app to the background for its pickers and questions too, and a restart would lose the answer. */
const LONGER_ABSENCE_MS = 60_000;

function restartOnResume(isWelcome: (absence: number) => boolean): void {
  let leftAt: number | undefined;
  const unsubscribe = appState.subscribe((state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    const absence = Date.now() - leftAt;
    leftAt = undefined;
    if (!isWelcome(absence)) return;
    unsubscribe();
    restartApp();
  });
}

export function createScriptUpdates({ running, check, download }: UpdateSource): ScriptUpdates {
  let pending: UpdateInfo | null = null;
  let fetching: Promise<void> | undefined;
  /** The shortest one after which the pending update may restart the app. */
  let absenceToAwait: number | undefined;
  let isPostponed = (_isUnasked: boolean) => false;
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
      if (installOn !== 'nextRestart') {
        if (absenceToAwait === undefined) {
          restartOnResume((absence) => absence >= (absenceToAwait ?? 0) && !isPostponed(absenceToAwait !== 0));
        }
        absenceToAwait = installOn === 'nextResume' ? 0 : (absenceToAwait ?? LONGER_ABSENCE_MS);
      }
      return 'installed';
    },
    postponeWhile: (isBusy) => void (isPostponed = isBusy),
    isPostponed: () => isPostponed(false),
    getMetadata: async (which) => ({ running, pending, latest: pending ?? running })[which],
  };
}
