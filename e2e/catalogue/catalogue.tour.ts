/*
 * Walks through the catalogue's screens and takes a named shot at each stop, in two visits: one
 * for the editions with the newer store, one for those with the older. A visit goes to a screen,
 * mostly waits for something that shows it is ready, takes the shot and goes back. Both share
 * `showCouponTypes` for the coupon lists and `SPA` for the search, and a visit may change the
 * server's data or the phone between two shots.
 */
import { pictureUrl } from '@devserver/content/pictures';
import { likesOf } from '@devserver/features/coupons/catalogue/couponTypes';
import type { App } from '../support/App';
import { tour } from '../support/tour';

/**
 * The search word in each language, picked by `app.language`, so that the search finds coupons
 * whatever language the app runs in.
 */
const SPA = { he: 'ספא', en: 'spa', ar: 'سبا' };

/**
 * An edition draws its coupons as cards or as rows, so either will do. The filter for visible ones
 * passes over coupons that are in the page but not shown, which `first()` might otherwise pick and
 * wait for in vain.
 */
async function showCouponTypes(app: App, params: object) {
  await app.goTo('COUPON_TYPES', params);
  await app.page
    .getByTestId(/^coupon(Card|Row)$/)
    .filter({ visible: true })
    .first()
    .waitFor();
}

tour('catalogue', [
  {
    name: 'store, search and likes',
    editions: ['PENDRIX', 'TUSLAN', 'CORVENA_ORG'],
    onSmallPhone: ['PENDRIX'],
    async visit({ app, server, edition, shot }) {
      await app.goTo(edition === 'TUSLAN' ? 'FIND_COUPONS_NEW' : 'FindCoupons');
      await app.id('couponStore').getByTestId('couponCard').first().waitFor();
      await shot('store');
      await app.id('category-categories').click();
      await app.passTime(700);
      await shot('store-categories');
      await app.id('categoriesExpanded').getByTestId('category-12').click();
      await app.id('sortButton').click();
      await app.passTime(700);
      await shot('store-sort');
      await app.phone.pressBack();

      await app.id('shopSearchBtn').click();
      // Only PENDRIX is expected to have earlier searches; the others are ready when the search
      // itself is there.
      await app
        .id(edition === 'PENDRIX' ? 'lastSearch' : 'couponSearch')
        .first()
        .waitFor();
      await shot('search');
      await app.type('couponSearchInput', SPA[app.language]);
      await app.id('couponSearch').getByTestId('couponCard').first().waitFor();
      await shot('search-results');
      if (edition === 'PENDRIX') {
        await app.retype('couponSearchInput', 'zzz');
        await app.id('emptySearch').waitFor();
        await shot('search-empty');
      }
      await app.phone.pressBack();

      await app.id('likedCouponsButton').click();
      await app.id('likeButton').first().waitFor();
      await shot('liked');
      await app.phone.pressBack();
      // The likes are cleared on the server while the list is closed, so that opening it again
      // shows it empty.
      likesOf(server.member(edition), server.world).clear();
      await app.id('likedCouponsButton').click();
      await app.id('noLikedCoupons').waitFor();
      await shot('liked-empty');

      await showCouponTypes(app, { businessId: 3, type: 'NEW_BUSINESS' });
      await shot('business-coupons');
      await app.phone.pressBack();
      await showCouponTypes(app, { couponTypesCollectionId: 36, type: 'COUPON_TYPES_SCREEN_BY_COLLECTION' });
      await shot('collection');
      // The rest differs only in its colours.
      if (edition !== 'PENDRIX') return;

      await app.phone.pressBack();
      // Without a `type` the coupons come as plain rows, one of which is pressed next.
      await showCouponTypes(app, { businessId: 4 });
      await shot('plain-list');
      await app.id('couponRow').first().click();
      await shot('fit-credit');
      await app.id('preloadFitCreditCancel').click();

      await app.goTo('PREFERENCES');
      for (const categoryId of [1, 8, 12]) await app.id(`preference-${categoryId}`).click();
      await shot('preferences');
    },
  },
  {
    name: 'older store and business pages',
    editions: ['HALVREN', 'KESTRANE'],
    onSmallPhone: ['SORVIK_LIFE'],
    async visit({ app, server, shot }) {
      await app.id('tabBar-FindCoupons').click();
      await app.id('couponRow').first().waitFor();
      await shot('older-store');
      await app.id('sortFilter').click();
      await shot('older-store-sort');
      await app.phone.pressBack();
      await app.id('locationFilter').click();
      await shot('older-store-location');
      await app.phone.change({ isLocationOn: false });
      // With the location off, the choice raises a toast. Holding the timers keeps it up until the
      // shot is taken.
      await app.holdingTimers(async () => {
        await app.page.getByRole('radio').nth(1).click();
        await app.id('toast').waitFor();
        await shot('older-store-last-place');
      });

      await app.id('businessTile').first().click();
      await app.id('couponTypeCard').first().waitFor();
      await app.id('howToUse').click();
      await shot('business-page');
      await app.id('businessLogo').click();
      await app.id('businessInfo').waitFor();
      await shot('business-info');

      await app.goTo('SEARCH_ALL');
      await app.type('topBarSearchInput', SPA[app.language]);
      await app.id('couponSearch').getByTestId('couponRow').first().waitFor();
      await shot('search-results');

      await showCouponTypes(app, { businessId: 3, type: 'NEW_BUSINESS' });
      await shot('business-coupons');
      await app.phone.pressBack();
      await showCouponTypes(app, { couponTypesCollectionId: 36, type: 'COUPON_TYPES_SCREEN_BY_COLLECTION' });
      await shot('collection');

      // The gallery gets its pictures straight from the route's parameters, so no coupon has to be
      // opened first.
      const couponImages = ['pizza', 'taco'].map((of) => pictureUrl(server.world, { of, tone: 'sun', ratio: 1.3 }));
      await app.goTo('COUPON_IMAGE', { couponImages });
      await app.id('zoomableImage').first().waitFor();
      await shot('gallery');
    },
  },
]);
