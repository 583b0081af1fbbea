/*
 * Supplies the three-language questions and answers about the Merova programme: who can join,
 * coins and gift codes, goals, the daily score, exercise, coupons, steps that aren’t counted,
 * sleep from a watch, and the Dremwell challenges. Questions and answers are separate entries, and
 * nothing in the table links them, so the caller has to pair them. Some keys begin with help: or
 * helpMerovaPlus: instead of helpMerova:, so search for a text by its full key and not by its
 * prefix. Some answers are whole paragraphs, while others are split into pieces that have to be
 * shown in sequence.
 */
import type { TextTable } from '../types';

/**
 * The invitation answer reads in the order text.3, text.4, text.5, text.bold.2, text.6: “Your
 * friend gets {{coins by count}} and you get {{coins by count}} for each friend who joins.” Both
 * placeholders have the same name, so text.4 needs the friend’s amount and text.5 the inviter’s,
 * filled in separately; joining the pieces first would leave one count for both. The two
 * eligibility answers differ in minimum age, 18 or 16, and the second adds a parent’s approval
 * until 18, so choose one, never both. Android answers 3 to 6 describe the correct state to
 * confirm, while 7 and 8 are actions that follow.
 */
export const helpMerovaTexts = {
  'helpMerova:question.whatIsMerova': { he: 'מה זה מרובה?', en: 'What is Merova?', ar: 'ما هو ميروفا؟' },
  'helpMerova:faqWhatIsMerovaAnswer': {
    he: 'תוכנית שמתגמלת על הרגלים בריאים: הליכה, שינה, שתייה ותזונה. עומדים ביעדים, צוברים מטבעות וקונים בהם הטבות.',
    en: 'A programme that rewards healthy habits: walking, sleep, water and nutrition. Meet your goals, earn coins and spend them on offers.',
    ar: 'برنامج يكافئ العادات الصحية: المشي والنوم وشرب الماء والتغذية. نحقّق الأهداف ونجمع العملات ونستبدلها بعروض.',
  },
  'helpMerova:question.whoIsEligible': { he: 'מי יכול להצטרף?', en: 'Who can join?', ar: 'من يمكنه الانضمام؟' },
  /** @provisional Service */
  'helpMerova:faqWhoCanUseAnswer': {
    he: 'חברי מרובה פניק מגיל 18. לבדיקת זכאות:',
    en: 'Merova Fennick members from the age of 18. To check your eligibility:',
    ar: 'أعضاء ميروفا فينيك من سن 18. لفحص الاستحقاق:',
  },
  /** @provisional Service */
  'helpMerova:faqWhoCanUseAnswer16': {
    he: 'חברי מרובה פניק מגיל 16, ועד גיל 18 באישור הורה. לבדיקת זכאות:',
    en: 'Merova Fennick members from the age of 16, with a parent’s approval until 18. To check your eligibility:',
    ar: 'أعضاء ميروفا فينيك من سن 16، وبموافقة ولي الأمر حتى سن 18. لفحص الاستحقاق:',
  },
  'helpMerova:question.earnCoins': { he: 'איך צוברים מטבעות?', en: 'How do I earn coins?', ar: 'كيف أجمع العملات؟' },
  'helpMerova:faqHowToEarnCoinsAnswer': {
    he: 'עומדים ביעדי הצעדים, מעדכנים שינה, מים, משקל וארוחות, ועונים על שאלוני הכתבות. ליד כל משימה כתוב כמה היא שווה.',
    en: 'Meet your step goals, record your sleep, water, weight and meals, and answer the quizzes in articles. Each task shows what it’s worth.',
    ar: 'بتحقيق أهداف الخطوات، وتسجيل النوم والماء والوزن والوجبات، والإجابة عن أسئلة المقالات. بجانب كل مهمة تظهر قيمتها.',
  },
  'helpMerova:faqWhatIsMerovaDremwellAnswer': {
    he: 'דרמוול הוא מסלול של אתגרים אישיים. משלימים אתגר בזמן, ופותחים הטבה מיוחדת.',
    en: 'Dremwell is a track of personal challenges. Finish one in time and you unlock a special offer.',
    ar: 'دريمويل مسار من التحديات الشخصية. إكمال التحدي في وقته يفتح عرضًا خاصًا.',
  },
  /** @provisional Terms and legal */
  'helpMerova:faqWhatIsMerovaDremwellAnswer.footnote': {
    he: '* לחברים זכאים, ובכפוף לתנאי התוכנית.',
    en: '* For eligible members, under the programme’s terms.',
    ar: '* للأعضاء المستحقين ووفقًا لشروط البرنامج.',
  },
  'helpMerova:question.friends': {
    he: 'מה מקבלים כשמזמינים חברים?',
    en: 'What do I get for inviting friends?',
    ar: 'ما الذي تمنحه دعوة الأصدقاء؟',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.1': {
    he: 'לכל אחד יש קוד מתנה אישי.',
    en: 'Everyone has a personal gift code.',
    ar: 'لكل عضو رمز هدية شخصي.',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.2': {
    he: 'שולחים אותו לחברים, והם מזינים אותו אחרי ההרשמה.',
    en: 'Send yours to friends, and they enter it after signing up.',
    ar: 'نرسله إلى الأصدقاء ليُدخلوه بعد التسجيل.',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.3': {
    he: 'החברים מקבלים',
    en: 'Your friend gets',
    ar: 'يحصل صديقك على',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.4': {
    he: '{{coins by count}}, ולך מגיעים',
    en: '{{coins by count}} and you get',
    ar: '{{coins by count}} ولك أنت',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.5': {
    he: '{{coins by count}}',
    en: '{{coins by count}}',
    ar: '{{coins by count}}',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.bold.2': {
    he: 'על כל חבר או חברה',
    en: 'for each friend',
    ar: 'عن كل صديق',
  },
  'helpMerova:faqHowToEarnFriendsBringsFriendAnswer.text.6': { he: 'שמצטרפים.', en: 'who joins.', ar: 'ينضم.' },
  'helpMerova:question.dailyHealth': {
    he: 'איך מחושב הציון היומי שלי?',
    en: 'How is my daily score worked out?',
    ar: 'كيف تُحسب نتيجة اليوم؟',
  },
  'helpMerova:faqHowMyDailyHealthIsCalculatedAnswer': {
    he: 'כל מעגל במסך הבית מראה כמה התקדמת היום באחד המדדים. ככל שממלאים יותר מעגלים, הציון היומי גבוה יותר.',
    en: 'Each circle on the home screen shows today’s progress in one measure. The more circles you fill, the higher your daily score.',
    ar: 'كل دائرة في الشاشة الرئيسية تعرض تقدمك اليوم في أحد المقاييس. كلما امتلأت دوائر أكثر ارتفعت نتيجة اليوم.',
  },
  'helpMerova:question.goals': { he: 'איך נקבעים היעדים שלי?', en: 'How are my goals set?', ar: 'كيف تُحدَّد أهدافي؟' },
  'helpMerova:faqHowAreMyGoalsCalculatedAnswer1': {
    he: 'היעדים הראשונים מבוססים על הפרטים שמסרת בהרשמה.',
    en: 'Your first goals come from the details you gave when you signed up.',
    ar: 'تعتمد أهدافك الأولى على التفاصيل التي أدخلتها عند التسجيل.',
  },
  'helpMerova:faqHowAreMyGoalsCalculatedAnswer2': {
    he: 'בהמשך הם מותאמים לפעילות שלך, כדי שיישארו מאתגרים ואפשריים.',
    en: 'Later they follow your activity, to stay both challenging and within reach.',
    ar: 'ثم تتكيّف مع نشاطك لتبقى محفّزة وممكنة.',
  },
  'helpMerova:question.changeGoals': {
    he: 'אפשר לשנות את היעדים?',
    en: 'Can I change my goals?',
    ar: 'هل يمكنني تغيير أهدافي؟',
  },
  'helpMerova:faqCanIChangeMyGoalsAnswer1': {
    he: 'היעדים מתעדכנים מעצמם, ואי אפשר לשנות אותם ידנית.',
    en: 'Goals update by themselves and can’t be edited by hand.',
    ar: 'تتحدّث الأهداف تلقائيًا ولا يمكن تعديلها يدويًا.',
  },
  'helpMerova:faqCanIChangeMyGoalsAnswer2': {
    he: 'כדי שיתאימו לך, כדאי לעדכן את הפרטים האישיים.',
    en: 'To keep them right for you, keep your personal details up to date.',
    ar: 'لتبقى ملائمة لك، يُستحسن تحديث تفاصيلك الشخصية.',
  },
  'helpMerova:question.exercises': {
    he: 'איך נספרים אימונים?',
    en: 'How is exercise counted?',
    ar: 'كيف تُحسب التمارين؟',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans1': {
    he: 'זה תלוי בסוג הפעילות:',
    en: 'It depends on the activity:',
    ar: 'يعتمد ذلك على نوع النشاط:',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans2': {
    he: 'הליכה וריצה נספרות',
    en: 'Walking and running count',
    ar: 'يُحسب المشي والجري',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans2.1': { he: 'כצעדים,', en: 'as steps,', ar: 'كخطوات،' },
  'helpMerova:faqHowAreExercisesCounted:Ans2.2': {
    he: 'בטלפון או בשעון.',
    en: 'on your phone or watch.',
    ar: 'في الهاتف أو الساعة.',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans3': {
    he: 'ריצה, שחייה, רכיבה ואימוני כוח נספרים',
    en: 'Running, swimming, cycling and strength training count',
    ar: 'يُحسب الجري والسباحة وركوب الدراجة وتمارين القوة',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans3.1': {
    he: 'כפעילות מאומצת:',
    en: 'as intense activity:',
    ar: 'كنشاط مكثّف:',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans3.2': {
    he: 'לפי הדופק בשעון חכם, או כשמוסיפים אותם ידנית.',
    en: 'by the heart rate on a smart watch, or when you add them by hand.',
    ar: 'حسب النبض في الساعة الذكية، أو عند إضافتها يدويًا.',
  },
  'helpMerova:faqHowAreExercisesCounted:Ans4': {
    he: 'עם שעון, מסנכרנים אותו אחרי האימון, והפעילות תופיע במסך הבית.',
    en: 'With a watch, sync it afterwards, and the workout shows on the home screen.',
    ar: 'مع الساعة، تكفي مزامنتها بعد التمرين ليظهر في الشاشة الرئيسية.',
  },
  'helpMerova:question.useCoupon': { he: 'איך מממשים קופון?', en: 'How do I use a coupon?', ar: 'كيف أستخدم القسيمة؟' },
  'helpMerova:faqHowDoesTheCouponWorkAnswer': {
    he: 'פותחים את הקופון ופועלים לפי ההוראות שבו: מציגים קוד בבית העסק, מזינים אותו באתר או מחכים למשלוח.',
    en: 'Open it and follow its instructions: show the code at the business, enter it online, or wait for the delivery.',
    ar: 'التعليمات داخل القسيمة: عرض الرمز في المتجر، أو إدخاله في الموقع، أو انتظار التوصيل.',
  },
  'help:faqStepsNotCountedAndroidAnswer1': {
    he: 'הטלפון עצמו סופר את הצעדים, ואנחנו קוראים אותם ממנו.',
    en: 'Your phone counts your steps, and we read them from it.',
    ar: 'الهاتف نفسه يعدّ الخطوات، ونحن نقرؤها منه.',
  },
  'help:faqStepsNotCountedAndroidAnswer2': {
    he: 'אלה הדברים שכדאי לבדוק:',
    en: 'Check the following:',
    ar: 'هذا ما يُستحسن فحصه:',
  },
  'help:faqStepsNotCountedAndroidAnswer3': {
    he: 'בהגדרות הטלפון, למרובה יש הרשאה ל״פעילות גופנית״.',
    en: 'In your phone’s settings, Merova has the “Physical activity” permission.',
    ar: 'في إعدادات الهاتف، لدى ميروفا إذن «النشاط البدني».',
  },
  'help:faqStepsNotCountedAndroidAnswer4MerovaNew': {
    he: 'שירותי Google Play מעודכנים.',
    en: 'Google Play services are up to date.',
    ar: 'خدمات Google Play محدَّثة.',
  },
  'help:faqStepsNotCountedAndroidAnswer5': {
    he: 'החיסכון בסוללה לא עוצר את ספירת הצעדים.',
    en: 'Battery saving isn’t pausing the step counter.',
    ar: 'توفير البطارية لا يوقف عدّاد الخطوات.',
  },
  'help:faqStepsNotCountedAndroidAnswer6': {
    he: 'התאריך והשעה בטלפון נכונים.',
    en: 'Your phone’s date and time are right.',
    ar: 'التاريخ والوقت في الهاتف صحيحان.',
  },
  'help:faqStepsNotCountedAndroidAnswer7': {
    he: 'אחר כך הולכים כמה דקות עם הטלפון.',
    en: 'Then walk for a few minutes with your phone.',
    ar: 'ثم نمشي بضع دقائق مع الهاتف.',
  },
  'help:faqStepsNotCountedAndroidAnswer8': {
    he: 'פותחים את האפליקציה מחדש, והצעדים יופיעו.',
    en: 'Open the app again, and your steps should appear.',
    ar: 'عند فتح التطبيق من جديد ستظهر الخطوات.',
  },
  'help:faqStepsNotCountedAndroidAnswer9': {
    he: 'עדיין לא? אנחנו כאן:',
    en: 'Still nothing? We’re here:',
    ar: 'لم تظهر بعد؟ نحن هنا:',
  },
  'helpMerova:faqStepsNotCountedIosAnswer': {
    he: 'פותחים את אפליקציית ״בריאות״, מקישים על תמונת הפרופיל ואז על ״יישומים״, ומאפשרים למרובה לקרוא צעדים. אחר כך פותחים את מרובה מחדש.',
    en: 'Open the Health app, tap your profile picture, then Apps, and let Merova read your steps. Then open Merova again.',
    ar: 'في تطبيق «صحتي» نضغط على صورة الملف ثم «التطبيقات»، ونسمح لميروفا بقراءة الخطوات. ثم نفتح ميروفا من جديد.',
  },
  'helpMerova:question.sleep': {
    he: 'איך מסנכרנים שינה מהשעון?',
    en: 'How do I sync sleep from my watch?',
    ar: 'كيف أزامن النوم من ساعتي؟',
  },
  'help:help.howToSyncSleepDataWithSmartwatch.answer': {
    he: 'ישנים עם השעון, אחרי שמחברים אותו',
    en: 'Sleep with your watch on, after connecting it',
    ar: 'ننام والساعة على اليد، بعد ربطها',
  },
  'help:help.howToSyncSleepDataWithSmartwatch.answer.link': {
    he: 'במסך השעון החכם.',
    en: 'on the smart watch screen.',
    ar: 'في شاشة الساعة الذكية.',
  },
  'help:help.howToSyncSleepDataWithSmartwatch.answer.continued': {
    he: 'בבוקר מסנכרנים אותו, ושעות השינה מתמלאות מעצמן. אפשר גם להזין אותן ידנית.',
    en: 'Sync it in the morning and your hours fill in by themselves. You can also enter them by hand.',
    ar: 'مزامنتها صباحًا تملأ ساعات النوم تلقائيًا. ويمكن إدخالها يدويًا أيضًا.',
  },
  'helpMerova:question.intenseActivity': {
    he: 'מה נחשב פעילות מאומצת?',
    en: 'What counts as intense activity?',
    ar: 'ما الذي يُعدّ نشاطًا مكثّفًا؟',
  },
  'helpMerova:faqHowIntenseActivityCounts.answer': {
    he: 'דקות שבהן הדופק שלך גבוה, לפי השעון החכם, ופעילויות שהוספת ידנית. הן מצטברות לאורך השבוע לקראת היעד.',
    en: 'Minutes in which your heart rate is raised, as your smart watch measures it, and activities that you add by hand. They add up over the week towards your goal.',
    ar: 'الدقائق التي يرتفع فيها نبضك كما تقيسه الساعة الذكية، والأنشطة التي تُضاف يدويًا. وهي تتراكم خلال الأسبوع نحو الهدف.',
  },
  'helpMerovaPlus:faqWhatIsMerovaDremwell': { he: 'מה זה דרמוול?', en: 'What is Dremwell?', ar: 'ما هو دريمويل؟' },
  'helpMerovaPlus:faqWhatIsMerovaDremwellAnswer': {
    he: 'מסלול של אתגרים אישיים בהליכה, בשינה, בשתייה ובתזונה. כל אתגר שמשלימים פותח הטבה מיוחדת.',
    en: 'A track of personal challenges in walking, sleep, water and nutrition. Each one you finish unlocks a special offer.',
    ar: 'مسار تحديات شخصية في المشي والنوم وشرب الماء والتغذية. كل تحدٍّ يكتمل يفتح عرضًا خاصًا.',
  },
  'helpMerovaPlus:faqHowMyDremwellDetermine': {
    he: 'איך נבחר האתגר שלי?',
    en: 'How is my challenge chosen?',
    ar: 'كيف يُختار التحدي الخاص بي؟',
  },
  'helpMerovaPlus:faqHowMyDremwellDetermineAnswer': {
    he: 'לפי הפעילות והמדדים שלך, כך שיהיה צעד אחד קדימה מהשגרה.',
    en: 'From your own activity and measurements, so that it’s one step beyond your routine.',
    ar: 'حسب نشاطك وقياساتك، ليكون أصعب قليلًا من روتينك المعتاد.',
  },
  'helpMerovaPlus:faqHowMuchTimeDoIHaveToJoin': {
    he: 'כמה זמן יש לי להצטרף?',
    en: 'How long do I have to join?',
    ar: 'كم من الوقت لدي للانضمام؟',
  },
  'helpMerovaPlus:faqHowMuchTimeDoIHaveToJoinAnswerFirstPart': {
    he: 'אתגר חדש מסומן במנעול',
    en: 'A new challenge is marked with a lock',
    ar: 'التحدي الجديد معلَّم بقفل',
  },
  'helpMerovaPlus:faqHowMuchTimeDoIHaveToJoinAnswerSecondPart': {
    he: 'ומחכה לך במסך הבית. הספירה מתחילה כשמצטרפים.',
    en: 'and waits for you on the home screen. The count starts when you join.',
    ar: 'وينتظرك في الشاشة الرئيسية. يبدأ العد عند انضمامك.',
  },
} satisfies TextTable;
