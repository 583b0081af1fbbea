/*
 * Drives the coupon store, its search, likes, preferences, business pages and gallery through the
 * running app, and checks both sides of each journey: what is on the screen, and what the dev
 * server or the phone was asked to do. Each test opens the app itself, and most then go through
 * `openStoreTab`. Server answers are amended or failed before the step that asks for them, and
 * restored before a step that needs the real ones. Time moves by `passTime`, and resuming or
 * returning to the foreground then lets the app notice it.
 */
import { expect, type Locator } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import type { App } from '../support/App';
import { resume } from '../support/gestures';
import { test } from '../support/test';

const STORE = 'screens/findCouponsNew/getData';

/**
 * Scrolling by the whole `scrollHeight` overshoots, and the browser stops at the end. That is what
 * makes a paged list ask for its next page.
 */
const scrollToEnd = (list: Locator) => list.evaluate((element) => element.scrollBy(0, element.scrollHeight));

/**
 * Returns once the category strip is there, so the next step can press it. The offline test
 * presses the tab itself, because it waits for `failedState` instead.
 */
async function openStoreTab(app: App) {
  await app.id('tabBar-FindCoupons').click();
  await app.id('category-all').waitFor();
}

test('the store pages, sorts and changes its category', async ({ app, server }) => {
  await app.open();
  // The home's sync would have a store that is loading ask again.
  await app.sent('getDataOnAppResume');
  await openStoreTab(app);
  const cards = app.id('couponCard');
  await expect(cards).toHaveCount(10);

  // The first page holds ten cards. Reaching its end must bring more by exactly one further
  // request: the first has no offset, the second starts at 10, after the cards already shown.
  await scrollToEnd(app.id('couponGrid'));
  await expect.poll(() => cards.count()).toBeGreaterThan(12);
  expect(server.callsTo(STORE).map(({ offset }) => offset)).toEqual([undefined, 10]);
  const widths = await cards.evaluateAll((all) => all.map((card) => card.clientWidth));
  // Keeps the places, counted from 1, of cards wider than 300 pixels. Indexes 0, 5 and 10 give 1,
  // 6 and 11, so a wide card opens each run of five.
  expect(widths.flatMap((width, index) => (width > 300 ? index + 1 : []))).toEqual([1, 6, 11]);

  await app.id('sortButton').click();
  await app.id('sortOption-3').click();
  // Drags the sheet down by its heading. The move goes in steps, so that the sheet sees a drag and
  // not one jump.
  await app.page.getByRole('heading', { name: 'Sort by' }).hover();
  await app.page.mouse.down();
  await app.page.mouse.move(195, 800, { steps: 8 });
  await app.page.mouse.up();
  await expect(app.id('sortSheet')).toBeHidden();

  await app.id('sortButton').click();
  // Option 3 was pressed but not confirmed, so dragging the sheet away must drop it and leave
  // option 0 checked.
  await expect(app.id('sortOption-0')).toBeChecked();
  await app.id('sortOption-7').click();
  await app.id('sortConfirm').click();
  await expect(app.id('sortRedDot')).toBeVisible();
  await expect(cards.first()).toContainText('A month at the gym');
  // The list was scrolled to its end before; a new order has to start from the top again.
  await expect(app.id('couponGrid')).toHaveJSProperty('scrollTop', 0);
  expect(await app.sent(STORE)).toMatchObject({ sortOptionId: 7, isGetCategories: true });

  await app.id('category-categories').click();
  // The back key closes the expanded categories and stays in the store, where the strip shows
  // again.
  await app.phone.pressBack();
  await expect(app.id('categoryStrip')).toBeVisible();
  await app.id('category-categories').click();
  await app.id('categoriesExpanded').getByTestId('category-12').click();
  await expect(cards.first()).toContainText('A ticket to any film');
  // Choosing a category also drops the chosen sort, so the dot that marked option 7 goes.
  await expect(app.id('sortRedDot')).toBeHidden();
  await expect(app.id('categoryStrip').getByTestId('category-12')).toBeInViewport();

  // A link to the auctions works the second time too.
  for (let time = 1; time <= 2; time++) {
    await app.goTo('FindCoupons', { categoryId: 'auctions' });
    await app.id('auctionRow-1').waitFor();
    // Leaves the auctions between the two rounds, so that the second link has to change the
    // category again and cannot pass on what the first one left.
    await app.id('category-all').click();
    await cards.first().waitFor();
  }
});

