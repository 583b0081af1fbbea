/*
 * Holds the Hebrew, English and Arabic wording for a daily home screen: header, day paging, score
 * circles, offers, challenge banners, weekly goals with their popovers, and a three-step
 * introduction. A caller looks up a key, picks he, en or ar, and has the {{...}} parts filled in,
 * so a placeholder's name is a contract with the code that supplies its value. Several sentences
 * are cut into numbered pieces that the screen joins around a value or another label, so those
 * pieces must be edited together in all three languages. The sole import is a type, which leaves
 * the module as plain data at run time.
 */
import type { TextTable } from '../types';

/**
 * Edge spaces matter: "You’ve done " and " of the week’s" meet a percentage between them, and
 * trimming would glue the words to it. Percentages are bare numbers because the text adds the
 * sign: 75 gives "75% of the goal". timeInChallenge must be counted in the unit each text names: 3
 * reads "Day 3" for steps, water, sleep and nutrition, but "Week 3" for intense activity, BMI and
 * articles. A name after the colon selects a wording, and Arabic switches from "steps" to "of
 * steps" where a verb or preposition governs the count. stepsPopover.text2 says the bonus is
 * already earned, while text4 still promises coins, so they suit opposite states.
 */
export const merovaHomeTexts = {
  'HomeMerova:header.text': { he: 'היי {{name}}', en: 'Hi {{name}}', ar: 'أهلًا {{name}}' },
  'HomeMerova:header.avatar': { he: 'התמונה והפרטים שלי', en: 'My picture and details', ar: 'صورتي وبياناتي' },
  'HomeMerova:timePaginator.accessibility.date': {
    he: 'היום המוצג: {{periodStart}}',
    en: 'Day shown: {{periodStart}}',
    ar: 'اليوم المعروض: {{periodStart}}',
  },
  'HomeMerova:timePaginator.accessibility.buttonNextDay': { he: 'היום הבא', en: 'Next day', ar: 'اليوم التالي' },
  'HomeMerova:timePaginator.accessibility.buttonPreviousDay': {
    he: 'היום הקודם',
    en: 'Previous day',
    ar: 'اليوم السابق',
  },
  'HomeMerova:timePaginator.failed': {
    he: 'לא הצלחנו לטעון את היום הזה. אפשר לנסות שוב.',
    en: 'We couldn’t load that day. Please try again.',
    ar: 'تعذّر تحميل هذا اليوم. يُرجى المحاولة مجددًا.',
  },
  'HomeMerova:circles.score': { he: 'הציון היומי', en: 'Daily score', ar: 'نتيجة اليوم' },
  'HomeMerova:circles.hint': {
    he: 'לוחצים על מעגל\nכדי לעדכן',
    en: 'Tap a circle\nto update it',
    ar: 'يمكن الضغط على\nدائرة لتحديثها',
  },
  'HomeMerova:circles.circle': {
    he: '{{name}}, {{percentage}}% מהיעד',
    en: '{{name}}, {{percentage}}% of the goal',
    ar: '{{name}}، {{percentage}}% من الهدف',
  },
  'HomeMerova:coupons.title': { he: 'הטבות בשבילך', en: 'Offers for you', ar: 'عروض من أجلك' },
  'HomeMerova:coupons.reward': { he: 'ההטבה שלך מהאתגר', en: 'Your challenge offer', ar: 'عرضك من التحدي' },
  'HomeMerova:DremwellChallengePurchaseCoupon.button': {
    he: 'לקבלת ההטבה',
    en: 'Get the offer',
    ar: 'الحصول على العرض',
  },
  'HomeMerova:fennick': { he: 'בלעדי לחברי תוכנית', en: 'Exclusively for members of', ar: 'حصريًا لأعضاء برنامج' },

  'HomeMerova:bannerCurrentSteps.title': { he: 'עוד רגע ביעד!', en: 'Almost there!', ar: 'اقتربت من الهدف!' },
  'HomeMerova:bannerCurrentSteps.text': {
    he: 'צעדת היום {{todaySteps:steps}}.\nנשארו רק {{stepsLeft}}.',
    en: '{{todaySteps:steps}} so far today.\nOnly {{stepsLeft}} to go.',
    ar: 'مشيت اليوم {{todaySteps:of steps}}.\nبقيت {{stepsLeft}} فقط.',
  },
  'HomeMerova:bannerCurrentSteps.button': { he: 'יוצאים לסיבוב', en: 'Let’s walk', ar: 'هيا نمشي' },

  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeStepsText': {
    he: 'יום {{timeInChallenge}} באתגר הצעדים',
    en: 'Day {{timeInChallenge}} of your steps challenge',
    ar: 'اليوم {{timeInChallenge}} في تحدي الخطوات',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeIntenseActivityText': {
    he: 'שבוע {{timeInChallenge}} באתגר הפעילות המאומצת',
    en: 'Week {{timeInChallenge}} of your intense activity challenge',
    ar: 'الأسبوع {{timeInChallenge}} في تحدي النشاط المكثّف',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeWaterText': {
    he: 'יום {{timeInChallenge}} באתגר המים',
    en: 'Day {{timeInChallenge}} of your water challenge',
    ar: 'اليوم {{timeInChallenge}} في تحدي الماء',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeSleepText': {
    he: 'יום {{timeInChallenge}} באתגר השינה',
    en: 'Day {{timeInChallenge}} of your sleep challenge',
    ar: 'اليوم {{timeInChallenge}} في تحدي النوم',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeNutritionText': {
    he: 'יום {{timeInChallenge}} באתגר התזונה',
    en: 'Day {{timeInChallenge}} of your nutrition challenge',
    ar: 'اليوم {{timeInChallenge}} في تحدي التغذية',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeBMIText': {
    he: 'שבוע {{timeInChallenge}} באתגר השקילה',
    en: 'Week {{timeInChallenge}} of your weigh-in challenge',
    ar: 'الأسبوع {{timeInChallenge}} في تحدي قياس الوزن',
  },
  'HomeMerova:BannerWeeklyTipChallenge.timeInChallengeArticleText': {
    he: 'שבוע {{timeInChallenge}} באתגר הקריאה',
    en: 'Week {{timeInChallenge}} of your reading challenge',
    ar: 'الأسبوع {{timeInChallenge}} في تحدي القراءة',
  },

  'HomeMerova:accessibility.weeklyStatus.coins': {
    he: '{{coins:coins}}',
    en: '{{coins:coins}}',
    ar: '{{coins:coins}}',
  },

  'HomeMerova:weeklyStatus.title': { he: 'השבוע שלי', en: 'My week', ar: 'ملخص الأسبوع' },
  'HomeMerova:weeklyStatus.weekdate': { he: 'בתאריכים', en: 'Dates:', ar: 'الفترة:' },
  'HomeMerova:weeklyStatus.steps': {
    he: 'מתוך {{goalDisplay:steps}}',
    en: 'of {{goalDisplay:steps}}',
    ar: 'من {{goalDisplay:of steps}}',
  },
  'HomeMerova:weeklyStatus.intenseActivity': {
    he: 'מתוך {{goalDisplay:minutes}} של פעילות מאומצת',
    en: 'of {{goalDisplay:minutes}} of intense activity',
    ar: 'من {{goalDisplay:of minutes}} من النشاط المكثّف',
  },
  'HomeMerova:weeklyStatus.meet.status.text1': { he: 'עמידה ביעד', en: 'Reach', ar: 'تحقيق هدف' },
  'HomeMerova:weeklyStatus.meet.status.text2': { he: 'או', en: 'or', ar: 'أو' },
  'HomeMerova:weeklyStatus.meet.status.text3': { he: 'שווה ', en: 'to earn ', ar: 'يمنحك ' },

  'HomeMerova:weeklyStatus.stepsPopover.text1.1': {
    he: '{{percentage}}%',
    en: '{{percentage}}%',
    ar: '{{percentage}}%',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text1.2': {
    he: ' מיעד הצעדים',
    en: ' of your steps goal',
    ar: ' من هدف الخطوات',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text1.3': {
    he: 'כבר מאחוריך',
    en: 'is behind you',
    ar: 'تم إنجازه',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text2': {
    he: 'כבר עמדת השבוע ביעד השני, והבונוס השבועי שלך.',
    en: 'You’ve met the week’s other goal, so the weekly bonus is already yours.',
    ar: 'حققت الهدف الآخر للأسبوع، والمكافأة الأسبوعية أصبحت لك.',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text3': {
    he: 'ואת היעד הזה? בשביל הבריאות!',
    en: 'This one is for your health!',
    ar: 'وهذا الهدف من أجل صحتك!',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text4': {
    he: 'השלמת היעד שווה {{coins:coins}}',
    en: 'Finish it to earn {{coins:coins}}',
    ar: 'إكمال الهدف يمنحك {{coins:of coins}}',
  },
  'HomeMerova:weeklyStatus.stepsPopover.text5': {
    he: 'הצעדים נספרים מיום ראשון עד שבת.',
    en: 'The week runs Sunday to Saturday.',
    ar: 'تُحتسب الخطوات من الأحد إلى السبت.',
  },

  'HomeMerova:weeklyStatus.intenseActivityPopover.text1': { he: 'השלמת ', en: 'You’ve done ', ar: 'أكملت ' },
  'HomeMerova:weeklyStatus.intenseActivityPopover.text2': {
    he: ' מהיעד השבועי',
    en: ' of the week’s',
    ar: ' من الهدف الأسبوعي',
  },
  'HomeMerova:weeklyStatus.intenseActivityPopover.text4': {
    he: 'לפעילות מאומצת',
    en: 'intense activity goal',
    ar: 'للنشاط المكثّف',
  },
  'HomeMerova:weeklyStatus.intenseActivityPopover.textBottom': {
    he: 'ריצה, שחייה, רכיבה: כל מה שמעלה את הדופק נחשב.',
    en: 'Running, swimming, cycling: whatever raises your pulse counts.',
    ar: 'الجري والسباحة وركوب الدراجة: كل ما يرفع النبض يُحتسب.',
  },

  'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text1': {
    he: 'היעד השבועי הושג!',
    en: 'Weekly goal reached!',
    ar: 'تحقق الهدف الأسبوعي!',
  },
  'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text2': {
    he: 'ההתמדה שלך הכניסה לך {{coins:coins}}.',
    en: 'Keeping at it earned you {{coins:coins}}.',
    ar: 'مثابرتك منحتك {{coins:of coins}}.',
  },
  'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text3': {
    he: 'השלמת את כל הצעדים של השבוע.',
    en: 'You’ve walked all of the week’s steps.',
    ar: 'أكملت كل خطوات الأسبوع.',
  },
  'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.text4': {
    he: 'השלמת את כל הפעילות המאומצת של השבוע.',
    en: 'You’ve done all of the week’s intense activity.',
    ar: 'أكملت كل النشاط المكثّف لهذا الأسبوع.',
  },
  'HomeMerova:weeklyStatus.weeklyGoalReachedPopover.button': {
    he: 'לספר לחברים',
    en: 'Tell my friends',
    ar: 'إخبار الأصدقاء',
  },

  'OnboardingMerovaStep1:text.1': {
    he: 'זה הציון היומי שלך.\nהוא עולה עם כל הרגל בריא.',
    en: 'This is your daily score.\nEvery good habit raises it.',
    ar: 'هذه نتيجتك اليومية.\nترتفع مع كل عادة صحية.',
  },
  'OnboardingMerovaStep2:text.1': { he: 'לכל הרגל יש מעגל', en: 'A circle for every habit', ar: 'لكل عادة دائرة' },
  'OnboardingMerovaStep2:text.2': { he: 'ולכל מעגל יש יעד', en: 'and a goal for every circle', ar: 'ولكل دائرة هدف' },
  'OnboardingMerovaStep2:text.3': {
    he: 'לוחצים על מעגל או מסובבים את הגלגל, מעדכנים וצוברים מטבעות.',
    en: 'Tap a circle or spin the wheel, log your day and earn coins.',
    ar: 'بلمس دائرة أو تدوير العجلة نسجّل يومنا ونكسب العملات.',
  },
  'OnboardingMerovaStep3:text.1': {
    he: 'וכאן רואים את כל השבוע',
    en: 'And here’s your whole week',
    ar: 'وهنا أسبوعك كاملًا',
  },
  'OnboardingMerovaStep3:text.2': {
    he: 'הצעדים והפעילות המאומצת מצטברים ליעד השבועי. לחיצה על שורה מראה כמה נשאר.',
    en: 'Steps and intense activity add up to your weekly goals. Tap a row to see how far you’ve come.',
    ar: 'تتراكم الخطوات والنشاط المكثّف نحو الهدف الأسبوعي. الضغط على سطر يعرض تقدّمك.',
  },
} satisfies TextTable;
