import { appState } from '@/platform/appState';

/**
 * Does the work at once while the user is in the app, and otherwise at their return. Phones hand over what was tapped
 * shortly before they say that the app is back.
 */
export function whenActive(work: () => void): void {
  if (appState.current === 'active') return work();
  const unsubscribe = appState.subscribe((state) => {
    if (state !== 'active') return;
    unsubscribe();
    // The others are told of the return first.
    setTimeout(work);
  });
}