test('the store loads again after days, says why a category does not come, and brings it once the connection is back', async ({
  app,
  server,
}) => {
  await app.open();
  await app.id('activeCouponsList').waitFor();
  // The home has loaded by now, so going offline here fails the store's first load and nothing
  // before it.
  await app.phone.change({ isOnline: false });
  await app.id('tabBar-FindCoupons').click();
  await app.id('failedState').waitFor();
  // Nothing is pressed after this: being online again is enough to bring the cards.
  await app.phone.change({ isOnline: true });
  const cards = app.id('couponStore').getByTestId('couponCard');
  await expect(cards.first()).toContainText('Coffee and a pastry');
  await app.phone.background();
  // The reversed order is the sign of a new load. If the store kept its old answer after three
  // days, the same coupon would still come first.
  server.amend(STORE, ({ couponTypes }) => couponTypes?.reverse());
  await app.passTime(3 * DAY_MS);
  await app.phone.foreground();
  await expect(cards.first()).not.toContainText('Coffee and a pastry');

  server.restore(STORE);
  await app.phone.change({ isOnline: false });
  await app.id('category-1').click();
  await expect(app.text(/offline/)).toBeVisible();
  await app.phone.change({ isOnline: true });
  // The category failed while offline, so it is pressed once more, and only then has to be
  // selected and filled.
  await app.id('category-1').click();
  await expect(app.id('category-1')).toHaveAttribute('aria-selected', 'true');
  await expect(cards.first()).toBeVisible();
});

test('search suggests texts, finds coupons and offers a mail for a missing one', async ({ app, server }) => {
  await app.open();
  await openStoreTab(app);
  await app.id('shopSearchBtn').click();
  await expect(app.id('lastSearch').first()).toContainText('headphones');

  await app.id('couponSearchInput').pressSequentially('spa');
  await expect(app.id('couponSearch').getByTestId('couponCard')).toHaveCount(3);
  // The text is typed key by key, yet the server hears of one search, for the whole word; requests
  // for "s" or "sp" would lengthen this list.
  expect(server.callsTo('screens/searchCoupon/search')).toEqual([{ searchText: 'spa' }]);
  await app.id('didntFindCoupon').click();
  expect(await app.activity('link')).toEqual([expect.stringMatching(/^mailto:.+subject=An%20idea/)]);

  await app.button('Clear search').click();
  await expect(app.id('couponSearchInput')).toBeFocused();
  await app.button('Yoga').click();
  await expect(app.text('A trial yoga class')).toBeVisible();

  // Leaving the search keeps its text and its results, so both are there when it opens again.
  await app.phone.pressBack();
  await app.id('shopSearchBtn').click();
  await expect(app.id('couponSearchInput')).toHaveValue('Yoga');
  await expect(app.text('A trial yoga class')).toBeVisible();

  // An empty field has the keyboard at once.
  await app.button('Clear search').click();
  await app.phone.pressBack();
  await app.id('shopSearchBtn').click();
  await expect(app.id('couponSearchInput')).toBeFocused();
});

test('a liked coupon is listed, and its heart removes it unless the server fails', async ({ app, server }) => {
  await app.open();
  await openStoreTab(app);
  await app.id('couponStore').getByTestId('couponCard').first().click();
  await app.id('likeButton').click();
  expect(await app.sent('screens/couponInfo/likeCoupon')).toEqual({ couponTypeId: 101 });
  await app.phone.pressBack();

  await app.id('likedCouponsButton').click();
  // Only a liked coupon's heart has this name. Removing a like therefore lowers this count from 3
  // to 2, while the number of cards stays 3.
  const hearts = app.button('Remove from favourites');
  await expect(hearts).toHaveCount(3);

  // The first heart belongs to coupon 101, the one liked last, as the request below shows.
  await hearts.first().click();
  expect(await app.sent('screens/couponInfo/unlikeCoupon')).toEqual({ couponTypeId: 101 });
  await expect(hearts).toHaveCount(2);
  // Its card stays where it was.
  await expect(app.id('likedCoupons').getByTestId('couponCard')).toHaveCount(3);

  server.fail('screens/couponInfo/unlikeCoupon');
  await hearts.first().click();
  // Two hearts were showing before the press too. Waiting for the second call, after the
  // successful one above, makes sure the failed removal was really tried before they are counted.
  await expect.poll(() => server.callsTo('screens/couponInfo/unlikeCoupon')).toHaveLength(2);
  await expect(hearts).toHaveCount(2);
});

