import type { FunctionComponent } from 'react';
import { byEdition, type EditionKey } from '@/editions/byEdition';
import type { ParamsOf } from './params';
import type { Route } from './routes';

type Loaders<Loader> = Partial<Record<EditionKey | 'default', Loader>>;
type Entry<Loader> = Loader | Loaders<Loader>;

/** A feature's screens: for each route a function that loads its screen, or one such function per edition. */
export type Screens = { [R in Route]?: Entry<() => Promise<FunctionComponent<{ params: ParamsOf<R> }>>> };

/** Any screen. Written as a method, whose argument is compared loosely, so that every route's screen fits. */
export type Screen = { draw(props: { params: object }): ReturnType<FunctionComponent> }['draw'];

type ScreenLoader = () => Promise<Screen>;

const loaders = new Map<string, Loaders<ScreenLoader>>();

/** Makes a feature's screens reachable. The shell calls it for every feature before it draws the navigators. */
export function registerScreens(screens: Screens) {
  for (const [route, entry] of Object.entries<Entry<ScreenLoader>>(screens)) {
    loaders.set(route, typeof entry === 'function' ? { default: entry } : { ...loaders.get(route), ...entry });
  }
}

const findLoader = (route: string) => byEdition({ default: undefined, ...loaders.get(route) });

/** Whether a route has a screen in this edition. */
export const isRegistered = (route: string) => findLoader(route) !== undefined;

/** The routes that have a screen in this edition. */
export const getRegisteredRoutes = () => [...loaders.keys()].filter(isRegistered);

/** Loads a route's screen; rejects when it has none. */
export async function loadScreen(route: string) {
  const load = findLoader(route);
  if (!load) throw new Error(`No screen is registered for the route ${route}`);
  return load();
}
