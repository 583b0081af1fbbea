/*
 * Builds the video items of the content feature from a compact table. When the module loads, each
 * row of ROWS is mapped once into an Item in VIDEOS. A row holds only what sets a video apart,
 * namely its id, type, pictures, tone, titles and difficulty, while the film, body text and
 * question come from one of two templates, WORKOUT or TALK. The type then decides whether the
 * questions stay and whether web mode is allowed.
 */
import { articlesContentTypes } from '@/features/content/contract';
import type { Tone } from '../../content/pictures';
import { localized } from '../../localized';
import { type DemoQuestion, type Item } from './item';

/**
 * `correct` is a zero-based index into `answers`, so 0 marks the gentle warm-up. Reordering the
 * answers means changing it too.
 */
const WARM_UP: DemoQuestion = {
  body: localized('What does a workout start with?', 'במה מתחילים אימון?', 'بماذا يبدأ التدريب؟'),
  answers: [
    localized('A gentle warm-up', 'בחימום קל', 'بإحماء خفيف'),
    localized('The hardest exercise', 'בתרגיל הקשה ביותר', 'بأصعب تمرين'),
    localized('A big meal', 'בארוחה גדולה', 'بوجبة كبيرة'),
  ],
  correct: 0,
};

const SMALL_STEPS: DemoQuestion = {
  body: localized('What makes a new habit last?', 'מה עוזר להרגל חדש להישאר?', 'ما الذي يجعل العادة الجديدة تدوم؟'),
  answers: [
    localized('Changing everything at once', 'לשנות הכול בבת אחת', 'تغيير كل شيء دفعة واحدة'),
    localized('One small step each day', 'צעד קטן בכל יום', 'خطوة صغيرة كل يوم'),
  ],
  correct: 1,
};

/**
 * The template for rows with a difficulty. It must keep the same three fields as TALK, because the
 * mapping destructures whichever of the two it picks.
 */
const WORKOUT = {
  video: { file: 'videos/workout.mp4', minutes: 6 },
  questions: [WARM_UP],
  body: localized(
    'All you need is a mat and a little room. We begin with a gentle warm-up, then change the exercise every half minute.\nGo at your own pace, keep breathing, and stop if anything hurts.',
    'צריך רק מזרן וקצת מקום. מתחילים בחימום קל, ומחליפים תרגיל בכל חצי דקה.\nעובדים בקצב שלך, ממשיכים לנשום, ועוצרים אם משהו כואב.',
    'تحتاجون فقط إلى فرشة ومساحة صغيرة. نبدأ بإحماء خفيف، ثم نبدّل التمرين كل نصف دقيقة.\nتقدّموا بوتيرتكم، واصلوا التنفس، وتوقفوا إن شعرتم بألم.',
  ),
};

const TALK = {
  video: { file: 'videos/talk.mp4', minutes: 1 },
  questions: [SMALL_STEPS],
  body: localized(
    'One idea in one minute: big changes are made of small steps, taken every day.\nPick one, tie it to something you already do, and start today.',
    'רעיון אחד בדקה אחת: שינויים גדולים בנויים מצעדים קטנים שעושים בכל יום.\nבוחרים צעד אחד, מצמידים אותו למשהו שכבר עושים, ומתחילים היום.',
    'فكرة واحدة في دقيقة واحدة: التغييرات الكبيرة تُبنى من خطوات صغيرة نقوم بها كل يوم.\nاختاروا خطوة، اربطوها بشيء تفعلونه أصلًا، وابدأوا اليوم.',
  ),
};

/**
 * The type is a key of articlesContentTypes, so a misspelt one fails to compile. Pictures are
 * names parted by one space, since the mapping splits on it: 'brain light-bulb books' gives three
 * names, and a double space would add an empty one.
 */
type Row = [
  id: number,
  type: keyof typeof articlesContentTypes,
  pictures: string,
  tone: Tone,
  en: string,
  he: string,
  ar: string,
  /** Only a workout has one. */
  difficulty?: number,
];

// oxfmt-ignore
const ROWS: Row[] = [
  [21, 'TRAINING', 'person-cartwheeling-default sun', 'sun', 'Full-body morning stretch', 'מתיחות בוקר לכל הגוף', 'تمارين إطالة صباحية لكل الجسم', 1],
  [22, 'TRAINING', 'person-in-lotus-position-default lotus', 'lilac', 'Yoga for a desk day', 'יוגה ליום במשרד', 'يوغا ليوم في المكتب', 2],
  [23, 'TRAINING', 'person-lifting-weights-default fire', 'peach', 'Strength in a hurry', 'אימון כוח מהיר', 'تدريب قوة سريع', 3],
  [31, 'TRAININGS_BELWIN', 'flexed-biceps-default stopwatch high-voltage', 'sky', 'Belwin’s core workout', 'אימון הליבה של בלווין', 'تدريب عضلات الجذع مع بلوين', 2],
  [32, 'TRAININGS_BELWIN', 'leg-default fire', 'rose', 'Strong legs', 'רגליים חזקות', 'أرجل قوية', 3],
  [33, 'TRAININGS_BELWIN', 'person-kneeling-default herb', 'mint', 'An easy cool-down', 'שחרור רגוע', 'تهدئة خفيفة', 1],
  [41, 'LECTURES', 'brain light-bulb books', 'lilac', 'How habits are made', 'איך נוצרים הרגלים', 'كيف تتكوّن العادات'],
  [42, 'LECTURES', 'anatomical-heart stethoscope', 'rose', 'Kind to your heart', 'עושים טוב ללב', 'اعتنوا بقلوبكم'],
  [51, 'PODCASTS', 'studio-microphone footprints musical-notes', 'forest', 'One step at a time', 'צעד אחר צעד', 'خطوة بخطوة'],
  [52, 'PODCASTS', 'headphone hot-beverage', 'sand', 'A calmer morning', 'בוקר רגוע יותר', 'صباح أكثر هدوءًا'],
  [61, 'RACE_PROMO', 'person-running-default chequered-flag sports-medal', 'peach', 'Warm up for race day', 'מתחממים ליום המרוץ', 'إحماء ليوم السباق', 1],
  [62, 'RACE_PROMO', 'spiral-calendar running-shoe', 'sky', 'The month before the race', 'החודש שלפני המרוץ', 'الشهر الذي يسبق السباق'],
];

export const VIDEOS: Item[] = ROWS.map(([id, type, pictures, tone, en, he, ar, difficulty]) => {
  // The difficulty, not the type, picks the template. Rows 61 and 62 are both RACE_PROMO, yet 61
  // has difficulty 1 and gets the workout film, while 62 has none and gets the talk.
  const { video, body, questions } = difficulty ? WORKOUT : TALK;
  // Items made from one template share its body object and, unless emptied, its questions array,
  // so changing either in place would show in the others. The video object is spread into a new
  // one for each item.
  return {
    id,
    type: articlesContentTypes[type],
    title: { en, he, ar },
    body,
    pictures: pictures.split(' '),
    tone,
    questions: type === 'RACE_PROMO' ? [] : questions,
    video: { ...video, difficulty, isAllowWebMode: type === 'TRAININGS_BELWIN' },
  };
});
