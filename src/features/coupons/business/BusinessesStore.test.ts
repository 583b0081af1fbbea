import { setUpApp } from '@test/setUpApp';

const GET_DATA = 'screens/couponTypes/getData';

test('without a record of its own a business is told by its coupons, and a repeated page ends the load', async () => {
  const { rootStore, server } = setUpApp();
  server.replace(GET_DATA, {
    couponTypes: [{ couponTypeId: 5, businessName: 'Kiosk', couponTitle: 'Tea', coins: 30 }],
  });

  await rootStore.businessesStore.fetchBusiness(77);

  expect(server.callsTo(GET_DATA)).toHaveLength(2);
  expect(rootStore.businessesStore.businessesById[77]).toMatchObject({ name: 'Kiosk' });
  expect(rootStore.reduxStore.getState().couponTypes).toMatchObject({
    isFetching: false,
    couponTypesById: { 5: { business_id: 77, title: 'Tea', coins: 30 } },
  });
});
