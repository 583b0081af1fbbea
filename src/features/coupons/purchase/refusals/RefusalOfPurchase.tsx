import { observer } from 'mobx-react-lite';
import { ModalNotEligibleUserHalvren } from '@/features/help/notEligible/ModalNotEligibleUserHalvren';
import { ModalNotEligibleUserTuslan } from '@/features/help/notEligible/ModalNotEligibleUserTuslan';
import type { StoreCouponInfo } from '../StoreCouponInfo';
import { getMailSubject } from './getMailSubject';
import { ModalProvidePersonalDetailsAndMailingBeforePurchase } from './ModalProvidePersonalDetailsAndMailingBeforePurchase';
import { ModalRefusal } from './ModalRefusal';
import { refusalModals } from './refusalModals';

/** Says why a coupon cannot be bought, on its page and on the delivery form, which buys through that page's store. */
export const RefusalOfPurchase = observer(function RefusalOfPurchase({ store }: { store: StoreCouponInfo }) {
  const { refusal, closeRefusal } = store;
  if (!refusal) return null;
  if (refusal === 'personalDetails') return <ModalProvidePersonalDetailsAndMailingBeforePurchase store={store} />;
  if (refusal === 'notEligibleHalvren')
    return <ModalNotEligibleUserHalvren isVisible mailSubject={getMailSubject('halvren')} onClose={closeRefusal} />;
  if (refusal === 'notEligibleTuslan')
    return <ModalNotEligibleUserTuslan isVisible mailSubject={getMailSubject('tuslan')} onClose={closeRefusal} />;
  return <ModalRefusal content={refusalModals[refusal](store)} onClose={closeRefusal} />;
});
