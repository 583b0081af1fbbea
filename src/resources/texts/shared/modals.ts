/*
 * Wording for purchase and gift dialogs and for choosing a photo, in Hebrew, English and Arabic.
 * The photo texts follow the user's path: pick camera or gallery, get sent to the phone's settings
 * if access is refused, or decide about a photo that was kept from before.
 */
import type { TextTable } from '../types';

/**
 * The purchase and donation warnings state the same rule in separate entries, so a change to that
 * rule has to be made in both. The lastPhoto question is answered by its .use and .takeNew
 * entries; reword the three together or the buttons stop fitting the question. The key ending in
 * englishLine holds text in all three languages, whatever its name suggests. Camera and gallery
 * appear both as actions ("Take a photo") and as short nouns ("Camera"), so the two sets aren't
 * interchangeable.
 */
export const modalTexts = {
  /** @provisional Money */
  'CouponInfo:ModalConfirmPurchase.dremwellWarning': {
    he: 'לתשומת ליבך: אי אפשר לבטל רכישה מתוך האפליקציה',
    en: 'Please note: a purchase can’t be cancelled in the app',
    ar: 'يُرجى الانتباه: لا يمكن إلغاء الشراء من التطبيق',
  },
  /** @provisional Money */
  'CouponInfo:ModalConfirmPurchase.dremwellWarning.donation': {
    he: 'לתשומת ליבך: אי אפשר לבטל תרומה מתוך האפליקציה',
    en: 'Please note: a donation can’t be cancelled in the app',
    ar: 'يُرجى الانتباه: لا يمكن إلغاء التبرّع من التطبيق',
  },
  'corvenaOrg:more:giftCodePopup.subText3_isBonusToInstaller.englishLine': {
    he: 'בזכות ההזמנה שקיבלת',
    en: 'for joining on a friend’s invitation',
    ar: 'بفضل الدعوة التي تلقيتها',
  },

  'photoChooser:title': { he: 'בחירת תמונה', en: 'Choose a photo', ar: 'اختيار صورة' },
  'photoChooser:noCamera': {
    he: 'כדי לצלם תמונה, צריך לאשר גישה למצלמה בהגדרות הטלפון.',
    en: 'To take a photo, allow camera access in your phone’s settings.',
    ar: 'لالتقاط صورة، يجب السماح باستخدام الكاميرا في إعدادات الهاتف.',
  },
  'photoChooser:lastPhoto': {
    he: 'התמונה האחרונה שצילמת נשמרה. להשתמש בה?',
    en: 'The last photo you took is still here. Use it?',
    ar: 'آخر صورة التُقطت ما زالت محفوظة. هل نستخدمها؟',
  },
  'photoChooser:lastPhoto.use': { he: 'להשתמש בה', en: 'Use it', ar: 'استخدامها' },
  'photoChooser:lastPhoto.takeNew': { he: 'לצלם חדשה', en: 'Take a new one', ar: 'التقاط صورة جديدة' },
  'photoChooser:noPhotos': {
    he: 'כדי לבחור תמונה, צריך לאשר גישה לתמונות בהגדרות הטלפון.',
    en: 'To choose a photo, allow access to your photos in your phone’s settings.',
    ar: 'لاختيار صورة، يجب السماح بالوصول إلى الصور في إعدادات الهاتف.',
  },
  'MerovaPersonalDetails:changePhoto.modal.camera': { he: 'צילום תמונה', en: 'Take a photo', ar: 'التقاط صورة' },
  'MerovaPersonalDetails:changePhoto.modal.gallery': {
    he: 'בחירה מהגלריה',
    en: 'Choose from gallery',
    ar: 'اختيار من المعرض',
  },
  'MerovaPersonalDetails:changePhoto.modal.delete': { he: 'מחיקת התמונה', en: 'Delete photo', ar: 'حذف الصورة' },
  'ImagePickerModal:camera.label': { he: 'מצלמה', en: 'Camera', ar: 'الكاميرا' },
  'ImagePickerModal:gallery.label': { he: 'גלריה', en: 'Gallery', ar: 'المعرض' },
} satisfies TextTable;
