/*
 * Holds the six articles as plain data, with each text given in English, Hebrew and Arabic, in
 * that order. ./library joins them with the videos, works out their dates, rewards and question
 * ids, and picks one language for a reply. The community handlers filter the same list by
 * communityIds. Dates come from the id, one day further back for each step, so the list has to
 * stay in rising id order for paging to run from newest to oldest. An id must also differ from
 * those of the videos, because a lookup by id takes the first match in the joined list.
 */
import { articlesContentTypes } from '@/features/content/contract';
import { localized } from '../../localized';
import { BUSINESSES } from '../coupons/catalogue/businesses';
import { type Item } from './item';

/**
 * Each article below takes this value through the shorthand property. It decides more than a
 * label: the article list is filtered by it, and the quiz handlers note the day a quiz began for
 * items of this type alone. An entry with another type would still open by its id, but would drop
 * out of the article list and out of the daily quiz count.
 */
const type = articlesContentTypes.ARTICLE;

/**
 * With id 1 it is dated one day before the world's launch, later than the other articles. Its
 * questions get the ids 11, 12 and 13 from their position, so inserting or reordering questions
 * makes recorded answers point at different ones. Three questions at 5 coins make a total reward
 * of 15. The value of correct counts from 0, so 1 in the first question means "Ten minutes". The
 * last question has no correct value, which makes it a survey where any listed answer earns the
 * coins. Each \n in the body starts a new HTML paragraph, in all three languages.
 */
export const NEWEST_ARTICLE: Item = {
  id: 1,
  type,
  title: localized('Why a short walk after a meal works', 'למה כדאי לצעוד אחרי האוכל', 'لماذا يفيد المشي بعد الأكل'),
  body: localized(
    'Blood sugar peaks about an hour after you eat. Working muscles take that sugar out of the blood, so ten easy minutes on your feet flatten the peak and spare you the afternoon slump.\nThere is no need to sweat. Set off within half an hour of the meal, at a pace at which you can chat.\nStart with one meal a day. A lap of the block after lunch adds about a thousand steps.',
    'רמת הסוכר בדם מגיעה לשיא כשעה אחרי הארוחה. שרירים בפעולה צורכים את הסוכר הזה, ולכן עשר דקות של הליכה קלה ממתנות את השיא וחוסכות את העייפות של אחר הצהריים.\nלא צריך להזיע. יוצאים בתוך חצי שעה מהארוחה, בקצב שמאפשר לשוחח.\nמתחילים בארוחה אחת ביום. סיבוב בשכונה אחרי הצהריים מוסיף כאלף צעדים.',
    'يبلغ السكر في الدم ذروته بعد نحو ساعة من الأكل. العضلات النشطة تستهلك هذا السكر، لذا فإن عشر دقائق من المشي الخفيف تخفف الذروة وتجنّبكم خمول بعد الظهر.\nلا حاجة إلى التعرّق. انطلقوا خلال نصف ساعة من الوجبة، بوتيرة تسمح بالحديث.\nابدأوا بوجبة واحدة في اليوم. جولة في الحي بعد الغداء تضيف نحو ألف خطوة.',
  ),
  pictures: ['person-walking-default', 'fork-and-knife-with-plate', 'sun'],
  tone: 'mint',
  communityIds: [1, 3, 4, 5, 6],
  benefit: {
    type: 'freeText',
    business: BUSINESSES.clinic,
    text: localized('Ask a dietitian, free of charge', 'שאלה לדיאטנית, בלי תשלום', 'اسألوا أخصائية تغذية مجانًا'),
  },
  questions: [
    {
      body: localized('How long a walk is enough?', 'כמה זמן הליכה מספיק?', 'ما مدة المشي الكافية؟'),
      answers: [
        localized('One minute', 'דקה אחת', 'دقيقة واحدة'),
        localized('Ten minutes', 'עשר דקות', 'عشر دقائق'),
        localized('A full hour', 'שעה שלמה', 'ساعة كاملة'),
      ],
      correct: 1,
    },
    {
      body: localized('What is the right pace?', 'מה הקצב הנכון?', 'ما الوتيرة المناسبة؟'),
      answers: [
        localized('Easy enough to chat', 'כזה שמאפשר לשוחח', 'وتيرة تسمح بالحديث'),
        localized('As fast as you can', 'הכי מהר שאפשר', 'بأسرع ما يمكن'),
        localized('Until you sweat', 'עד שמזיעים', 'حتى التعرّق'),
      ],
      correct: 0,
    },
    {
      body: localized('After which meal will you walk?', 'אחרי איזו ארוחה יתאים לך לצעוד?', 'بعد أي وجبة ستمشون؟'),
      answers: [
        localized('Breakfast', 'ארוחת בוקר', 'الفطور'),
        localized('Lunch', 'ארוחת צהריים', 'الغداء'),
        localized('Dinner', 'ארוחת ערב', 'العشاء'),
      ],
    },
  ],
};

