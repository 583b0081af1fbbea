import { defineFeature } from '../../api/feature';

const TERMS = `<h2>Your account</h2><p>The account is yours alone. You may change your details or delete it at any time.</p>
<h2>Coins and coupons</h2><p>Coins are earned by walking and have no cash value. Each coupon carries its own terms.</p>
<h2>Privacy</h2><p>Your steps are used to work out your coins and rankings, and are never sold.</p>`;

const PAGES: Record<string, [language: string, title: string, body: string]> = {
  'terms-and-conditions': ['en', 'Terms of use and privacy', TERMS],
  'corvena-org-terms-and-conditions': ['en', 'Corvena terms of use and privacy', TERMS],
  'accessibility-he': ['he', 'הצהרת נגישות', '<p>האפליקציה מותאמת לקוראי מסך. נתקלתם בקושי? נשמח לשמוע ולעזור.</p>'],
  'accessibility-ar': [
    'ar',
    'بيان إمكانية الوصول',
    '<p>التطبيق ملائم لقارئات الشاشة. واجهتم صعوبة؟ يسعدنا أن نساعد.</p>',
  ],
};

/** Stands in for the web site's pages that open inside the app. */
export const site = defineFeature({
  vendors(routes) {
    routes.get('/site/:page', (context) => {
      const page = PAGES[context.req.param('page')];
      if (!page) return context.notFound();
      const [language, title, body] = page;
      return context.html(`<!doctype html><html lang="${language}" dir="${language === 'en' ? 'ltr' : 'rtl'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.5 sans-serif;margin:20px;color:#222}h1{font-size:22px}h2{font-size:17px;margin-bottom:0}</style>
<h1>${title}</h1>${body}</html>`);
    });
  },

  settings: (world) => ({ PENDRIX_WEB_SITE_URL: `${world.origin}/vendors/site/` }),
});
