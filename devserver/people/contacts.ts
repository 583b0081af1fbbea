/*
 * Builds an organisation's support details, with title and text in the asked language and the same
 * numbers for all.
 */
import type { OrganizationContact } from '@/core/user/segmentFeatures';
import type { Language } from '../localized';
import type { Organization } from './segments';

const TITLE = { he: 'אנחנו כאן בשבילך', en: 'We’re here for you', ar: 'نحن هنا من أجلك' };

const BODY = {
  he: 'צוות התמיכה זמין מראשון עד חמישי, מ־8:00 עד 17:00.',
  en: 'Our support team is in from Sunday to Thursday, 8:00 to 17:00.',
  ar: 'فريق الدعم متاح من الأحد إلى الخميس، من 8:00 حتى 17:00.',
};

/** How an organisation's members reach its support. Users without an organisation have only the support mail. */
export function contactOf({ segmentId, edition }: Organization, language: Language): OrganizationContact | undefined {
  // Compared with null and not by truthiness, so a segment 0 would still get a contact.
  if (segmentId === null) return undefined;
  // `CORVENA_ORG` gives `corvenaorg` in the mail address; only the first underscore is removed.
  return {
    titleText: TITLE[language],
    bodyText: BODY[language],
    phone: '03-5550100',
    whatsapp: '972500000100',
    email: `support@${edition.toLowerCase().replace('_', '')}.example`,
  };
}
