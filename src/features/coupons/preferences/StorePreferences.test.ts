import { setUpApp } from '@test/setUpApp';
import { CategorySelection } from './CategorySelection';
import { StorePreferences } from './StorePreferences';

test.each([
  ['are kept in order', [], [12, 1, 7], [1, 7, 12], false],
  ['refuse a fourth', [1, 2, 3], [4], [1, 2, 3], true],
  ['take a fourth once one is dropped', [1, 2, 3], [4, 2, 4], [1, 3, 4], false],
  ['stay as loaded when there are more than three', [1, 2, 3, 4], [5], [1, 2, 3, 4], false],
])('categories %s', (_case, loaded, pressed, selected, hasError) => {
  const selection = new CategorySelection();
  selection.setSelectedCategories(loaded);
  pressed.forEach(selection.toggleIsSelectedCategory);
  expect([selection.selectedCategories, selection.isTooManySelectedErrorVisible]).toEqual([selected, hasError]);
});

test('a failed load or save keeps the selection and reports no event', async () => {
  const { server } = setUpApp();
  const store = new StorePreferences();
  store.selection.toggleIsSelectedCategory(4);
  server.fail('screens/preferences/getUserPreferencesArray');
  server.fail('screens/preferences/setUserPreferences');

  await store.getUserPreferences.run();
  await store.setUserPreferences.run();

  expect(store.selection.selectedCategories).toEqual([4]);
  expect(server.callsTo('addAnalyticsEvent')).toEqual([]);
});

test('a category ticked while the others are being saved is saved too', async () => {
  const { server } = setUpApp();
  const store = new StorePreferences();
  store.selection.toggleIsSelectedCategory(4);
  const deliver = server.holdAnswer('screens/preferences/setUserPreferences');
  const saving = store.setUserPreferences.run();
  store.selection.toggleIsSelectedCategory(2);
  deliver();
  await saving;
  expect(server.callsTo('screens/preferences/setUserPreferences').at(-1)).toEqual({ preferencesArray: [2, 4] });
});

test('categories that are opened again while they are being saved show what was saved', async () => {
  const { server } = setUpApp();
  const store = new StorePreferences();
  await store.getUserPreferences.run();
  store.selection.setSelectedCategories([2, 4]);
  const proceed = server.hold('screens/preferences/setUserPreferences');
  const saving = store.setUserPreferences.run();
  const reopened = new StorePreferences();
  const loading = reopened.getUserPreferences.run();
  await new Promise((resolve) => setTimeout(resolve));
  proceed();
  await Promise.all([saving, loading]);
  expect(reopened.selection.selectedCategories).toEqual([2, 4]);
});
