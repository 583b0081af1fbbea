import { HOUR_MS } from '@/core/time';
import { findOffer } from '@devserver/features/coupons/catalogue/offers';
import { tour } from '../support/tour';
import { openForm, showDelivery } from './shots';
import { orderTooSoon, saveAddress, searchPickupPoints } from './steps';

// The purchase tour shows the form of the other editions.
tour('delivery', [
  {
    name: 'address, shipping point and pick-up',
    editions: ['CORVENA_ORG'],
    prepare: saveAddress,
    async visit(visit) {
      const { app, shot } = visit;
      await openForm(app, 122);
      await app.id('shippingPointInput').click();
      await shot('shipping-points');
      await app.page.keyboard.press('Escape');
      await openForm(app, 107);
      await shot('pickup-form');
      await app.id('collectionPointInput').click();
      await searchPickupPoints(app, 'Atlantis');
      await app.id('pickupSheet').getByRole('alert').waitFor();
      await shot('pickup-not-found');
      await app.page.keyboard.press('Escape');
      await showDelivery(visit);
    },
  },
  {
    name: 'a tap too soon on the order that has come up under the finger',
    editions: ['MEROVA'],
    async visit({ app, shot }) {
      await openForm(app, 120);
      await orderTooSoon(app);
      await app.id('toast').waitFor();
      await shot('tap-again');
    },
  },
  {
    name: 'a price that changed while the form stood open',
    editions: ['PENDRIX'],
    prepare: saveAddress,
    async visit({ app, server, shot }) {
      await openForm(app, 135);
      await app.phone.background();
      await app.passTime(HOUR_MS);
      Object.assign(findOffer(server.world, 135) ?? {}, { coins: 300 });
      await app.phone.foreground();
      await app.id('placeOrder').and(app.page.locator('[aria-busy="false"]')).click();
      await app.id('deliveryError').waitFor();
      await shot('price-changed');
    },
  },
  {
    name: 'self-service with a typed address',
    editions: ['CORVENA_ORG'],
    languages: ['he'],
    open: { settings: { GOOGLE_API_KEY: '' } },
    prepare(server) {
      server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
    },
    async visit({ app, shot }) {
      await openForm(app, 135);
      await shot('self-service-typed');
    },
  },
]);
