import type { BoughtCoupon } from '../contract';
import { isShipped } from '../deliveryMethods';

/**
 * Whether a bought coupon is a product on its way, which opens with its order and not with its code. One with a choice
 * of delivery ways keeps its own type: it was sent if someone is named who gets it.
 */
export const isOrder = ({ activationType, deliveryInfo }: Pick<BoughtCoupon, 'activationType' | 'deliveryInfo'>) =>
  Boolean(deliveryInfo && (isShipped(activationType) || deliveryInfo.userName));
