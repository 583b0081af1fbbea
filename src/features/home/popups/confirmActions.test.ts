/*
 * Confirms a coupon while the server drops the answer, once with the activation carried out and
 * once without, and checks which of the two popups is then open.
 */
import { quietHome } from '@test/quietHome';
import { setUpApp } from '@test/setUpApp';
import { onPressModalConfirmActivateOk } from './confirmActions';

test.each([true, false])(
  'a coupon whose activation got no answer shows if its time is running: %s',
  async (isActivated) => {
    const { rootStore, server } = setUpApp();
    const { storeHome } = rootStore.screens;
    storeHome.mount({ ...quietHome, popups: [], reload: storeHome.getScreenData });
    // The coupon stops waiting only in the activated case, and only once the server has received
    // the activation. The first load therefore shows it as waiting in both cases.
    server.amend('screens/home/getData/v2', ({ home }) => {
      for (const coupon of home.activeCouponsArray ?? []) {
        coupon.isAwaitingActivation = !(isActivated && server.callsTo('coupon/activate').length > 0);
      }
    });
    await storeHome.getScreenData();
    const [coupon] = storeHome.activeCouponsArray ?? [];
    if (coupon) storeHome.pressActiveCoupon(coupon);
    expect(storeHome.modalConfirmActivateIsVisible).toBe(true);

    server.fail('coupon/activate', 'drop');
    // Without an activation the confirm rejects, which is expected here.
    await onPressModalConfirmActivateOk(rootStore).catch(() => undefined);
    expect(storeHome).toMatchObject({
      modalConfirmActivateIsVisible: !isActivated,
      modalAfterPurchaseCouponIsVisible: isActivated,
    });
  },
);
