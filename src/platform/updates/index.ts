import { changePhone, readPhone } from '../simulator/state';
import { createScriptUpdates } from './createScriptUpdates';

const DOWNLOAD_MS = 1500;

export const updates = createScriptUpdates({
  running: { id: 'embedded' },
  check: async () => (readPhone().hasUpdate ? { id: 'simulated-update' } : null),
  async download() {
    await new Promise((resolve) => setTimeout(resolve, DOWNLOAD_MS));
    changePhone({ hasUpdate: false });
  },
});
