/*
 * Tests the features menu of CORVENA_ORG, whose cells come from one server call. Changes to that
 * call are set up before the app opens, because the menu may be loaded before anyone taps its
 * button. The tests cover a normal answer, a late one and a failed one.
 */
import { expect } from '@playwright/test';
import { eventNames } from '../support/analytics';
import { test } from '../support/test';

const GET_MENU = 'screens/featuresMenuCorvenaOrg/getFeaturesMenuCorvenaOrg';

test('a cell opens its route and is reported; a route that the app lacks leaves it where it was', async ({
  app,
  server,
  page,
}) => {
  server.amend(GET_MENU, (answer) => {
    // Should a cell be missing, the changes land on a throwaway object and the test stops later,
    // at the button it cannot find.
    const [first, second] = answer.extra?.featuresMenu ?? [];
    Object.assign(first ?? {}, { navigateTo: 'MyActivity', nameEng: 'My steps' });
    Object.assign(second ?? {}, { navigateTo: 'NO_SUCH_SCREEN', nameEng: 'Coming soon' });
  });
  await app.open({ edition: 'CORVENA_ORG' });

  for (const cell of ['My steps', 'Coming soon']) {
    await app.id('tabBar-featuresMenu').click();
    await app.button(cell).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The first cell opens MyActivity. The second leads nowhere, so the same tab must still be the
    // current one.
    await expect(app.id('tabBar-MyActivity')).toHaveAttribute('aria-current', 'page');
  }
  await expect.poll(() => eventNames(server)).toContain('CORVENA_ORG_bottom_bar_menu_modal_MyActivity');
  // The menu was opened twice but asked for once: a loaded menu is kept.
  expect(server.callsTo(GET_MENU)).toHaveLength(1);
});

test('tapped while loading, the menu appears when its answer arrives', async ({ app, server, page }) => {
  const release = server.hold(GET_MENU);
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('tabBar-featuresMenu').click();
  await expect(app.id('tabBar-featuresMenu')).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Nothing is tapped again after the release; the first tap alone must open the menu.
  release();
  await expect(app.button('Podcasts')).toBeVisible();
});

test('after a failed load the menu says so, and the next tap loads it again', async ({ app, server, page }) => {
  server.fail(GET_MENU);
  await app.open({ edition: 'CORVENA_ORG' });
  await app.id('tabBar-featuresMenu').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await app.phone.pressBack();

  server.restore(GET_MENU);
  await app.id('tabBar-featuresMenu').click();
  await expect(app.button('Podcasts')).toBeVisible();
});