test('preferences refuse a fourth category and save the three', async ({ app }) => {
  await app.open();
  await app.button('Menu').click();
  await app
    .id('drawer')
    .getByText(/preferences/i)
    .click();
  // Sport is selected from the start. Escape rooms and Restaurants fill the three places, so Gyms
  // is the fourth and is refused; the saved list holds three ids.
  await app.button('Deselect Sport').waitFor();
  for (const name of ['Escape rooms', 'Restaurants', 'Gyms']) await app.button(`Select ${name}`).click();
  await expect(app.text('You can pick up to three categories')).toBeVisible();

  await app.button('Save').click();
  expect(await app.sent('screens/preferences/setUserPreferences')).toEqual({ preferencesArray: [1, 2, 12] });
  await expect(app.id('preferences')).toBeHidden();
});

test('the coupons of a business report their impressions and lead on to the store', async ({ app, server }) => {
  await app.open({ edition: 'TUSLAN' });
  await app.id('circle-benefits').click();
  await app.id('category-categories').click();
  await app.id('categoriesExpanded').getByTestId('category-auctions').click();
  await app.page.getByTestId(/^auction(Card|Row)-2$/).click();
  await app.page.getByRole('link', { name: /Step Ahead/ }).click();
  await expect(app.id('businessHeader')).toContainText('Step Ahead');
  await scrollToEnd(app.id('couponGrid'));
  // The first page is asked for with null and the next with 1. Just the first two calls are
  // compared, since later layouts may add more.
  const pages = () => server.callsTo('screens/couponTypes/getData').map(({ pageNumber }) => pageNumber);
  await expect.poll(() => pages().slice(0, 2)).toEqual([null, 1]);

  await app.passTime(600);
  await app.button(/30% off/).click();
  expect(await app.sent('screens/couponInfo/getData')).toMatchObject({ couponTypeId: 112, screenType: 'NEW_BUSINESS' });
  await app.phone.pressBack();

  await app.id('toStoreButton').click();
  await app.id('category-categories').click();
  await app.id('categoriesExpanded').getByTestId('category-1026').click();
  await app.id('priceFilter-money').click();
  await expect(app.id('couponStore').getByTestId('couponPrice').first()).toContainText('₪');
  // Each new layout of a list at its end asks once more; asking in a loop would be dozens by now.
  expect(pages().length).toBeLessThan(8);

  // The metrics are read after the app goes to the background. The report may hold other entries
  // as well, so one match for coupon 112 is enough.
  await app.phone.background();
  expect((await app.sent('addPerformanceMetrics/v2')).performanceMetrics).toContainEqual(
    expect.objectContaining({ businessId: 3, couponTypeId: 112, screenType: 'NEW_BUSINESS', extra: { origin: 25 } }),
  );
});

test('a store that is still open in another town counts its distances from there, and near me is there, too', async ({
  app,
}) => {
  const TEL_AVIV = { latitude: 32.08, longitude: 34.78 };
  const HAIFA = { latitude: 32.794, longitude: 34.9896 };
  await app.open();
  await openStoreTab(app);
  // The same card is followed through the move. It lies 0.64 km from the first position, and 81.76
  // km from Haifa, about the distance between the two cities.
  const cafe = app.id('couponCard').first();
  await expect(cafe).toContainText('0.64 km · Tel Aviv');
  await app.phone.change({ position: HAIFA });
  await app.passTime(DAY_MS);
  await resume(app);
  await expect(cafe).toContainText('81.76 km · Tel Aviv');

  await app.id('tabBar-MyCoupons').click();
  await app.id('myCoupons-liked').click();
  const liked = app.id('myCoupons').getByTestId('couponCard').first();
  await expect(liked).toContainText('114.26 km · Jerusalem');
  await app.phone.change({ position: TEL_AVIV });
  await app.passTime(DAY_MS);
  await resume(app);
  await expect(liked).toContainText('52.51 km · Jerusalem');

  await app.open({ edition: 'HALVREN' });
  await openStoreTab(app);
  await expect(app.id('couponRow').first()).toContainText('0.64 km');
  // After "Near me" the first row is 0.69 km from Haifa. Had the list only been measured anew, its
  // first row would be some 80 km away.
  await app.phone.change({ position: HAIFA });
  await app.id('locationFilter').click();
  await app.text('Near me').click();
  await expect(app.id('couponRow').first()).toContainText('0.69 km');
});

