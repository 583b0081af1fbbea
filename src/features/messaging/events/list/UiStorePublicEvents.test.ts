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

test('a chooser that is opened again during a slow load does not wait for it, and after a failure has the filter on show', async () => {
  const { rootStore, server } = setUpApp();
  const store = rootStore.uiStore.uiStorePublicEvents;
  await store.fetchPublicEvents(true);
  const deliver = server.holdAnswer('getpublicevents');
  const choose = (category: number) => {
    store.onPressFilterBar();
    store.onPressCategory(category);
    return store.onFilterOk.run();
  };
  const left = choose(2);
  store.onFilterCancel();
  server.fail('getpublicevents');
  await choose(4);
  expect([...store.checkedCategories]).toEqual([1]);
  server.restore('getpublicevents');
  await choose(4);
  deliver();
  await left;
  expect([store.isCategoriesModalVisible, [...store.checkedCategories]]).toEqual([false, [4]]);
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
