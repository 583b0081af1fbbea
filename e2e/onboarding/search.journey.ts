import { expect } from '@playwright/test';
import { test } from '../support/test';
import { handedBack, openSearch } from './support';

const CITY_SEARCH = 'screens/chooseCity/getCitySearchResults';

test('a city is searched once the typing pauses, and saved under the same session token', async ({ app, server }) => {
  await app.open();
  await openSearch(app, 'SEARCH_CITIES');
  await app.id('personalDetailsCitySearch').pressSequentially('pel', { delay: 100 });
  await app.id('cityFound0').click();

  const { sessionToken } = await app.sent('screens/chooseCity/setCityByPlaceId');
  expect(sessionToken).toMatch(/^\d{13}-1000$/);
  expect(server.callsTo(CITY_SEARCH)).toEqual([{ text: 'pel', sessionToken }]);
  await expect.poll(() => handedBack(app)).toBe('Pelvaro');
  await expect(app.id('tabBar')).toBeVisible();
});

test('a street, an address and a city of the local list are handed back to the form', async ({ app }) => {
  await app.open();
  const field = app.page.getByRole('searchbox').filter({ visible: true });

  await openSearch(app, 'SEARCH_STREET');
  await field.fill('herzl haifa');
  await app.button('Herzl, Haifa').click();
  expect(await handedBack(app)).toEqual({ street: 'Herzl', city: 'Haifa', streetWithCity: 'Herzl, Haifa' });

  await openSearch(app, 'SEARCH_ADDRESS', 'GB');
  await app.id('addressSearch').fill('12 market');
  await expect(app.text(/Market Street/)).toHaveCount(1);
  await app.id('addressFound0').click();
  expect(await handedBack(app)).toBe('12 Market Street, Manchester, UK');

  await openSearch(app, 'LOCATIONS_LIST');
  await field.fill('metula');
  await expect(app.text('No such place found')).toBeVisible();
  await field.fill('Metula');
  await app.button('Metula').click();
  expect(await handedBack(app)).toMatchObject({ name: 'מטולה' });
});
