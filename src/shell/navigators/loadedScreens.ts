import { loadScreen, type Screen } from '@/navigation/registry';

/** Kept so that a screen is there in the first frame of its transition. */
const loadedScreens = new Map<string, Screen>();

export const findLoadedScreen = (route: string) => loadedScreens.get(route);

export async function loadAndKeepScreen(route: string): Promise<Screen> {
  const screen = await loadScreen(route);
  loadedScreens.set(route, screen);
  return screen;
}
