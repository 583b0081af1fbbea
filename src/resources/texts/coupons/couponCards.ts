/*
 * Supplies the Hebrew, English and Arabic wording for offer cards and for a prompt that introduces
 * fit credit. It is plain data: a caller picks an entry by its key, then a language, and fills in
 * the double-brace placeholder where there is one. The type import is used only for checking and
 * leaves nothing behind at run time.
 */
import type { TextTable } from '../types';

/**
 * With satisfies, the compiler checks the table against TextTable yet keeps the exact key names in
 * the exported type, which a plain annotation would widen. Keys are flat strings, so their colons
 * and dots are ordinary characters and not nesting. The distance entry holds its own unit, so the
 * value passed in must be a bare number of kilometres: 3.2 gives "3.2 km" in English. The prompt's
 * footnote promises that nothing is charged before the purchase is confirmed, so the wording has
 * to stay in step with the payment flow.
 */
export const couponCardsTexts = {
  'findCouponsScreenNew:couponCard.distance': {
    he: '{{distanceInKilometers}} ק״מ',
    en: '{{distanceInKilometers}} km',
    ar: '{{distanceInKilometers}} كم',
  },
  'findCouponsScreenNew:couponCard.online': { he: 'אונליין', en: 'Online', ar: 'أونلاين' },
  'couponInfoScreen:SelfService.branchLocation': { he: 'מהארגון שלך', en: 'Through work', ar: 'من مؤسستك' },
  'catalogue:like': { he: 'הוספה למועדפים', en: 'Add to favourites', ar: 'إضافة إلى المفضلة' },
  'catalogue:unlike': { he: 'הסרה מהמועדפים', en: 'Remove from favourites', ar: 'إزالة من المفضلة' },
  'catalogue:fitCredit': { he: 'קרדיט כושר', en: 'Fit credit', ar: 'رصيد لياقة' },

  'ModalPreloadFitCredit:title': { he: 'הטבת קרדיט כושר', en: 'A fit credit offer', ar: 'عرض رصيد لياقة' },
  /** @provisional Money */
  'ModalPreloadFitCredit:subtitle': {
    he: 'קרדיט כושר הוא יתרה בשקלים לתשלום על אימונים במועדונים המשתתפים.',
    en: 'Fit credit is a balance in shekels that pays for workouts at partner clubs.',
    ar: 'رصيد اللياقة هو رصيد بالشيكل لدفع ثمن التمارين في النوادي المشاركة.',
  },
  /** @provisional Money */
  'ModalPreloadFitCredit:footnote': {
    he: 'לא יתבצע שום חיוב לפני אישור הרכישה.',
    en: 'Nothing is charged until you confirm the purchase.',
    ar: 'لن يتم أي خصم قبل تأكيد الشراء.',
  },
  'ModalPreloadFitCredit:ok': { he: 'להטבה', en: 'See offer', ar: 'إلى العرض' },
  'ModalPreloadFitCredit:cancel': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },
} satisfies TextTable;
