/*
 * Keeps the catalogue of offers that lists, searches and lookups draw on. Each compact row of ROWS
 * becomes an Offer: its business key is swapped for the shared business object, its activation
 * name for a code, and its picture names are split apart. Hours left turn into an end time counted
 * from the world's clock when the list is built. isOnSale compares that time with the same clock,
 * and an offer stops being on sale at the very moment its countdown ends.
 */
import { type ActivationType, activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import type { Tone } from '../../../content/pictures';
import type { Localized } from '../../../localized';
import { slice, type World } from '../../../world';
import { BUSINESSES, type DemoBusiness } from './businesses';

/** A coupon type as the server keeps it. */
export interface Offer {
  /**
   * More than a name: offers from 125 up count as new, the newest sort goes by the highest id, and
   * an organisation's category leaves out ids divisible by 3. The id also feeds the popularity and
   * the collections. Renumbering an offer therefore moves it around the store.
   */
  couponTypeId: number;
  /**
   * The shared object from BUSINESSES, not a copy. The findCoupons screen removes repeated
   * businesses by identity, so an offer added with a copied business would make that business
   * appear twice.
   */
  business: DemoBusiness;
  title: Localized;
  /**
   * The code that activationTypeCodes holds for the name written in the row.
   */
  activationType: ActivationType;
  /**
   * The coin part of the price. It also sets the walk shown for an offer, as coins times the steps
   * per coin, so 120 coins at 100 steps each would show 12,000 steps.
   */
  coins: number;
  /** The money part of the price. */
  ils?: number;
  /**
   * Picture names for the offer's photo. The rows give two or three, unlike a business, which
   * needs exactly three.
   */
  pictures: string[];
  tone: Tone;
  /** The shekels of credit that buying it loads. */
  fitCredit?: number;
  /**
   * A short label, sent as `textPatch`. An offer with a ribbon or a countdown comes first in sort
   * option 1.
   */
  ribbon?: Localized;
  /**
   * Adds the star picture, sent as `patch`. It has no effect on the sorting.
   */
  hasSticker?: boolean;
  /** When its countdown ends, in ISO 8601. */
  endAt?: string;
}

/**
 * The optional part of a row. Time is given as hours left, not as a date, so that the countdown is
 * still running whenever the catalogue is built: 7 hours at noon gives an end at 19:00. The
 * mapping takes hoursLeft out and spreads the rest into the offer, so a new field here needs the
 * same name in Offer.
 */
type Extras = Pick<Offer, 'ils' | 'fitCredit' | 'ribbon' | 'hasSticker'> & { hoursLeft?: number };

/**
 * A tuple keeps each offer on one line, so the order of the values matters. Both the business and
 * the activation type are checked as keys at compile time, but the three titles are all strings,
 * and swapping two languages would go unnoticed. Picture names are split on single spaces. The
 * extras may be left out, in which case the mapping falls back to an empty object.
 */
type Row = [
  couponTypeId: number,
  business: keyof typeof BUSINESSES,
  activationType: keyof typeof activationTypeCodes,
  coins: number,
  pictures: string,
  tone: Tone,
  en: string,
  he: string,
  ar: string,
  extras?: Extras,
];

/**
 * Makes the ribbon text only. The title of the same row states the percentage separately, so 102
 * and 112 need both changed together.
 */
const percentOff = (percent: number) => ({ he: `${percent}% הנחה`, en: `${percent}% off`, ar: `خصم ${percent}%` });

// In the order of relevance. The first nine hold one offer of each activation type.
// oxfmt-ignore
const ROWS: Row[] = [
  [101, 'cafe', 'CODE', 120, 'hot-beverage croissant cookie', 'peach', 'Coffee and a pastry on us', 'קפה ומאפה עלינו', 'قهوة ومعجنات على حسابنا'],
  [102, 'fashion', 'LINK', 80, 'shopping-bags dress sunglasses', 'rose', '20% off the summer collection', '20% הנחה על קולקציית הקיץ', 'خصم 20% على تشكيلة الصيف', { ribbon: percentOff(20) }],
  [103, 'market', 'CODE_AND_LINK', 150, 'basket carrot broccoli', 'lime', '₪40 off your first crate', '₪40 הנחה על הארגז הראשון', 'خصم ₪40 على السلة الأولى'],
  [104, 'gym', 'FIT_CREDIT_COINS', 400, 'person-lifting-weights-default credit-card high-voltage', 'lilac', '₪50 of fit credit', '₪50 קרדיט כושר', 'رصيد لياقة بقيمة ₪50', { fitCredit: 50 }],
  [105, 'spa', 'CODE_AND_PHONE_CALL', 600, 'person-getting-massage-default candle lotus', 'mint', 'A 30-minute back massage', 'עיסוי גב של 30 דקות', 'تدليك للظهر لمدة 30 دقيقة', { hoursLeft: 30 }],
  [106, 'running', 'DELIVERY', 450, 'running-shirt shorts stopwatch', 'sky', 'Breathable running shirt', 'חולצת ריצה מנדפת', 'قميص جري خفيف'],
  [107, 'gadgets', 'PICK_UP', 700, 'headphone musical-notes battery', 'sun', 'Wireless sport headphones', 'אוזניות ספורט אלחוטיות', 'سماعات رياضية لاسلكية', { ils: 89, hasSticker: true }],
  [108, 'charity', 'DONATION', 100, 'pot-of-food red-heart bread', 'rose', 'Give a family a hot meal', 'תרומת ארוחה חמה למשפחה', 'تبرع بوجبة ساخنة لعائلة'],
  [109, 'gadgets', 'MULTI_OPTION', 900, 'watch beating-heart running-shoe', 'night', 'Fitness watch with heart rate', 'שעון כושר עם מד דופק', 'ساعة لياقة مع قياس النبض', { ils: 149 }],
  [110, 'cinema', 'CODE', 300, 'admission-tickets popcorn clapper-board', 'sun', 'A ticket to any film', 'כרטיס לכל סרט', 'تذكرة لأي فيلم', { ils: 19 }],
  [111, 'salads', 'CODE', 220, 'green-salad avocado tomato', 'mint', 'A large build-your-own salad', 'סלט גדול בהרכבה אישית', 'سلطة كبيرة على ذوقك'],
  [112, 'running', 'CODE', 350, 'running-shoe sports-medal fire', 'peach', '30% off running shoes', '30% הנחה על נעלי ריצה', 'خصم 30% على أحذية الجري', { ribbon: percentOff(30) }],
  [113, 'escape', 'CODE_AND_PHONE_CALL', 500, 'old-key puzzle-piece locked', 'forest', 'An escape room for two', 'חדר בריחה לזוג', 'غرفة هروب لشخصين'],
  [114, 'cafe', 'CODE', 60, 'bubble-tea ice', 'sky', 'A large iced coffee', 'קפה קר גדול', 'قهوة مثلجة كبيرة'],
  [115, 'gym', 'CODE', 250, 'person-in-lotus-position-default lotus', 'lime', 'A trial yoga class', 'שיעור ניסיון ביוגה', 'حصة يوغا تجريبية'],
  [116, 'clinic', 'CODE_AND_PHONE_CALL', 550, 'green-apple clipboard avocado', 'sand', 'A session with a dietitian', 'פגישה עם דיאטנית', 'جلسة مع أخصائية تغذية'],
  [117, 'fashion', 'DELIVERY', 280, 'billed-cap sun', 'sky', 'A light walking cap', 'כובע הליכה קליל', 'قبعة خفيفة للمشي', { ils: 25 }],
  [118, 'salads', 'CODE', 110, 'cup-with-straw strawberry banana', 'rose', 'A fresh fruit smoothie', 'שייק פירות טרי', 'عصير فواكه طازج', { hoursLeft: 7 }],
  [119, 'spa', 'CODE', 480, 'lotion-bottle sparkles bubbles', 'lilac', 'A refreshing facial', 'טיפול פנים מרענן', 'جلسة عناية منعشة للوجه', { ils: 60 }],
  [120, 'running', 'PICK_UP', 160, 'socks running-shoe', 'lime', 'Three pairs of sport socks', 'שלושה זוגות גרבי ספורט', 'ثلاثة أزواج من الجوارب الرياضية'],
  [121, 'cafe', 'CODE', 380, 'cooking baguette-bread tangerine', 'sun', 'Breakfast for two', 'ארוחת בוקר זוגית', 'فطور لشخصين', { ils: 49 }],
  [122, 'market', 'DELIVERY', 320, 'honey-pot honeybee blossom', 'sand', 'A jar of wildflower honey', 'צנצנת דבש פרחי בר', 'مرطبان عسل الزهور البرية'],
  [123, 'gym', 'CODE', 1800, 'flexed-biceps-default spiral-calendar', 'night', 'A month at the gym', 'מנוי חודשי לחדר הכושר', 'اشتراك شهري في النادي'],
  [124, 'cinema', 'CODE', 90, 'popcorn cup-with-straw', 'peach', 'Popcorn and a drink', 'פופקורן ושתייה', 'فشار ومشروب'],
  [125, 'charity', 'DONATION', 200, 'deciduous-tree seedling droplet', 'mint', 'Plant a tree in the city', 'נטיעת עץ בעיר', 'زراعة شجرة في المدينة'],
  [126, 'running', 'MULTI_OPTION', 520, 'backpack compass mountain', 'sun', 'A day pack for hikes', 'תיק גב לטיולי יום', 'حقيبة ظهر للرحلات', { ils: 59 }],
  [127, 'gadgets', 'CODE_AND_LINK', 140, 'speaker-high-volume musical-notes', 'lilac', '15% off portable speakers', '15% הנחה על רמקולים ניידים', 'خصم 15% على مكبرات الصوت'],
  [128, 'cafe', 'CODE', 70, 'shortcake strawberry', 'rose', 'A slice of cake with any drink', 'פרוסת עוגה לצד כל משקה', 'قطعة كعك مع أي مشروب'],
  [129, 'clinic', 'CODE', 420, 'foot-default stethoscope', 'sky', 'A gait and posture check', 'בדיקת הליכה ויציבה', 'فحص المشي والقوام'],
  [130, 'gym', 'FIT_CREDIT_COINS', 750, 'person-swimming-default credit-card', 'sky', '₪100 of fit credit', '₪100 קרדיט כושר', 'رصيد لياقة بقيمة ₪100', { fitCredit: 100 }],
  [131, 'fashion', 'LINK', 50, 'delivery-truck package', 'mint', 'Free shipping on any order', 'משלוח חינם לכל הזמנה', 'شحن مجاني لأي طلب'],
  [132, 'running', 'CODE', 240, 'bicycle wrench', 'forest', 'A bicycle tune-up', 'טיפול תקופתי לאופניים', 'صيانة دورية للدراجة'],
  [133, 'salads', 'CODE', 170, 'sandwich leafy-green cheese-wedge', 'sand', 'A wholegrain sandwich', 'כריך מלחם מלא', 'شطيرة من خبز القمح الكامل'],
  [134, 'escape', 'CODE', 850, 'birthday-cake party-popper balloon', 'lilac', 'A birthday quest for six', 'משחק יום הולדת לשישה', 'مغامرة عيد ميلاد لستة', { ils: 120 }],
  [135, 'spa', 'DELIVERY', 260, 'candle soap hibiscus', 'peach', 'A home spa kit', 'ערכת ספא ביתית', 'طقم سبا منزلي'],
  [136, 'market', 'CODE_AND_LINK', 130, 'watermelon grapes peach', 'lime', 'A box of summer fruit', 'מארז פירות קיץ', 'صندوق فواكه صيفية', { ils: 35 }],
];

/** The whole catalogue. Other features may add offers to it. */
export const offersOf = slice((world: World): Offer[] =>
  ROWS.map(([couponTypeId, business, type, coins, pictures, tone, en, he, ar, { hoursLeft, ...extras } = {}]) => ({
    couponTypeId,
    business: BUSINESSES[business],
    title: { en, he, ar },
    activationType: activationTypeCodes[type],
    coins,
    pictures: pictures.split(' '),
    tone,
    endAt: hoursLeft ? world.now().plus({ hours: hoursLeft }).toISO() : undefined,
    ...extras,
  })),
);

/** An offer whose countdown has ended is sold no more. Whoever has bought it keeps the coupon. */
export const isOnSale = ({ endAt }: Offer, world: World) => !endAt || Date.parse(endAt) > world.now().toMillis();

/**
 * Searches the whole catalogue without asking whether the offer is still on sale, so one whose
 * countdown has ended is still found. A caller that sells must check isOnSale itself. An unknown
 * id gives undefined.
 */
export const findOffer = (world: World, couponTypeId: number) =>
  offersOf(world).find((offer) => offer.couponTypeId === couponTypeId);
