/*
 * Holds the demo calendar of public events and turns an entry into the record that the client
 * reads. Entries carry a day offset instead of a date: `dayOf` adds it to the first day kept for
 * the world and moves the result on in steps of four weeks, so the calendar does not run dry.
 * `isOver` and `eventRecordOf` both go through `dayOf`, so the printed date and `isEventEnded`
 * agree. That first day is the only state here.
 */
import type { PublicEvent } from '@/features/messaging/events/contract';
import type { Call } from '../../api/feature';
import { pictureUrl, type Tone } from '../../content/pictures';
import type { Localized } from '../../localized';
import { slice, type World } from '../../world';

interface DemoEvent {
  /**
   * Must be above 0 and grow along `EVENTS`, because the public list pages by answering the ids
   * greater than the last one seen.
   */
  id: number;
  categoryId: number;
  /** Counted from the first time that the server is asked. Negative for one that was over by then. */
  inDays: number;
  /**
   * Printed as it stands in both time texts; no date arithmetic reads it.
   */
  hour: string;
  look: [pictures: string[], tone: Tone];
  title: Localized;
  location: Localized;
  description: Localized;
  couponTitle?: Localized;
  /**
   * Spread last into the record, so a key set here replaces a computed one of the same name.
   * `confirmation_reward_attributes` opens the event to participation codes, while `coins` is what
   * a confirmation adds to the member's total, so keep the two amounts equal.
   */
  fields: Partial<PublicEvent>;
}

export const CATEGORIES: { id: number; name: Localized }[] = [
  { id: 2, name: { he: 'הליכה', en: 'Walking', ar: 'مشي' } },
  { id: 3, name: { he: 'ריצה', en: 'Running', ar: 'جري' } },
  { id: 4, name: { he: 'גוף ונפש', en: 'Body and mind', ar: 'الجسد والذهن' } },
  { id: 5, name: { he: 'תזונה', en: 'Nutrition', ar: 'تغذية' } },
];

/**
 * Exported by itself because the home card shows this entry directly. A notice in the feed also
 * opens it, by its id of 1.
 */
export const NEXT_EVENT: DemoEvent = {
  id: 1,
  categoryId: 2,
  inDays: 5,
  hour: '19:00',
  look: [['beach-with-umbrella', 'running-shoe'], 'sky'],
  title: { he: 'הליכת שקיעה בטיילת', en: 'Sunset walk by the sea', ar: 'مشي عند الغروب على الشاطئ' },
  location: { he: 'נמל תל אביב', en: 'Tel Aviv Port', ar: 'ميناء تل أبيب' },
  description: {
    he: 'חמישה קילומטרים בקצב נוח לאורך הים, עם מדריכה ופירות קרים בסיום. אפשר להביא את המשפחה.',
    en: 'Five easy kilometres along the water, with a guide and cold fruit at the finish. Families are welcome.',
    ar: 'خمسة كيلومترات بوتيرة مريحة على طول البحر، مع مرشدة وفواكه باردة في النهاية. العائلات مدعوّة.',
  },
  couponTitle: { he: 'הטבה למשתתפים', en: 'A treat for participants', ar: 'هدية للمشاركين' },
  fields: {
    coins: 20,
    telephone: '03-555-0142',
    link_site: 'https://events.example/sunset-walk',
    link_instagram: 'https://photos.example/sunset-walk',
    link_facebook: 'https://friends.example/sunset-walk',
    link_registration: 'https://events.example/sunset-walk/register',
    business_id: 1,
    confirmation_reward_attributes: { coins: 20 },
  },
};

