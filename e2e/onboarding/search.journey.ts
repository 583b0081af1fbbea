import { expect } from '@playwright/test';
import { openFromDrawer } from '../support/drawer';
import { test } from '../support/test';

const CITY_SEARCH = 'screens/chooseCity/getCitySearchResults';

test('a city is searched once the typing pauses, and saved under the same session token', async ({ app, server }) => {
  await app.open();
  await openFromDrawer(app, 'personalDetails');
  await app.id('personalDetailsCity').click();
  await app.id('personalDetailsCitySearch').pressSequentially('hai', { delay: 100 });
  await expect(app.id('cityFound0')).toContainText('Haifa');
  server.fail(CITY_SEARCH);
  await app.page.keyboard.press('ControlOrMeta+A');
  await app.page.keyboard.type('pel', { delay: 100 });
  await expect(app.id('failedState')).toBeVisible();
  await expect(app.id('cityFound0'), 'it answers another search').toBeHidden();
  server.restore(CITY_SEARCH);
  await app.id('failedState').getByRole('button').click();
  await app.id('cityFound0').click();

  const { sessionToken } = await app.sent('screens/chooseCity/setCityByPlaceId');
  expect(sessionToken).toMatch(/^\d{13}-1000$/);
  expect(server.callsTo(CITY_SEARCH)).toEqual(['hai', 'pel', 'pel'].map((text) => ({ text, sessionToken })));
  await expect(app.id('personalDetailsCityOutput')).toHaveText('Pelvaro');
  await expect.poll(() => server.callsTo('screens/home/getData/v2').length, 'the city has its own offers').toBe(2);
});
