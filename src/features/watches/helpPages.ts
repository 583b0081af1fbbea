import { settings } from '@/platform/settings';

const helpPages = {
  xiaomi: { path: 'xiaomi-mi-band', arabicPath: 'ar-xiaomi-mi-band' },
  amazfit: { path: 'amazfit', arabicPath: 'amazfitar' },
  polar: { path: 'polar-band', arabicPath: 'ar-polar-band' },
  scale: { path: 'xiaomismartscale', arabicPath: 'ar-xiaomi-scale' },
};

export type HelpPage = keyof typeof helpPages;

/** The address of a device's guide on our web site; nothing while the site's setting is missing. */
export function getHelpPageUrl(page: HelpPage, language: string | undefined): string | undefined {
  const site = settings.PENDRIX_WEB_SITE_URL;
  return site && site + helpPages[page][language === 'ar' ? 'arabicPath' : 'path'];
}
