import type { HideSplash } from './types';

/** The picture is in the page before the app's script is. */
export const hideSplash: HideSplash = () => globalThis.document?.getElementById('splash')?.remove();
