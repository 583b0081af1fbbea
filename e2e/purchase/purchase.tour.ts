import { pictureUrl } from '@devserver/content/pictures';
import { DEMO_CHALLENGE_IDS } from '@devserver/features/purchase/criteria';
import type { App } from '../support/App';
import { tour } from '../support/tour';
import { BASKET_PARAMS, buyCoupon, openCoupon, purchaseButton } from './steps';

type Shot = (name: string) => Promise<void>;

/** Takes a shot of the modal that a purchase opens, and closes it with the back key. */
async function showOutcome(app: App, shot: Shot, name: string, couponTypeId: number, challengeId?: number) {
  await buyCoupon(app, couponTypeId, challengeId);
  await app.id('confirmPurchase').waitFor({ state: 'hidden' });
  await app.page.getByRole('dialog').waitFor();
  await shot(name);
  await app.page.keyboard.press('Escape');
}

async function showPageAndPurchase(app: App, shot: Shot) {
  await openCoupon(app, 109);
  await shot('page');
  await purchaseButton(app).click();
  await shot('confirmation');
  await app.id('cancelPurchase').click();
  await app.id('siteContact').scrollIntoViewIfNeeded();
  await shot('page-lower');
  await showOutcome(app, shot, 'code-and-link', 103);
  await showOutcome(app, shot, 'out-of-stock', 128);
}

tour('purchase', [
  {
    name: 'page, purchases and basket',
    editions: ['PENDRIX'],
    async visit({ app, server, shot }) {
      await showPageAndPurchase(app, shot);
      await openCoupon(app, 102);
      await shot('ribbon');
      await app.id('couponsFromSameBusiness').scrollIntoViewIfNeeded();
      await shot('carousels');
      await showOutcome(app, shot, 'fit-credit', 104);
      await showOutcome(app, shot, 'quota', 111);
      await showOutcome(app, shot, 'personal-details', 115);
      await showOutcome(app, shot, 'far-from-store', 124);

      const imageLink = pictureUrl(server.world, { of: ['billed-cap', 'sun'], tone: 'sky', ratio: 1.8 });
      await openCoupon(app, 117);
      const couponTitle = await app.id('couponTitle').innerText();
      await app.goTo('MULTI_COUPON_PURCHASE_SCREEN', { ...BASKET_PARAMS, imageLink, couponTitle });
      await app.id('addToBasket-120').click();
      await shot('basket');
      await app.goTo('COUPON_INFO_NEW', { isMultiPurchaseSuccess: true });
      await app.id('basketSuccessOk').waitFor();
      await shot('basket-paid');
    },
  },
  {
    name: 'page and refusals',
    editions: ['HALVREN', 'TUSLAN'],
    async visit({ app, shot }) {
      await showPageAndPurchase(app, shot);
      await showOutcome(app, shot, 'not-enough-coins', 123);
      await showOutcome(app, shot, 'not-eligible', 129);
      await showOutcome(app, shot, 'phone-call', 105);
      await shot('countdown');
    },
  },
  {
    name: 'page and challenges',
    editions: ['MEROVA'],
    async visit({ app, shot }) {
      await showPageAndPurchase(app, shot);
      await showOutcome(app, shot, 'criterion-not-met', 114, DEMO_CHALLENGE_IDS.open);
      await showOutcome(app, shot, 'criterion-met', 101, DEMO_CHALLENGE_IDS.done);
      await app.id('afterPurchaseClose').click();
      await showOutcome(app, shot, 'already-purchased', 114, DEMO_CHALLENGE_IDS.done);
      await showOutcome(app, shot, 'donation', 108);
    },
  },
  {
    name: 'self-service page and refusals',
    editions: ['CORVENA_ORG'],
    open: { os: 'ios' },
    prepare(server) {
      server.member('CORVENA_ORG').info.isSelfServiceSegment = true;
    },
    async visit({ app, shot }) {
      await showPageAndPurchase(app, shot);
      await showOutcome(app, shot, 'blocked', 113);
      await showOutcome(app, shot, 'out-of-budget', 116);
      await openCoupon(app, 106);
      await purchaseButton(app).click();
      await shot('colour-and-size');
      await app.id('sizeInput').click();
      await shot('size-picker');
    },
  },
]);
