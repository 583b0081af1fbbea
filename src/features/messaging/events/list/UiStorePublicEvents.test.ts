import { setUpApp } from '@test/setUpApp';

test('every load starts from the first event, and only a confirmed filter is sent', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.uiStore.uiStorePublicEvents;
  await store.fetchPublicEvents(true);
  store.onPressFilterBar();
  store.onPressCategory(5);
  store.onFilterCancel();
  store.onPressFilterBar();
  store.onPressCategory(4);
  store.onPressCategory(2);
  await store.onFilterOk.run();
  await store.fetchPublicEvents(true);

  expect(server.callsTo('getpublicevents')).toEqual(
    [[1], ['2', '4'], [1]].map((categoriesArr) => ({ lastPublicEventId: null, categoriesArr })),
  );
  expect(store.checkedCategories).toEqual([1]);
});
