import { changePhone, readPhone } from '../simulator/state';
import { createScriptUpdates } from './createScriptUpdates';

const DOWNLOAD_STEPS = 4;
const STEP_MS = 400;

export const updates = createScriptUpdates({
  running: { id: 'embedded' },
  check: async () => (readPhone().hasUpdate ? { id: 'simulated-update' } : null),
  async download(onProgress) {
    for (let step = 1; step <= DOWNLOAD_STEPS; step++) {
      await new Promise((resolve) => setTimeout(resolve, STEP_MS));
      onProgress(step / DOWNLOAD_STEPS);
    }
    changePhone({ hasUpdate: false });
  },
});
