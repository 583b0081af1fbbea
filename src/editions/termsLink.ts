import { pageOf } from '@/core/links/buildLinks';
import { getRootStore } from '@/core/rootStore';
import { settings } from '@/platform/settings';
import { termsPageOf } from './termsPage';

/** The edition's own terms of use and privacy policy. */
export const getEditionTermsLink = () => pageOf(settings.PENDRIX_WEB_SITE_URL, termsPageOf(settings.APP_EDITION));

/** The organisation's terms, else those that the caller names, else the edition's. */
export const getTermsLink = (namedLink?: string) =>
  getRootStore().userInfoStore.segmentFeatures?.settingsScreenFeatures?.termsAndConditionsLink ||
  namedLink ||
  getEditionTermsLink();
