/*
 * Offers the delivery methods held by the coupon's store as a radio group and writes the chosen
 * type back to the store. The store is the only holder of the choice: the group shows
 * `selectedDeliveryMethod`, and a change redraws it through the observer. Order and wording are
 * settled here, whatever order the store's list has.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { TEXT_LIGHT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { useMainColor } from '@/ui/useMainColor';
import { type DeliveryMethod, multiOptionDeliveryTypes } from '../deliveryMethods';
import { usePurchaseLook } from '../look/purchaseLook';
import { formatShekels } from '../shekels';
import { type StoreCouponInfo, useCouponInfoStore } from '../StoreCouponInfo';
import { Section } from './Section';

const { PICK_UP, COLLECTING_POINT_DELIVERY, DOORSTEP_DELIVERY } = multiOptionDeliveryTypes;
const LABEL_COLOR = byEdition({ default: TEXT_LIGHT_BLACK, HALVREN: TUSLAN_DARK_BLUE, TUSLAN: TUSLAN_DARK_BLUE });
/**
 * The order on screen, and also the list of types that can appear at all: a type that isn't named
 * here is never shown.
 */
const ORDER = [PICK_UP, COLLECTING_POINT_DELIVERY, DOORSTEP_DELIVERY];

/**
 * Picking up has one wording, and its cost is not looked at. For the other two, a cost of 0 counts
 * like a missing one and leads to the `.free` text, while a cost of 15 is formatted and put into
 * the text as `extraCost`.
 */
function getLabel({ type, cost }: DeliveryMethod) {
  if (type === PICK_UP) return t('CouponInfoScreen.deliveryTypes:checkBoxLabel:isPickUpTypeOptIn');
  const name = type === DOORSTEP_DELIVERY ? 'isDoorstepTypeOptIn' : 'isCollectingTypeOptIn';
  return cost
    ? t(`CouponInfoScreen.deliveryTypes:checkBoxLabel:${name}`, { extraCost: formatShekels(cost) })
    : t(`CouponInfoScreen.deliveryTypes:checkBoxLabel:${name}.free`);
}

function choose(store: StoreCouponInfo, type: number) {
  store.selectedDeliveryMethod = type;
}

/** The choice of how a `MULTI_OPTION` coupon reaches the user. */
export const DeliveryTypes = observer(function DeliveryTypes() {
  const store = useCouponInfoStore();
  const { textStyle } = usePurchaseLook();
  const color = readableOnWhite(useMainColor(), theme.accentText);
  const title = t('CouponInfoScreen.deliveryTypes:containerTitle');
  // Looks up each wanted type in turn. A type that the store lacks yields an empty array, which
  // flatMap drops, and of two entries with the same type the first is taken. A store that holds
  // doorstep and then pick-up gives pick-up and then doorstep.
  const methods = ORDER.flatMap((wanted) => store.multiOptionDeliveryTypes.find(({ type }) => type === wanted) ?? []);
  if (methods.length === 0) return null;
  return (
    <Section title={title}>
      <RadioGroup
        accessibilityLabel={title}
        options={methods.map((method) => ({
          value: method.type,
          label: getLabel(method),
          testID: `deliveryType-${method.type}`,
        }))}
        value={store.selectedDeliveryMethod}
        onChange={(type) => choose(store, type)}
        color={color}
        labelStyle={[textStyle, { color: LABEL_COLOR }]}
      />
    </Section>
  );
});
