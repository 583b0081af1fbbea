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

/** Opens a picker by its field and takes its first option, as Android shows it. */
export async function chooseFirst(app: App, field: string) {
  await app.id(field).click();
  await app.id('modalSelectOption').getByRole('radio').first().click();
}
