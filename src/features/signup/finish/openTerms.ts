import { getEditionTermsLink } from '@/editions/termsLink';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';

/** Shows the edition's terms of use and privacy policy. */
export const openTerms = () => navigate(routes.TERMS, { termsAndConditionsLink: getEditionTermsLink() });
