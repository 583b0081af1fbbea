import type { ParamsOf } from '@/navigation/params';
import type { Route, routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import type { RunningApp } from '../runningApp';

export type RouteKey = keyof typeof routes;

export type Given<Params> = Params | ((app: RunningApp) => Params | Promise<Params>);

/** How a test reaches a screen. */
export type Visit<R extends Route> = {
  /** The editions in which it is a different screen, or asks the server for something different. */
  editions: Edition[];
  /** The demo member is signed in, unless this says that nobody is. */
  user?: 'none';
  /** What the screen before it leaves in the root store. */
  before?(app: RunningApp): unknown;
  /** Where it goes by itself once its work is done. */
  leadsTo?: RouteKey;
  /** Why the screen has no back arrow, close button or tab bar. */
  noWayBack?: string;
} & ({} extends ParamsOf<R> ? { params?: Given<ParamsOf<R>> } : { params: Given<ParamsOf<R>> });

/** Any route's visit. */
export type AnyVisit = Omit<Visit<typeof routes.HELP>, 'params'> & { params?: Given<object> };

/** For each route its visit, or why it has no screen of its own. */
export type Visits = { [Key in RouteKey]: Visit<(typeof routes)[Key]> | { noScreen: string } };
