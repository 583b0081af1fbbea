import { tour } from '../support/tour';
import { openForm, showDelivery } from './shots';
import { saveAddress, searchPickupPoints } from './steps';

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
