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

test('a chooser that is closed and opened again keeps its new choice when the events of the last one come', async () => {
  const { rootStore } = setUpApp();
  const store = rootStore.uiStore.uiStorePublicEvents;
  await store.fetchPublicEvents(true);
  store.onPressFilterBar();
  store.onPressCategory(2);
  const applying = store.onFilterOk.run();
  store.onFilterCancel();
  store.onPressFilterBar();
  store.onPressCategory(4);
  await applying;
  expect([store.isCategoriesModalVisible, [...store.checkedCategoriesTemp]]).toEqual([true, [2, 4]]);
});
