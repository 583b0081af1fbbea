import { expect } from '@playwright/test';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

const CITY_SEARCH = 'screens/chooseCity/getCitySearchResults';

test('a city is searched once the typing pauses, and saved under the same session token', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'personalDetails');
  await app.id('personalDetailsCity').click();
  await app.id('personalDetailsCitySearch').pressSequentially('pel', { delay: 100 });
  await app.id('cityFound0').click();

  const { sessionToken } = await app.sent('screens/chooseCity/setCityByPlaceId');
  expect(sessionToken).toMatch(/^\d{13}-1000$/);
  expect(server.callsTo(CITY_SEARCH)).toEqual([{ text: 'pel', sessionToken }]);
  await expect(app.id('personalDetailsCityOutput')).toHaveText('Pelvaro');
});
