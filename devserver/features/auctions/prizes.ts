/*
 * Holds the catalogue of prizes from which the demo auctions are made. The entries are templates:
 * their times are offsets in hours and their bids bare amounts, and opening an auction turns these
 * into dates and pairs the amounts with colleagues of the member's edition. Prizes whose end lies
 * ahead are used again when a new round opens.
 */
import type { Tone } from '../../content/pictures';
import type { Localized } from '../../localized';
import type { BUSINESSES } from '../coupons/catalogue/businesses';

export interface Prize {
  /**
   * Has to be unique and below 100, since later rounds add a multiple of 100: prize 1 returns as
   * 101, then as 201. It also sets how many members are skipped when bidders are picked, so that
   * neighbouring auctions have different leaders.
   */
  auctionId: number;
  business: keyof typeof BUSINESSES;
  title: Localized;
  pictures: string[];
  tone: Tone;
  /** Its start and end, in hours from the first time the server is asked. */
  hours: [start: number, end: number];
  /** The bids that colleagues have placed, the leading one first. */
  bidValues: number[];
  /** Makes it a sprint that counts the coins of this many days. */
  sprintDays?: number;
  /** The prize is handed over by phone, so a bidder is asked for a number. */
  needsPhone?: boolean;
  /** For the full members of Halvren's programme, which no demo member is. */
  isMembersOnly?: boolean;
}

/**
 * The offsets put auctions in different states: [-43, 5.4] is running with 5 hours 24 minutes
 * left, [72, 240] starts in three days, and [-170, -50] is over and opens as already paid. Bid
 * amounts must descend, because the first is taken as leading and as the latest: 620 is dated 12
 * minutes before opening, 570 another 97 minutes earlier. An amount for which no colleague is left
 * is dropped.
 */
export const PRIZES: Prize[] = [
  {
    auctionId: 1,
    business: 'gadgets',
    title: {
      he: 'אוזניות ספורט מבטלות רעשים',
      en: 'Noise-cancelling sport headphones',
      ar: 'سماعات رياضية عازلة للضوضاء',
    },
    pictures: ['headphone', 'musical-notes', 'sparkles'],
    tone: 'sky',
    hours: [-43, 5.4],
    bidValues: [620, 570, 550, 450, 430, 380],
  },
  {
    auctionId: 2,
    business: 'running',
    title: { he: 'זוג נעלי ריצה לבחירתך', en: 'Running shoes of your choice', ar: 'حذاء جري من اختيارك' },
    pictures: ['running-shoe', 'stopwatch', 'fire'],
    tone: 'peach',
    hours: [-20, 27.7],
    bidValues: [240, 220, 170],
    sprintDays: 9,
  },
  {
    auctionId: 3,
    business: 'spa',
    title: { he: 'יום ספא זוגי', en: 'A spa day for two', ar: 'يوم سبا لشخصين' },
    pictures: ['person-in-steamy-room-default', 'lotus', 'candle'],
    tone: 'lilac',
    hours: [-30, 120.5],
    bidValues: [900, 800, 750, 700],
    needsPhone: true,
  },
  {
    auctionId: 4,
    business: 'cinema',
    title: { he: 'ערב בכורה לארבעה', en: 'A premiere night for four', ar: 'ليلة عرض أول لأربعة أشخاص' },
    pictures: ['clapper-board', 'popcorn', 'admission-tickets'],
    tone: 'sun',
    hours: [-8, 52.2],
    bidValues: [180, 160],
    sprintDays: 2,
  },
  {
    auctionId: 5,
    business: 'gym',
    title: { he: 'מנוי שנתי לסטודיו', en: 'A year at the studio', ar: 'اشتراك سنوي في الاستوديو' },
    pictures: ['person-lifting-weights-default', 'spiral-calendar', 'high-voltage'],
    tone: 'night',
    hours: [-70, 150],
    bidValues: [2400, 2300, 2250],
  },
  {
    auctionId: 6,
    business: 'clinic',
    title: {
      he: 'ליווי תזונתי לחברי התוכנית',
      en: 'Nutrition coaching for members',
      ar: 'مرافقة غذائية لأعضاء البرنامج',
    },
    pictures: ['green-apple', 'clipboard', 'avocado'],
    tone: 'lime',
    hours: [-2, 200],
    bidValues: [],
    isMembersOnly: true,
  },
  {
    auctionId: 7,
    business: 'running',
    title: { he: 'אופני עיר קלים', en: 'A lightweight city bike', ar: 'دراجة مدينة خفيفة' },
    pictures: ['bicycle', 'deciduous-tree', 'sun'],
    tone: 'mint',
    hours: [72, 240],
    bidValues: [],
  },
  {
    auctionId: 8,
    business: 'cafe',
    title: { he: 'חודש של קפה בוקר', en: 'A month of morning coffee', ar: 'شهر من قهوة الصباح' },
    pictures: ['hot-beverage', 'croissant', 'sun'],
    tone: 'sand',
    hours: [-170, -50],
    bidValues: [1340, 1240, 1220, 1170],
  },
  {
    auctionId: 9,
    business: 'gadgets',
    title: { he: 'שעון ריצה חכם', en: 'A smart running watch', ar: 'ساعة جري ذكية' },
    pictures: ['watch', 'beating-heart', 'footprints'],
    tone: 'rose',
    hours: [-340, -220],
    bidValues: [780, 730, 630],
    sprintDays: 45,
  },
];
