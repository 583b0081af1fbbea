import { byEdition } from '@/editions/byEdition';
import { type Route, routes } from './routes';

/** The routes that are bottom tabs in this edition, in order. In the other editions they open on the stack. */
export const getTabs = () =>
  byEdition<Route[]>({
    default: [routes.ACTIVITIES, routes.FIND_COUPONS, routes.HOME, routes.MyCoupons, routes.COMMUNITY],
    MEROVA: [routes.ACTIVITIES, routes.GROUPS_MEROVA, routes.HOME, routes.HISTORY],
    TUSLAN: [routes.MY_ACTIVITY, routes.HOME, routes.MyCoupons],
    CORVENA_ORG: [routes.MY_ACTIVITY, routes.HOME, routes.FIND_COUPONS, routes.ACTIVITIES],
  });

/** Whether a route is a bottom tab in this edition. */
export const isTab = (route: string) => getTabs().some((tab) => tab === route);

/** The drawer's one route, which holds the tabs. */
export const TABS_ROUTE = 'App';
