import { defineFeature } from '../../api/feature';
import { fontStyle } from '../../content/fonts';
import { type Language, type Localized, localized } from '../../localized';

interface Page {
  title: Localized;
  sections: [heading: Localized, text: Localized][];
}

const TERMS: Page = {
  title: localized('Terms of use and privacy', 'תנאי שימוש ופרטיות', 'شروط الاستخدام والخصوصية'),
  sections: [
    [
      localized('Your account', 'החשבון שלך', 'حسابك'),
      localized(
        'The account is yours alone. You may change your details or delete it at any time.',
        'החשבון אישי. אפשר לעדכן את הפרטים או למחוק אותו בכל עת.',
        'الحساب لك وحدك. يمكنك تعديل بياناتك أو حذفه في أي وقت.',
      ),
    ],
    [
      localized('Coins and coupons', 'מטבעות וקופונים', 'العملات والقسائم'),
      localized(
        'Coins are earned by walking and have no cash value. Each coupon carries its own terms.',
        'את המטבעות צוברים בהליכה, ואין להם ערך כספי. לכל קופון תנאים משלו.',
        'تُجمع العملات بالمشي وليست لها قيمة نقدية. لكل قسيمة شروطها.',
      ),
    ],
    [
      localized('Privacy', 'פרטיות', 'الخصوصية'),
      localized(
        'Your steps are used to work out your coins and rankings, and are never sold.',
        'הצעדים שלך משמשים לחישוב המטבעות והדירוגים, ולעולם אינם נמכרים.',
        'تُستخدم خطواتك لحساب عملاتك وترتيبك، ولا تُباع أبدًا.',
      ),
    ],
  ],
};

const ACCESSIBILITY: Page = {
  title: localized('Accessibility statement', 'הצהרת נגישות', 'بيان إمكانية الوصول'),
  sections: [
    [
      localized('Screen readers', 'קוראי מסך', 'قارئات الشاشة'),
      localized(
        'Every button and field has a spoken name.',
        'לכל כפתור ושדה יש שם שקורא המסך מקריא.',
        'لكل زر وحقل اسم ينطقه قارئ الشاشة.',
      ),
    ],
    [
      localized('Something in your way?', 'נתקלת בקושי?', 'واجهت صعوبة؟'),
      localized('Tell us, and we’ll be glad to help.', 'נשמח לשמוע ולעזור.', 'أخبرنا، ويسعدنا أن نساعد.'),
    ],
  ],
};

const PAGES: Record<string, Page> = {
  'terms-and-conditions': TERMS,
  'corvena-org-terms-and-conditions': TERMS,
  'accessibility-he': ACCESSIBILITY,
  'accessibility-ar': ACCESSIBILITY,
};

const toHtml = (
  { title, sections }: Page,
  language: Language,
  font: string,
) => `<!doctype html><html lang="${language}" dir="${language === 'en' ? 'ltr' : 'rtl'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title[language]}</title>
<style>body{font:16px/1.5 sans-serif;margin:20px;color:#222}h1{font-size:22px}h2{font-size:17px;margin:20px 0 4px}p{margin:0}</style>${font}
<h1>${title[language]}</h1>${sections.map(([heading, text]) => `<h2>${heading[language]}</h2><p>${text[language]}</p>`).join('')}</html>`;

/** Stands in for the web site's pages that open inside the app, in the app's language. */
export const site = defineFeature({
  vendors(routes, world) {
    routes.get('/site/:page', (context) => {
      const page = PAGES[context.req.param('page')];
      return page ? context.html(toHtml(page, world.appLanguage, fontStyle(world))) : context.notFound();
    });
  },

  settings: (world) => ({ PENDRIX_WEB_SITE_URL: `${world.origin}/vendors/site/` }),
});
