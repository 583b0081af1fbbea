import { observer } from 'mobx-react-lite';
import { ModalNotEligibleUserHalvren } from '@/features/help/notEligible/ModalNotEligibleUserHalvren';
import { ModalNotEligibleUserTuslan } from '@/features/help/notEligible/ModalNotEligibleUserTuslan';
import type { StoreCouponInfo } from '../StoreCouponInfo';
import { getMailSubject } from './getMailSubject';
import {
  ModalProvidePersonalDetailsAndMailingBeforePurchase,
  type RefusedPress,
} from './ModalProvidePersonalDetailsAndMailingBeforePurchase';
import { ModalRefusal } from './ModalRefusal';
import { refusalModals } from './refusalModals';

interface Props {
  /** Of the coupon's page, through which the delivery form and the card payment buy too. */
  store: StoreCouponInfo;
  press: RefusedPress;
}

/** Says why a coupon cannot be bought, on the screen whose press was refused. */
export const RefusalOfPurchase = observer(function RefusalOfPurchase({ store, press }: Props) {
  const { refusal, closeRefusal } = store;
  if (!refusal) return null;
  if (refusal === 'personalDetails')
    return <ModalProvidePersonalDetailsAndMailingBeforePurchase store={store} press={press} />;
  if (refusal === 'notEligibleHalvren')
    return <ModalNotEligibleUserHalvren isVisible mailSubject={getMailSubject('halvren')} onClose={closeRefusal} />;
  if (refusal === 'notEligibleTuslan')
    return <ModalNotEligibleUserTuslan isVisible mailSubject={getMailSubject('tuslan')} onClose={closeRefusal} />;
  return <ModalRefusal content={refusalModals[refusal](store)} onClose={closeRefusal} />;
});
