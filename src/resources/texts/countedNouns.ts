/*
 * Stores the noun forms that let a text agree with a number in Hebrew, English and Arabic. A text
 * names a noun by its key in `countedNouns`, and the language then leads to one `CountedNoun` with
 * the forms to choose from. The inner record requires all three languages for each noun, but the
 * outer key is any string, so the compiler does not catch a misspelt noun name.
 */
import type { Language } from '@/core/i18n/languages';

/**
 * One noun in one language. Only `one` and `other` are required, which is enough for English: 1
 * day, 3 days. There is no form for zero. `inWords` replaces number and noun together, so Hebrew
 * can say יומיים for two days and English "twice" for two times, with no digit beside them.
 */
interface CountedNoun {
  /** The noun after a number. Only Arabic tells `few` (3 to 10) and `many` (11 to 99) apart. */
  one: string;
  /**
   * Filled in for the Arabic nouns only, as the plural after 3 to 10: 4 days takes أيام. It must
   * be the form that follows a number, which is why competitors has متنافسين and not the
   * nominative متنافسون.
   */
  few?: string;
  /**
   * Given only where the Arabic spelling differs from `other`: 11 days takes يومًا, against يوم.
   * Feminine nouns such as عملة are written the same in both cases, so coins, steps and hours
   * leave it out.
   */
  many?: string;
  /**
   * The plural in Hebrew and English, but the singular in Arabic, where 100 days takes يوم.
   * Putting an Arabic plural here would therefore break large round counts.
   */
  other: string;
  /** What stands for the number and the noun together. */
  inWords?: { one?: string; two?: string };
}

/** The nouns of counts. A text writes `{{days:days}}` for "3 days", and `{{days by count}}` for the noun alone. */
export const countedNouns: Record<string, Record<Language, CountedNoun>> = {
  coins: {
    he: { one: 'מטבע', other: 'מטבעות', inWords: { one: 'מטבע אחד' } },
    en: { one: 'coin', other: 'coins' },
    ar: { one: 'عملة', few: 'عملات', other: 'عملة', inWords: { one: 'عملة واحدة', two: 'عملتان' } },
  },
  steps: {
    he: { one: 'צעד', other: 'צעדים', inWords: { one: 'צעד אחד' } },
    en: { one: 'step', other: 'steps' },
    ar: { one: 'خطوة', few: 'خطوات', other: 'خطوة', inWords: { one: 'خطوة واحدة', two: 'خطوتان' } },
  },
  seconds: {
    he: { one: 'שנייה', other: 'שניות', inWords: { one: 'שנייה אחת' } },
    en: { one: 'second', other: 'seconds' },
    ar: { one: 'ثانية', few: 'ثوانٍ', other: 'ثانية', inWords: { one: 'ثانية واحدة', two: 'ثانيتان' } },
  },
  minutes: {
    he: { one: 'דקה', other: 'דקות', inWords: { one: 'דקה אחת' } },
    en: { one: 'minute', other: 'minutes' },
    ar: { one: 'دقيقة', few: 'دقائق', other: 'دقيقة', inWords: { one: 'دقيقة واحدة', two: 'دقيقتان' } },
  },
  hours: {
    he: { one: 'שעה', other: 'שעות', inWords: { one: 'שעה אחת', two: 'שעתיים' } },
    en: { one: 'hour', other: 'hours' },
    ar: { one: 'ساعة', few: 'ساعات', other: 'ساعة', inWords: { one: 'ساعة واحدة', two: 'ساعتان' } },
  },
  days: {
    he: { one: 'יום', other: 'ימים', inWords: { one: 'יום אחד', two: 'יומיים' } },
    en: { one: 'day', other: 'days' },
    ar: { one: 'يوم', few: 'أيام', many: 'يومًا', other: 'يوم', inWords: { one: 'يوم واحد', two: 'يومان' } },
  },
  workingDays: {
    he: { one: 'יום עסקים', other: 'ימי עסקים', inWords: { one: 'יום עסקים אחד', two: 'שני ימי עסקים' } },
    en: { one: 'working day', other: 'working days' },
    ar: { one: 'يوم عمل', few: 'أيام عمل', other: 'يوم عمل', inWords: { one: 'يوم عمل واحد', two: 'يومَي عمل' } },
  },
  weeks: {
    he: { one: 'שבוע', other: 'שבועות', inWords: { one: 'שבוע אחד', two: 'שבועיים' } },
    en: { one: 'week', other: 'weeks' },
    ar: { one: 'أسبوع', few: 'أسابيع', many: 'أسبوعًا', other: 'أسبوع', inWords: { one: 'أسبوع واحد', two: 'أسبوعان' } },
  },
  months: {
    he: { one: 'חודש', other: 'חודשים', inWords: { one: 'חודש אחד', two: 'חודשיים' } },
    en: { one: 'month', other: 'months' },
    ar: { one: 'شهر', few: 'أشهر', many: 'شهرًا', other: 'شهر', inWords: { one: 'شهر واحد', two: 'شهران' } },
  },
  members: {
    he: { one: 'חבר', other: 'חברים', inWords: { one: 'חבר אחד' } },
    en: { one: 'member', other: 'members' },
    ar: { one: 'عضو', few: 'أعضاء', many: 'عضوًا', other: 'عضو', inWords: { one: 'عضو واحد', two: 'عضوان' } },
  },
  teams: {
    he: { one: 'קבוצה', other: 'קבוצות', inWords: { one: 'קבוצה אחת' } },
    en: { one: 'team', other: 'teams' },
    ar: { one: 'فريق', few: 'فرق', many: 'فريقًا', other: 'فريق', inWords: { one: 'فريق واحد', two: 'فريقان' } },
  },
  competitors: {
    he: { one: 'מתחרה', other: 'מתחרים', inWords: { one: 'מתחרה אחד' } },
    en: { one: 'competitor', other: 'competitors' },
    ar: {
      one: 'متنافس',
      few: 'متنافسين',
      many: 'متنافسًا',
      other: 'متنافس',
      inWords: { one: 'متنافس واحد', two: 'متنافسان' },
    },
  },
  tries: {
    he: { one: 'ניסיון', other: 'ניסיונות', inWords: { one: 'ניסיון אחד' } },
    en: { one: 'try', other: 'tries' },
    ar: { one: 'محاولة', few: 'محاولات', other: 'محاولة', inWords: { one: 'محاولة واحدة', two: 'محاولتان' } },
  },
  videos: {
    he: { one: 'סרטון', other: 'סרטונים', inWords: { one: 'סרטון אחד' } },
    en: { one: 'video', other: 'videos' },
    ar: { one: 'فيديو', few: 'فيديوهات', other: 'فيديو', inWords: { one: 'فيديو واحد', two: 'فيديوان' } },
  },
  times: {
    he: { one: 'פעם', other: 'פעמים', inWords: { one: 'פעם אחת', two: 'פעמיים' } },
    en: { one: 'time', other: 'times', inWords: { one: 'once', two: 'twice' } },
    ar: { one: 'مرة', few: 'مرات', other: 'مرة', inWords: { one: 'مرة واحدة', two: 'مرتان' } },
  },
  glasses: {
    he: { one: 'כוס', other: 'כוסות', inWords: { one: 'כוס אחת' } },
    en: { one: 'glass', other: 'glasses' },
    ar: { one: 'كوب', few: 'أكواب', many: 'كوبًا', other: 'كوب', inWords: { one: 'كوب واحد', two: 'كوبان' } },
  },
};
