/*
 * Covers entering a gift code, the popup that reports the coins received and the message for each
 * way a code can be refused. Most entries give one string per language, but a few give an object
 * of wordings keyed by app variant, with a default among them. A reader of this table must
 * therefore handle both shapes after picking the language. The error entries are told apart by the
 * last part of their key, and they share one title and one dismiss button.
 */
import type { TextTable } from '../types';

/**
 * Where a language holds variants, the same variant names appear in all three languages, and an
 * app without its own entry has only "default" to draw on; pendrix, for one, has its own intro but
 * no error title. The noAnswer text deliberately differs from the default error: without a reply
 * the coins may still have been granted, so it asks the user to wait before retrying. Two errors
 * depend on how recently someone joined: userMoreThan24Hours concerns the person entering the
 * code, referralByNewUser the code's owner. The 24-hour limit is written into six strings, which
 * must change together with the rule.
 */
export const giftCodeTexts = {
  'more:giftCodeScreen.topBar': { he: 'קוד מתנה', en: 'Gift code', ar: 'رمز الهدية' },
  'more:giftCodeScreen.TextBig': { he: 'קיבלת קוד מתנה?', en: 'Got a gift code?', ar: 'هل لديك رمز هدية؟' },
  'more:giftCodeScreen.TextBig2': {
    he: {
      default: 'קיבלת קוד מתנה? מזינים אותו כאן, והמטבעות שלך.',
      pendrix: 'מזינים אותו כאן, והמטבעות שלך.',
      halvren: 'מזינים אותו כאן, והמטבעות שלך.',
      merova: 'קיבלת קוד מאיתנו או מחברים? מזינים אותו כאן ומקבלים מטבעות.',
      tuslanApp: 'קיבלת קוד מתנה? מזינים אותו כאן, והמטבעות יתווספו ליתרה.',
    },
    en: {
      default: 'Got a gift code? Enter it here, and the coins are yours.',
      pendrix: 'Enter it here, and the coins are yours.',
      halvren: 'Enter it here, and the coins are yours.',
      merova: 'Got a code from us or from a friend? Enter it here to get your coins.',
      tuslanApp: 'Got a gift code? Enter it here, and we’ll add the coins to your balance.',
    },
    ar: {
      default: 'لديك رمز هدية؟ إدخاله هنا يمنحك العملات.',
      pendrix: 'إدخاله هنا يمنحك العملات.',
      halvren: 'إدخاله هنا يمنحك العملات.',
      merova: 'وصلك رمز منا أو من صديق؟ إدخاله هنا يمنحك العملات.',
      tuslanApp: 'لديك رمز هدية؟ إدخاله هنا يضيف العملات إلى رصيدك.',
    },
  },
  'more:giftCodeScreen.CorvenaOrg.TextBig': {
    he: 'מזינים את הקוד ואוספים את המטבעות',
    en: 'Enter your code to collect the coins',
    ar: 'الرمز يضيف العملات إلى رصيدك',
  },
  'more:giftCodeScreen:corvenaOrg.text1': {
    he: 'מישהו חשב עליך.',
    en: 'Someone thought of you.',
    ar: 'أحدهم فكّر فيك.',
  },
  'more:giftCodeScreen:corvenaOrg.text2': { he: 'פותחים את המתנה!', en: 'Let’s open your gift!', ar: 'لنفتح هديتك!' },
  'more:giftCodeScreen:accessibility.image': { he: 'מתנה ארוזה', en: 'A wrapped gift', ar: 'هدية مغلّفة' },
  'more:giftCodeScreen:accessibility.merovaImage': {
    he: 'מתנה וקונפטי',
    en: 'A gift among confetti',
    ar: 'هدية وقصاصات ملونة',
  },
  'more:giftCodeScreen.inputText.placeholder': { he: 'הקוד שלך', en: 'Your code', ar: 'الرمز الخاص بك' },
  'more:giftCodeScreen.corvenaOrg.placeholder': { he: 'מקלידים כאן', en: 'Type it here', ar: 'يُكتب هنا' },
  'more:giftCodeScreen.Button': { he: 'לקבלת המתנה', en: 'Get my gift', ar: 'الحصول على الهدية' },
  'more:giftCodePopup.title': { he: 'המתנה שלך!', en: 'The gift is yours!', ar: 'الهدية لك!' },
  'more:giftCodePopup.title.welcome': { he: 'איזה כיף שהצטרפת!', en: 'Welcome aboard!', ar: 'أهلًا بانضمامك!' },
  'more:giftCodePopup.coins': {
    he: 'קיבלת {{coins:coins}}',
    en: 'You got {{coins:coins}}',
    ar: 'حصلت على {{coins:of coins}}',
  },
  'more:giftCodePopup.ok': { he: 'תודה!', en: 'Thanks!', ar: 'شكرًا!' },
  'more:giftCodePopup.invite': { he: 'לשיתוף', en: 'Invite', ar: 'دعوة' },
  'more:giftCodeErrorsTitle.noButt': {
    he: { default: 'זה לא הצליח', merova: 'אופס…', tuslanApp: 'הקוד לא הופעל' },
    en: { default: 'That didn’t work', merova: 'Oops…', tuslanApp: 'The code didn’t go through' },
    ar: { default: 'لم ينجح ذلك', merova: 'عذرًا…', tuslanApp: 'لم يُفعَّل الرمز' },
  },
  'more:giftCodeErrors.noButt': { he: 'הבנתי', en: 'Got it', ar: 'حسنًا' },
  'giftCode:giftCodeError.emptyCode': {
    he: 'קודם צריך להזין קוד',
    en: 'Please enter a code first',
    ar: 'يُرجى إدخال الرمز أولًا',
  },
  'giftCode:giftCodeError.codeDoesntExists': {
    he: 'אנחנו לא מכירים את הקוד הזה. כדאי לבדוק שהוקלד נכון.',
    en: 'We don’t know this code. Please check how it’s written.',
    ar: 'لا نعرف هذا الرمز. يُرجى التحقق من كتابته.',
  },
  'giftCode:giftCodeError.codeExpired': {
    he: 'פג תוקפו של הקוד הזה.',
    en: 'This code has expired.',
    ar: 'انتهت صلاحية هذا الرمز.',
  },
  'giftCode:giftCodeError.codeJoinAppHasBeenUsed': {
    he: 'כבר השתמשת בקוד הצטרפות.',
    en: 'You’ve already used a joining code.',
    ar: 'سبق أن استخدمت رمز انضمام.',
  },
  'giftCode:giftCodeError.codeHasBeenUsed': {
    he: 'הקוד הזה כבר מומש.',
    en: 'This code has already been used.',
    ar: 'تم استخدام هذا الرمز من قبل.',
  },
  'giftCode:giftCodeError.codeGiftHasBeenUsed': {
    he: 'כבר קיבלת את המתנה הזו.',
    en: 'You’ve already received this gift.',
    ar: 'سبق أن حصلت على هذه الهدية.',
  },
  'giftCode:giftCodeError.noReferralUser': {
    he: 'לא מצאנו למי שייך הקוד הזה.',
    en: 'We couldn’t find the friend whose code this is.',
    ar: 'لم نعثر على صاحب هذا الرمز.',
  },
  'giftCode:giftCodeError.referralSelf': {
    he: 'זה הקוד שלך. כדאי לשלוח אותו לחברים!',
    en: 'That’s your own code. Send it to a friend!',
    ar: 'هذا رمزك أنت. يمكن إرساله إلى صديق!',
  },
  'giftCode:giftCodeError.referralMoreThanOneActivatedForUniqueId': {
    he: 'בטלפון הזה כבר מומש קוד של חבר.',
    en: 'A friend’s code has already been used on this phone.',
    ar: 'سبق استخدام رمز صديق على هذا الهاتف.',
  },
  'giftCode:giftCodeError.registrationAlreadyUsed': {
    he: 'כבר קיבלת את מתנת ההרשמה.',
    en: 'You’ve already received your sign-up gift.',
    ar: 'سبق أن حصلت على هدية التسجيل.',
  },
  'giftCode:giftCodeError.userMoreThan24Hours': {
    he: {
      default: 'קוד של חבר תקף רק ב־24 השעות שאחרי ההצטרפות.',
      tuslanApp: 'קוד של חבר מיועד למצטרפים חדשים לטוסלן, ב־24 השעות הראשונות.',
    },
    en: {
      default: 'A friend’s code works only in the first 24 hours after joining.',
      tuslanApp: 'A friend’s code is for new Tuslan members, in their first 24 hours.',
    },
    ar: {
      default: 'يعمل رمز الصديق فقط خلال 24 ساعة من الانضمام.',
      tuslanApp: 'رمز الصديق مخصص لأعضاء توسلان الجدد خلال أول 24 ساعة.',
    },
  },
  'giftCode:giftCodeError.referralByNewUser': {
    he: 'הקוד שייך למי שהצטרף ממש עכשיו, ולכן עוד אינו פעיל.',
    en: 'This code’s owner has only just joined, so it isn’t active yet.',
    ar: 'انضم صاحب هذا الرمز للتو، لذا لم يُفعَّل بعد.',
  },
  'giftCode:giftCodeError.referraCreadtedFromSameDevice': {
    he: 'הקוד נוצר בטלפון הזה, ולכן אי אפשר לממש אותו כאן.',
    en: 'This code was made on this phone, so it can’t be used here.',
    ar: 'أُنشئ هذا الرمز على هذا الهاتف، لذا لا يمكن استخدامه هنا.',
  },
  'giftCode:giftCodeError.noAnswer': {
    he: 'לא הגיעה תשובה. אם המטבעות לא יופיעו תוך רגע, אפשר לנסות שוב.',
    en: 'No answer came. If your coins don’t show up in a moment, please try again.',
    ar: 'لم يصل أي رد. إذا لم تظهر العملات بعد لحظات، يمكن المحاولة مجددًا.',
  },
  'giftCode:giftCodeError.default': {
    he: 'לא הצלחנו להפעיל את הקוד. אפשר לנסות שוב בעוד רגע.',
    en: 'We couldn’t activate the code. Please try again in a moment.',
    ar: 'تعذّر تفعيل الرمز. يُرجى المحاولة بعد قليل.',
  },
} satisfies TextTable;
