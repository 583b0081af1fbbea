import { pageOf } from '@/core/links/buildLinks';
import { byEdition } from '@/editions/byEdition';
import { settings } from '@/platform/settings';

/** The edition's own terms of use and privacy policy. */
export const getEditionTermsLink = () =>
  pageOf(
    settings.PENDRIX_WEB_SITE_URL,
    byEdition({ default: 'terms-and-conditions', CORVENA_ORG: 'corvena-org-terms-and-conditions' }),
  );
