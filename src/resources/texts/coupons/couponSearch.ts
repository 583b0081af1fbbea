/*
 * Provides the wording for searching offers, keeping favourites and choosing preferred categories.
 * The general, SelfService and CorvenaOrg entries sit side by side under different keys, so the
 * caller selects the variant through the key and not through a nested value. An empty result is
 * told in a title and two follow-up lines, after which a separate group invites the user to report
 * the offer that is missing. There are no placeholders here, so an entry can be shown as soon as
 * its language is chosen.
 */
import type { TextTable } from '../types';

/**
 * The limit of three categories is written out in words in both the preferences description and
 * its error text, so changing it means editing six strings along with whatever enforces it. The
 * missing-offer body ends with a colon in all three languages, leaving room for the user to write
 * the offer after it. iconSelect and iconUnselect are openings of a phrase: the Hebrew forms need
 * a noun after them, so "Select" is meant to be followed by a name such as "Sport". A key may also
 * be the beginning of another, as likedCouponsScreen:emptyState is of its ".title" entry; being
 * flat strings, they don't collide.
 */
export const couponSearchTexts = {
  'topBar:title.corvenaOrg.titleSearchButton': { he: 'חיפוש', en: 'Search', ar: 'بحث' },
  'SelfService:topBar:title.titleSearchButton': { he: 'חיפוש הטבה', en: 'Find an offer', ar: 'البحث عن عرض' },
  'searchAll:prompt.title': { he: 'מה בא לך היום?', en: 'What are you after?', ar: 'ما الذي نبحث عنه اليوم؟' },
  'searchAll:prompt.text': {
    he: 'אפשר לחפש לפי הטבה, מוצר או בית עסק.',
    en: 'Search by offer, product or business.',
    ar: 'يمكن البحث حسب العرض أو المنتج أو المتجر.',
  },
  'searchAll:lastTextsSearches.title': { he: 'חיפושים אחרונים', en: 'Recent searches', ar: 'عمليات البحث الأخيرة' },
  'searchAll:popularSearchTexts.title': { he: 'חיפושים פופולריים', en: 'Popular searches', ar: 'الأكثر بحثًا' },
  'searchAll:emptySearch.title': { he: 'לא מצאנו תוצאות', en: 'Nothing found', ar: 'لم نجد نتائج' },
  'searchAll:emptySearch.text1': {
    he: 'אין הטבה שמתאימה לחיפוש הזה.',
    en: 'No offer matches this search.',
    ar: 'لا يوجد عرض يطابق هذا البحث.',
  },
  'searchAll:emptySearch.text2': { he: 'כדאי לנסות מילה אחרת.', en: 'Try another word.', ar: 'يمكن تجربة كلمة أخرى.' },
  'SelfService:searchAll:emptySearch.title': {
    he: 'לא מצאנו הטבה כזאת',
    en: 'No such offer',
    ar: 'لم نجد هذا العرض',
  },
  'SelfService:searchAll:emptySearch.text1': {
    he: 'היא לא נמצאת בין ההטבות של הארגון.',
    en: 'It isn’t among your organisation’s offers.',
    ar: 'ليس ضمن عروض مؤسستك.',
  },
  'SelfService:searchAll:emptySearch.text2': {
    he: 'אולי היא מופיעה בשם אחר?',
    en: 'Could it go by another name?',
    ar: 'ربما يظهر باسم آخر؟',
  },
  'searchAll:didntFindCoupon.title': {
    he: 'לא מצאת את מה שחיפשת?',
    en: 'Didn’t find what you wanted?',
    ar: 'ينقصك عرض معيّن؟',
  },
  'searchAll:didntFindCoupon.text': {
    he: 'נשמח לדעת איזו הטבה חסרה',
    en: 'Tell us which offer is missing',
    ar: 'يسعدنا أن نعرف ما هو',
  },
  'searchAll:didntFindCoupon.subject': { he: 'הצעה להטבה חדשה', en: 'An idea for a new offer', ar: 'اقتراح لعرض جديد' },
  'searchAll:didntFindCoupon.body': {
    he: 'אשמח למצוא באפליקציה את ההטבה הבאה:',
    en: 'I would love to find this offer in the app:',
    ar: 'يسعدني أن أجد هذا العرض في التطبيق:',
  },

  'likedCouponsScreen:topBar.title': { he: 'המועדפים שלי', en: 'My favourites', ar: 'مفضلتي' },
  'SelfService:topBar:title.titleLikedCoupons': { he: 'המועדפים שלי', en: 'My favourites', ar: 'مفضلتي' },
  'likedCouponsScreen:emptyState.title': { he: 'עוד אין מועדפים', en: 'No favourites yet', ar: 'لا مفضلات بعد' },
  'likedCouponsScreen:emptyState': {
    he: 'לחיצה על הלב בעמוד של הטבה תשמור אותה כאן.',
    en: 'Tap the heart on an offer’s page to keep it here.',
    ar: 'الضغط على القلب في صفحة العرض يحفظه هنا.',
  },
  'likedCouponsScreen:CorvenaOrg.emptyState1': {
    he: 'אהבת משהו? לוחצים על הלב',
    en: 'Like something? Tap the heart',
    ar: 'أعجبك شيء؟ الضغط على القلب يحفظه',
  },
  'likedCouponsScreen:CorvenaOrg.emptyState2': {
    he: 'ההטבות שאהבת יחכו לך כאן.',
    en: 'The offers you like will wait for you here.',
    ar: 'العروض التي أعجبتك ستنتظرك هنا.',
  },
  'likedCouponsScreen:CorvenaOrg.emptyState.button': { he: 'לחנות ההטבות', en: 'Browse the store', ar: 'إلى العروض' },
  'SelfService:likedCouponsScreen.emptyState2': {
    he: 'ההטבות שאהבת יחכו לך כאן עד שיהיו לך מספיק מטבעות.',
    en: 'The offers you like will wait here while you collect the coins.',
    ar: 'العروض التي أعجبتك ستنتظرك هنا حتى تكفي عملاتك.',
  },
  'SelfService:likedCouponsScreen.emptyState.button': {
    he: 'לכל ההטבות',
    en: 'See all offers',
    ar: 'إلى كل العروض',
  },

  'Preferences:topBar': { he: 'העדפות הטבות', en: 'Offer preferences', ar: 'تفضيلات العروض' },
  'Preferences:title': {
    he: 'אילו הטבות להציג לך?',
    en: 'Which offers would you like to see?',
    ar: 'أي عروض نعرض لك؟',
  },
  'Preferences:description': {
    he: 'בוחרים עד שלושה תחומים, ואנחנו נדאג להטבות שמתאימות לך.',
    en: 'Pick up to three, and we’ll bring you offers to match.',
    ar: 'يمكن اختيار ثلاثة مجالات كحد أقصى، وسنعرض ما يناسبك.',
  },
  'Preferences:errorSection.text': {
    he: 'אפשר לבחור עד שלושה תחומים',
    en: 'You can pick up to three categories',
    ar: 'يمكن اختيار ثلاثة مجالات كحد أقصى',
  },
  'Preferences:button': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'Preferences:category.RESTAURANTS': { he: 'מסעדות', en: 'Restaurants', ar: 'مطاعم' },
  'Preferences:category.SPORT': { he: 'ספורט', en: 'Sport', ar: 'رياضة' },
  'Preferences:category.BEAUTY': { he: 'טיפוח', en: 'Beauty', ar: 'جمال' },
  'Preferences:category.FASHION': { he: 'אופנה', en: 'Fashion', ar: 'أزياء' },
  'Preferences:category.SHOPPING': { he: 'קניות', en: 'Shopping', ar: 'تسوق' },
  'Preferences:category.GYM': { he: 'חדרי כושר', en: 'Gyms', ar: 'نوادٍ رياضية' },
  'Preferences:category.HEALTH': { he: 'בריאות', en: 'Health', ar: 'صحة' },
  'Preferences:category.ESCAPE_ROOM': { he: 'חדרי בריחה', en: 'Escape rooms', ar: 'غرف هروب' },
  'Preferences:category.ALL': { he: 'קצת מהכול', en: 'Everything', ar: 'من كل شيء' },
  iconSelect: { he: 'בחירת', en: 'Select', ar: 'اختيار' },
  iconUnselect: { he: 'ביטול הבחירה של', en: 'Deselect', ar: 'إلغاء اختيار' },
} satisfies TextTable;
