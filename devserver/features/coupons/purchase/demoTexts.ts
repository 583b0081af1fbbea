import type { Localized } from '../../../localized';

/** What the demo coupons say. `{site}` is the business's address. */
export const DEMO_TEXTS = {
  description: {
    he: 'הצעדים שלך שווים את זה! ההטבה שמורה למשתמשי האפליקציה, והמלאי מוגבל. כל הפרטים <a href="{site}">באתר העסק</a>.',
    en: 'Your steps have earned it! This offer is for app members only, while stocks last. Find all the details <a href="{site}">on the business’s site</a>.',
    ar: 'خطواتك تستحق ذلك! العرض لمستخدمي التطبيق فقط والكمية محدودة. كل التفاصيل <a href="{site}">في موقع المتجر</a>.',
  },
  donationDescription: {
    he: 'כל מטבע הופך לעזרה אמיתית. על הפעילות אפשר לקרוא <a href="{site}">באתר העמותה</a>.',
    en: 'The coins you give become real help. Read about the work <a href="{site}">on the charity’s site</a>.',
    ar: 'عملات التبرع تتحول إلى مساعدة حقيقية. تفاصيل النشاط <a href="{site}">في موقع الجمعية</a>.',
  },
  noDoubleDeals: { he: 'אין כפל מבצעים', en: 'Not valid with other offers', ar: 'لا يُجمع مع عروض أخرى' },
  instruction: {
    he: 'לשימוש אישי, למימוש אחד.',
    en: 'For personal use, once only.',
    ar: 'للاستخدام الشخصي، ولمرة واحدة.',
  },
  shipping: { he: 'משלוח לכל הארץ', en: 'Ships nationwide', ar: 'توصيل إلى جميع أنحاء البلاد' },
} satisfies Record<string, Localized>;
