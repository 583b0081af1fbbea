import { buyCoupon } from '../purchase/steps';
import type { App } from '../support/App';
import type { Visit } from '../support/tour';
import { choosePickupPoint, searchPickupPoints } from './steps';

export async function openForm(app: App, couponTypeId: number) {
  await buyCoupon(app, couponTypeId);
  await app.id('placeOrder').waitFor();
}

/** The form of an address, and an order to a pick-up point. It ends on the order's summary. */
export async function showDelivery({ app, shot }: Visit) {
  await openForm(app, 106);
  await app.id('placeOrder').click();
  await shot('delivery-form');
  await openForm(app, 120);
  await app.id('collectionPointInput').click();
  await searchPickupPoints(app, 'Haifa');
  await app.id('pickupPoint').first().waitFor();
  await shot('pickup-points');
  await choosePickupPoint(app, app.id('pickupPoint').first());
  await app.id('placeOrder').click();
  await app.id('orderOk').waitFor();
  await shot('order');
}
