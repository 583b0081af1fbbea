import { segmentIds } from '@/core/segmentIds';
import type { LocationCoord } from '@/core/user/fields/phone';
import { CITY_PELVARO } from '@/features/onboarding/contract';
import type { Localized } from '../../localized';

export interface City {
  cityId: number;
  name: Localized;
  /** A city with a programme of its own, for those who live around `centre`. */
  programme?: { segmentId: number; centre: LocationCoord };
}

export const PELVARO_CENTRE = { latitude: 32.55, longitude: 35.05 };

const named = (en: string, he: string, ar: string): Localized => ({ en, he, ar });

export const CITIES: City[] = [
  {
    cityId: CITY_PELVARO,
    name: named('Pelvaro', 'פלברו', 'بلفارو'),
    programme: { segmentId: segmentIds.PELVARO_SEGMENT_ID, centre: PELVARO_CENTRE },
  },
  { cityId: 5000, name: named('Tel Aviv', 'תל אביב', 'تل أبيب') },
  { cityId: 3000, name: named('Jerusalem', 'ירושלים', 'القدس') },
  { cityId: 4000, name: named('Haifa', 'חיפה', 'حيفا') },
  { cityId: 9000, name: named('Beersheba', 'באר שבע', 'بئر السبع') },
  { cityId: 7900, name: named('Petah Tikva', 'פתח תקווה', 'بيتح تكفا') },
  { cityId: 8300, name: named('Rishon LeZion', 'ראשון לציון', 'ريشون لتسيون') },
  { cityId: 8600, name: named('Ramat Gan', 'רמת גן', 'رمات غان') },
  { cityId: 2650, name: named('Ramat HaSharon', 'רמת השרון', 'رمات هشارون') },
  { cityId: 8500, name: named('Ramla', 'רמלה', 'الرملة') },
  { cityId: 8700, name: named('Raanana', 'רעננה', 'رعنانا') },
  { cityId: 8400, name: named('Rehovot', 'רחובות', 'رحوفوت') },
  { cityId: 7400, name: named('Netanya', 'נתניה', 'نتانيا') },
  { cityId: 7300, name: named('Nazareth', 'נצרת', 'الناصرة') },
  { cityId: 6400, name: named('Herzliya', 'הרצליה', 'هرتسليا') },
  { cityId: 6600, name: named('Holon', 'חולון', 'حولون') },
  { cityId: 7600, name: named('Acre', 'עכו', 'عكا') },
  { cityId: 2600, name: named('Eilat', 'אילת', 'إيلات') },
];

/** Every city has them all. */
export const STREETS = [
  named('Herzl', 'הרצל', 'هرتسل'),
  named('HaGefen', 'הגפן', 'الكرمة'),
  named('HaZayit', 'הזית', 'الزيتون'),
  named('HaAtzmaut', 'העצמאות', 'الاستقلال'),
  named('Bialik', 'ביאליק', 'بياليك'),
  named('Rothschild', 'רוטשילד', 'روتشيلد'),
  named('Weizmann', 'ויצמן', 'وايزمان'),
  named('Jaffa', 'יפו', 'يافا'),
];

/** Whether each word of the text stands in one of the names. */
export function matches(text: string, names: string[]): boolean {
  const all = names.join(' ').toLowerCase();
  return text
    .toLowerCase()
    .split(/[\s,]+/)
    .every((word) => all.includes(word));
}
