/*
 * Supplies the three-language wording for dialogs over the home screen: app rating, news, turning
 * eighteen, watch syncing, challenge start and outcome, sharing, and completing personal details.
 * The rating texts form a branch: the question leads through "yes" to the satisfied texts and a
 * store rating, or through "no" to the contact texts and an email subject. The challenge texts
 * follow a sequence, from the locked offer with its join, persist and unlock steps to either a
 * success or a failure message. A success can continue into the sharing choices, where the user
 * takes a ready-made picture or a personal photo. Nothing here decides which dialog appears; the
 * table only provides words by key.
 */
import type { TextTable } from '../types';

export const merovaPopupTexts = {
  'HomeMerova:rating.popup.question': {
    he: 'האפליקציה עושה לך טוב?',
    en: 'Are you enjoying the app?',
    ar: 'هل يعجبك التطبيق؟',
  },
  'HomeMerova:rating.popup.answer.yes': { he: 'כן, מאוד', en: 'Yes, very much', ar: 'نعم، كثيرًا' },
  'HomeMerova:rating.popup.answer.no': { he: 'לא כל כך', en: 'Not really', ar: 'ليس كثيرًا' },
  'HomeMerova:rating.popup.satisfied.title.1': {
    he: 'איזה כיף לשמוע!',
    en: 'That’s great to hear!',
    ar: 'يسعدنا سماع ذلك!',
  },
  'HomeMerova:rating.popup.satisfied.title.2': {
    he: 'עשית לנו את היום!',
    en: 'You’ve made our day!',
    ar: 'أسعدتنا كثيرًا!',
  },
  'HomeMerova:rating.popup.satisfied.description': {
    he: 'דירוג קצר בחנות האפליקציות יעזור לעוד אנשים למצוא אותנו ולהתחיל לזוז.',
    en: 'A quick rating in the app store helps more people get moving.',
    ar: 'تقييم سريع في متجر التطبيقات يساعد مزيدًا من الناس على الحركة.',
  },
  'HomeMerova:rating.popup.satisfied.button': { he: 'לדירוג', en: 'Rate the app', ar: 'تقييم التطبيق' },
  'HomeMerova:rating.popup.contact.us.title': { he: 'נשמח להשתפר', en: 'Help us do better', ar: 'لنتحسّن معًا' },
  'HomeMerova:rating.popup.contact.us.description': {
    he: 'מה חסר, ומה לא עבד?\nאנחנו קוראים כל הודעה.',
    en: 'What’s missing, or what didn’t work?\nWe read every message.',
    ar: 'ما الذي ينقص، وما الذي لم يعمل؟\nنقرأ كل رسالة.',
  },
  'HomeMerova:rating.popup.contact.us.email.label': {
    he: 'אפשר לכתוב לנו:',
    en: 'Write to us at:',
    ar: 'يمكن مراسلتنا على:',
  },
  'HomeMerova:rating.popup.contact.us.button': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'HomeMerova:rating.popup.notSatisfied.email.subject': {
    he: 'משוב על האפליקציה',
    en: 'Feedback on the app',
    ar: 'ملاحظات حول التطبيق',
  },

  'HomeMerova:ModalWhatsNew.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'HomeMerova:TurningEighteenPopup.title': {
    he: 'מזל טוב, 18!',
    en: 'Happy 18th!',
    ar: '18 عامًا، مبروك!',
  },
  'HomeMerova:TurningEighteenPopup.description': {
    he: 'מהיום פתוחים בפניך כל המדדים והאתגרים, כולל מעקב משקל.',
    en: 'From today every measurement and challenge is open to you, weight tracking too.',
    ar: 'من اليوم تُتاح لك كل القياسات والتحديات، ومنها متابعة الوزن.',
  },
  'HomeMerova:TurningEighteenPopup.questionsText': {
    he: 'נשארו רק כמה שאלות קצרות.',
    en: 'Just a few short questions first.',
    ar: 'بقيت بضعة أسئلة قصيرة فقط.',
  },
  'HomeMerova:TurningEighteenPopup.button': { he: 'לשאלות', en: 'To the questions', ar: 'إلى الأسئلة' },

  'HomeMerova:SyncExternalWatchAppPopup.title': {
    he: 'סנכרנת את השעון?',
    en: 'Synced your watch?',
    ar: 'هل تمت مزامنة ساعتك؟',
  },
  'HomeMerova:SyncExternalWatchAppPopup.description.1': {
    he: 'הנתונים מהשעון מגיעים אלינו דרך האפליקציה של היצרן.',
    en: 'Your watch’s data reaches us through its maker’s app.',
    ar: 'تصلنا بيانات الساعة عبر تطبيق الشركة المصنّعة.',
  },
  'HomeMerova:SyncExternalWatchAppPopup.description.2': {
    he: 'כדאי לפתוח אותה פעם ביום.',
    en: 'Open it once a day.',
    ar: 'يُنصح بفتحه مرة في اليوم.',
  },
  'HomeMerova:SyncExternalWatchAppPopup.description.syncDelay': {
    he: 'העדכון עשוי לקחת כמה דקות.',
    en: 'The update may take a few minutes.',
    ar: 'قد يستغرق التحديث بضع دقائق.',
  },
  'HomeMerova:SyncExternalWatchAppPopup.ok.btn': {
    he: 'לפתיחת {{externalAppName}}',
    en: 'Open {{externalAppName}}',
    ar: 'فتح {{externalAppName}}',
  },
  'HomeMerova:SyncExternalWatchAppPopup.checkbox.hide.popup': {
    he: 'לא להזכיר לי שוב',
    en: 'Don’t remind me again',
    ar: 'عدم التذكير مجددًا',
  },
  'HomeMerova:SyncExternalWatchAppPopup.SyncWatch.link': {
    he: 'איך מסנכרנים?',
    en: 'How do I sync?',
    ar: 'كيف تتم المزامنة؟',
  },

  'HomeMerova:WelcomeToChallengePopUp.title': {
    he: 'ההטבה הזו מחכה לך',
    en: 'This offer is waiting',
    ar: 'هذا العرض بانتظارك',
  },
  'HomeMerova:WelcomeToChallengePopUp.join': {
    he: 'מצטרפים לאתגר',
    en: 'Join the challenge',
    ar: 'الانضمام إلى التحدي',
  },
  'HomeMerova:WelcomeToChallengePopUp.persist': {
    he: 'עומדים ביעד {{challengeGoal:times}} לפני שהזמן נגמר',
    en: 'Meet its goal {{challengeGoal:times}} before time is up',
    ar: 'تحقيق الهدف {{challengeGoal:of times}} قبل انتهاء الوقت',
  },
  'HomeMerova:WelcomeToChallengePopUp.unlock': {
    he: 'המנעול נפתח: {{couponName}}',
    en: 'Unlock: {{couponName}}',
    ar: 'يُفتح القفل: {{couponName}}',
  },
  'HomeMerova:WelcomeToChallengePopUp.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'HomeMerova:ChallengeSuccessPopup.title': { he: 'האתגר הושלם!', en: 'Challenge complete!', ar: 'اكتمل التحدي!' },
  'HomeMerova:ChallengeSuccessPopup.description': {
    he: 'ההתמדה השתלמה, ופתחת את ההטבה:',
    en: 'Sticking with it paid off.\nYou’ve unlocked:',
    ar: 'أثمرت مثابرتك، وفُتح لك العرض:',
  },
  'HomeMerova:ChallengeSuccessPopup.lastDate': {
    he: 'אפשר לרכוש אותה עד {{date}}',
    en: 'Yours to buy until {{date}}',
    ar: 'يمكن شراؤه حتى {{date}}',
  },
  'HomeMerova:ChallengeSuccessPopup.button': { he: 'להטבה', en: 'See the offer', ar: 'إلى العرض' },
  'HomeMerova:ChallengeSuccessPopup.share': { he: 'לספר לחברים', en: 'Tell my friends', ar: 'إخبار الأصدقاء' },
  'HomeMerova:ChallengeSuccessPopup.picture.title': {
    he: 'עמדתי באתגר!',
    en: 'I beat the challenge!',
    ar: 'نجحت في التحدي!',
  },
  'HomeMerova:ChallengeSuccessPopup.picture.text': {
    he: 'עוד הרגל בריא שנשאר איתי',
    en: 'One more healthy habit to keep',
    ar: 'عادة صحية أخرى ترافقني',
  },

  'HomeMerova:ChallengeFailurePopup.title': {
    he: 'הפעם זה לא הסתדר',
    en: 'Not this time',
    ar: 'لم ينجح الأمر هذه المرة',
  },
  'HomeMerova:ChallengeFailurePopup.description': {
    he: 'האתגר הסתיים, אבל כל יום שבו עמדת ביעד עשה לך טוב. אתגר חדש כבר בדרך.',
    en: 'The challenge is over, but every goal you met did you good. A new one is on its way.',
    ar: 'انتهى التحدي، لكن كل هدف حققته أفادك. تحدٍّ جديد في الطريق.',
  },
  'HomeMerova:ChallengeFailurePopup.progress': {
    he: 'השלמת {{percentage}}% מהאתגר',
    en: 'You completed {{percentage}}% of it',
    ar: 'أكملت {{percentage}}% من التحدي',
  },
  'HomeMerova:ChallengeFailurePopup.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'HomeMerova:ShareOptionsModal.title': {
    he: 'איך לשתף את ההישג?',
    en: 'How would you like to share?',
    ar: 'كيف نشارك الإنجاز؟',
  },
  'HomeMerova:ShareOptionsModal.defaultImage': {
    he: 'עם תמונה מוכנה',
    en: 'With a ready-made picture',
    ar: 'بصورة جاهزة',
  },
  'HomeMerova:ShareOptionsModal.ownImage': { he: 'עם תמונה שלי', en: 'With a photo of mine', ar: 'بصورة من عندي' },

  'home:modalFillPersonalInfo.header.title': {
    he: 'היי {{userName}}, נכיר קצת יותר?',
    en: 'Hi {{userName}}, tell us a little more',
    ar: 'أهلًا {{userName}}، لنتعارف أكثر',
  },
  'home:modalFillPersonalInfo.header.text': {
    he: 'עם הפרטים האישיים שלך נוכל להתאים לך יעדים והטבות.',
    en: 'With your personal details we can fit goals and offers to you.',
    ar: 'ببياناتك الشخصية يمكننا ملاءمة الأهداف والعروض لك.',
  },
  'home:modalFillPersonalInfo.button.text': { he: 'להשלמת הפרטים', en: 'Complete my details', ar: 'إكمال البيانات' },
} satisfies TextTable;
