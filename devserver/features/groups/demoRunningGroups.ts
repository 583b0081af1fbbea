/*
 * Provides the demo running groups as typed objects, built from a compact table with one row per
 * group. The map at the end names each column, numbers the groups and turns the texts into
 * localized ones. All groups share one description, which is exported separately.
 */
import type { Tone } from '../../content/pictures';
import { type Localized, localized } from '../../localized';

export interface DemoRunningGroup {
  groupId: number;
  name: Localized;
  location: Localized;
  /** 1 is Sunday. */
  weekdays: number[];
  /**
   * A full hour on the 24-hour clock, so 18 is six in the evening.
   */
  startHour: number;
  pictures: string[];
  tone: Tone;
  /**
   * Zero means that the group is full, as in Sunrise 5K.
   */
  freePlaces: number;
}

type Names = [en: string, he: string, ar: string];
/**
 * The columns are told apart by position alone, so their order must match the destructuring below.
 * In the first row, [1, 3] and 18 mean Sunday and Tuesday at 18:00.
 */
type Row = [Names, location: Names, weekdays: number[], startHour: number, pictures: string, Tone, freePlaces: number];

// oxfmt-ignore
const ROWS: Row[] = [
  [['Park Runners', 'רצי הפארק', 'عدّاؤو الحديقة'], ['Yarkon Park', 'פארק הירקון', 'متنزه اليركون'], [1, 3], 18, 'woman-running-default deciduous-tree sun', 'lime', 6],
  [['Sunrise 5K', '5 ק״מ בזריחה', '5 كم عند الشروق'], ['Haifa beach', 'חוף הכרמל, חיפה', 'شاطئ حيفا'], [2, 5], 6, 'sun running-shoe water-wave', 'peach', 0],
  [['First Steps', 'מתחילים לרוץ', 'الخطوات الأولى'], ['Sacher Park', 'גן סאקר', 'حديقة ساكر'], [2], 19, 'running-shoe seedling sparkles', 'sky', 9],
  [['Night Owls', 'רצי הלילה', 'عدّاؤو الليل'], ['Tel Aviv port', 'נמל תל אביב', 'ميناء تل أبيب'], [1, 5], 20, 'man-running-default crescent-moon glowing-star', 'night', 4],
  [['Trail Crew', 'רצי השטח', 'فريق المسارات'], ['Ben Shemen forest', 'יער בן שמן', 'غابة بن شيمن'], [6], 7, 'evergreen-tree hiking-boot mountain', 'mint', 3],
  [['Half Marathon', 'חצי מרתון', 'نصف الماراثون'], ['Netanya stadium', 'אצטדיון נתניה', 'ملعب نتانيا'], [3, 6], 6, 'sports-medal stopwatch chequered-flag', 'sun', 5],
  [['Desert Pace', 'קצב המדבר', 'إيقاع الصحراء'], ['Beersheba river', 'נחל באר שבע', 'وادي بئر السبع'], [5], 18, 'cactus running-shirt sun', 'sand', 8],
  [['Lake Loop', 'סובב אגם', 'حول البحيرة'], ['Ra’anana park', 'פארק רעננה', 'متنزه رعنانا'], [1], 7, 'swan running-shoe droplet', 'lilac', 7],
];

/**
 * The id comes from the row's position, from 401 to 408, so a new row belongs at the end; one put
 * in the middle would renumber those after it. The pictures are split at single spaces: 'sun
 * running-shoe water-wave' gives three names, and a double space would add an empty one.
 */
export const DEMO_RUNNING_GROUPS: DemoRunningGroup[] = ROWS.map(
  ([name, location, weekdays, startHour, pictures, tone, freePlaces], index) => ({
    groupId: 401 + index,
    name: localized(...name),
    location: localized(...location),
    weekdays,
    startHour,
    pictures: pictures.split(' '),
    tone,
    freePlaces,
  }),
);

/**
 * Kept outside the rows because it doesn't vary, so a change here reaches every group.
 */
export const RUNNING_GROUP_DESCRIPTION: Localized = {
  en: 'A warm-up, a run at your own pace and a stretch, with a trainer who knows you by name. Beginners are welcome.',
  he: 'חימום, ריצה בקצב שלך ומתיחות, עם הדרכה אישית וקבוצה שמחכה לך. מתאים גם למתחילים.',
  ar: 'إحماء وجري بإيقاعك وتمارين إطالة، مع تدريب شخصي ومجموعة تنتظرك. يناسب المبتدئين أيضًا.',
};
