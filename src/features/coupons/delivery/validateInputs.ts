import { t, type TextKey } from '@/core/i18n/t';
import { validateEmail } from '@/core/validation/validateEmail';
import { validateAnyPhone, validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { isPlacesAvailable } from '@/features/onboarding/search/placesService';
import type { DeliveryFormStore } from './DeliveryFormStore';

const NOT_IN_A_NAME = /[\d"_!@#$%^&*(),.?:{}|<>]/;

const validateFullName = (name = '') =>
  !NOT_IN_A_NAME.test(name) && name.split(/\s/).filter((word) => word.length > 1).length >= 2;

const validateStreet = (street = '') => street.length >= 2;

function findStandardError(store: DeliveryFormStore): TextKey | undefined {
  const { userName, phone, email, street, houseNumber } = store.tidyDetails;
  if (!validateFullName(userName)) return 'DeliveryForm:errorMessageName';
  if (!validatePhoneNumber(phone)) return 'DeliveryForm:errorMessagePhone';
  if (!validateEmail(email)) return 'DeliveryForm:errorMessageEmail';
  if (!store.isPointChosen && !validateStreet(street)) return 'DeliveryForm:errorMessageStreet';
  if (!store.isPointChosen && !houseNumber) return 'DeliveryForm:errorMessageHouseNumber';
  if (store.colorPickerOptions.length > 0 && !store.selectedColor) return 'DeliveryForm:errorMessageColor';
  if (store.sizePickerOptions.length > 0 && !store.selectedSize)
    return store.selectedColor ? 'DeliveryForm:errorMessageSize' : 'DeliveryForm:errorMessageRequired';
  return undefined;
}

function findSelfServiceError({ tidyDetails: details }: DeliveryFormStore): TextKey | undefined {
  const { country, zipCode, apartment, address, city, street, houseNumber } = details;
  const place = isPlacesAvailable() ? [address] : [city, street, houseNumber];
  if (![country, zipCode, apartment, ...place].every(Boolean)) return 'DeliveryForm:input.error.common';
  if (!validateAnyPhone(details.phone)) return 'DeliveryForm:errorMessagePhone';
  if (!validateFullName(details.userName)) return 'DeliveryForm:input.error.name';
  return validateEmail(details.email) ? undefined : 'DeliveryForm:input.error.email';
}

/** Whether the details can be sent. If not, the text of the first broken rule is put up. */
export function validateInputs(store: DeliveryFormStore): boolean {
  const error = store.isSelfService ? findSelfServiceError(store) : findStandardError(store);
  if (!error) return true;
  store.errorMessage = t(error);
  if (error === 'DeliveryForm:input.error.name') store.inputErrorName = store.errorMessage;
  if (error === 'DeliveryForm:input.error.email') store.inputErrorEmail = store.errorMessage;
  return false;
}
