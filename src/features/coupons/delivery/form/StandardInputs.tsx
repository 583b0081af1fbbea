import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { SelectField } from '@/ui/fields/SelectField';
import { ColorAndSizeInputs } from '../../purchase/options/ColorAndSizeInputs';
import { useDeliveryFormStore } from '../DeliveryFormStore';
import { useFieldLook } from '../fields/fieldLook';
import { StreetInput } from '../fields/StreetInput';
import { getPickupAddress } from '../pickup/getPickupAddress';
import { DetailInput, DetailInputsRow } from './DetailInput';

const PLACEHOLDERS = { color: 'DeliveryForm:placeholder.color', size: 'DeliveryForm:placeholder.size' } as const;

/** The fields of everyone outside a self-service segment. */
export const StandardInputs = observer(function StandardInputs() {
  const store = useDeliveryFormStore();
  return (
    <>
      <DetailInput field="userName" />
      {store.destination === 'address' && <AddressInputs />}
      <DetailInput field="phone" />
      <DetailInput field="email" />
      <ColorAndSizeInputs isSizeFirst store={store} placeholders={PLACEHOLDERS} />
      {store.destination === 'pickupPoint' && <CollectionPointInput />}
      {store.destination === 'shippingPoint' && <ShippingPointFromListInput />}
    </>
  );
});

const AddressInputs = observer(function AddressInputs() {
  const { details, setStreet } = useDeliveryFormStore();
  return (
    <>
      <StreetInput street={details.street} city={details.city} onSelectStreet={setStreet} />
      {getAppType() === appTypes.MEROVA ? (
        <DetailInputsRow fields={['houseNumber', 'apartment']} />
      ) : (
        <>
          <DetailInput field="houseNumber" />
          <DetailInput field="apartment" />
        </>
      )}
    </>
  );
});

const CollectionPointInput = observer(function CollectionPointInput() {
  const { selectedPickupPoint: point, openPickupModal } = useDeliveryFormStore();
  const value = point && `${point.pickupName}, ${getPickupAddress(point)}`;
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
  const look = useFieldLook(store.selectedShippingPointFromList);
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
