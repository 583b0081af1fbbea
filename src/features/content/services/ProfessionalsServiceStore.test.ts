/*
 * Checks how the services store recovers when coupon requests fail, both for a further page and
 * for a change of category.
 */
import { setUpApp } from '@test/setUpApp';
import { ProfessionalsServiceStore } from './ProfessionalsServiceStore';

const COUPONS = 'screens/professionalServices/getCouponTypesData';

test('a failed page is asked for again, and a failed category ends its placeholder', async () => {
  const { rootStore, server } = setUpApp({ edition: 'TUSLAN' });
  const store = new ProfessionalsServiceStore(rootStore);
  await store.onMount();
  server.fail(COUPONS);
  await store.list.loadMore();
  await store.setSelectedCategoryId(7);
  // The failed switch to category 7 leaves the former list standing, so its status is ready and
  // the selection is 0 again.
  expect([store.list.status, store.selectedCategoryId]).toEqual(['ready', 0]);

  server.restore(COUPONS);
  await store.list.loadMore();
  const asked = server.callsTo(COUPONS).map(({ categoryId, offset }) => `${categoryId}@${offset}`);
  // Entries read as category@offset. The second page, 0@10, fails, and it is asked for once more
  // after the failed 7@0.
  expect(asked).toEqual(['0@0', '0@10', '7@0', '0@10']);
});
