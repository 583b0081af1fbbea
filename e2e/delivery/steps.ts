import type { Locator } from '@playwright/test';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import { savedDetailsOf } from '@devserver/features/coupons/delivery/savedDetails';
import type { App } from '../support/App';

/** Gives the demo member the address of an earlier order. */
export function saveAddress(server: Backend, edition: Edition) {
  Object.assign(savedDetailsOf(server.member(edition)), {
    city: 'Haifa',
    street: 'Herzl',
    houseNumber: '12',
    apartment: '4',
  });
}

export async function searchPickupPoints(app: App, city: string) {
  await app.retype('pickupCity', city);
  await app.id('pickupSearch').click();
}

/** "Place order" may come up under the finger, and takes no impatient tap. */
export async function choosePickupPoint(app: App, point: Locator) {
  await point.click();
  await app.passTime(1000);
}

/** Picks the point that lies over "Place order", and taps there again within the second. */
export async function orderTooSoon(app: App) {
  await app.id('collectionPointInput').click();
  await searchPickupPoints(app, 'Haifa');
  const point = app.id('pickupPoint').nth(1);
  await point.click({ trial: true });
  // However long this takes here, it is less than a second for the app.
  await app.page.clock.setFixedTime(await app.page.evaluate(() => Date.now()));
  await point.click();
  await app.id('placeOrder').click();
}

/** Opens a picker by its field and takes its first option, as Android shows it. */
export async function chooseFirst(app: App, field: string) {
  await app.id(field).click();
  await app.id('modalSelectOption').getByRole('radio').first().click();
}
