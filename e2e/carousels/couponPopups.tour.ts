import { activationTypeCodes } from '@/features/coupons/catalogue/activationTypes';
import type { HomeActiveCoupon } from '@/features/home/contract';
import { tour } from '../support/tour';

const deliveryInfo = { orderId: '48213', userName: 'Noa Levi', city: 'Haifa', street: 'Herzl', houseNumber: '12' };

const ACTIVE_COUPONS: [name: string, coupon: Partial<HomeActiveCoupon>, button: string][] = [
  ['active-coupon', {}, 'afterPurchaseClose'],
  ['ordered-product', { activationType: activationTypeCodes.DELIVERY, deliveryInfo }, 'orderOk'],
  ['loaded-fit-credit', { activationType: activationTypeCodes.FIT_CREDIT_COINS }, 'fitCreditOk'],
];

tour('carousels', [
  {
    name: 'what the home’s coupons open',
    editions: ['KESTRANE'],
    prepare(server) {
      server.amend('screens/home/getData/v2', ({ home }) => {
        const [bought] = home.activeCouponsArray ?? [];
        if (!bought) return;
        home.activeCouponsArray = ACTIVE_COUPONS.map(([, coupon], index) => ({
          ...bought,
          ...coupon,
          couponId: index + 1,
        }));
      });
    },
    async visit({ app, shot }) {
      await app.sent('getDataOnAppResume');
      for (const [index, [name, , button]] of ACTIVE_COUPONS.entries()) {
        await app.id('activeCouponCard').nth(index).click();
        await app.id(button).waitFor();
        await shot(name);
        await app.id(button).click();
      }
      await app.id('CarouselItem-segment-3').click();
      await app.id('preloadFitCreditOk').waitFor();
      await shot('fit-credit-first');
    },
  },
]);
