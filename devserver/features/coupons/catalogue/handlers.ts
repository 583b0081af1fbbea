/*
 * Answers the requests of the coupon store's screens: lists, searches and preferences. The list
 * handlers follow one path, in which offers are filtered, then sorted, then cut to a page if the
 * screen has pages, and last turned into records. Recent searches and preferences live in the
 * object that habitsOf returns for a member. The handlers write to that object and read it back in
 * later calls, so they depend on getting the same one each time.
 */
import { type Call, defineFeature } from '../../../api/feature';
import type { Localized } from '../../../localized';
import { hasDemoPast, type Member } from '../../../people/members';
import { slice } from '../../../world';
import { stepsPerCoinOf } from '../../steps/depositHandlers';
import { businessRecord } from './businesses';
import { categoriesOf, segmentCategoryIdOf } from './categories';
import { couponTypeRecord } from './couponTypes';
import type { Offer } from './offers';
import { isInCollection, offersIn, searchOffers, sortByOption, sortByType } from './selection';

const PAGE_SIZE = 10;
const REMEMBERED_SEARCHES = 4;

/**
 * Each term occurs in the texts of some offer in all three languages, so choosing one finds
 * something. Keep that true when offers are reworded.
 */
const POPULAR_SEARCHES: Localized[] = [
  { he: 'קפה', en: 'Coffee', ar: 'قهوة' },
  { he: 'ריצה', en: 'Running', ar: 'جري' },
  { he: 'ספא', en: 'Spa', ar: 'سبا' },
  { he: 'סרט', en: 'Film', ar: 'فيلم' },
  { he: 'סלט', en: 'Salad', ar: 'سلطة' },
  { he: 'יוגה', en: 'Yoga', ar: 'يوغا' },
];

const DEMO_SEARCHES: Localized[] = [
  { he: 'אוזניות', en: 'headphones', ar: 'سماعات' },
  { he: 'ארוחת בוקר', en: 'breakfast', ar: 'فطور' },
];

/**
 * The arrays start filled for a member with a demo past and empty for others. The sample searches
 * are taken in the language of the call passed in, and stay plain text from then on.
 */
const habitsOf = slice((member: Member, { language, world }: Call) =>
  hasDemoPast(member, world)
    ? { searches: DEMO_SEARCHES.map((text) => text[language]), preferences: [2] }
    : { searches: [], preferences: [] },
);

function search(searchText: string, call: Call) {
  const found = searchOffers(call.world, searchText);
  const habits = habitsOf(call.member, call);
  // A search that finds nothing is not remembered. The Set puts the new text first and drops its
  // older copy, so searching c after a, b, c, d leaves c, a, b, d.
  if (found.length > 0) habits.searches = [...new Set([searchText, ...habits.searches])].slice(0, REMEMBERED_SEARCHES);
  return found;
}

/** The walk that an offer takes. In Merova the goals pay the coins, and not each step. */
const stepsFor = ({ coins }: Offer, { world, member }: Call) =>
  member.edition === 'MEROVA' ? undefined : coins * stepsPerCoinOf(world, member);

export const catalogue = defineFeature({
  signedIn: {
    'screens/couponTypes/getData'(params, call) {
      const { categoryId, businessId, couponTypesCollectionId, pageNumber, sortOptionId, locationCoord } = params;
      // The loose comparison with null skips a filter when its id is null or undefined, but still
      // applies it for an id of 0.
      const offers = offersIn(call.world, categoryId)
        .filter((offer) => businessId == null || offer.business.businessId === businessId)
        .filter((offer) => couponTypesCollectionId == null || isInCollection(offer, couponTypesCollectionId));
      // Pages count from zero: page 1 starts at index 10 and holds offers 10 to 19. Sorting must
      // come before this cut, or each page would be ordered only within itself.
      const start = (pageNumber ?? 0) * PAGE_SIZE;
      return {
        couponTypes: sortByOption(offers, sortOptionId)
          .slice(start, start + PAGE_SIZE)
          .map((offer) => ({ ...couponTypeRecord(offer, call, locationCoord), steps: stepsFor(offer, call) })),
        business: businessId != null && offers[0] ? businessRecord(offers[0].business, call) : undefined,
      };
    },

    'screens/findCouponsNew/getData'(params, call) {
      // Here `offset` counts offers, not pages as in the handler above.
      const { offset = 0, sortOptionId, locationCoord, isGetCategories, isSegmentCategory } = params;
      const ownId = segmentCategoryIdOf(call.member);
      const isTuslan = call.member.edition === 'TUSLAN';
      // A Tuslan member who asks for the default category lands in their own one instead of 'all'.
      // The reply carries the resulting categoryId along with the categories, which tells the app
      // where it landed.
      const opensOwn = isTuslan && params.shouldOpenDefaultCategory && params.categoryId === 'all';
      const categoryId = opensOwn ? ownId : params.categoryId;

      // Tuslan's own category is split by price, and starts with the offers that cost coins only.
      const isCoinsOnly = isSegmentCategory?.segmentCatagoryOnlyCostsHealthCoinsSelected ?? true;
      // With the split on, an offer passes when its lack of a money price matches the choice.
      // Offer 107 costs 89 shekels besides its coins, so it shows only when coins-only is false.
      const isSplit = isTuslan && categoryId === ownId;
      const offers = offersIn(call.world, categoryId).filter((offer) => !isSplit || isCoinsOnly === !offer.ils);
      return {
        couponTypes: sortByOption(offers, sortOptionId)
          .slice(offset, offset + PAGE_SIZE)
          .map((offer) => couponTypeRecord(offer, call, locationCoord)),
        ...(isGetCategories && { categories: categoriesOf(call), categoryId }),
      };
    },

    'screens/findCoupons/getData'({ categoryId, sortBy, cityName, locationCoord }, call) {
      // Naming a city drops online businesses, because they have no branch to compare.
      const inCity = offersIn(call.world, categoryId).filter(
        ({ business }) => !cityName || business.branch?.city.he === cityName,
      );
      const offers = sortByType(inCity, sortBy, call.language, locationCoord);
      // The Set removes repeats by object identity, which works because offers point at the shared
      // BUSINESSES objects. Businesses come in the order of their first offer after sorting. This
      // screen has no pages.
      return {
        businesses: [...new Set(offers.map(({ business }) => business))].map((each) => businessRecord(each, call)),
        couponTypes: offers.map((offer) => couponTypeRecord(offer, call, locationCoord)),
        categories: categoriesOf(call),
      };
    },

    'screens/freeTextSearch/getData': ({ searchText, locationCoord }, call) => ({
      results: search(searchText, call).map((offer) => couponTypeRecord(offer, call, locationCoord)),
    }),

    'screens/searchCoupon/search': ({ searchText, sortOptionId }, call) => ({
      results: sortByOption(search(searchText, call), sortOptionId).map((offer) => couponTypeRecord(offer, call)),
    }),

    'screens/searchCoupon/getSearchScreenData': (_params, call) => ({
      lastTextsSearches: habitsOf(call.member, call).searches,
      popularSearchTexts: POPULAR_SEARCHES.map((text) => text[call.language]),
    }),

    'screens/preferences/getUserPreferencesArray': (_params, call) => ({
      preferences: habitsOf(call.member, call).preferences,
    }),

    'screens/preferences/setUserPreferences'({ preferencesArray }, call) {
      // Replaces the whole list instead of merging into it.
      habitsOf(call.member, call).preferences = preferencesArray;
      return null;
    },
  },
});
