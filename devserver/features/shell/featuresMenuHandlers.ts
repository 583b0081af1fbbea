/*
 * Builds the features menu from two fixed lists of cells. Each request joins the lists as the
 * member's rights allow, then turns every cell into the shape the app receives, with its name in
 * the language of the call and its picture as a URL.
 */
import { type Route, routes } from '@/navigation/routes';
import { defineFeature, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { type Localized, localized } from '../../localized';
import { userInfoOf } from '../../people/userInfo';

/**
 * One menu entry as it is kept here, before it is translated. Fields other than `picture` and
 * `name` go to the app unchanged, so a field added here shows up in the answer too.
 */
interface Cell {
  navigateTo: Route;
  picture: string;
  name: Localized;
  /**
   * Tells apart cells that open the same route. Articles, podcasts and workouts all lead to
   * `routes.ARTICLES` and differ only in this.
   */
  param?: object;
}

/**
 * The order here is the order in the answer.
 */
const MENU: Cell[] = [
  { navigateTo: routes.GROUPS, picture: 'busts-in-silhouette', name: localized('Groups', 'קבוצות', 'المجموعات') },
  { navigateTo: routes.LEADERBOARD, picture: 'trophy', name: localized('Leaders', 'מובילים', 'المتصدرون') },
  {
    navigateTo: routes.PUBLIC_EVENTS_CORVENA,
    picture: 'tear-off-calendar',
    name: localized('Events', 'אירועים', 'الفعاليات'),
  },
  { navigateTo: routes.ARTICLES, picture: 'open-book', name: localized('Articles', 'כתבות', 'مقالات') },
  {
    navigateTo: routes.ARTICLES,
    picture: 'headphone',
    name: localized('Podcasts', 'פודקאסטים', 'بودكاست'),
    param: { isPodcasts: true },
  },
  {
    navigateTo: routes.ARTICLES,
    picture: 'person-lifting-weights-default',
    name: localized('Workouts', 'אימונים', 'تمارين'),
    param: { isTrainings: true },
  },
  {
    navigateTo: routes.MINDFULNESS_START,
    picture: 'lotus',
    name: localized('Mindfulness', 'מיינדפולנס', 'يقظة ذهنية'),
  },
  {
    navigateTo: routes.MY_ACTIVE_COUPONS,
    picture: 'admission-tickets',
    name: localized('My coupons', 'הקופונים שלי', 'قسائمي'),
  },
  { navigateTo: routes.SMART_WATCH, picture: 'watch', name: localized('Smart watch', 'שעון חכם', 'ساعة ذكية') },
  {
    navigateTo: routes.Referral,
    picture: 'wrapped-gift',
    name: localized('Invite colleagues', 'הזמנת עמיתים', 'دعوة الزملاء'),
  },
];

/**
 * These cells follow the general ones, and only for a member whose user info says `isAdmin`. That
 * is looked up on each request, so a changed right shows at the next call.
 */
const ADMIN_MENU: Cell[] = [
  { navigateTo: routes.ADMIN, picture: 'megaphone', name: localized('Administration', 'ניהול', 'الإدارة') },
  { navigateTo: routes.ALL_EVENTS, picture: 'clipboard', name: localized('All events', 'כל האירועים', 'كل الفعاليات') },
];

/**
 * `nameEng` stays English whatever the language of the call, while `name` follows it.
 */
export const featuresMenu = defineFeature({
  signedIn: {
    'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg': (_params, { world, member, language }) =>
      succeed({
        featuresMenu: [...MENU, ...(userInfoOf(world, member).isAdmin ? ADMIN_MENU : [])].map(
          ({ picture, name, ...item }) => ({
            ...item,
            name: name[language],
            nameEng: name.en,
            icon: pictureUrl(world, { of: picture }),
            ratio: 1,
          }),
        ),
      }),
  },
});
