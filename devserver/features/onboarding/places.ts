import { segmentIds } from '@/core/segmentIds';
import type { LocationCoord } from '@/core/user/fields/phone';
import { CITY_PELVARO } from '@/features/onboarding/contract';
import { type Localized, localized } from '../../localized';

/**
 * `name` carries every language, so a search can match a city in a language other than the one the
 * answer is given in.
 */
export interface City {
  /**
   * Becomes part of place ids and street ids, so it has to be unique in `CITIES`.
   */
  cityId: number;
  name: Localized;
  /** A city with a programme of its own, for those who live around `centre`. */
  programme?: { segmentId: number; centre: LocationCoord };
}

export const PELVARO_CENTRE = { latitude: 32.55, longitude: 35.05 };

/**
 * The order shows: search results follow it, and a limit on their number cuts off the cities at
 * the end. Only the first entry has a programme, so it alone can be offered by position or give a
 * member a segment.
 */
export const CITIES: City[] = [
  {
    cityId: CITY_PELVARO,
    name: localized('Pelvaro', 'פלברו', 'بلفارو'),
    programme: { segmentId: segmentIds.PELVARO_SEGMENT_ID, centre: PELVARO_CENTRE },
  },
  { cityId: 5000, name: localized('Tel Aviv', 'תל אביב', 'تل أبيب') },
  { cityId: 3000, name: localized('Jerusalem', 'ירושלים', 'القدس') },
  { cityId: 4000, name: localized('Haifa', 'חיפה', 'حيفا') },
  { cityId: 9000, name: localized('Beersheba', 'באר שבע', 'بئر السبع') },
  { cityId: 7900, name: localized('Petah Tikva', 'פתח תקווה', 'بيتح تكفا') },
  { cityId: 8300, name: localized('Rishon LeZion', 'ראשון לציון', 'ريشون لتسيون') },
  { cityId: 8600, name: localized('Ramat Gan', 'רמת גן', 'رمات غان') },
  { cityId: 2650, name: localized('Ramat HaSharon', 'רמת השרון', 'رمات هشارون') },
  { cityId: 8500, name: localized('Ramla', 'רמלה', 'الرملة') },
  { cityId: 8700, name: localized('Raanana', 'רעננה', 'رعنانا') },
  { cityId: 8400, name: localized('Rehovot', 'רחובות', 'رحوفوت') },
  { cityId: 7400, name: localized('Netanya', 'נתניה', 'نتانيا') },
  { cityId: 7300, name: localized('Nazareth', 'נצרת', 'الناصرة') },
  { cityId: 6400, name: localized('Herzliya', 'הרצליה', 'هرتسليا') },
  { cityId: 6600, name: localized('Holon', 'חולון', 'حولون') },
  { cityId: 7600, name: localized('Acre', 'עכו', 'عكا') },
  { cityId: 2600, name: localized('Eilat', 'אילת', 'إيلات') },
];

/** Every city has them all. */
export const STREETS = [
  localized('Herzl', 'הרצל', 'هرتسل'),
  localized('HaGefen', 'הגפן', 'الكرمة'),
  localized('HaZayit', 'הזית', 'الزيتون'),
  localized('HaAtzmaut', 'העצמאות', 'الاستقلال'),
  localized('Bialik', 'ביאליק', 'بياليك'),
  localized('Rothschild', 'רוטשילד', 'روتشيلد'),
  localized('Weizmann', 'ויצמן', 'وايزمان'),
  localized('Jaffa', 'יפו', 'يافا'),
  localized('Dizengoff', 'דיזנגוף', 'ديزنغوف'),
  localized('Ben Gurion', 'בן גוריון', 'بن غوريون'),
  localized('Jabotinsky', 'ז׳בוטינסקי', 'جابوتنسكي'),
];

/** Whether each word of the text stands in one of the names. */
export function matches(text: string, names: string[]): boolean {
  // The names become one string, so the words of a search may come from different names, such as a
  // street and its city.
  const all = names.join(' ').toLowerCase();
  // Words match as parts, not as whole words: `ramat h` fits Ramat HaSharon but not Ramat Gan.
  // Empty text splits into one empty word, which every string includes, so it matches everything;
  // a trailing comma or space is harmless for the same reason.
  return text
    .toLowerCase()
    .split(/[\s,]+/)
    .every((word) => all.includes(word));
}
