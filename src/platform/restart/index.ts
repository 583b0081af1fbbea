import { hasDocument } from '../simulator/setup';
import { recordActivity } from '../simulator/state';

/** Starts the app's script again, keeping storage. A downloaded update takes effect. */
export function restartApp(): void {
  recordActivity('restart');
  if (hasDocument) window.location.reload();
}
