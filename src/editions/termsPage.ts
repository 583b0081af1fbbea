import type { Edition } from '@/platform/settings/types';

/** The web site's page with an edition's terms of use and privacy policy. */
export const termsPageOf = (edition: Edition) =>
  edition === 'CORVENA_ORG' ? 'corvena-org-terms-and-conditions' : 'terms-and-conditions';
