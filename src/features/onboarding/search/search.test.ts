import { currentToast } from '@/core/toast/showToast';
import { getCurrentRoute, goBack } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import type { CityResult } from '../contract';
import { getCitySearchResults, onPlaceChosen } from './chooseCity';
import { PlaceSearch } from './PlaceSearch';

jest.mock('@/navigation/actions');

const SEARCH = 'screens/chooseCity/getCitySearchResults';
const SAVE = 'screens/chooseCity/setCityByPlaceId';
const sessionToken = '1-1000';
const PELVARO = { placeId: 'place-70', name: 'Pelvaro, Israel' };

function startSearch() {
  const { server } = setUpApp();
  const search = new PlaceSearch('test', (text) => getCitySearchResults(text, sessionToken));
  return { server, search, shown: () => [search.load.isFetching, search.places?.map(({ name }) => name)] };
}

test('a blank text sends nothing and a failure ends the spinner; both leave the last results', async () => {
  const { server, search, shown } = startSearch();
  await search.search('hai');
  await search.search('  ');
  server.fail(SEARCH);
  await search.search('eil');

  expect(server.callsTo(SEARCH).map(({ text }) => text)).toEqual(['hai', 'eil']);
  expect(shown()).toEqual([false, ['Haifa']]);
});

test.each([
  ['a newer search', (search: PlaceSearch<CityResult>) => search.search('eil'), ['Eilat']],
  ['clearing', async (search: PlaceSearch<CityResult>) => search.clear(), undefined],
])('an answer that comes after %s is dropped', async (_what, overtake, names) => {
  const { server, search, shown } = startSearch();
  const release = server.hold(SEARCH);
  const late = search.search('hai');
  await new Promise((resolve) => setTimeout(resolve));
  server.restore(SEARCH);
  await overtake(search);
  release();
  await late;
  expect(shown()).toEqual([false, names]);
});

beforeEach(() => jest.mocked(getCurrentRoute).mockReturnValue(routes.SEARCH_CITIES));

test('a saved city brings its segment before the opener hears the server’s name for it', async () => {
  const { rootStore } = setUpApp();
  const heard: unknown[] = [];
  const onCityChanged = (name: string) =>
    heard.push(name, rootStore.userInfoStore.segmentId, rootStore.reduxStore.getState().segment.segmentId);
  await onPlaceChosen(rootStore, PELVARO, { sessionToken, onCityChanged });
  expect(heard).toEqual(['Pelvaro', 1, 1]);
});

test('a failed or refused save changes nothing, and names the city', async () => {
  const { rootStore, server } = setUpApp();
  const onCityChanged = jest.fn();
  server.fail(SAVE);
  await onPlaceChosen(rootStore, PELVARO, { sessionToken, onCityChanged });
  server.amend(SAVE, (answer) => Object.assign(answer, { segment: undefined, cityName: undefined }));
  await onPlaceChosen(rootStore, PELVARO, { sessionToken, onCityChanged });
  expect(onCityChanged).not.toHaveBeenCalled();
  expect(rootStore.userInfoStore.segmentId).toBeNull();
  expect(currentToast.get()?.text).toMatch(/^Pelvaro, Israel: /);
});

test('an opener that takes the choice gets it unsaved, and a second quick tap does nothing', async () => {
  const { rootStore, server } = setUpApp();
  const onSelectCity = jest.fn();
  await onPlaceChosen(rootStore, PELVARO, { sessionToken, onSelectCity });
  jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
  await onPlaceChosen(rootStore, { placeId: 'place-71', name: 'Haifa' }, { sessionToken, onSelectCity });
  expect(onSelectCity).toHaveBeenCalledTimes(1);
  expect(onSelectCity).toHaveBeenCalledWith({ placeId: 'place-70', sessionToken, cityName: PELVARO.name });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(server.callsTo(SAVE)).toEqual([]);
});
