/*
 * Holds the demo businesses of the coupon store and turns one of them into the record that the app
 * receives. BUSINESSES keeps each text in three languages and points at a shared entry of
 * BRANCHES, or at none when the business sells online. Offers refer to these same objects, so the
 * rest of the catalogue reads categories, cities and coordinates straight from them.
 * businessRecord then picks the caller's language and derives the phone, links and picture
 * addresses from the few stored fields.
 */
import type { LocationCoord } from '@/core/user/fields/phone';
import type { Business } from '@/features/coupons/catalogue/contract';
import type { OpenCall } from '../../../api/feature';
import { pictureUrl, type Tone } from '../../../content/pictures';
import type { Localized } from '../../../localized';
import { categoryIds } from './categories';

/**
 * The inherited latitude and longitude are in decimal degrees, and distanceTo measures from them
 * to the member's position.
 */
export interface Branch extends LocationCoord {
  /**
   * The Hebrew form also serves as a key: the findCoupons screen compares its cityName with
   * `city.he`, whatever the caller's language.
   */
  city: Localized;
  /**
   * Street and house number together. The location text puts this on its first line and the city
   * on the second.
   */
  street: Localized;
}

/**
 * A business as the catalogue stores it, before a language is chosen. Whether `branch` is present
 * decides a good deal: without it there is no location, distance or opening hours, and the offers
 * count as online.
 */
export interface DemoBusiness {
  /**
   * Must be unique, because the couponTypes screen filters offers by it. The phone number is
   * derived from it as well.
   */
  businessId: number;
  name: Localized;
  /**
   * Written without a closing full stop, since the long description adds one before the general
   * text.
   */
  description: Localized;
  /**
   * The one ordinary category of the business. Hot, new and online are worked out for each offer
   * in isInCategory, so a business given one of those ids here would drop out of the ordinary
   * categories.
   */
  categoryId: number;
  /** Its logo, and two companions for its large picture. */
  pictures: [string, string, string];
  /**
   * Colours the logo and the large picture. The photo of an offer uses the offer's own tone
   * instead.
   */
  tone: Tone;
  /** None for a business that sells online. */
  branch?: Branch;
}

/**
 * Shared by two branches, so that both carry exactly the same Hebrew spelling and a search by city
 * finds them together.
 */
const TEL_AVIV = { he: 'תל אביב', en: 'Tel Aviv', ar: 'تل أبيب' };

/**
 * `satisfies` checks each entry against Branch but keeps the literal keys, so a wrong name such as
 * BRANCHES.prt fails to compile. Two businesses may share a branch, as the spa and the escape
 * rooms do with haifa.
 */
const BRANCHES = {
  dizengoff: {
    city: TEL_AVIV,
    street: { he: 'דיזנגוף 112', en: '112 Dizengoff St', ar: 'شارع ديزنغوف 112' },
    latitude: 32.0822,
    longitude: 34.7739,
  },
  port: {
    city: TEL_AVIV,
    street: { he: 'הנמל 8', en: '8 HaNamal St', ar: 'شارع الميناء 8' },
    latitude: 32.0972,
    longitude: 34.7745,
  },
  ramatGan: {
    city: { he: 'רמת גן', en: 'Ramat Gan', ar: 'رمات غان' },
    street: { he: 'ביאליק 54', en: '54 Bialik St', ar: 'شارع بياليك 54' },
    latitude: 32.0835,
    longitude: 34.8141,
  },
  herzliya: {
    city: { he: 'הרצליה', en: 'Herzliya', ar: 'هرتسليا' },
    street: { he: 'סוקולוב 30', en: '30 Sokolov St', ar: 'شارع سوكولوف 30' },
    latitude: 32.1663,
    longitude: 34.8433,
  },
  jerusalem: {
    city: { he: 'ירושלים', en: 'Jerusalem', ar: 'القدس' },
    street: { he: 'יפו 97', en: '97 Jaffa St', ar: 'شارع يافا 97' },
    latitude: 31.7851,
    longitude: 35.2146,
  },
  haifa: {
    city: { he: 'חיפה', en: 'Haifa', ar: 'حيفا' },
    street: { he: 'שדרות מוריה 41', en: '41 Moriah Blvd', ar: 'جادة موريا 41' },
    latitude: 32.7986,
    longitude: 34.9846,
  },
} satisfies Record<string, Branch>;

