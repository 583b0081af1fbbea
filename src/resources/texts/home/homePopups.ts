/*
 * Supplies the three-language wording for home screen pop-ups and cheering banners: turning steps
 * into coins, gifts, consent to share details, a new phone, notifications, competitions and
 * progress towards the daily goal. Two button entries hold variants in each language, where
 * default merely acknowledges, as in 'Great', and tuslanApp leads on to the offers. The texts of
 * one dialog can be spread over several tables: home:modalWeeklyBonus.text3 is here, while its
 * title, text2, text4 and text5 are in homeNoticeTexts, and the email title for the rating dialog
 * is here, with its other texts in homeInvitationTexts. Look in all of them before rewording a
 * dialog.
 */
import type { TextTable } from '../types';

/**
 * The deposit pop-up reads as one sentence over three entries: 'You just earned', then {{coins by
 * count}}, then 'for {{modalDepositSteps:steps}}', so they belong in that order. The minimum of 10
 * steps is typed into the text in each language, not passed through a slot, so a new limit means
 * editing all three. confirmPassInfo.noName fits into {{organization}}, giving 'the activities of
 * your organisation', so its English stays lower case. A written % follows {{percentage}}: 80
 * gives '80%', and '80%' would double the sign. English uses the curly ’, since a straight one
 * would end the single-quoted string.
 */