test('the older store filters by category, sort and city, and opens a business', async ({ app }) => {
  await app.open({ edition: 'HALVREN' });
  await openStoreTab(app);
  await app.id('category-1').click();
  await app.id('sortFilter').click();
  await app.id('sortType-6').click();
  await app.id('locationFilter').click();
  await app.button('Choose a city').click();
  await app.type('topBarSearchInput', 'Atlantis');
  await expect(app.text('No such place found')).toBeVisible();
  // Part of a name is enough to find the city. The request then carries its Hebrew name, although
  // the button shows the English one.
  await app.retype('topBarSearchInput', 'tel av');
  await app.button('Tel Aviv').click();
  await expect(app.id('couponRow')).toHaveCount(4);
  expect(await app.sent('screens/findCoupons/getData')).toMatchObject({
    categoryId: 1,
    sortBy: 6,
    cityName: 'תל אביב',
  });

  await app.id('businessTile').click();
  // A list of expected texts must match the cards in number and order, so there are exactly four,
  // and the last costs coins plus ₪49.
  await expect(app.id('couponTypeCard')).toContainText(['60', '70', '120', /380.*\+ ₪49/]);
  await app.id('businessLogo').click();
  await app.page.getByRole('link', { name: 'Website' }).click();
  expect(await app.activity('link')).toEqual([expect.stringMatching(/^https:\/\/earlybird/)]);

  // Two steps back: from the business's details to its page, and from there to the store.
  await app.phone.pressBack();
  await app.phone.pressBack();
  await app.id('category-auctions').click();
  await expect(app.id('auctionRow-1')).toBeVisible();
  await expect(app.id('couponRow')).toHaveCount(0);

  await app.button(/Search offers/).click();
  await app.type('topBarSearchInput', 'spa');
  await expect(app.id('couponSearch').getByTestId('couponRow')).toHaveCount(3);
  expect(await app.sent('screens/freeTextSearch/getData')).toMatchObject({ searchText: 'spa' });
});

test('"Nearest" asks whoever has not said where they are, and a no leaves the sort as it was', async ({ app }) => {
  await app.open({ edition: 'HALVREN', phone: { permissions: { location: 'ask' } } });
  await app.button('Not now').click();
  await openStoreTab(app);
  // The second round opens by checking the sort again, which proves that "Deny" left it at
  // "Recommended". Only after "Allow" may it read "Nearest".
  for (const answer of ['Deny', 'Allow']) {
    await expect(app.id('sortFilter')).toContainText('Recommended');
    await app.id('sortFilter').click();
    await app.id('sortType-5').click();
    await app.button(answer).click();
  }
  await expect(app.id('couponRow').nth(4)).toContainText('1.9 km');
  await expect(app.id('sortFilter')).toContainText('Nearest');
});

test('the gallery follows a swipe, and zooms by a double tap', async ({ app }) => {
  await app.open();
  await openStoreTab(app);
  await app
    .id('couponStore')
    .getByRole('button', { name: /running shirt/i })
    .click();
  await app.id('couponImage').first().click();
  await expect(app.text('Picture 1 of 3')).toBeVisible();

  // A swipe to the left, from 340 to 30, brings the next picture. `hover` counts from the slider's
  // corner, but `mouse.move` counts from the page's.
  await app.id('imagesSlider').hover({ position: { x: 340, y: 300 } });
  await app.page.mouse.down();
  await app.page.mouse.move(30, 360, { steps: 12 });
  await app.page.mouse.up();
  await expect(app.text('Picture 2 of 3')).toBeVisible();

  await app.passTime(1000);
  await app.id('imagesSlider').dblclick({ delay: 40 });
  const zoomed = app.id('zoomableImage').nth(1);
  await expect(zoomed).toHaveCSS('transform', /^matrix\(1\.5,/);
  // A phone draws no more of a picture than fits its box.
  const widths = await zoomed.locator('img').evaluateAll((pictures) => pictures.map(({ clientWidth }) => clientWidth));
  // The second `img` is laid out at the widest zoom, 3.5 × 390 = 1365 pixels.
  expect(widths).toEqual([390, 3.5 * 390]);

  await app.id('imagesSlider').hover({ position: { x: 150, y: 300 } });
  await app.page.mouse.down();
  await app.page.mouse.move(300, 400, { steps: 6 });
  await app.page.mouse.up();
  // The drag goes about 150 pixels to the right, but the picture stops at its edge. At 1.5 it is
  // wider than the box by 390 × 0.5 = 195, half on each side, hence 97.5.
  await expect(zoomed).toHaveCSS('transform', /^matrix\(1\.5, 0, 0, 1\.5, 97\.5,/);
  // Each double tap adds 0.5 up to 3.5, and the next returns to 1. Checking every step before the
  // next tap keeps the taps apart.
  for (const zoom of ['2', '2.5', '3', '3.5', '1', '1.5']) {
    await app.id('imagesSlider').dblclick({ delay: 40 });
    await expect(zoomed).toHaveCSS('transform', new RegExp(`^matrix\\(${zoom},`));
  }
  // What was zoomed out begins anew in the middle.
  await expect(zoomed).toHaveCSS('transform', 'matrix(1.5, 0, 0, 1.5, 0, 0)');
});
