import { isDonation } from '../../catalogue/activationTypes';
import type { BoughtCoupon } from '../contract';
import { isOrder } from './isOrder';

/** Whether a bought coupon has to be used in time. A gift that was given and a parcel on its way do not run out. */
export const runsOut = (coupon: Pick<BoughtCoupon, 'activationType' | 'deliveryInfo'>) =>
  !isDonation(coupon) && !isOrder(coupon);
