/*
 * Carries the three-language wording for the daily measurement cards: steps, articles, water,
 * sleep, weight with BMI, and intense activity, plus day-change notices, reminders, and smart
 * watch and scale messages. Many card sentences are cut into numbered fragments that are shown
 * next to one another, with the measured value or goal in a fragment of its own. The fragments
 * carry their own spaces, so the table decides how the joined sentence reads. For sleep, weight
 * and activity the key names follow the steps of the card, from entering a value to seeing the
 * result. The caller supplies the values and chooses between variants such as goal met or not met.
 */
import type { TextTable } from '../types';

export const measurementCardsTexts = {
  'HomeMerova:toast.OldDataUpdateRestricted': {
    he: 'אפשר לעדכן רק את הנתונים של היום',
    en: 'Only today’s figures can be changed',
    ar: 'يمكن تعديل بيانات اليوم فقط',
  },
  'HomeMerova:reminder.notAllowed': {
    he: 'כדי לקבל את התזכורת, צריך לאשר התראות בהגדרות הטלפון.',
    en: 'To get the reminder, allow notifications in your phone’s settings.',
    ar: 'لتلقّي التذكير، يجب السماح بالإشعارات في إعدادات الهاتف.',
  },
  'HomeMerova:toast.newDay': { he: 'התחיל יום חדש', en: 'A new day has begun', ar: 'بدأ يوم جديد' },
  'HomeMerova:toast.newDayMealLost': {
    he: 'התחיל יום חדש. את הארוחה שלא נשמרה כבר אי אפשר לשמור.',
    en: 'A new day has begun. The meal that you didn’t save can no longer be saved.',
    ar: 'بدأ يوم جديد. لم يعد بالإمكان حفظ الوجبة التي لم تُحفظ.',
  },
  'HomeMerova:toast.newDayWithMeal': {
    he: 'התחיל יום חדש. עדיין אפשר לשמור את הארוחה של אתמול.',
    en: 'A new day has begun. You can still save this meal for yesterday.',
    ar: 'بدأ يوم جديد. ما زال بالإمكان حفظ هذه الوجبة ليوم أمس.',
  },
  'HomeMerova:AccessibilityMerova:ButtonCloseBack.label': {
    he: 'סגירת הכרטיס',
    en: 'Close the card',
    ar: 'إغلاق البطاقة',
  },
  'HomeMerova:AccessibilityMerova:BackButton.label': {
    he: 'חזרה לשלב הקודם',
    en: 'Back to the previous step',
    ar: 'العودة إلى الخطوة السابقة',
  },
  'HomeMerova:cards.help': { he: 'שאלות ותשובות', en: 'Questions and answers', ar: 'أسئلة وأجوبة' },
  'HomeMerova:cards.meetingDailyGoal.dailyGoal': { he: 'עמידה ביעד היומי', en: 'Daily goal', ar: 'تحقيق الهدف اليومي' },
  'HomeMerova:cards.meetingDailyGoal.weeklyGoal': { he: 'שקילה שבועית', en: 'Weekly weigh-in', ar: 'قياس وزن أسبوعي' },
  'HomeMerova:cards.meetingDailyGoal.syncSmartScale': {
    he: 'שקילה במשקל חכם',
    en: 'Smart scale weigh-in',
    ar: 'قياس بالميزان الذكي',
  },

  'HomeMerova:stepsCard.title': { he: 'צעדים', en: 'Steps', ar: 'الخطوات' },
  'HomeMerova:stepsCard.syncingText': {
    he: 'מסנכרנים את הצעדים שלך…',
    en: 'Syncing your steps…',
    ar: 'جارٍ مزامنة خطواتك…',
  },
  'HomeMerova:stepsCard.text1': { he: 'הלכת ', en: 'You walked ', ar: 'مشيت ' },
  'HomeMerova:stepsCard.text2': { he: '{{todayResult}}', en: '{{todayResult}}', ar: '{{todayResult}}' },
  'HomeMerova:stepsCard.text4.1': { he: ' {{steps by count}}', en: ' {{steps by count}}', ar: ' {{steps by count}}' },
  'HomeMerova:stepsCard.text4.2': { he: 'מתוך יעד יומי של ', en: 'of your daily goal of ', ar: 'والهدف اليومي ' },
  'HomeMerova:stepsCard.text3': { he: '{{dailyGoal}}', en: '{{dailyGoal}}', ar: '{{dailyGoal}}' },
  'HomeMerova:stepsCard.text5': {
    he: 'עוד {{stepsLeft:steps}} עד היעד',
    en: '{{stepsLeft:steps}} to go',
    ar: '{{stepsLeft:steps}} حتى الهدف',
  },
  'HomeMerova:stepsCard.text6a': { he: 'כל הכבוד! ', en: 'Well done! ', ar: 'أحسنت! ' },
  'HomeMerova:stepsCard.text6b': {
    he: 'עמדת ביעד הצעדים היומי.',
    en: 'You met your daily step goal.',
    ar: 'حققت هدف الخطوات اليومي.',
  },
  'HomeMerova:stepsCard.text7': {
    he: 'תזכורת יומית לצאת להליכה',
    en: 'Remind me daily to take a walk',
    ar: 'تذكير يومي بالمشي',
  },

  'HomeMerova:articlesCard.title': { he: 'ידע לבריאות', en: 'Health know-how', ar: 'معرفة صحية' },
  'HomeMerova:articlesCard.read': {
    he: 'הכתבות שקראת בשבוע הזה: ',
    en: 'Articles read in the week: ',
    ar: 'المقالات المقروءة في الأسبوع: ',
  },
  'HomeMerova:articlesCard.count': {
    he: '{{todayResult}} מתוך {{weeklyGoal}}',
    en: '{{todayResult}} of {{weeklyGoal}}',
    ar: '{{todayResult}} من {{weeklyGoal}}',
  },
  'HomeMerova:articlesCard.invitation': {
    he: 'כתבה קצרה, כמה שאלות, והמטבעות שלך.',
    en: 'A short read, a few questions, and the coins are yours.',
    ar: 'مقال قصير وبضعة أسئلة، والعملات لك.',
  },
  'HomeMerova:articlesCard.goalMet': {
    he: 'עמדת ביעד השבועי. תמיד יש עוד מה לגלות!',
    en: 'Weekly goal met. There’s always more to discover!',
    ar: 'حققت الهدف الأسبوعي. هناك دائمًا المزيد لاكتشافه!',
  },
  'HomeMerova:articlesCard.button': { he: 'לכתבות', en: 'Browse articles', ar: 'إلى المقالات' },

  'HomeMerova:waterCard.title': { he: 'שתיית מים', en: 'Water', ar: 'شرب الماء' },
  'HomeMerova:waterCard.text1': {
    he: 'שתית {{todayResult}}',
    en: 'You drank {{todayResult}}',
    ar: 'شربت {{todayResult}}',
  },
  'HomeMerova:waterCard.text2': {
    he: ' מתוך {{dailyGoal:glasses}}',
    en: ' of {{dailyGoal:glasses}}',
    ar: ' من {{dailyGoal:of glasses}}',
  },
  'HomeMerova:waterCard.text3': {
    he: 'שתית כוס מים? לחיצה על כוס ממלאת אותה.',
    en: 'Had a glass of water? Tap one to fill it.',
    ar: 'شربت كوب ماء؟ ضغطة على الكوب تملؤه.',
  },
  'HomeMerova:waterCard.text4': {
    he: 'תזכורת יומית לשתות מים',
    en: 'Remind me daily to drink water',
    ar: 'تذكير يومي بشرب الماء',
  },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:WaterCardWaterCup': {
    he: 'כוס {{number}}',
    en: 'Glass {{number}}',
    ar: 'الكوب {{number}}',
  },

  'HomeMerova:sleepCard.title': { he: 'שינה', en: 'Sleep', ar: 'النوم' },
  'HomeMerova:sleepCard.stepOne.text1': { he: 'מתי הלכת לישון?', en: 'Went to bed at', ar: 'وقت النوم' },
  'HomeMerova:sleepCard.stepOne.text2': { he: 'מתי התעוררת?', en: 'Woke up at', ar: 'وقت الاستيقاظ' },
  'HomeMerova:sleepCard.button': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'HomeMerova:sleepCard.changeButton': { he: 'עדכון שעות השינה', en: 'Change hours', ar: 'تعديل ساعات النوم' },
  'HomeMerova:sleepCard.timerPicker.button': { he: 'אישור', en: 'Done', ar: 'تم' },
  'HomeMerova:sleepCard.inputError.exceeded': {
    he: 'אפשר לדווח על 14 שעות שינה לכל היותר',
    en: 'You can log up to 14 hours of sleep',
    ar: 'يمكن تسجيل 14 ساعة نوم كحد أقصى',
  },
  'HomeMerova:sleepCard.inputError.notEnough': {
    he: 'יש לדווח על שעת שינה אחת לפחות',
    en: 'Log at least one hour of sleep',
    ar: 'يجب تسجيل ساعة نوم واحدة على الأقل',
  },
  'HomeMerova:sleepCard.stepTwo.text1': { he: 'ישנת ', en: 'You slept ', ar: 'نمت ' },
  'HomeMerova:sleepCard.stepTwo.sleepMoreThanDailyGoal.text2': {
    he: '{{todayResult:hours}}',
    en: '{{todayResult:hours}}',
    ar: '{{todayResult:of hours}}',
  },
  'HomeMerova:sleepCard.stepTwo.text3': {
    he: ' מתוך יעד של {{dailyGoal}}',
    en: ' of your {{dailyGoal}}-hour goal',
    ar: ' من أصل {{dailyGoal}}',
  },
  /** @provisional Sleep and health advice */
  'HomeMerova:sleepCard.stepTwo.text4': {
    he: 'הגוף צריך {{dailyGoal:hours}} של שינה. אולי הלילה קצת יותר מוקדם?',
    en: 'Your body needs {{dailyGoal:hours}}. How about an earlier night?',
    ar: 'يحتاج جسمك إلى {{dailyGoal:of hours}} من النوم. ما رأيك بالنوم أبكر الليلة؟',
  },
  /** @provisional Sleep and health advice */
  'HomeMerova:sleepCard.stepTwo.text5': {
    he: 'לפחות {{dailyGoal:hours}} של שינה, בדיוק מה שהגוף צריך!',
    en: '{{dailyGoal:hours}} or more: just what your body needs!',
    ar: '{{dailyGoal:hours}} أو أكثر، تمامًا ما يحتاجه جسمك!',
  },
  'HomeMerova:sleepCard.stepTwo.text6': {
    he: 'תזכורת יומית לדווח על השינה',
    en: 'Remind me daily to log my sleep',
    ar: 'تذكير يومي بتسجيل النوم',
  },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponentSleepCard:input': {
    he: '{{text}} {{time}}, לשינוי השעה',
    en: '{{text}} {{time}}, change the time',
    ar: '{{text}} {{time}}، لتغيير الوقت',
  },
  'SmartWatch:connect.link': {
    he: 'יש לך שעון חכם? לחיבור השעון',
    en: 'Have a smart watch? Connect it',
    ar: 'لديك ساعة ذكية؟ يمكن ربطها هنا',
  },
  'SmartWatch:connected.text': {
    he: 'השעון שלך מחובר ומעדכן את השינה אוטומטית.',
    en: 'Your watch is connected and logs your sleep for you.',
    ar: 'ساعتك متصلة وتسجّل نومك تلقائيًا.',
  },
  'smartwatch:connected.sleep.hasntSynchronizedSleepToday': {
    he: 'השעון עוד לא שלח את נתוני השינה של הלילה',
    en: 'Your watch hasn’t sent last night’s sleep yet',
    ar: 'لم ترسل ساعتك بيانات نوم الليلة الماضية بعد',
  },

  'HomeMerova:bmiCard.title': {
    he: 'משקל ו־BMI',
    en: 'Weight and BMI',
    ar: 'الوزن ومؤشر\u00A0كتلة\u00A0الجسم',
  },
  'HomeMerova:bmiCard.stepOneLastBmi.text1': {
    he: 'ה־BMI האחרון שלך: ',
    en: 'Your latest BMI is ',
    ar: 'آخر مؤشر كتلة جسم لك: ',
  },
  'HomeMerova:bmiCard.stepOneLastBmi.text2': { he: '{{userBmi}}', en: '{{userBmi}}', ar: '{{userBmi}}' },
  'HomeMerova:bmiCard.stepOneLastBmi.emptyBmi.text': {
    he: 'עוד אין לך BMI. שקילה אחת ונחשב אותו.',
    en: 'No BMI yet. One weigh-in and we’ll work it out.',
    ar: 'لا يوجد مؤشر بعد. قياس واحد للوزن وسنحسبه لك.',
  },
  'HomeMerova:bmiCard.stepOneLastBmi.button': { he: 'עדכון משקל', en: 'Update weight', ar: 'تحديث الوزن' },
  'HomeMerova:bmiCard.stepOneLastBmi.button.manual': { he: 'לעדכון ידני', en: 'Enter it by hand', ar: 'إدخال يدوي' },
  'HomeMerova:bmiCard.stepOneLastBmi.meetingGoal.manual': { he: 'עדכון ידני', en: 'Manual entry', ar: 'إدخال يدوي' },
  'HomeMerova:bmiCard.stepOneLastBmi.meetingGoal.note': {
    he: 'המטבעות ניתנים על שקילה אחת בשבוע',
    en: 'Coins are paid for one weigh-in a week',
    ar: 'تُمنح العملات عن قياس واحد في الأسبوع',
  },
  'HomeMerova:bmiCard.stepOneLastBmi.thisWeek': {
    he: 'לשקילה של השבוע',
    en: 'See this week’s weigh-in',
    ar: 'عرض قياس هذا الأسبوع',
  },
  'HomeMerova:bmiCard.stepTwoWeightInput.text1': {
    he: 'מה המשקל שלך היום?',
    en: 'What do you weigh today?',
    ar: 'ما وزنك اليوم؟',
  },
  'HomeMerova:bmiCard.stepTwoWeightInput.text2': { he: 'ק״ג', en: 'kg', ar: 'كغم' },
  'HomeMerova:bmiCard.stepTwoWeightInput.button': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'HomeMerova:bmiCard.stepTwoWeightInput.smartScaleCoinsMsg.notConnected.bottom.1': {
    he: 'חיבור משקל חכם',
    en: 'Connect a smart scale',
    ar: 'ربط ميزان ذكي',
  },
  'HomeMerova:bmiCard.stepTwoWeightInput.smartScaleCoinsMsg.notConnected.bottom.2': {
    he: ' מכפיל את המטבעות על השקילה השבועית',
    en: ' to double your weekly coins',
    ar: ' يضاعف عملات القياس الأسبوعي',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.text1': {
    he: 'ה־BMI החדש שלך: ',
    en: 'Your new BMI is ',
    ar: 'مؤشر كتلة جسمك الجديد: ',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.text2': { he: '{{userBmi}}', en: '{{userBmi}}', ar: '{{userBmi}}' },
  'HomeMerova:bmiCard.stepThreeNewBmi.text3.connected': {
    he: 'הנתון הגיע מהמשקל החכם שלך. נתראה בשקילה של השבוע הבא!',
    en: 'This came from your smart scale. See you at next week’s weigh-in!',
    ar: 'وصل الوزن من ميزانك الذكي. نراك في قياس الأسبوع القادم!',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.text3.notConnected': {
    he: 'נשקלת השבוע. המטבעות הבאים מחכים בשבוע הבא.',
    en: 'You’ve weighed in this week. More coins unlock next week.',
    ar: 'سجّلت وزنك هذا الأسبوع. العملات التالية بانتظارك الأسبوع القادم.',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.locked': {
    he: 'נעול עד השבוע הבא',
    en: 'Locked until next week',
    ar: 'مقفل حتى الأسبوع القادم',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.lastSyncRow.1': {
    he: 'השקילה האחרונה במשקל החכם',
    en: 'Last weigh-in on your smart scale',
    ar: 'آخر قياس بالميزان الذكي',
  },
  'HomeMerova:bmiCard.stepThreeNewBmi.lastSyncRow.2': { he: ' ק״ג', en: ' kg', ar: ' كغم' },
  'HomeMerova:accessibility.bmiCard.stepTwoWeightInput.text3': {
    he: 'משקל בקילוגרמים',
    en: 'Weight in kilograms',
    ar: 'الوزن بالكيلوغرام',
  },

  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:ActivitiesCardstepThreeInput': {
    he: 'משך הפעילות בדקות',
    en: 'Duration in minutes',
    ar: 'مدة النشاط بالدقائق',
  },
  'HomeMerova:intenseActivityCard.title': { he: 'פעילות מאומצת', en: 'Intense activity', ar: 'نشاط مكثّف' },
  'HomeMerova:intenseActivityCard.stepOneMain.text1': {
    he: 'בשבוע הזה צברת ',
    en: 'Weekly total: ',
    ar: 'جمعت في الأسبوع ',
  },
  'HomeMerova:intenseActivityCard.stepOneMain.text3': {
    he: '{{todayResult:minutes}}',
    en: '{{todayResult:minutes}}',
    ar: '{{todayResult:of minutes}}',
  },
  'HomeMerova:intenseActivityCard.stepOneMain.text2': {
    he: ' מתוך {{weeklyGoal}}',
    en: ' out\u00A0of\u00A0{{weeklyGoal}}',
    ar: ' من {{weeklyGoal}}',
  },
  'HomeMerova:intenseActivityCard.stepOneMain.text6': {
    he: 'איזו פעילות עשית?',
    en: 'What did you do?',
    ar: 'ما النشاط الذي مارسته؟',
  },
  'HomeMerova:intenseActivityCard.stepOneMain.button': { he: 'הוספת פעילות', en: 'Add activity', ar: 'إضافة نشاط' },
  'HomeMerova:intenseActivityCard.scaleRangeRow.from': { he: '0 דק׳', en: '0 min', ar: '0 د' },
  'HomeMerova:intenseActivityCard.scaleRangeRow.to': {
    he: '{{weeklyGoal}} דק׳',
    en: '{{weeklyGoal}} min',
    ar: '{{weeklyGoal}} د',
  },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.gym': { he: 'חדר כושר', en: 'Gym', ar: 'نادٍ رياضي' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.swimming': { he: 'שחייה', en: 'Swimming', ar: 'سباحة' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.bicycle': { he: 'אופניים', en: 'Cycling', ar: 'دراجة' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.running': { he: 'ריצה', en: 'Running', ar: 'جري' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.yoga': { he: 'יוגה', en: 'Yoga', ar: 'يوغا' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.tennis': { he: 'טניס', en: 'Tennis', ar: 'تنس' },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.ballGames': {
    he: 'משחקי כדור',
    en: 'Ball games',
    ar: 'ألعاب كرة',
  },
  'HomeMerova:intenseActivityCard.stepTwoPickActivityType.general': { he: 'אחר', en: 'Other', ar: 'نشاط آخر' },
  'HomeMerova:intenseActivityCard.stepThreePickActivity.title': {
    he: 'כמה זמן התאמנת?',
    en: 'For how long?',
    ar: 'كم استمر التمرين؟',
  },
  'HomeMerova:intenseActivityCard.stepThreePickActivityDuration.input': { he: 'דקות', en: 'min', ar: 'دقيقة' },
  'HomeMerova:intenseActivityCard.stepThreePickActivityDuration.text': {
    he: 'כל דקה נספרת ליעד השבועי של {{weeklyGoal:minutes}}',
    en: 'Every minute counts towards your weekly goal of {{weeklyGoal:minutes}}',
    ar: 'كل دقيقة تُحتسب ضمن هدفك الأسبوعي: {{weeklyGoal:minutes}}',
  },
  'HomeMerova:intenseActivityCard.stepThreePickActivityDuration.button': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'HomeMerova:intenseActivityCard.intenseActivityInputError.exceeded': {
    he: 'אפשר לדווח על עד {{maximum:minutes}} לפעילות',
    en: 'One activity can last up to {{maximum:minutes}}',
    ar: 'الحد الأقصى للنشاط الواحد {{maximum:minutes}}',
  },
  'HomeMerova:intenseActivityCard.intenseActivityInputError.notEnough': {
    he: 'יש לדווח על {{minimum:minutes}} לפחות',
    en: 'Log at least {{minimum:minutes}}',
    ar: 'الحد الأدنى {{minimum:minutes}}',
  },
  'HomeMerova:intenseActivityCard.intenseActivityInputError.totalExceeded': {
    he: 'אפשר לדווח על עד {{maxTotal:minutes}} ביום',
    en: 'You can log up to {{maxTotal:minutes}} a day',
    ar: 'الحد الأقصى في اليوم {{maxTotal:minutes}}',
  },
  'HomeMerova:intenseActivityCard.no.watch': {
    he: 'עם שעון חכם, הפעילות המאומצת נספרת מעצמה',
    en: 'With a smart watch, your intense activity counts itself',
    ar: 'مع ساعة ذكية يُحتسب نشاطك المكثّف تلقائيًا',
  },
  'HomeMerova:intenseActivityCard.sync': {
    he: 'הנתונים מסתנכרנים בכל כניסה לאפליקציה',
    en: 'Your data syncs whenever you open the app',
    ar: 'تتم مزامنة بياناتك كلما فتحت التطبيق',
  },
  'HomeMerova:intenseActivityCard.smart.synced': {
    he: 'שעון {{smartWatchName}} מסונכרן',
    en: 'Your {{smartWatchName}} is up to date',
    ar: 'ساعة {{smartWatchName}} متزامنة',
  },
  'HomeMerova:intenseActivityCard.smart.watch': {
    he: 'שעון {{smartWatchName}} סונכרן {{syncText}}',
    en: 'Your {{smartWatchName}} synced {{syncText}}',
    ar: 'تمت مزامنة ساعة {{smartWatchName}} {{syncText}}',
  },
  'HomeMerova:intenseActivityCard.smart.watch.mi.polar.steps': {
    he: 'הצעדים משעון {{smartWatchName}} סונכרנו {{syncText}}',
    en: 'Steps from your {{smartWatchName}} synced {{syncText}}',
    ar: 'تمت مزامنة الخطوات من ساعة {{smartWatchName}} {{syncText}}',
  },
  'HomeMerova:intenseActivityCard.smart.watch.mi.polar.heartRate': {
    he: 'הדופק משעון {{smartWatchName}} סונכרן {{syncText}}',
    en: 'Heart rate from your {{smartWatchName}} synced {{syncText}}',
    ar: 'تمت مزامنة النبض من ساعة {{smartWatchName}} {{syncText}}',
  },
} satisfies TextTable;
