import * as Updates from 'expo-updates';
import { createScriptUpdates } from './createScriptUpdates';

export const updates = createScriptUpdates({
  running: Updates.updateId ? { id: Updates.updateId, createdAt: Updates.createdAt?.toISOString() } : null,
  async check() {
    if (!Updates.isEnabled || __DEV__) return null;
    const result = await Updates.checkForUpdateAsync();
    return result.isAvailable ? { id: result.manifest.id } : null;
  },
  async download() {
    await Updates.fetchUpdateAsync();
  },
});