/** Newest first. */
export const ARTICLES: Item[] = [
  NEWEST_ARTICLE,
  {
    id: 2,
    type,
    title: localized('Three habits for better sleep', 'שלושה הרגלים לשינה טובה', 'ثلاث عادات لنوم أفضل'),
    body: localized(
      'Get up at the same time every day, weekends too: it sets your body clock more than bedtime does.\nHave your last coffee by early afternoon, and keep the bedroom dark and cool. Most adults need seven to nine hours.',
      'קמים באותה שעה בכל יום, גם בסוף השבוע: זה מכוון את השעון הביולוגי יותר משעת השינה.\nאת הקפה האחרון שותים בצהריים, ואת חדר השינה שומרים חשוך וקריר. רוב המבוגרים צריכים שבע עד תשע שעות.',
      'استيقظوا في الساعة نفسها كل يوم، حتى في نهاية الأسبوع: فهذا يضبط الساعة البيولوجية أكثر من موعد النوم.\nاشربوا آخر قهوة عند الظهر، وأبقوا غرفة النوم مظلمة وباردة. يحتاج معظم البالغين من سبع إلى تسع ساعات.',
    ),
    pictures: ['sleeping-face', 'crescent-moon', 'star'],
    tone: 'night',
    communityIds: [1, 2, 4, 5],
    benefit: {
      type: 'leadForm',
      isWithEmail: true,
      business: BUSINESSES.spa,
      text: localized('Book a relaxing evening massage', 'לתיאום עיסוי ערב מרגיע', 'احجزوا جلسة تدليك مسائية'),
    },
    questions: [
      {
        body: localized(
          'What sets the body clock best?',
          'מה מכוון את השעון הביולוגי?',
          'ما الذي يضبط الساعة البيولوجية؟',
        ),
        answers: [
          localized('A long weekend lie-in', 'שינה ארוכה בשבת', 'نوم طويل في العطلة'),
          localized('An evening coffee', 'קפה בערב', 'قهوة في المساء'),
          localized('A fixed waking time', 'שעת קימה קבועה', 'موعد استيقاظ ثابت'),
        ],
        correct: 2,
      },
    ],
  },
  {
    id: 3,
    type,
    title: localized('Build a balanced plate', 'כך מרכיבים צלחת מאוזנת', 'هكذا تُعدّون طبقًا متوازنًا'),
    body: localized(
      'Forget the scales and look at the plate. Fill half with vegetables, a quarter with protein such as lentils, fish or eggs, and a quarter with whole grains.\nAdd a spoon of olive oil or tahini, and drink water with it.',
      'עוזבים את המשקל ומסתכלים על הצלחת. חצי ממנה ירקות, רבע חלבון כמו עדשים, דג או ביצים, ורבע דגנים מלאים.\nמוסיפים כף שמן זית או טחינה, ושותים מים לצד הארוחה.',
      'انسوا الميزان وانظروا إلى الطبق. نصفه خضار، وربعه بروتين كالعدس أو السمك أو البيض، وربعه حبوب كاملة.\nأضيفوا ملعقة زيت زيتون أو طحينة، واشربوا الماء مع الوجبة.',
    ),
    pictures: ['green-salad', 'carrot', 'avocado'],
    tone: 'lime',
    communityIds: [3, 4, 5, 6],
    benefit: {
      type: 'nameAndPhone',
      isWithEmail: true,
      business: BUSINESSES.market,
      text: localized(
        'Get a free book of 20 quick recipes',
        'חוברת של 20 מתכונים מהירים במתנה',
        'كتيّب من 20 وصفة سريعة هدية',
      ),
      docName: localized('20 quick recipes', '20 מתכונים מהירים', '20 وصفة سريعة'),
    },
    questions: [
      {
        body: localized('What fills half the plate?', 'מה ממלא חצי מהצלחת?', 'ما الذي يملأ نصف الطبق؟'),
        answers: [
          localized('Vegetables', 'ירקות', 'الخضار'),
          localized('Protein', 'חלבון', 'البروتين'),
          localized('Grains', 'דגנים', 'الحبوب'),
        ],
        correct: 0,
      },
    ],
  },
  {
    id: 4,
    type,
    title: localized('Your first five kilometres', 'חמשת הקילומטרים הראשונים', 'أول خمسة كيلومترات'),
    body: localized(
      'Run for a minute, walk for two, and repeat eight times. Go out three times a week, with a rest day in between.\nEach week, make the runs a little longer and the walks a little shorter. In about two months you will run all the way.',
      'רצים דקה, הולכים שתיים, וחוזרים על כך שמונה פעמים. יוצאים שלוש פעמים בשבוע, עם יום מנוחה בין האימונים.\nבכל שבוע מאריכים מעט את הריצה ומקצרים את ההליכה. בתוך כחודשיים רצים את כל הדרך.',
      'اركضوا دقيقة وامشوا دقيقتين، وكرروا ذلك ثماني مرات. اخرجوا ثلاث مرات في الأسبوع، مع يوم راحة بينها.\nأطيلوا الركض قليلًا كل أسبوع وقصّروا المشي. خلال نحو شهرين ستركضون المسافة كلها.',
    ),
    pictures: ['running-shoe', 'stopwatch', 'sports-medal'],
    tone: 'peach',
    communityIds: [1, 5],
    benefit: {
      type: 'coupons',
      business: BUSINESSES.running,
      text: localized('Running gear for your coins', 'ציוד ריצה תמורת המטבעות שלך', 'معدات جري مقابل عملاتكم'),
    },
    questions: [
      {
        body: localized('How often should a beginner run?', 'כמה פעמים כדאי לרוץ בהתחלה?', 'كم مرة يركض المبتدئ؟'),
        answers: [
          localized('Every day', 'כל יום', 'كل يوم'),
          localized('Three times a week', 'שלוש פעמים בשבוע', 'ثلاث مرات في الأسبوع'),
          localized('Once a month', 'פעם בחודש', 'مرة في الشهر'),
        ],
        correct: 1,
      },
    ],
  },
  {
    id: 5,
    type,
    title: localized('Drinking enough in summer', 'שותים מספיק בקיץ', 'اشربوا ما يكفي في الصيف'),
    body: localized(
      'On a hot day thirst comes late. Keep a bottle in sight, and have a glass with every meal and before every walk.\nHeadache and tiredness are often the first signs that you need more. Plain water does the job best.',
      'ביום חם הצמא מגיע באיחור. מחזיקים בקבוק בהישג יד, ושותים כוס בכל ארוחה ולפני כל הליכה.\nכאב ראש ועייפות הם לרוב הסימנים הראשונים למחסור. מים רגילים עושים את העבודה הכי טוב.',
      'في اليوم الحار يأتي العطش متأخرًا. أبقوا قنينة في متناول اليد، واشربوا كوبًا مع كل وجبة وقبل كل مشي.\nالصداع والتعب غالبًا أول علامات النقص. الماء العادي هو الخيار الأفضل.',
    ),
    pictures: ['droplet', 'watermelon', 'sun'],
    tone: 'sky',
    communityIds: [1, 2, 3, 4, 6],
    questions: [
      {
        body: localized(
          'Which is an early sign of too little water?',
          'מהו סימן מוקדם למחסור במים?',
          'ما العلامة المبكرة لنقص الماء؟',
        ),
        answers: [
          localized('Sneezing', 'עיטושים', 'العطاس'),
          localized('A headache', 'כאב ראש', 'الصداع'),
          localized('Hiccups', 'שיהוקים', 'الحازوقة'),
        ],
        correct: 1,
      },
    ],
  },
  {
    id: 6,
    type,
    title: localized('Cycling to work', 'לעבודה באופניים', 'إلى العمل بالدراجة'),
    body: localized(
      'Try the route on a quiet weekend first, and choose cycle lanes even when they are longer.\nSet the saddle so that your knee is slightly bent at the bottom of the stroke. Wear a helmet, and carry lights for the ride home.',
      'מנסים את המסלול קודם בסוף שבוע שקט, ובוחרים בשבילי אופניים גם כשהם ארוכים יותר.\nמכוונים את המושב כך שהברך כפופה מעט כשהדוושה למטה. חובשים קסדה, ולוקחים פנסים לדרך חזרה.',
      'جرّبوا المسار أولًا في عطلة هادئة، واختاروا مسارات الدراجات حتى لو كانت أطول.\nاضبطوا المقعد بحيث تنثني الركبة قليلًا حين تكون الدواسة في الأسفل. ارتدوا خوذة، وخذوا مصابيح لطريق العودة.',
    ),
    pictures: ['bicycle', 'briefcase', 'deciduous-tree'],
    tone: 'sun',
    communityIds: [2, 5],
    questions: [
      {
        body: localized(
          'With the pedal down, the knee is…',
          'כשהדוושה למטה, הברך צריכה להיות…',
          'حين تكون الدواسة في الأسفل، تكون الركبة…',
        ),
        answers: [
          localized('Locked straight', 'ישרה לגמרי', 'مستقيمة تمامًا'),
          localized('At a right angle', 'בזווית ישרה', 'بزاوية قائمة'),
          localized('Slightly bent', 'כפופה מעט', 'منثنية قليلًا'),
        ],
        correct: 2,
      },
    ],
  },
];
