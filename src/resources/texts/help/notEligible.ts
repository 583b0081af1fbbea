/*
 * Supplies the Hebrew, English and Arabic wording for telling someone that their membership does
 * not cover the offers, across three membership schemes, along with labels for getting in touch.
 * One flat object maps each key to a record with he, en and ar, and each of those is a plain
 * string with no slots or variants, so nothing has to be filled in before display. The wording
 * tells apart a person who was not found among the members from one whose membership is limited,
 * and who may still walk and collect coins.
 */
import type { TextTable } from '../types';

/**
 * Each key is one literal string, and its colons and dots create no nesting. That matters for
 * 'registration.limitedUser', which has a text of its own and also begins the longer
 * 'registration.limitedUser.MedText.1' key: split on dots, one name would have to be both a text
 * and an object. Numbered MedText entries follow on from one another, so keep 1, 2 and 3
 * consistent when rewording. The mail.subject and mail.body texts speak as the member, in the
 * first person. The satisfies check compares the table with TextTable yet keeps its exact keys in
 * the type.
 */
export const notEligibleTexts = {
  'couponInfo:modalNotEligibleUser.title': {
    he: 'לא נוכל להמשיך כרגע',
    en: 'We can’t continue right now',
    ar: 'لا يمكننا المتابعة الآن',
  },
  'couponInfo:ModalNotEligibleUserHalvren.purchase.MedText.1': {
    he: 'ההטבות שמורות לחברי הארגון',
    en: 'Offers are for members only',
    ar: 'العروض مخصّصة لأعضاء المنظمة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.MedText.2': {
    he: 'מצטרפים בכמה דקות, והמטבעות שצברת מחכים לך.',
    en: 'Joining takes a few minutes, and your coins will be waiting.',
    ar: 'الانضمام يستغرق دقائق، وعملاتك ستبقى بانتظارك.',
  },
  'couponInfo:ModalNotEligibleUserHalvren.purchase.MedText.3': {
    he: 'כבר הצטרפת? מוקד השירות ישמח לבדוק.',
    en: 'Already a member? Our service desk will gladly check.',
    ar: 'لديك عضوية؟ يسعد مركز الخدمة بفحص الأمر.',
  },
  'couponInfo:ModalNotEligibleUserHalvren.purchase.LinkToSignup': {
    he: 'הצטרפות לארגון',
    en: 'Become a member',
    ar: 'الانضمام إلى المنظمة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.notUser.MedText.1': {
    he: 'לא מצאנו אותך ברשימת החברים',
    en: 'We couldn’t find your membership',
    ar: 'لم نجدك في قائمة الأعضاء',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.notUser.MedText.2': {
    he: 'הלברן פתוחה לחברי הארגון, ואפשר להצטרף בכמה דקות.',
    en: 'Halvren is open to our members, and joining takes a few minutes.',
    ar: 'هالفرن متاح لأعضاء المنظمة، والانضمام يستغرق دقائق.',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser.MedText.1': {
    he: 'החברות שלך חלקית',
    en: 'Your membership is limited',
    ar: 'عضويتك محدودة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser.MedText.2': {
    he: 'אפשר לצעוד ולצבור מטבעות, אבל רכישת הטבות דורשת חברות מלאה.',
    en: 'You can walk and collect coins, but the offers need a full membership.',
    ar: 'يمكنك المشي وجمع العملات، لكن العروض تتطلب عضوية كاملة.',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.limitedUser': {
    he: 'המשך עם חברות חלקית',
    en: 'Continue as a limited member',
    ar: 'المتابعة بعضوية محدودة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.registration.LinkToSignup': {
    he: 'הצטרפות לחברות מלאה',
    en: 'Become a full member',
    ar: 'الانضمام بعضوية كاملة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.regstration.MedText.3': {
    he: 'נראה לך שזו טעות? מוקד השירות של הארגון ישמח לבדוק.',
    en: 'Think this is a mistake? The service desk will gladly check.',
    ar: 'هل هناك خطأ؟ يسعد مركز خدمة المنظمة بفحص الأمر.',
  },
  'couponInfo:ModalNotEligibleUserHalvren.LinkToMail': {
    he: 'מייל למוקד השירות',
    en: 'Email the service desk',
    ar: 'مراسلة مركز الخدمة',
  },
  'couponInfo:ModalNotEligibleUserHalvren.mail.subject': {
    he: 'בדיקת זכאות בהלברן',
    en: 'Checking my Halvren membership',
    ar: 'فحص عضويتي في هالفرن',
  },
  'couponInfo:ModalNotEligibleUserHalvren.mail.body': {
    he: 'שלום, האפליקציה לא מוצאת אותי ברשימת החברים. אשמח לבדיקה.',
    en: 'Hello, the app doesn’t recognise my membership. Could you check it?',
    ar: 'مرحبًا، التطبيق لا يتعرّف على عضويتي. أرجو فحص الأمر.',
  },

  'couponInfo:ModalNotEligibleUserTuslan.title': {
    he: 'לא מצאנו זכאות',
    en: 'We couldn’t confirm you’re eligible',
    ar: 'لم نجد استحقاقًا',
  },
  'couponInfo:ModalNotEligibleUserTuslan.description': {
    he: 'ההטבות שמורות לחברי התוכנית של טוסלן. נשמח לבדוק את זה איתך.',
    en: 'The offers are for members of Tuslan’s programme. We’ll gladly look into it with you.',
    ar: 'العروض مخصّصة لأعضاء برنامج توسلان. يسعدنا فحص الأمر معك.',
  },
  'couponInfo:ModalNotEligibleUserTuslan.registration.description': {
    he: 'המספר הזה לא רשום בתוכנית של טוסלן. נשמח לבדוק את זה איתך.',
    en: 'This number isn’t in Tuslan’s programme. We’ll gladly look into it with you.',
    ar: 'هذا الرقم غير مسجّل في برنامج توسلان. يسعدنا فحص الأمر معك.',
  },
  'couponInfo:ModalNotEligibleUserTuslan.button.call': {
    he: 'חיוג לשירות הלקוחות',
    en: 'Call support',
    ar: 'الاتصال بخدمة الزبائن',
  },
  'couponInfo:ModalNotEligibleUserTuslan.button.close': {
    he: 'שליחת מייל',
    en: 'Send an email',
    ar: 'إرسال بريد إلكتروني',
  },
  'couponInfo:ModalNotEligibleUserTuslan.mail.subject': {
    he: 'בדיקת זכאות לטוסלן',
    en: 'Checking my Tuslan eligibility',
    ar: 'فحص استحقاقي في توسلان',
  },
  'couponInfo:ModalNotEligibleUserTuslan.mail.body': {
    he: 'שלום, האפליקציה לא מוצאת את הזכאות שלי. אשמח לבדיקה.',
    en: 'Hello, the app says I’m not eligible. Could you check it?',
    ar: 'مرحبًا، التطبيق لا يجد استحقاقي. أرجو فحص الأمر.',
  },

  'loginMerova:genericErrorPopup.title': {
    he: 'התוכנית לא כלולה במסלול שלך',
    en: 'Your plan doesn’t include this programme',
    ar: 'البرنامج غير مشمول في عضويتك',
  },
  /** @provisional Service */
  'loginMerova:genericErrorPopup.description': {
    he: 'לפי הרישומים שלנו, המסלול שלך במרובה פניק אינו פעיל. מרכז השירות ישמח לעזור.',
    en: 'Our records show that your Merova Fennick plan isn’t active. The service centre will gladly help.',
    ar: 'بحسب سجلاتنا، عضويتك في ميروفا فينيك غير فعّالة. يسعد مركز الخدمة بمساعدتك.',
  },
  /** @provisional Service */
  'loginMerova:genericErrorPopup.descriptionFromLogin': {
    he: 'ההצטרפות פתוחה לחברי מרובה פניק. מרכז השירות ישמח לצרף אותך.',
    en: 'It’s open to members of Merova Fennick. The service centre will gladly sign you up.',
    ar: 'الانضمام متاح لأعضاء ميروفا فينيك. يسعد مركز الخدمة بمساعدتك على الانضمام.',
  },
  'loginMerova:genericErrorPopup.bottomText': {
    he: 'נשמח לראות אותך שוב בקרוב',
    en: 'We hope to see you again soon',
    ar: 'نأمل أن نراك قريبًا',
  },
  'MerovaSideDrawer:modal.whatsApp': { he: 'שיחה בוואטסאפ', en: 'Chat on WhatsApp', ar: 'محادثة عبر واتساب' },
  'help:common.contactByPhone': { he: 'שיחת טלפון', en: 'Call us', ar: 'اتصال هاتفي' },
} satisfies TextTable;
