/*
 * Shows street and city as one value in a field that is pressed, not typed in. A press opens the
 * street search and hands it `onSelectStreet`, through which the choice comes back to the owner of
 * the form.
 */
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { SelectField } from '@/ui/fields/SelectField';
import { getStreetWithCity } from './deliveryFields';
import { useFieldLook } from './fieldLook';

interface Props {
  street: string | null | undefined;
  city: string | null | undefined;
  /**
   * May be called without a selection. `setStreet` of the form's store answers that with the
   * message that the field is required, and keeps the earlier street.
   */
  onSelectStreet: (selection?: { street: string; city: string }) => unknown;
  errorText?: string | null;
}

/** The street and its city, which are chosen in the street search. */
export const StreetInput = observer(function StreetInput({ street, city, onSelectStreet, errorText }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const placeholder = getIsCorvenaOrg()
    ? t('CorvenaOrg:DeliveryForm:placeholder.streetWithCity')
    : t('DeliveryForm:placeholder.streetWithCity', null, segmentId);
  // One joined text for both parts, which also decides the look of the field.
  const value = getStreetWithCity(street, city);
  return (
    <SelectField
      {...useFieldLook(value)}
      testID="streetInputDelivery"
      iconName="location-outline"
      accessibilityLabel={t('DeliveryForm:placeholder.streetWithCity')}
      placeholder={placeholder}
      value={value}
      errorText={errorText}
      onPress={() => navigate(routes.SEARCH_STREET, { onSelectStreet })}
    />
  );
});
