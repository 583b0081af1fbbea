/*
 * Supplies the labels for browsing the offers store: its menu, payment kinds, empty state, sorting
 * and location choices. Two separate sets of sort labels live here, one keyed by descriptive
 * option names and the other by numbered cases, and they neither share entries nor cover the same
 * orders. Changing a label in one set therefore leaves the other as it was. The table only names
 * the choices; the ordering and filtering themselves have to be done by the code that uses them.
 */
import type { TextTable } from '../types';

/**
 * Numbered keys say nothing about their meaning, so the text is the only guide here:
 * sortTypes.case4 is lowest price first, case5 is highest first and case6 is nearest. Swapping two
 * of these texts would make a label promise a different order from the one its case stands for. In
 * the descriptive set, "Up" means ascending, so shekelsUp reads "low to high", and shekels and
 * coins have separate pairs because an offer can cost both. The recommended option needs a client
 * value in all three languages. The sorted button text spells out that a sort is active, which the
 * plain "Sort" label doesn't tell.
 */
export const couponStoreTexts = {
  'catalogue:empty.title': { he: 'אין כאן הטבות כרגע', en: 'No offers here yet', ar: 'لا عروض هنا حاليًا' },
  'catalogue:empty.description': {
    he: 'הטבות חדשות מגיעות כל הזמן, שווה לחזור בקרוב.',
    en: 'New ones arrive all the time, so check back soon.',
    ar: 'تصل عروض جديدة باستمرار. نراك هنا قريبًا!',
  },

  'findCouponsScreenNew:topBar.title': { he: 'חנות ההטבות', en: 'Offers store', ar: 'العروض' },
  'findCouponsScreenNew:searchBar.placeholder': { he: 'מה בא לך למצוא?', en: 'Find an offer', ar: 'البحث عن عرض' },
  'findCouponsScreenNew:menu.categories': { he: 'קטגוריות', en: 'Categories', ar: 'الفئات' },
  'findCouponsScreenNew:menu.all': { he: 'הכול', en: 'All', ar: 'الكل' },
  'findCouponsScreenNew:menu.auctions': { he: 'מכרזים', en: 'Auctions', ar: 'المزادات' },
  'topBar:title.searchWithSort:placeholder': { he: 'חיפוש', en: 'Search', ar: 'بحث' },
  'tuslanShop.tuslanCatagory.withOnlyHealthCoins': { he: 'במטבעות בלבד', en: 'Coins only', ar: 'بالعملات فقط' },
  'tuslanShop.tuslanCatagory.withRegularPayment': { he: 'בתוספת תשלום', en: 'Coins and money', ar: 'عملات ونقود' },

  'modalSortCoupons:title': { he: 'מיון לפי', en: 'Sort by', ar: 'ترتيب حسب' },
  'modalSortCoupons:collectionButton:title': { he: 'מיון', en: 'Sort', ar: 'ترتيب' },
  'modalSortCoupons:button.sorted': {
    he: 'מיון, הרשימה ממוינת',
    en: 'Sort, the list is sorted',
    ar: 'ترتيب، القائمة مرتبة',
  },
  'modalSortCoupons:option.relevance': { he: 'רלוונטיות', en: 'Relevance', ar: 'الأكثر صلة' },
  'modalSortCoupons:option.recommended': {
    he: 'המומלצות של {{client}}',
    en: 'Recommended by {{client}}',
    ar: 'توصيات {{client}}',
  },
  'modalSortCoupons:option.popular': { he: 'הכי פופולריות', en: 'Most popular', ar: 'الأكثر رواجًا' },
  'modalSortCoupons:option.newest': { he: 'הכי חדשות', en: 'Newest', ar: 'الأحدث' },
  'modalSortCoupons:option.shekelsUp': {
    he: 'לפי שקלים- מהנמוך לגבוה',
    en: 'Shekels: low to high',
    ar: 'الشيكل: من الأقل إلى الأعلى',
  },
  'modalSortCoupons:option.shekelsDown': {
    he: 'לפי שקלים- מהגבוה לנמוך',
    en: 'Shekels: high to low',
    ar: 'الشيكل: من الأعلى إلى الأقل',
  },
  'modalSortCoupons:option.coinsUp': {
    he: 'לפי מטבעות בריאות- מהנמוך לגבוה',
    en: 'Coins: low to high',
    ar: 'العملات: من الأقل إلى الأعلى',
  },
  'modalSortCoupons:option.coinsDown': {
    he: 'לפי מטבעות בריאות- מהגבוה לנמוך',
    en: 'Coins: high to low',
    ar: 'العملات: من الأعلى إلى الأقل',
  },
  'SyncSmartScale:button': { he: 'אישור', en: 'Confirm', ar: 'تأكيد' },

  'findCoupons:uiStore.stripTypes.case1': { he: 'הכול', en: 'All', ar: 'الكل' },
  'findCoupons:uiStore.stripTypes.case2': { he: 'מכרזים', en: 'Auctions', ar: 'المزادات' },
  'findCoupons:uiStore.sortTypes.case1': { he: 'מומלצות', en: 'Recommended', ar: 'الموصى بها' },
  'findCoupons:uiStore.sortTypes.case2': { he: 'מא׳ עד ת׳', en: 'A to Z', ar: 'من الألف إلى الياء' },
  'findCoupons:uiStore.sortTypes.case3': { he: 'מת׳ עד א׳', en: 'Z to A', ar: 'من الياء إلى الألف' },
  'findCoupons:uiStore.sortTypes.case4': { he: 'מהזול ליקר', en: 'Lowest price', ar: 'الأقل سعرًا' },
  'findCoupons:uiStore.sortTypes.case5': { he: 'מהיקר לזול', en: 'Highest price', ar: 'الأعلى سعرًا' },
  'findCoupons:uiStore.sortTypes.case6': { he: 'הכי קרובות', en: 'Nearest', ar: 'الأقرب' },
  'findCoupons:uiStore.sortTypes.case7': { he: 'הכי חדשות', en: 'Newest', ar: 'الأحدث' },
  'findCoupons:uiStore.locationTypes.text1': { he: 'בכל הארץ', en: 'Anywhere', ar: 'في كل مكان' },
  'findCoupons:uiStore.locationTypes.text2': { he: 'קרוב אליי', en: 'Near me', ar: 'بالقرب مني' },
  'findCoupons:sortModal.header': { he: 'איך למיין?', en: 'Sort the offers', ar: 'ترتيب العروض' },
  'findCoupons:sortModal.close': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },
  'findCoupons:locationModal.header': { he: 'איפה לחפש?', en: 'Where to look', ar: 'أين نبحث؟' },
  'findCoupons:locationModal.chooseCity': { he: 'בחירת עיר', en: 'Choose a city', ar: 'اختيار مدينة' },
  'findCoupons:nearLastPlace': {
    he: 'לא מצאנו את המיקום הנוכחי שלך, אז אלה ההטבות הקרובות למיקום האחרון שידוע לנו.',
    en: 'We can’t see where you are now, so these are near your last known place.',
    ar: 'لم نتمكن من تحديد مكانك الآن، فهذه العروض قريبة من آخر موقع معروف لك.',
  },
  'findCoupons:businesses': { he: 'בתי עסק', en: 'Businesses', ar: 'المتاجر' },
  'findCoupons:couponTypes': { he: 'הטבות', en: 'Offers', ar: 'العروض' },
} satisfies TextTable;
