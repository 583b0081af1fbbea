import { appState } from '.';

/** Resolves at once while the user is in the app, and otherwise at their return. */
export async function untilActive(): Promise<void> {
  if (appState.current === 'active') return;
  await new Promise<void>((resolve) => {
    const stop = appState.subscribe((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}
