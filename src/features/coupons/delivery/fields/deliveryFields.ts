import { formatList } from '@/core/format/list';
import type { TextKey } from '@/core/i18n/t';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';

interface DeliveryField {
  input: Pick<TextFieldProps, 'testID' | 'iconName' | 'keyboardType' | 'autoComplete' | 'autoCapitalize'>;
  /** Of the standard form; also its spoken name. */
  placeholder?: TextKey;
  /** Of the standard form in the organisation edition. */
  corvenaOrgLabel?: TextKey;
  selfServiceLabel?: TextKey;
  /** The standard form cleans it, and keeps its name in sight: a bare number does not say what it is. */
  isAddressNumber?: boolean;
}

/** The typed details of someone who gets a parcel, by the name under which each is kept. */
const deliveryFields = {
  userName: {
    input: { testID: 'nameInputDelivery', iconName: 'person-outline', autoComplete: 'name', autoCapitalize: 'words' },
    placeholder: 'DeliveryForm:placeholder.name',
    corvenaOrgLabel: 'PersonalDetailsCorvenaOrg:editInput.firstName',
    selfServiceLabel: 'DeliveryForm:form.inputs.label.name',
  },
  phone: {
    input: { testID: 'phoneInputDelivery', iconName: 'call-outline', keyboardType: 'phone-pad', autoComplete: 'tel' },
    placeholder: 'DeliveryForm:placeholder.phone',
    corvenaOrgLabel: 'PersonalDetailsCorvenaOrg:editInput.phone',
  },
  email: {
    input: {
      testID: 'emailInputDelivery',
      iconName: 'mail-outline',
      keyboardType: 'email-address',
      autoComplete: 'email',
      autoCapitalize: 'none',
    },
    placeholder: 'DeliveryForm:placeholder.email',
    corvenaOrgLabel: 'PersonalDetailsCorvenaOrg:editInput.email',
    selfServiceLabel: 'PersonalDetailsCorvenaOrg:editInput.email',
  },
  houseNumber: {
    input: { testID: 'houseInputDelivery', iconName: 'home-outline', keyboardType: 'numeric' },
    placeholder: 'DeliveryForm:placeholder.houseNumber',
    selfServiceLabel: 'DeliveryForm:form.inputs.label.house',
    isAddressNumber: true,
  },
  apartment: {
    input: { testID: 'apartmentInputDelivery', iconName: 'key-outline' },
    placeholder: 'DeliveryForm:placeholder.apartment',
    selfServiceLabel: 'DeliveryForm:form.inputs.label.apartment',
    isAddressNumber: true,
  },
  country: {
    input: { testID: 'countryInputDelivery', iconName: 'globe-outline' },
    selfServiceLabel: 'DeliveryForm:form.inputs.label.country',
  },
  city: {
    input: { testID: 'cityInputDelivery', iconName: 'location-outline' },
    selfServiceLabel: 'DeliveryForm:form.inputs.label.city',
  },
  street: {
    input: { testID: 'streetInputDelivery', iconName: 'trail-sign-outline' },
    selfServiceLabel: 'DeliveryForm:form.inputs.label.street',
  },
  zipCode: {
    input: { testID: 'zipCodeInputDelivery', iconName: 'mail-open-outline', autoComplete: 'postal-code' },
    selfServiceLabel: 'DeliveryForm:form.inputs.label.zipCode',
  },
  comment: {
    input: { testID: 'commentInputDelivery' },
    selfServiceLabel: 'DeliveryForm:form.inputs.label.comment',
  },
} satisfies Record<string, DeliveryField>;

export type DeliveryFieldName = keyof typeof deliveryFields;

export const getDeliveryField = (name: DeliveryFieldName): DeliveryField => deliveryFields[name];

/** Without the marks that a shipment cannot carry. A stroke becomes a dash: "12/3" is not house 123. */
export const cleanAddressNumber = (text: string) =>
  text
    .replace(/[/\\]/g, '-')
    .replace(/[&+()$~%;=@^!:*?<>{}|]/g, '')
    .replace(/\s+/g, ' ')
    .replace(/^[\s-]+/, '');

/** A chosen street as one text; empty until both are known. */
export const getStreetWithCity = (street?: string | null, city?: string | null) =>
  street && city ? formatList([street, city]) : '';
