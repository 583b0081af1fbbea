import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { cities } from '@/resources/cities';

export const FIND_COUPONS_SORT_SCORE = 0;
export const FIND_COUPONS_SORT_DISTANCE = 5;
export const FIND_COUPONS_SORT_NEW_TO_OLD = 6;

/** Any other location is the id of a city. */
export const LOCATION_FILTER_NONE = 0;
export const LOCATION_FILTER_NEAR_ME = 1;

// By sort type. The server also sorts by name (1, 2) and by price (3, 4), which the sort modal does not offer.
const SORT_TEXTS = [
  'findCoupons:uiStore.sortTypes.case1',
  'findCoupons:uiStore.sortTypes.case2',
  'findCoupons:uiStore.sortTypes.case3',
  'findCoupons:uiStore.sortTypes.case4',
  'findCoupons:uiStore.sortTypes.case5',
  'findCoupons:uiStore.sortTypes.case6',
  'findCoupons:uiStore.sortTypes.case7',
] as const;

export function getSortTypeDisplay(sortType: number): string {
  const key = SORT_TEXTS[sortType];
  return key ? t(key) : '';
}

export const findCity = (locationId: number) => cities.find(({ id }) => isSameId(id, locationId));

export function getLocationTypeDisplay(locationId: number): string {
  if (locationId === LOCATION_FILTER_NEAR_ME) return t('findCoupons:uiStore.locationTypes.text2');
  return findCity(locationId)?.names[getLanguage()] ?? t('findCoupons:uiStore.locationTypes.text1');
}
