/*
 * Draws the fields of the standard form and fits them to the destination: address fields for home,
 * a pick-up point or a shipping point otherwise. Typed fields are bound to the store by
 * DetailInput and get their turn from TYPED_FIELDS. Chosen ones show the store's current choice
 * and open a popup or a screen of their own to change it. Name, phone and e-mail are there for
 * every destination.
 */
import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { formatList } from '@/core/format/list';
import { t } from '@/core/i18n/t';
import { SelectField } from '@/ui/fields/SelectField';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { ColorAndSizeInputs } from '../../purchase/options/ColorAndSizeInputs';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import type { DeliveryFieldName } from '../fields/deliveryFields';
import { useFieldLook } from '../fields/fieldLook';
import { StreetInput } from '../fields/StreetInput';
import { getPickupAddress } from '../pickup/getPickupAddress';
import { DetailInput, DetailInputsRow, type PropsOfField } from './DetailInput';

const PLACEHOLDERS = { color: 'DeliveryForm:placeholder.color', size: 'DeliveryForm:placeholder.size' } as const;

/**
 * In the order in which they stand on the screen, because the index is the place in the typing
 * turn. House number and apartment keep places 1 and 2 even when they are not drawn, so the phone
 * is always number 3.
 */
const TYPED_FIELDS: DeliveryFieldName[] = ['userName', 'houseNumber', 'apartment', 'phone', 'email'];

/** The fields of everyone outside a self-service segment. */
export const StandardInputs = observer(function StandardInputs() {
  const store = useDeliveryFormStore();
  const inTurn = useFieldsInTurn();
  // The street, which is chosen on a screen of its own, follows the name.
  const lastFields = store.destination === 'address' ? ['userName', 'email'] : ['email'];
  // For home delivery the name counts as last too, since the street that comes after it cannot be
  // typed into. For the other destinations the name is followed by the phone, and just the e-mail
  // ends the turn.
  const propsOf: PropsOfField = (field) => inTurn(TYPED_FIELDS.indexOf(field), lastFields.includes(field));
  return (
    <>
      <DetailInput field="userName" {...propsOf('userName')} />
      {store.destination === 'address' && <AddressInputs propsOf={propsOf} />}
      <DetailInput field="phone" {...propsOf('phone')} />
      <DetailInput field="email" {...propsOf('email')} />
      <ColorAndSizeInputs isSizeFirst store={store} placeholders={PLACEHOLDERS} />
      {store.destination === 'pickupPoint' && <CollectionPointInput />}
      {store.destination === 'shippingPoint' && <ShippingPointFromListInput />}
    </>
  );
});

/**
 * Merova sets the two numbers side by side, the rest one below the other. House number comes first
 * in both, so the positions in TYPED_FIELDS hold for either layout.
 */
const AddressInputs = observer(function AddressInputs({ propsOf }: { propsOf: PropsOfField }) {
  const { details, setStreet } = useDeliveryFormStore();
  return (
    <>
      <StreetInput street={details.street} city={details.city} onSelectStreet={setStreet} />
      {getAppType() === appTypes.MEROVA ? (
        <DetailInputsRow fields={['houseNumber', 'apartment']} propsOf={propsOf} />
      ) : (
        <>
          <DetailInput field="houseNumber" {...propsOf('houseNumber')} />
          <DetailInput field="apartment" {...propsOf('apartment')} />
        </>
      )}
    </>
  );
});

const CollectionPointInput = observer(function CollectionPointInput() {
  const { selectedPickupPoint: point, openPickupModal } = useDeliveryFormStore();
  // Stays empty until a point is chosen, which lets the placeholder show and gives useFieldLook
  // the size meant for an empty field.
  const value = point && formatList([point.pickupName, getPickupAddress(point)]);
  return (
    <SelectField
      {...useFieldLook(value)}
      testID="collectionPointInput"
      iconName="storefront-outline"
      placeholder={t('DeliveryForm:Hfd.placeholder.collectionPoint')}
      value={value}
      onPress={openPickupModal}
    />
  );
});

const ShippingPointFromListInput = observer(function ShippingPointFromListInput() {
  const store = useDeliveryFormStore();
  // Called before the return below, though an empty list makes no use of it: a hook may not be
  // skipped when the options arrive later.
  const look = useFieldLook(store.selectedShippingPointFromList);
  // With no options there would be nothing to choose from in the popup, so the field is not
  // offered.
  if (store.shippingPointFromListPickerOptions.length === 0) return null;
  return (
    <SelectField
      {...look}
      testID="shippingPointInput"
      iconName="location-outline"
      placeholder={t('DeliveryForm:placeholder.shippingLocation')}
      value={store.selectedShippingPointFromList}
      onPress={() => store.setIsModalSelectShippingPointFromList(true)}
    />
  );
});
