import { byEdition } from '@/editions/byEdition';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';

/** Shows the edition's terms of use and privacy policy. */
export function openTerms(): void {
  const site = settings.PENDRIX_WEB_SITE_URL;
  const page = byEdition({ default: 'terms-and-conditions', CORVENA_ORG: 'corvena-org-terms-and-conditions' });
  navigate(routes.TERMS, { termsAndConditionsLink: site && site + page });
}
