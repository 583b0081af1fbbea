import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { byEdition } from '@/editions/byEdition';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { sendUserEvent } from '../catalogue/sendUserEvent';

/** The screen on which a search bar or a liked-coupons button stands. */
export interface StoreHost {
  isFromNewStore?: boolean;
  isFromProfessionalServices?: boolean;
  isForSelfService?: boolean;
}

/** Whether the edition searches with the newer screen, which shows its results as a grid. */
export const getHasNewSearch = () => byEdition({ default: false, PENDRIX: true, TUSLAN: true, CORVENA_ORG: true });

/** Opens the edition's search screen, with the last text and what it found. */
export function openSearch({ isFromNewStore, isFromProfessionalServices, isForSelfService }: StoreHost = {}) {
  if (!getHasNewSearch()) return navigate(routes.SEARCH_ALL);

  navigate(routes.SEARCH_COUPONS, { isSelfServiceSegment: isForSelfService, isSearchTopBar: true });
  if (isFromProfessionalServices) sendUserEvent(analyticsEvents.PROFESSIONAL_SERVICES_SEARCH_COUPONS);
  else if (isFromNewStore) sendUserEvent(analyticsEvents.STORE_SEARCH_COUPONS);
}
