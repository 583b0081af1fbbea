import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';

export function restartApp(): void {
  // Only the update service's own reload switches to a downloaded update; development builds run without it.
  const reload = Updates.isEnabled && !__DEV__ ? Updates.reloadAsync() : reloadAppAsync();
  reload.catch(() => reloadAppAsync());
}