export const homePopupTexts = {
  'home:popups.notNow': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },
  'home:popups.dontShowAgain': { he: 'לא להציג שוב', en: 'Don’t show this again', ar: 'عدم الإظهار مجددًا' },
  'home:popups.toCompetition': { he: 'לתחרות', en: 'Take part', ar: 'إلى المسابقة' },

  'home:modalDeposit.title': { he: 'כל הכבוד!', en: 'Well done!', ar: 'أحسنت!' },
  'home:modalDeposit.textYouMade': { he: 'הרווחת עכשיו', en: 'You just earned', ar: 'ربحت للتو' },
  'home:modalDeposit.textHealthCoins': { he: '{{coins by count}}', en: '{{coins by count}}', ar: '{{coins by count}}' },
  'home:modalDeposit.textYouWalked': {
    he: 'על {{modalDepositSteps:steps}}',
    en: 'for {{modalDepositSteps:steps}}',
    ar: 'مقابل {{modalDepositSteps:of steps}}',
  },
  'home:modalDeposit.bottomText': {
    he: 'המטבעות כבר ביתרה שלך',
    en: 'The coins are already in your balance',
    ar: 'العملات في رصيدك الآن',
  },
  'home:modalDeposit.commonButton1': { he: 'שיתוף', en: 'Share', ar: 'مشاركة' },
  'home:modalDeposit.commonButton2': {
    he: { default: 'מעולה', tuslanApp: 'להטבות' },
    en: { default: 'Great', tuslanApp: 'See the offers' },
    ar: { default: 'رائع', tuslanApp: 'إلى العروض' },
  },
  'home:modalNotEnoughSteps.text1': { he: 'עוד כמה צעדים…', en: 'Just a few more steps…', ar: 'بضع خطوات أخرى…' },
  'home:modalNotEnoughSteps.text2': {
    he: 'צריך לפחות 10 צעדים כדי להמיר למטבעות. סיבוב קצר, וחוזרים!',
    en: 'You need at least 10 steps to get coins. Take a short walk and come back!',
    ar: 'يلزم 10 خطوات على الأقل للحصول على عملات. جولة قصيرة ثم نلتقي!',
  },
  'home:modalNotEnoughSteps.garmin.text2': {
    he: 'עוד לא קיבלנו צעדים חדשים מהשעון. כדאי לסנכרן אותו באפליקציית Garmin ולנסות שוב.',
    en: 'No new steps have arrived from your watch. Sync it in the Garmin app and try again.',
    ar: 'لم تصل خطوات جديدة من ساعتك. يُرجى مزامنتها في تطبيق Garmin والمحاولة مجددًا.',
  },
  'home:modalNotEnoughSteps.health.title': {
    he: 'עוד לא קיבלנו צעדים מהאייפון',
    en: 'No steps have come from your iPhone',
    ar: 'لم تصل أي خطوات من الآيفون',
  },
  'home:modalNotEnoughSteps.health.text': {
    he: 'כדי לאשר אותם, באפליקציית ״בריאות״ לוחצים על התמונה שלך, על ״יישומים״ ועל {{appName}}, ומפעילים את ״צעדים״.',
    en: 'To allow them, open the Health app, tap your picture, then Apps and {{appName}}, and turn on Steps.',
    ar: 'للسماح بها: في تطبيق «صحتي» يُرجى الضغط على صورتك، ثم «التطبيقات» ثم {{appName}}، وتفعيل «الخطوات».',
  },
  'home:modalNotEnoughSteps.text3': {
    he: 'בינתיים, ההטבות מחכות לך',
    en: 'Meanwhile, the offers are waiting for you',
    ar: 'في هذه الأثناء، العروض بانتظارك',
  },
  'home:modalWeeklyBonus.text3': {
    he: { default: 'הבנתי', tuslanApp: 'להטבות' },
    en: { default: 'Got it', tuslanApp: 'See the offers' },
    ar: { default: 'فهمت', tuslanApp: 'إلى العروض' },
  },
  'home:modalRate.emailTitle': { he: 'משוב על האפליקציה', en: 'Feedback on the app', ar: 'ملاحظات حول التطبيق' },

  'home:gift.button': { he: 'לבחירת המתנה', en: 'Choose my gift', ar: 'اختيار هديتي' },
  'home:registrationGift.title': {
    he: 'מתנת הצטרפות מחכה לך',
    en: 'A welcome gift is waiting',
    ar: 'هدية ترحيب بانتظارك',
  },
  /** @provisional Prizes and offers */
  'home:registrationGift.description': {
    he: 'איזה כיף שהצטרפת! ההטבה הראשונה עלינו, עוד לפני הצעד הראשון.',
    en: 'We’re so glad you joined! Your first offer is on us, before you take a single step.',
    ar: 'يسعدنا انضمامك! عرضك الأول هدية منا، حتى قبل خطوتك الأولى.',
  },
  'home:registrationGift.outOfStock.title': {
    he: 'מתנות ההצטרפות אזלו',
    en: 'The welcome gifts have run out',
    ar: 'نفدت هدايا الترحيب',
  },
  'home:registrationGift.outOfStock.description': {
    he: 'הצטרפו אלינו יותר אנשים משציפינו. בחנות מחכות לך עוד המון הטבות.',
    en: 'More people joined than we expected. Plenty of other offers are waiting in the store.',
    ar: 'انضم إلينا عدد أكبر مما توقعنا. عروض كثيرة أخرى بانتظارك في التطبيق.',
  },
  'home:usersAmountGift.title': {
    he: 'הקהילה גדלה, וחוגגים!',
    en: 'We’ve grown, let’s celebrate!',
    ar: 'كبر مجتمعنا، فلنحتفل!',
  },
  /** @provisional Prizes and offers */
  'home:usersAmountGift.description': {
    he: 'הגענו יחד לשיא חדש של צועדים, ולכבודו יש מתנה לכולם.',
    en: 'Together we’ve reached a record number of walkers, so there’s a gift for everyone.',
    ar: 'وصلنا معًا إلى رقم قياسي من المشاة، ولهذا هناك هدية للجميع.',
  },
  'home:freeInitialCoins.title': {
    he: '{{coins:coins}} במתנה!',
    en: '{{coins:coins}}, on us!',
    ar: '{{coins:coins}} هدية لك!',
  },
  'home:freeInitialCoins.description': {
    he: 'הם כבר ביתרה שלך. מכאן, כל צעד מוסיף עוד.',
    en: 'They’re already in your balance. From here, every step adds more.',
    ar: 'إنها في رصيدك الآن. ومن هنا، كل خطوة تضيف المزيد.',
  },
  'home:freeInitialCoins.button': { he: 'יוצאים לדרך', en: 'Let’s go', ar: 'لننطلق' },
  'MigrationModal:Tuslan.migrationNote': {
    he: 'המטבעות שצברת באפליקציה הקודמת עברו איתך.',
    en: 'The coins you earned in the previous app have moved with you.',
    ar: 'انتقلت معك العملات التي جمعتها في التطبيق السابق.',
  },
  'MigrationModal:Tuslan.okButton': { he: 'לקבלת המתנה', en: 'Get my gift', ar: 'استلام هديتي' },
  'HomeTuslan:freeFitGym.title': {
    he: 'המטבעות שלך שווים אימונים',
    en: 'Your coins can take you to the gym',
    ar: 'عملاتك تساوي تمارين',
  },
  /** @provisional Prizes and offers */
  'HomeTuslan:freeFitGym.description': {
    he: 'קונים בהם הטבות בחדרי הכושר שבתוכנית.',
    en: 'Spend them at the gyms in the programme.',
    ar: 'يمكن استخدامها في نوادي اللياقة المشاركة في البرنامج.',
  },
  'HomeTuslan:freeFitGym.button': { he: 'להטבות', en: 'See offers', ar: 'إلى العروض' },

  'home:confirmPassInfo.title': {
    he: 'שיתוף פרטים עם הארגון',
    en: 'Sharing with your organisation',
    ar: 'مشاركة التفاصيل مع مؤسستك',
  },
  /** @provisional Consent and privacy */
  'home:confirmPassInfo.description': {
    he: 'כדי להשתתף בפעילויות של {{organization}}, צריך את האישור שלך להעביר לארגון את השם ואת נתוני הפעילות.',
    en: 'To include you in the activities of {{organization}}, we need your consent to share your name and activity with them.',
    ar: 'لإشراكك في أنشطة {{organization}}، نحتاج إلى موافقتك على مشاركة اسمك وبيانات نشاطك معهم.',
  },
  'home:confirmPassInfo.noName': { he: 'הארגון שלך', en: 'your organisation', ar: 'مؤسستك' },
  'home:confirmPassInfo.button': { he: 'אישור', en: 'I agree', ar: 'أوافق' },
  'home:changeDevice.title': { he: 'טלפון חדש?', en: 'A new phone?', ar: 'هاتف جديد؟' },
  'home:changeDevice.description': {
    he: 'לספור את הצעדים שלך מעכשיו מהטלפון הזה?',
    en: 'Shall we count your steps on this phone from now on?',
    ar: 'هل نحسب خطواتك من هذا الهاتف من الآن؟',
  },
  'home:approveNotifications.title': { he: 'שלא יתפספס כלום', en: 'Don’t miss a thing', ar: 'لا يفوتك شيء' },
  'home:approveNotifications.description': {
    he: 'עם התראות נוכל לספר לך על הטבות חדשות, על מכרזים ועל צעדים שמחכים להמרה.',
    en: 'With notifications on, we can tell you about new offers, auctions and steps waiting to be converted.',
    ar: 'مع الإشعارات نخبرك بالعروض الجديدة والمزادات والخطوات التي تنتظر التحويل.',
  },
  'home:approveNotifications.button': { he: 'הפעלה', en: 'Turn on', ar: 'تفعيل' },
  'home:referralCompetition.title': {
    he: 'מביאים חברים וזוכים',
    en: 'Bring friends, win prizes',
    ar: 'دعوة الأصدقاء والربح',
  },
  /** @provisional Prizes and offers */
  'home:referralCompetition.description': {
    he: 'כל חבר שמצטרף עם הקוד שלך מקדם אותך בתחרות. המובילים זוכים בפרסים.',
    en: 'Every friend who joins with your code moves you up the table. The leaders win prizes.',
    ar: 'كل صديق ينضم برمزك يرفع ترتيبك في المسابقة، والمتصدرون يفوزون بجوائز.',
  },
  'home:walkingDay.title': { he: 'יום ההליכה הגיע!', en: 'Walking Day is here!', ar: 'حلّ يوم المشي!' },
  'home:walkingDay.extraDays.title': { he: 'יום ההליכה נמשך!', en: 'Walking Day goes on!', ar: 'يوم المشي مستمر!' },
  /** @provisional Prizes and offers */
  'home:walkingDay.description': {
    he: 'כל צעד נספר בתחרות, ופרסים מחכים למי שיצעדו הכי הרבה.',
    en: 'Every step counts in the competition, and prizes await those who walk the most.',
    ar: 'كل خطوة تُحتسب في المسابقة، والجوائز بانتظار الأكثر مشيًا.',
  },

  'home:bannerEncourageSteps.dailyGoal.title': {
    he: 'עמדת ביעד היומי!',
    en: 'Daily goal reached!',
    ar: 'حققت هدفك اليومي!',
  },
  'home:bannerEncourageSteps.dailyGoal.text': {
    he: 'מכאן, כל צעד הוא בונוס.',
    en: 'From here, every step is a bonus.',
    ar: 'من هنا، كل خطوة هي مكسب إضافي.',
  },
  'home:bannerEncourageSteps.aboveDailyGoal.button': { he: 'יש!', en: 'Hooray!', ar: 'رائع!' },
  'home:bannerEncourageSteps.dailyGoalPercentage.title': { he: 'כמעט שם!', en: 'Almost there!', ar: 'اقتربت!' },
  'home:bannerEncourageSteps.dailyGoalPercentage.text': {
    he: 'כבר השלמת {{percentage}}% מהיעד היומי.',
    en: 'You’ve covered {{percentage}}% of your daily goal.',
    ar: 'أنجزت {{percentage}}% من هدفك اليومي.',
  },
  'home:bannerEncourageSteps.aboveDailyGoalPercentage.button': { he: 'ממשיכים', en: 'Keep going', ar: 'لنواصل' },
  'home:bannerEncourageSteps.stepsAmount.title': { he: 'איזה קצב!', en: 'What a pace!', ar: 'يا لها من وتيرة!' },
  'home:bannerEncourageSteps.stepsAmount.text': {
    he: 'כבר {{amount:steps}} היום!',
    en: 'You’ve passed {{amount:steps}} today.',
    ar: 'تجاوزت اليوم {{amount:of steps}}.',
  },
  'home:bannerEncourageSteps.aboveDailyStepsAmount.button': { he: 'תודה', en: 'Thanks', ar: 'شكرًا' },
} satisfies TextTable;
