/*
 * Chooses and orders offers for the store's screens. offersIn removes those no longer on sale and
 * keeps one category, and searchOffers narrows that result by words. The two sort functions build
 * on shared comparators but number them differently, one for each style of request. Both return a
 * new array and leave their input as it was.
 */
import type { LocationCoord } from '@/core/user/fields/phone';
import { type CategoryId, LAST_GENERAL_CATEGORY_ID } from '@/features/coupons/catalogue/contract';
import type { Language } from '../../../localized';
import { chance, type World } from '../../../world';
import { categoryIds } from './categories';
import { distanceTo, popularityOf } from './couponTypes';
import { isOnSale, type Offer, offersOf } from './offers';

const FIRST_NEW_OFFER_ID = 125;

/**
 * The special categories have to be tested before the last line. No business carries their ids, so
 * they would otherwise come out empty.
 */
function isInCategory(offer: Offer, categoryId: CategoryId): boolean {
  if (categoryId === 'all') return true;
  // An organisation's own category is simulated by leaving out every third id: 102 is divisible by
  // 3 and stays out, while 101 and 103 are in.
  if (categoryId === 'segment' || Number(categoryId) > LAST_GENERAL_CATEGORY_ID) return offer.couponTypeId % 3 !== 0;
  if (categoryId === categoryIds.NEW) return offer.couponTypeId >= FIRST_NEW_OFFER_ID;
  if (categoryId === categoryIds.HOT) return popularityOf(offer) >= 60;
  if (categoryId === categoryIds.ONLINE) return !offer.business.branch;
  return offer.business.categoryId === categoryId;
}

/** The offers of a category, of "all", or of "segment" (the organisation's own). */
export const offersIn = (world: World, categoryId: CategoryId = 'all') =>
  offersOf(world).filter((offer) => isOnSale(offer, world) && isInCategory(offer, categoryId));

/** Any id names a collection of about a third of the catalogue. */
export const isInCollection = ({ couponTypeId }: Offer, collectionId: number) =>
  chance('collection', collectionId, couponTypeId) < 0.35;

export function searchOffers(world: World, searchText: string): Offer[] {
  // An empty text splits into one empty word, which every text contains, so all offers on sale are
  // found.
  const words = searchText.toLowerCase().split(/\s+/);
  return offersIn(world).filter(({ title, business }) => {
    // Joins title, business name and description in all languages, so a search works in any of
    // them, whatever the app's language.
    const text = [title, business.name, business.description].flatMap(Object.values).join(' ').toLowerCase();
    // Each word must occur, in any order and even inside a longer word: 'two breakfast' finds
    // 'Breakfast for two'.
    return words.every((word) => text.includes(word));
  });
}

type Order = (first: Offer, second: Offer) => number;

/**
 * Sorts from the smallest measure up, so a descending order negates it. With fewestCoins, 60
 * against 120 gives -60 and the cheaper offer goes first.
 */
const by =
  (measure: (offer: Offer) => number): Order =>
  (first, second) =>
    measure(first) - measure(second);

/**
 * Calls every pair equal. Since sort is stable, the offers keep their catalogue order, and ties in
 * the other orders fall back to it too.
 */
const relevance = by(() => 0);
const newest = by((offer) => -offer.couponTypeId);
const fewestCoins = by((offer) => offer.coins);
const mostCoins = by((offer) => -offer.coins);

/**
 * The position in this array is the option id sent by the app, so entries must not be moved.
 * Offers without a money price count as 0, which puts them first in option 4 and last in option 5.
 */
const BY_SORT_OPTION_ID = [
  relevance,
  by((offer) => (offer.ribbon || offer.endAt ? 0 : 1)),
  by((offer) => -popularityOf(offer)),
  newest,
  by((offer) => offer.ils ?? 0),
  by((offer) => -(offer.ils ?? 0)),
  fewestCoins,
  mostCoins,
];

/**
 * Sorts a copy, because sort works in place. An id outside the table falls back to relevance.
 */
export const sortByOption = (offers: Offer[], sortOptionId = 0) =>
  [...offers].sort(BY_SORT_OPTION_ID[sortOptionId] ?? relevance);

/** The order of the older store, which numbers its sorts differently. */
export function sortByType(offers: Offer[], sortBy: number, language: Language, from?: LocationCoord): Offer[] {
  const alphabetical: Order = (first, second) => first.title[language].localeCompare(second.title[language]);
  // Swaps the arguments instead of reversing a sorted list, so equal titles still keep their
  // catalogue order.
  const backwards: Order = (first, second) => alphabetical(second, first);
  // Online offers go last. A large finite number is used because subtracting Infinity from itself
  // would give NaN. Without a position all offers tie and stay in catalogue order.
  const nearest = by((offer) => distanceTo(offer, from) ?? Number.MAX_SAFE_INTEGER);
  // The index is the `sortBy` number: 3 means fewest coins here, but newest in sortByOption.
  const orders = [relevance, alphabetical, backwards, fewestCoins, mostCoins, nearest, newest];
  return [...offers].sort(orders[sortBy] ?? relevance);
}
