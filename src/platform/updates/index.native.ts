import * as Updates from 'expo-updates';
import { createScriptUpdates } from './createScriptUpdates';
import type { UpdateInfo } from './types';

const running: UpdateInfo = {
  id: Updates.updateId ?? 'embedded',
  createdAt: Updates.createdAt?.toISOString(),
  runtimeVersion: Updates.runtimeVersion ?? undefined,
  isFailed: Updates.isEmergencyLaunch,
};

export const updates = createScriptUpdates({
  running: Updates.updateId || Updates.isEmergencyLaunch ? running : null,
  async check() {
    if (!Updates.isEnabled || __DEV__) return null;
    const { manifest } = await Updates.checkForUpdateAsync();
    if (!manifest) return null;
    const { id, createdAt, runtimeVersion } = { createdAt: undefined, runtimeVersion: undefined, ...manifest };
    return { id, createdAt, runtimeVersion };
  },
  async download(onProgress) {
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
    await Updates.fetchUpdateAsync().finally(() => subscription.remove());
  },
});
