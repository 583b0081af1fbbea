import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import { buyCoupon } from '../purchase/steps';
import type { App } from '../support/App';
import { tour, type TourStop } from '../support/tour';
import { chooseFirst, saveAddress, searchPickupPoints } from './steps';

async function openForm(app: App, couponTypeId: number) {
  await buyCoupon(app, couponTypeId);
  await app.id('placeOrder').waitFor();
}

tour('delivery', [
  {
    name: 'to the door, and the gift of a race',
    editions: ['HALVREN'],
    languages: ['he'],
    prepare: saveAddress,
    async visit({ app, shot }) {
      await openForm(app, 106);
      await app.id('placeOrder').click();
      await shot('form');
      await chooseFirst(app, 'colorInput');
      await chooseFirst(app, 'sizeInput');
      await app.id('placeOrder').click();
      await app.id('orderOk').waitFor();
      await shot('order');
      await app.id('orderOk').click();
      await app.id('okButtonAfterPurchaseConfirmed').waitFor();
      await shot('partner');
      await app.id('okButtonAfterPurchaseConfirmed').click();
      await app.goTo('DELIVERY_FORM', {
        couponTypeId: 135,
        activationType: activationTypeCodes.DELIVERY,
        isRaceJoiningGift: true,
      });
      await app.id('placeOrder').waitFor();
      await shot('race-gift');
    },
  },
  ...(
    [
      ['MEROVA', 'ar'],
      ['TUSLAN', 'he'],
      ['CORVENA_ORG', 'en'],
    ] as const
  ).map(([edition, language]): TourStop => ({
    name: 'address, shipping point and pick-up',
    editions: [edition],
    languages: [language],
    prepare: saveAddress,
    async visit({ app, shot }) {
      await openForm(app, 117);
      await shot('form');
      await openForm(app, 122);
      await app.id('shippingPointInput').click();
      await shot('shipping-points');
      await app.page.keyboard.press('Escape');
      await openForm(app, 120);
      await app.id('collectionPointInput').click();
      await searchPickupPoints(app, 'Atlantis');
      await app.id('pickupSheet').getByRole('alert').waitFor();
      await shot('pickup-not-found');
      await searchPickupPoints(app, 'Haifa');
      await app.id('pickupPoint').first().waitFor();
      await shot('pickup-points');
      await app.id('pickupPoint').first().click();
      await shot('pickup-form');
      await app.id('placeOrder').click();
      await app.id('orderOk').waitFor();
      await shot('order');
    },
  })),
  ...(
    [
      ['searched', 'en', {}],
      ['typed', 'he', { GOOGLE_API_KEY: '' }],
    ] as const
  ).map(([address, language, settings]): TourStop => ({
    name: `self-service with a ${address} address`,
    editions: ['CORVENA_ORG'],
    languages: [language],
    open: { settings },
    prepare(server) {
      server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
    },
    async visit({ app, shot }) {
      await openForm(app, 135);
      await app.id('emailInputDelivery').fill('');
      await shot('self-service');
      await app.id('phoneCountryButton').click();
      await shot('countries');
    },
  })),
]);
