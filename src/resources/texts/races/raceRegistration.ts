/*
 * Supplies the three-language wording for race sign-up in the order a user meets it: introduction,
 * choice of heat, final confirmation, then the gift for early registrants. A side branch covers
 * users who are not entitled to join and includes a ready-made email subject and body. Several
 * sentences are assembled from short fragments, so neighbouring entries depend on one another's
 * grammar. Placeholders come as a plain name, as a name and a word joined by a colon, or as a word
 * followed by "by count", and whatever fills them has to handle all three forms.
 */
import type { TextTable } from '../types';

/**
 * The duration phrases are worded to slot into durationText: duration.two.hours makes "within two
 * hours", and the Arabic form ساعتين is inflected to follow خلال. The time fragments then read on
 * in order, first to fourth: "Finish", "within two hours", "and earn", the coins. Arabic uses a
 * different coin form there, "of coins", so placeholders cannot be assumed equal across languages.
 * descriptionBubble:text1 runs into text2, while noLimit replaces both. approveButton has no word
 * for coins around admissionPriceCoins, so a bare 50 would read "Sign up for 50"; pass an amount
 * with its noun.
 */
export const raceRegistrationTexts = {
  'Halvren:Race:registerToRaceScreen.TopBar': { he: 'הרשמה למרוץ', en: 'Join the race', ar: 'التسجيل للسباق' },
  'Halvren:Race:registerToRaceScreen.description1.bold': {
    he: 'מרוץ אחד, אינסוף מסלולים',
    en: 'One race, any route you like',
    ar: 'سباق واحد ومسارات بلا حدود',
  },
  'Halvren:Race:registerToRaceScreen.description1': {
    he: 'בפארק, בטיילת או מסביב לבית: הטלפון סופר את הצעדים.',
    en: 'In the park, by the sea or around the block: your phone counts the steps.',
    ar: 'في الحديقة أو على الشاطئ أو حول البيت: هاتفك يعدّ الخطوات.',
  },
  'Halvren:Race:registerToRaceScreen.description2': {
    he: 'בוחרים מקצה, מזנקים מתי שנוח ומגיעים ליעד בזמן כדי לזכות במטבעות.',
    en: 'Choose a heat, start when it suits you, and reach the goal in time to win coins.',
    ar: 'نختار جولة وننطلق متى شئنا، ونصل إلى الهدف في الوقت المحدد لنربح العملات.',
  },
  'Halvren:Race:registerToRaceScreen.description2.bold': {
    he: 'נתראה בקו הסיום!',
    en: 'See you at the finish line!',
    ar: 'نراك عند خط النهاية!',
  },
  'Halvren:Race:registerToRaceScreen.ChooseHeatButton': { he: 'לבחירת מקצה', en: 'Choose a heat', ar: 'اختيار جولة' },
  'Halvren:Race:registerToRaceScreen.termsAndConditionsLink': {
    he: 'תקנון המרוץ',
    en: 'Race terms and conditions',
    ar: 'شروط السباق وأحكامه',
  },
  /** @provisional Terms and legal */
  'Halvren:Race:registerToRaceScreen.explanation': {
    he: 'ההרשמה מהווה הסכמה לתקנון',
    en: 'By signing up you accept these terms',
    ar: 'التسجيل يعني موافقتك على الشروط',
  },
  'Halvren:Race:registerToRaceScreen.ChooseHeat.Bubble.bottomText': {
    he: 'ההטבה נפתחת בסיום המקצה, עד גמר המלאי',
    en: 'Unlocked when you finish, while stocks last',
    ar: 'يُفتح العرض عند إنهاء الجولة، حتى نفاد الكمية',
  },

  'Halvren:Race:registerToRaceChooseHeat.mainTitle': {
    he: 'מרוץ הצעדים הגדול',
    en: 'The Big Step Race',
    ar: 'سباق الخطوات الكبير',
  },
  'Halvren:Race:registerToRaceChooseHeat.firstSubscribers.description': {
    he: 'מתנה לכל {{preRegistrationLimit}} הנרשמים הראשונים:',
    en: 'A gift for the first {{preRegistrationLimit}} to sign up:',
    ar: 'هدية لأوائل المسجّلين ({{preRegistrationLimit}}):',
  },
  'Halvren:Race:registerToRaceChooseHeat.title': {
    he: 'איזה מקצה מתאים לך?',
    en: 'Which heat suits you?',
    ar: 'أي جولة تناسبك؟',
  },
  'Halvren:Race:registerToRaceChooseHeat.hint': {
    he: 'מקישים על מקצה כדי לראות את הפרטים',
    en: 'Tap a heat to see its details',
    ar: 'يمكن الضغط على أي جولة لعرض تفاصيلها',
  },
  'Halvren:Race:registerToRaceChooseHeat.duration.hour': { he: 'שעה', en: 'one hour', ar: 'ساعة' },
  'Halvren:Race:registerToRaceChooseHeat.duration.two.hours': { he: 'שעתיים', en: 'two hours', ar: 'ساعتين' },
  'Halvren:Race:registerToRaceChooseHeat.duration.half': { he: 'חצי שעה', en: '30 minutes', ar: 'نصف ساعة' },
  'Halvren:Race:registerToRaceChooseHeat.duration.oneAndHalf': { he: 'שעה וחצי', en: '1.5 hours', ar: 'ساعة ونصف' },
  'Halvren:Race:registerToRaceChooseHeat.hour': { he: '{{time:hours}}', en: '{{time:hours}}', ar: '{{time:hours}}' },
  'Halvren:Race:registerToRaceChooseHeat.hours': {
    he: '{{time:hours}}',
    en: '{{time:hours}}',
    ar: '{{time:hours}}',
  },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.steps': {
    he: '{{formattedSteps:steps}} (כ־{{kms}} ק״מ)',
    en: '{{formattedSteps:steps}} (about {{kms}} km)',
    ar: '{{formattedSteps:steps}} (نحو {{kms}} كم)',
  },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.time.first': { he: 'מסיימים', en: 'Finish', ar: 'إنهاؤها' },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.time.second': {
    he: 'תוך {{durationText}}',
    en: 'within {{durationText}}',
    ar: 'خلال {{durationText}}',
  },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.time.third': { he: 'ומקבלים', en: 'and earn', ar: 'يمنحك' },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.time.fourth': {
    he: '{{coinsReward:coins}}',
    en: '{{coinsReward:coins}}',
    ar: '{{coinsReward:of coins}}',
  },
  'Halvren:Race:registerToRaceChooseHeat.speechBubble.star': {
    he: '* המרחק משוער ותלוי באורך הצעד',
    en: '* The distance depends on your stride',
    ar: '* المسافة تقديرية وتعتمد على طول خطوتك',
  },
  'Halvren:Race:registerToRaceChooseHeat.descriptionBubble:text1': {
    he: 'המסיימים יוכלו לרכוש עד {{postRacePurchaseLimit}}',
    en: 'Finishers can buy up to {{postRacePurchaseLimit}}',
    ar: 'يمكن لمن يُكمل الجولة شراء {{postRacePurchaseLimit}} كحد أقصى',
  },
  'Halvren:Race:registerToRaceChooseHeat.descriptionBubble:noLimit': {
    he: 'הטבה מיוחדת למסיימים:',
    en: 'A special offer for finishers:',
    ar: 'عرض خاص لمن يُكمل الجولة:',
  },
  'Halvren:Race:registerToRaceChooseHeat.descriptionBubble:text2': {
    he: 'מההטבה המיוחדת:',
    en: 'of this special offer:',
    ar: 'من هذا العرض الخاص:',
  },
  'Halvren:Race:registerToRaceChooseHeat.continueButton': { he: 'המשך', en: 'Continue', ar: 'متابعة' },
  'Halvren:Race:registerToRaceChooseHeat.registrationCost.description': {
    he: 'דמי הרשמה:',
    en: 'Entry fee:',
    ar: 'رسوم التسجيل:',
  },
  'Halvren:Race:registerToRaceChooseHeat.registrationCost.description.extraInfo': {
    he: 'המטבעות ירדו רק לאחר האישור',
    en: 'You pay only after you confirm',
    ar: 'لن تُخصم العملات إلا بعد التأكيد',
  },
  'Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.title': {
    he: 'עוד לא בחרת מקצה',
    en: 'Pick a heat first',
    ar: 'بقي اختيار جولة',
  },
  'Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.description': {
    he: 'מקישים על אחד המשושים כדי לבחור את יעד הצעדים.',
    en: 'Tap one of the hexagons to choose your step goal.',
    ar: 'يمكن الضغط على أحد الأشكال السداسية لاختيار هدف الخطوات.',
  },
  'Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },

  'Halvren:Race:registerToRaceFinalScreen.duration.hours': {
    he: '{{hours by count}}',
    en: '{{hours by count}}',
    ar: '{{hours by count}}',
  },
  'Halvren:Race:registerToRaceFinalScreen.coins': {
    he: '{{coins by count}}',
    en: '{{coins by count}}',
    ar: '{{coins by count}}',
  },
  'Halvren:Race:registerToRaceFinalScreen.approveButton': {
    he: 'אישור הרשמה ב־{{admissionPriceCoins}}',
    en: 'Sign up for {{admissionPriceCoins}}',
    ar: 'تأكيد التسجيل مقابل {{admissionPriceCoins}}',
  },
  'Halvren:Race:registerToRaceFinalScreen.returnButton': {
    he: 'לבחירת מקצה אחר',
    en: 'Choose another heat',
    ar: 'اختيار جولة أخرى',
  },
  'Halvren:Race:registerToRaceFinalScreen.extraInfo': {
    he: 'אחרי האישור אי אפשר להחליף מקצה',
    en: 'You can’t change your heat after confirming',
    ar: 'لا يمكن تغيير الجولة بعد التأكيد',
  },
  'Halvren:Race:registerToRaceFinalScreen.error': {
    he: 'לא הצלחנו לרשום אותך למרוץ. כדאי לנסות שוב.',
    en: 'We couldn’t sign you up. Please try again.',
    ar: 'لم نتمكن من تسجيلك. يُرجى المحاولة مرة أخرى.',
  },

  'Halvren:Race:.modalNotEntitledUser.title': {
    he: 'המרוץ פתוח לחברים בלבד',
    en: 'This race is for members only',
    ar: 'هذا السباق للأعضاء فقط',
  },
  'Halvren:Race:.modalNotEntitledUser.body': {
    he: 'לא מצאנו אותך ברשימת הזכאים. אם זו טעות, אפשר לכתוב לנו ונבדוק.',
    en: 'We couldn’t find you on the list. If that’s a mistake, write to us and we’ll check.',
    ar: 'لم نجدك في قائمة المستحقين. إن كان ذلك خطأ فيمكن مراسلتنا وسنتحقق.',
  },
  'Halvren:Race:.modalNotEntitledUser.button': { he: 'יצירת קשר', en: 'Write to us', ar: 'مراسلتنا' },
  'Halvren:Race:.modalNotEntitledUser.mail.subject': {
    he: 'בדיקת זכאות למרוץ',
    en: 'Joining the race',
    ar: 'التحقق من أهلية السباق',
  },
  'Halvren:Race:.modalNotEntitledUser.mail.body': {
    he: 'שלום, לא הצלחתי להירשם למרוץ. אשמח לבדיקת הזכאות שלי. השם המלא שלי:',
    en: 'Hello, I couldn’t sign up for the race. Could you check whether I’m eligible? My full name is:',
    ar: 'مرحبًا، لم أتمكن من التسجيل للسباق. أرجو التحقق من أهليتي. اسمي الكامل:',
  },

  'Halvren:Race:raceGiftDescription.topBar': { he: 'המתנה שלך', en: 'Your gift', ar: 'هديتك' },
  'Halvren:Race:raceGiftDescription.mainTitle': {
    he: 'נרשמת בין {{preRegistrationLimit}} הראשונים, ומגיעה לך מתנה: {{couponTitle}}',
    en: 'You’re among the first {{preRegistrationLimit}}, so here’s your gift: {{couponTitle}}',
    ar: 'اسمك بين أوائل المسجّلين ({{preRegistrationLimit}})، وهذه هديتك: {{couponTitle}}',
  },
  'Halvren:Race:raceGiftDescription.continueButton': {
    he: 'לפרטי המשלוח',
    en: 'Enter delivery details',
    ar: 'إلى تفاصيل التوصيل',
  },
} satisfies TextTable;
