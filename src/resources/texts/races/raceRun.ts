/*
 * Holds the wording, in three languages, for running a race: preparing at the start line,
 * permission problems, live progress, stopping early, and the step-counting notification. Startup
 * and motion-access texts split by platform, because Android and iOS name their permissions
 * differently and ask for different preparation. A second group, under organizationRace, serves a
 * simpler race that the user starts and finishes with a button, without heats or a step goal.
 * Everything is static text looked up by full key, so the order of entries in the table has no
 * effect on what is displayed.
 */
import type { TextTable } from '../types';

/**
 * On iOS the startupFinal instruction ends in a colon and leads into stepOne, stepTwo and
 * stepThree, which are declared out of numeric order; Android's instruction stands alone. The
 * noMotion texts promise that the heat has not begun, so access has to be checked before the clock
 * starts, since smallLeters says it cannot be paused. timeUp and goalReached both announce a
 * result still to come, so they suit the wait until steps are sent. cancelPopup part2 and part3
 * form one sentence, "If you stop, you give up the" plus "coins at the finish.", and need a space
 * between them.
 */
export const raceRunTexts = {
  'Halvren:Race:heat': { he: 'מקצה', en: 'Heat', ar: 'جولة' },
  'Halvren:Race:notification.title': { he: 'המרוץ בעיצומו', en: 'Your race is on', ar: 'سباقك جارٍ' },
  'Halvren:Race:notification.text': { he: 'סופרים את הצעדים שלך', en: 'Counting your steps', ar: 'نعدّ خطواتك' },
  'Halvren:Race:notification.steps': {
    he: '{{count}} {{steps by count}}',
    en: '{{count}} {{steps by count}}',
    ar: '{{count}} {{steps by count}}',
  },
  'Halvren:Race:startupAnimation.go': { he: 'יוצאים!', en: 'Go!', ar: 'هيا!' },

  'Halvren:Race:startupInfo.topBar': { he: 'קו הזינוק', en: 'The start line', ar: 'خط الانطلاق' },
  'Halvren:Race:startupInfo.title': {
    he: 'המקצה שלך: {{heatName}}',
    en: 'Your heat: {{heatName}}',
    ar: 'جولتك: {{heatName}}',
  },
  'Halvren:Race:startupInfo.registrationEndText': {
    he: 'אפשר לזנק עד יום {{day}}, {{date}} בשעה {{hour}}',
    en: 'Start by {{day}}, {{date}} at {{hour}}',
    ar: 'يمكنك الانطلاق حتى يوم {{day}}، {{date}} الساعة {{hour}}',
  },
  'Halvren:Race:startupInfo.extraInfoIos': {
    he: 'כדי לספור צעדים גם כשהמסך כבוי, נבקש גישה למיקום ולנתוני התנועה.',
    en: 'To keep counting with the screen off, we’ll ask for your location and motion data.',
    ar: 'لنواصل العدّ والشاشة مطفأة، سنطلب الوصول إلى الموقع وبيانات الحركة.',
  },
  'Halvren:Race:startupInfo.extraInfoAndroid': {
    he: 'בזמן המקצה תופיע התראה עם מספר הצעדים, כך שאפשר לכבות את המסך.',
    en: 'During the heat a notification shows your steps, so you can turn the screen off.',
    ar: 'أثناء الجولة يظهر إشعار بعدد خطواتك، لذا يمكنك إطفاء الشاشة.',
  },
  'Halvren:Race:startupInfo.startupButton': { he: 'לזינוק', en: 'Let’s start', ar: 'لننطلق' },
  'Halvren:Race:startupInfo.startupButtonFinal': { he: 'מזנקים!', en: 'Start the clock', ar: 'البدء الآن' },
  'Halvren:Race:startupInfo.backHomeButton': { he: 'חזרה למסך הבית', en: 'Back to home', ar: 'العودة إلى الرئيسية' },

  'Halvren:Race:preStartup.mainTitle': { he: 'רגע לפני שמזנקים', en: 'Before you set off', ar: 'قبل الانطلاق' },
  /** @provisional Sleep and health advice */
  'Halvren:Race:preStartup.secendoryTitle': {
    he: 'מים, כובע ומסלול בטוח, והכי חשוב להקשיב לגוף. הבריאות קודמת לכל תוצאה.',
    en: 'Take water and a hat, choose a safe route and listen to your body. Your health comes before any result.',
    ar: 'ماء وقبعة ومسار آمن، والأهم الإصغاء إلى جسدك. صحتك أهم من أي نتيجة.',
  },
  'Halvren:Race:preStartup.button': { he: 'אפשר להמשיך', en: 'I’m ready', ar: 'لنتابع' },

  'Halvren:Race:startupFinal.instactionsAndroid': {
    he: 'הטלפון נשאר איתך, ומצב החיסכון בסוללה כבוי עד קו הסיום',
    en: 'Keep your phone on you, and turn battery saver off',
    ar: 'يبقى الهاتف معك، ووضع توفير البطارية متوقفًا',
  },
  'Halvren:Race:startupFinal.instactionsIOS': {
    he: 'כדי שכל צעד ייספר:',
    en: 'To make every step count:',
    ar: 'لكي تُحتسب كل خطوة:',
  },
  'Halvren:Race:startupFinal.stepOne': {
    he: 'מאשרים גישה למיקום ״תמיד״',
    en: 'Allow location access “Always”',
    ar: 'السماح بالوصول إلى الموقع «دائمًا»',
  },
  'Halvren:Race:startupFinal.stepThree': {
    he: 'מאשרים גישה לתנועה וכושר',
    en: 'Allow Motion & Fitness',
    ar: 'السماح بالوصول إلى الحركة واللياقة',
  },
  'Halvren:Race:startupFinal.stepTwo': {
    he: 'הטלפון נשאר איתך לאורך כל הדרך',
    en: 'Keep your phone on you all the way',
    ar: 'الهاتف معك طوال الطريق',
  },
  'Halvren:Race:startupFinal.smallLeters': {
    he: 'השעון מתחיל מיד ואי אפשר להשהות אותו. יש הזדמנות אחת לכל משתתף.',
    en: 'The clock starts right away and can’t be paused. Everyone gets one try.',
    ar: 'يبدأ الوقت فورًا ولا يمكن إيقافه مؤقتًا. لكل مشارك محاولة واحدة.',
  },
  'Halvren:Race:startupFinal.error': {
    he: 'לא הצלחנו להזניק את המקצה. כדאי לנסות שוב.',
    en: 'We couldn’t start your heat. Please try again.',
    ar: 'لم نتمكن من بدء جولتك. يُرجى المحاولة مرة أخرى.',
  },

  'Halvren:Race:noMotion.title': {
    he: 'אי אפשר לספור את הצעדים שלך',
    en: 'We can’t count your steps',
    ar: 'لا يمكننا عدّ خطواتك',
  },
  'Halvren:Race:noMotion.text.android': {
    he: 'כדי לזנק, צריך לאשר גישה לפעילות הגופנית בהגדרות. המקצה עוד לא התחיל.',
    en: 'To start, allow access to your physical activity in Settings. Your heat hasn’t begun yet.',
    ar: 'للانطلاق، يجب السماح بالوصول إلى النشاط البدني في الإعدادات. لم تبدأ جولتك بعد.',
  },
  'Halvren:Race:noMotion.text.ios': {
    he: 'כדי לזנק, צריך לאשר גישה לתנועה וכושר בהגדרות. המקצה עוד לא התחיל.',
    en: 'To start, allow Motion & Fitness in Settings. Your heat hasn’t begun yet.',
    ar: 'للانطلاق، يجب السماح بالوصول إلى الحركة واللياقة في الإعدادات. لم تبدأ جولتك بعد.',
  },
  'Halvren:Race:noMotion.text.noSensor': {
    he: 'אין בטלפון הזה מד צעדים, ובלעדיו אי אפשר לזנק. המקצה עוד לא התחיל.',
    en: 'This phone has no step counter, and a heat needs one. Your heat hasn’t begun yet.',
    ar: 'لا يوجد في هذا الهاتف عدّاد خطوات، ولا يمكن الانطلاق من دونه. لم تبدأ جولتك بعد.',
  },
  'Halvren:Race:noMotion.settings': { he: 'להגדרות', en: 'Open Settings', ar: 'فتح الإعدادات' },
  'Halvren:Race:noMotion.later': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },

  'Halvren:Race:duringRaceRaceScreen.progress': {
    he: 'ההתקדמות אל יעד המקצה',
    en: 'Progress towards the heat’s goal',
    ar: 'التقدم نحو هدف الجولة',
  },
  'Halvren:Race:duringRaceRaceScreen.stepsToFinish': {
    he: '{{steps by count}} לסיום',
    en: '{{steps by count}} to go',
    ar: '{{steps by count}} حتى النهاية',
  },
  'Halvren:Race:duringRaceRaceScreen.timeLeft': { he: 'הזמן שנותר', en: 'time left', ar: 'الوقت المتبقي' },
  'Halvren:Race:duringRaceRaceScreen.reward': {
    he: '{{coins by count}} בקו הסיום',
    en: '{{coins by count}} at the finish',
    ar: '{{coins by count}} عند النهاية',
  },
  'Halvren:Race:duringRaceRaceScreen.timeUp': {
    he: 'הזמן נגמר. התוצאה תופיע ברגע שהצעדים יישלחו.',
    en: 'Time’s up. Your result will show as soon as your steps are sent.',
    ar: 'انتهى الوقت. ستظهر نتيجتك فور إرسال خطواتك.',
  },
  'Halvren:Race:duringRaceRaceScreen.goalReached': {
    he: 'הגעת ליעד! התוצאה תופיע ברגע שהצעדים יישלחו.',
    en: 'You’ve reached the goal! Your result will show as soon as your steps are sent.',
    ar: 'وصلت إلى الهدف! ستظهر نتيجتك فور إرسال خطواتك.',
  },
  'Halvren:Race:duringRaceRaceScreen.stopRace': { he: 'עצירת המקצה', en: 'Stop the heat', ar: 'إيقاف الجولة' },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.title': {
    he: 'לעצור את המקצה?',
    en: 'Stop your heat?',
    ar: 'إيقاف الجولة؟',
  },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part1': {
    he: 'קו הסיום עוד מחכה לך.',
    en: 'The finish line is still waiting for you.',
    ar: 'خط النهاية ما زال بانتظارك.',
  },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part2': {
    he: 'מי שעוצר מוותר על',
    en: 'If you stop, you give up the',
    ar: 'الإيقاف يعني خسارة',
  },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part3': {
    he: 'המטבעות שבקו הסיום.',
    en: 'coins at the finish.',
    ar: 'عملات خط النهاية.',
  },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.cancel': { he: 'ממשיכים לצעוד', en: 'Keep going', ar: 'سأواصل' },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.ok': { he: 'כן, לעצור', en: 'Yes, stop', ar: 'نعم، إيقافها' },
  'Halvren:Race:duringRaceRaceScreen.cancelPopup.bottomText': {
    he: 'אי אפשר לחזור למקצה שנעצר',
    en: 'A stopped heat can’t be resumed',
    ar: 'لا يمكن استئناف جولة تم إيقافها',
  },

  'organizationRace:title': { he: 'המרוץ של הארגון שלנו', en: 'Our organisation’s race', ar: 'سباق مؤسستنا' },
  'organizationRace:description': {
    he: 'לוחצים על הכפתור בקו הזינוק, צועדים יחד, ולוחצים שוב בקו הסיום. כל צעד הופך למטבעות.',
    en: 'Press the button at the start line, walk together, and press again at the finish. Every step turns into coins.',
    ar: 'نضغط على الزر عند خط الانطلاق ونمشي معًا، ثم نضغط مجددًا عند النهاية. كل خطوة تتحول إلى عملات.',
  },
  'organizationRace:startRace': { he: 'זינוק', en: 'Start', ar: 'انطلاق' },
  'organizationRace:endRace': { he: 'סיום', en: 'Finish', ar: 'إنهاء' },
  'organizationRace:stepsMade': {
    he: '{{steps:steps}} עד כה',
    en: '{{steps:steps}} so far',
    ar: '{{steps:steps}} حتى الآن',
  },
  'organizationRace:finished1': {
    he: 'כל הכבוד, סיימת את המרוץ!',
    en: 'Well done, you finished!',
    ar: 'أحسنت، أنهيت السباق!',
  },
  'organizationRace:finished2': {
    he: 'הצעדים שלך נרשמו. תודה שהשתתפת!',
    en: 'Your steps are in. Thank you!',
    ar: 'تم تسجيل خطواتك. شكرًا لمشاركتك!',
  },
  'organizationRace:finished.button': { he: 'חזרה למסך הבית', en: 'Back to home', ar: 'العودة إلى الرئيسية' },
} satisfies TextTable;