/**
 * The keys are what the offer table uses to name a business, and `satisfies` keeps them as a union
 * of literals for that purpose. Renaming a key therefore breaks the rows that use it at compile
 * time. The check also makes each `pictures` a tuple of exactly three names.
 */
export const BUSINESSES = {
  cafe: {
    businessId: 1,
    name: { he: 'קפה השכמה', en: 'Early Bird Café', ar: 'مقهى البكور' },
    description: { he: 'קפה טרי ומאפים מהתנור', en: 'Fresh coffee and pastries', ar: 'قهوة طازجة ومخبوزات' },
    categoryId: categoryIds.FOOD,
    pictures: ['hot-beverage', 'croissant', 'cookie'],
    tone: 'sand',
    branch: BRANCHES.dizengoff,
  },
  salads: {
    businessId: 2,
    name: { he: 'הקערה הירוקה', en: 'The Green Bowl', ar: 'الطبق الأخضر' },
    description: { he: 'סלטים ושייקים מהשדה', en: 'Farm salads and smoothies', ar: 'سلطات وعصائر من الحقل' },
    categoryId: categoryIds.FOOD,
    pictures: ['green-salad', 'avocado', 'tomato'],
    tone: 'lime',
    branch: BRANCHES.ramatGan,
  },
  running: {
    businessId: 3,
    name: { he: 'צעד קדימה', en: 'Step Ahead', ar: 'خطوة للأمام' },
    description: { he: 'ציוד ריצה והליכה', en: 'Running and walking gear', ar: 'معدات الجري والمشي' },
    categoryId: categoryIds.SPORT,
    pictures: ['running-shoe', 'stopwatch', 'sports-medal'],
    tone: 'sky',
    branch: BRANCHES.port,
  },
  gym: {
    businessId: 4,
    name: { he: 'סטודיו דופק', en: 'Pulse Studio', ar: 'استوديو نبض' },
    description: { he: 'חדר כושר ואימונים', en: 'Gym and group classes', ar: 'نادٍ رياضي وحصص جماعية' },
    categoryId: categoryIds.GYM,
    pictures: ['person-lifting-weights-default', 'boxing-glove', 'high-voltage'],
    tone: 'night',
    branch: BRANCHES.herzliya,
  },
  spa: {
    businessId: 5,
    name: { he: 'ספא לוטוס', en: 'Lotus Spa', ar: 'سبا اللوتس' },
    description: { he: 'עיסויים וטיפולי פנים', en: 'Massages and facials', ar: 'تدليك وعناية بالبشرة' },
    categoryId: categoryIds.BEAUTY,
    pictures: ['lotus', 'candle', 'lotion-bottle'],
    tone: 'lilac',
    branch: BRANCHES.haifa,
  },
  fashion: {
    businessId: 6,
    name: { he: 'חוט וכותנה', en: 'Thread & Cotton', ar: 'خيط وقطن' },
    description: { he: 'בגדים נוחים לכל יום', en: 'Easy everyday clothes', ar: 'ملابس مريحة لكل يوم' },
    categoryId: categoryIds.FASHION,
    pictures: ['t-shirt', 'billed-cap', 'thread'],
    tone: 'peach',
  },
  gadgets: {
    businessId: 7,
    name: { he: 'מדף הגאדג׳טים', en: 'Gadget Shelf', ar: 'رف الأجهزة' },
    description: { he: 'טכנולוגיה לחיים פעילים', en: 'Tech for an active life', ar: 'تقنية لحياة نشيطة' },
    categoryId: categoryIds.SPORT,
    pictures: ['headphone', 'watch', 'mobile-phone'],
    tone: 'sun',
  },
  market: {
    businessId: 8,
    name: { he: 'מהמשק', en: 'Farm Crate', ar: 'سلة المزرعة' },
    description: { he: 'פירות וירקות עד הבית', en: 'Produce to your door', ar: 'خضار وفواكه حتى البيت' },
    categoryId: categoryIds.HEALTH,
    pictures: ['carrot', 'broccoli', 'red-apple'],
    tone: 'mint',
  },
  cinema: {
    businessId: 9,
    name: { he: 'קולנוע ירח', en: 'Moonlight Cinema', ar: 'سينما القمر' },
    description: { he: 'סרטים על מסך גדול', en: 'Films on the big screen', ar: 'أفلام على الشاشة الكبيرة' },
    categoryId: categoryIds.LEISURE,
    pictures: ['popcorn', 'clapper-board', 'admission-tickets'],
    tone: 'night',
    branch: BRANCHES.jerusalem,
  },
  escape: {
    businessId: 10,
    name: { he: 'המפתח האבוד', en: 'The Lost Key', ar: 'المفتاح المفقود' },
    description: { he: 'חדרי בריחה לכל גיל', en: 'Escape rooms for all ages', ar: 'غرف هروب لكل الأعمار' },
    categoryId: categoryIds.LEISURE,
    pictures: ['old-key', 'puzzle-piece', 'hourglass-not-done'],
    tone: 'forest',
    branch: BRANCHES.haifa,
  },
  clinic: {
    businessId: 11,
    name: { he: 'מרפאת איזון', en: 'Balance Clinic', ar: 'عيادة توازن' },
    description: { he: 'תזונה ופיזיותרפיה', en: 'Nutrition and physiotherapy', ar: 'تغذية وعلاج طبيعي' },
    categoryId: categoryIds.HEALTH,
    pictures: ['green-apple', 'stethoscope', 'clipboard'],
    tone: 'sky',
    branch: BRANCHES.jerusalem,
  },
  charity: {
    businessId: 12,
    name: { he: 'יד פתוחה', en: 'Open Hand', ar: 'اليد المفتوحة' },
    description: { he: 'צעדים שהופכים לנתינה', en: 'Steps that turn into giving', ar: 'خطوات تتحول إلى عطاء' },
    categoryId: categoryIds.HEALTH,
    pictures: ['heart-hands-default', 'seedling', 'red-heart'],
    tone: 'rose',
  },
} satisfies Record<string, DemoBusiness>;