export const EVENTS: DemoEvent[] = [
  NEXT_EVENT,
  {
    id: 2,
    categoryId: 3,
    inDays: 12,
    hour: '20:30',
    look: [['running-shoe', 'crescent-moon', 'sports-medal'], 'lilac'],
    title: { he: 'מרוץ הלילה', en: 'The night run', ar: 'سباق الليل' },
    location: { he: 'פארק הירקון', en: 'Yarkon Park', ar: 'حديقة اليركون' },
    description: {
      he: 'מקצים של 5 ו־10 ק״מ במסלול מואר, עם מוזיקה ומדליה לכל מי שמסיים.',
      en: 'Heats of 5 and 10 km on a floodlit course, with music and a medal for every finisher.',
      ar: 'سباقان لمسافة 5 و10 كم على مسار مضاء، مع موسيقى وميدالية لكل من يصل.',
    },
    fields: { coins: 50, price: 40, priceInCoins: 100, link_registration: 'https://events.example/night-run' },
  },
  {
    id: 3,
    categoryId: 4,
    inDays: 16,
    hour: '07:30',
    look: [['lotus', 'sun'], 'mint'],
    title: { he: 'יוגה של בוקר בגן', en: 'Morning yoga in the garden', ar: 'يوغا الصباح في الحديقة' },
    location: { he: 'גן האם, חיפה', en: 'Mother’s Garden, Haifa', ar: 'حديقة الأم، حيفا' },
    description: {
      he: 'שעה של נשימה ותנועה לכל הרמות. המזרנים עלינו.',
      en: 'An hour of breath and movement for all levels. We bring the mats.',
      ar: 'ساعة من التنفس والحركة لكل المستويات. الفرشات علينا.',
    },
    fields: { link_site: 'https://events.example/yoga' },
  },
  {
    id: 4,
    categoryId: 5,
    inDays: -6,
    hour: '18:00',
    look: [['green-salad', 'avocado'], 'lime'],
    title: { he: 'סדנת בישול בריא', en: 'Healthy cooking workshop', ar: 'ورشة طبخ صحي' },
    location: { he: 'שוק הנמל', en: 'The Port Market', ar: 'سوق الميناء' },
    description: {
      he: 'שלוש ארוחות ערב שמכינים ברבע שעה, בהדרכת דיאטנית.',
      en: 'Three dinners you can make in fifteen minutes, taught by a dietitian.',
      ar: 'ثلاث وجبات عشاء تُحضَّر في ربع ساعة، بإرشاد أخصائية تغذية.',
    },
    fields: { coins: 15, confirmation_reward_attributes: { coins: 15 } },
  },
];

/**
 * The offsets rely on this staying what it was at the first call. Read afresh each time, an event
 * five days away would remain five days away.
 */
const firstDayOf = slice((world: World) => ({ day: world.now().startOf('day') }));

/** An event stays listed for a week after its day, and then takes place again. */
function dayOf({ inDays }: DemoEvent, world: World) {
  let day = firstDayOf(world).day.plus({ days: inDays });
  // With `inDays` of -6 and a first day D, the event lies on D-6. On D+1 the week ends exactly
  // today, which is not less, so it stays; on D+2 it moves to D+22. Four whole weeks keep the
  // weekday, and the loop catches up however long the world has run.
  while (day.plus({ weeks: 1 }) < world.now().startOf('day')) day = day.plus({ weeks: 4 });
  return day;
}

/**
 * Strictly before the start of today, so an event is not over on its own day, whatever its hour.
 */
export const isOver = (event: DemoEvent, world: World) => dayOf(event, world) < world.now().startOf('day');

export function eventRecordOf(event: DemoEvent, { world, language }: Call) {
  const [of, tone] = event.look;
  // The locale decides the weekday name that `cccc` prints in the long text. For 3 July at 19:00
  // the short text is `3.7 · 19:00`.
  const day = dayOf(event, world).setLocale(language);
  return {
    public_event_id: event.id,
    title: event.title[language],
    location: event.location[language],
    description: event.description[language],
    coupon_title: event.couponTitle?.[language],
    time_display_short: `${day.toFormat('d.M')} · ${event.hour}`,
    time_display_long: `${day.toFormat(language === 'ar' ? 'cccc، d.M' : 'cccc, d.M')}\n${event.hour}`,
    image_url_small: pictureUrl(world, { of, tone, ratio: 1.8 }),
    image_url_big: pictureUrl(world, { of, tone, ratio: 1.7 }),
    logo_url: pictureUrl(world, { of: 'herb', tone: 'forest' }),
    isEventEnded: isOver(event, world),
    ...event.fields,
  };
}
