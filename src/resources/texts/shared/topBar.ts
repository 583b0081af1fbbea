/*
 * Labels for the top bar's buttons, search field and coin balance, in Hebrew, English and Arabic.
 * Icons have no words of their own, so entries like "Back" and "Menu" name the action for people
 * who can't see them.
 */
import type { TextTable } from '../types';

/**
 * Texts with a bare number are built so that no noun has to agree with it: a count of 3 gives
 * "Updates, 3 new", and a balance of 250 gives "Your coin balance: 250". The coinsLabel entry uses
 * {{coins:coins}} instead, because there the amount sits inside a sentence and needs its noun.
 */
export const topBarTexts = {
  'TopBar:BackIconAccessibility': { he: 'חזרה', en: 'Back', ar: 'رجوع' },
  'Home:HamburgerMenuHeaderButton.alt': { he: 'תפריט', en: 'Menu', ar: 'القائمة' },
  'Home:helpHeaderButton.alt': { he: 'עזרה', en: 'Help', ar: 'المساعدة' },
  'Home:shareHeaderButton.alt': { he: 'שיתוף עם חברים', en: 'Share with friends', ar: 'مشاركة مع الأصدقاء' },
  'topBar:settings': { he: 'הגדרות', en: 'Settings', ar: 'الإعدادات' },
  'topBar:notifications': { he: 'עדכונים', en: 'Updates', ar: 'التحديثات' },
  'topBar:notifications.unseen': {
    he: 'עדכונים, חדשים: {{count}}',
    en: 'Updates, {{count}} new',
    ar: 'التحديثات، الجديدة: {{count}}',
  },
  'navigation:header.title': { he: 'ההטבות של {{name}}', en: 'Offers from {{name}}', ar: 'عروض {{name}}' },

  'topBar:title.placeholder': { he: 'חיפוש', en: 'Search', ar: 'بحث' },
  'topBar:title.titleSearchButton': {
    he: 'חיפוש הטבה או בית עסק',
    en: 'Search offers or businesses',
    ar: 'البحث عن عرض أو متجر',
  },
  'topBar:search.clear': { he: 'ניקוי החיפוש', en: 'Clear search', ar: 'مسح البحث' },
  'CorvenaOrg.Group:search.placeholder': { he: 'חיפוש לפי שם', en: 'Search by name', ar: 'البحث بالاسم' },

  'article:header.coinsLabel.alt': {
    he: 'יש לך {{coins:coins}}',
    en: 'You have {{coins:coins}}',
    ar: 'لديك {{coins:coins}}',
  },
  'HomeMerova:accessibility.header.coins': {
    he: 'יתרת המטבעות שלך: {{coins}}',
    en: 'Your coin balance: {{coins}}',
    ar: 'رصيد عملاتك: {{coins}}',
  },
} satisfies TextTable;