/**
 * One timetable for every business with a branch; those without one send no hours.
 */
const HOURS: Localized = {
  he: 'א׳ עד ה׳: 08:00 עד 21:00\nשישי: 08:00 עד 14:00',
  en: 'Sun to Thu: 08:00 to 21:00\nFriday: 08:00 to 14:00',
  ar: 'الأحد إلى الخميس: 08:00 حتى 21:00\nالجمعة: 08:00 حتى 14:00',
};

/**
 * Appended to the short description of every business, so it must suit all of them.
 */
const ABOUT: Localized = {
  he: 'אנחנו עסק מקומי שמאמין שכל צעד נחשב, ושמחים לפנק את מי שבוחרים לזוז. ההטבות מתחדשות בכל חודש.',
  en: 'We are a local business that believes every step counts, and we love treating people who choose to move. Our offers change every month.',
  ar: 'نحن مشروع محلي يؤمن بأن كل خطوة لها قيمة، ويسعدنا أن نكافئ من يختار الحركة. عروضنا تتجدد كل شهر.',
};

/** A business as the app gets it, with its address, phone and links. */
export function businessRecord(business: DemoBusiness, { world, language }: OpenCall): Business {
  const { businessId, name, description, pictures, tone, branch } = business;
  // Keeps only the letters a to z of the English name, so spaces, signs and accented letters
  // vanish: 'Thread & Cotton' becomes 'threadcotton', and 'Early Bird Café' becomes
  // 'earlybirdcaf'. The name needs at least one such letter, or the links would have an empty
  // part.
  const slug = name.en.toLowerCase().replace(/[^a-z]+/g, '');
  // A missing branch makes `location` and `hours` undefined through `&&`. The id is padded to four
  // digits for the phone, so 12 ends it with 0012. The logo uses the first picture only, while the
  // large picture uses all three at a ratio of 2.
  return {
    business_id: businessId,
    name: name[language],
    description: description[language],
    desc_long: `${description[language]}. ${ABOUT[language]}`,
    location: branch && `${branch.street[language]}\n${branch.city[language]}`,
    hours: branch && HOURS[language],
    phone: `03-555${String(businessId).padStart(4, '0')}`,
    image_url: pictureUrl(world, { of: pictures[0], tone }),
    biz_pic_url: pictureUrl(world, { of: pictures, tone, ratio: 2 }),
    site_url: `https://${slug}.example.com`,
    facebook_url: `https://facebook.example.com/${slug}`,
    instagram_url: `https://instagram.example.com/${slug}`,
  };
}
