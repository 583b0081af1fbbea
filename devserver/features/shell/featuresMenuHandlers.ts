import { type Route, routes } from '@/navigation/routes';
import { defineFeature, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { userInfoOf } from '../../people/userInfo';

interface Cell {
  navigateTo: Route;
  picture: string;
  name: string;
  nameEng: string;
  param?: object;
}

const MENU: Cell[] = [
  { navigateTo: routes.GROUPS, picture: 'busts-in-silhouette', name: 'קבוצות', nameEng: 'Groups' },
  { navigateTo: routes.LEADERBOARD, picture: 'trophy', name: 'מובילים', nameEng: 'Leaders' },
  { navigateTo: routes.PUBLIC_EVENTS_CORVENA, picture: 'tear-off-calendar', name: 'אירועים', nameEng: 'Events' },
  { navigateTo: routes.ARTICLES, picture: 'open-book', name: 'כתבות', nameEng: 'Articles' },
  {
    navigateTo: routes.ARTICLES,
    picture: 'headphone',
    name: 'פודקאסטים',
    nameEng: 'Podcasts',
    param: { isPodcasts: true },
  },
  {
    navigateTo: routes.ARTICLES,
    picture: 'person-lifting-weights-default',
    name: 'אימונים',
    nameEng: 'Workouts',
    param: { isTrainings: true },
  },
  { navigateTo: routes.MINDFULNESS_START, picture: 'lotus', name: 'מיינדפולנס', nameEng: 'Mindfulness' },
  { navigateTo: routes.MY_ACTIVE_COUPONS, picture: 'admission-tickets', name: 'הקופונים שלי', nameEng: 'My coupons' },
  { navigateTo: routes.SMART_WATCH, picture: 'watch', name: 'שעון חכם', nameEng: 'Smart watch' },
  { navigateTo: routes.Referral, picture: 'wrapped-gift', name: 'הזמנת חברים', nameEng: 'Invite friends' },
];

const ADMIN_MENU: Cell[] = [
  { navigateTo: routes.ADMIN, picture: 'megaphone', name: 'ניהול', nameEng: 'Administration' },
  { navigateTo: routes.ALL_EVENTS, picture: 'clipboard', name: 'כל האירועים', nameEng: 'All events' },
];

export const featuresMenu = defineFeature({
  signedIn: {
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg': (_params, { world, member }) =>
      succeed({
        featuresMenu: [...MENU, ...(userInfoOf(world, member).isAdmin ? ADMIN_MENU : [])].map(
          ({ picture, ...item }) => ({
            ...item,
            icon: pictureUrl(world, { of: picture }),
            ratio: 1,
          }),
        ),
      }),
  },
});
