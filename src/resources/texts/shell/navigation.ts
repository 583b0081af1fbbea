/*
 * Names the tabs and menu buttons of several navigation layouts, in Hebrew, English and Arabic.
 * Each layout has its own key prefix, so the same word is often repeated and can be changed for
 * one layout without touching the others. Some tabs also have a separate entry with Accessibility
 * in its key, kept apart from the visible label.
 */
import type { TextTable } from '../types';

/**
 * Don't infer the text from the key. A myCoupons tab reads "My coupons" under two prefixes but
 * "Offers" under NavigationCorvenaOrg, and tabs.activities reads "Updates". Wording can also
 * differ by language: tabs.findCoupons is "Store" in English, while the Arabic word means offers.
 * When a visible tab is renamed, look for its Accessibility twin too, or a screen reader may
 * announce a name that no longer matches the screen.
 */
export const navigationTexts = {
  'navigation:closeMenu': { he: 'סגירת התפריט', en: 'Close menu', ar: 'إغلاق القائمة' },
  'navigation:featuresMenu.empty': {
    he: 'הארגון שלך עוד לא הוסיף פעילויות לתפריט.',
    en: 'Your organisation hasn’t added anything to this menu yet.',
    ar: 'لم تُضف مؤسستك أي أنشطة إلى القائمة بعد.',
  },

  'navigation:tabs.activities': { he: 'עדכונים', en: 'Updates', ar: 'التحديثات' },
  'navigation:tabs.findCoupons': { he: 'חנות', en: 'Store', ar: 'العروض' },
  'navigation:tabs.home': { he: 'בית', en: 'Home', ar: 'الرئيسية' },
  'navigation:tabs.myCoupons': { he: 'הקופונים שלי', en: 'My coupons', ar: 'قسائمي' },
  'navigation:tabs.community': { he: 'קהילה', en: 'Community', ar: 'المجتمع' },

  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:OpenDrawerButton': {
    he: 'פתיחת התפריט',
    en: 'Open menu',
    ar: 'فتح القائمة',
  },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:HistoryButton': { he: 'היסטוריה', en: 'History', ar: 'السجل' },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:HomeButton': {
    he: 'מסך הבית',
    en: 'Home',
    ar: 'الشاشة الرئيسية',
  },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:GroupsButton': { he: 'קבוצות', en: 'Groups', ar: 'المجموعات' },
  'HomeMerova:AccessibilityMerovaMerovaTabBarComponent:ActivitiesButton': {
    he: 'עדכונים',
    en: 'Updates',
    ar: 'التحديثات',
  },

  'NavigationTuslan:tabBarTop.home': { he: 'בית', en: 'Home', ar: 'الرئيسية' },
  'NavigationTuslan:tabBarTop.myCoupons': { he: 'הקופונים שלי', en: 'My coupons', ar: 'قسائمي' },
  'NavigationTuslan:tabBarTop.myActivity': { he: 'הפעילות שלי', en: 'My activity', ar: 'نشاطي' },
  'HomeTuslan:AccessibilityTuslanTabBarComponent:MyCouponsButton': {
    he: 'הקופונים שלי',
    en: 'My coupons',
    ar: 'قسائمي',
  },
  'HomeTuslan:AccessibilityTuslanTabBarComponent:MyActivityButton': {
    he: 'הפעילות שלי',
    en: 'My activity',
    ar: 'نشاطي',
  },

  'NavigationCorvenaOrg:tabBarTop.home': { he: 'בית', en: 'Home', ar: 'الرئيسية' },
  'NavigationCorvenaOrg:tabBarTop.myCoupons': { he: 'הטבות', en: 'Offers', ar: 'العروض' },
  'NavigationCorvenaOrg:tabBarTop.menu': { he: 'תפריט', en: 'Menu', ar: 'القائمة' },
  'NavigationCorvenaOrg:tabBarTop.myActivity': { he: 'הפעילות שלי', en: 'My activity', ar: 'نشاطي' },
  'NavigationCorvenaOrg:tabBarTop.myUpdates': { he: 'עדכונים', en: 'Updates', ar: 'التحديثات' },
  'CorvenaOrg:AccessibilityTabBarComponent:HomeButton': { he: 'מסך הבית', en: 'Home', ar: 'الشاشة الرئيسية' },
} satisfies TextTable;
