/*
 * Accepts the invitation with the current route mocked, and checks that the good news comes either
 * in the popup or as a toast, not both.
 */
import { showToast } from '@/core/toast/showToast';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';

jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

// The last column lists whole toast calls with their arguments, so an empty list demands that
// there was none.
test.each([
  ['waits on the screen reads it there', routes.PENDRIX_RUNNERS, true, []],
  ['has left hears it', routes.COMMUNITY, false, [['Running club: Your place is saved!', 'success', true]]],
] as const)('whoever is given a place and %s', async (_who, route, isShown, toasts) => {
  const { storePendrixRunners: store } = setUpApp({ language: 'en' }).rootStore.screens;
  jest.mocked(getCurrentRoute).mockReturnValue(route);
  await store.answer.run(true);
  expect(store.isModalReservedPlaceOpen).toBe(isShown);
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
});
