/*
 * Decides whether the delivery details may be sent, and puts the text of the first broken rule on
 * the store. validateInputs picks one of two rule sets by store.isSelfService; each returns a text
 * key, or undefined when all its rules hold. Both read store.tidyDetails, while the colour and
 * size choices come from the store itself. The order of the checks is the order in which the user
 * meets the errors, one at a time.
 */
import { t, type TextKey } from '@/core/i18n/t';
import { validateEmail } from '@/core/validation/validateEmail';
import { validateAnyPhone, validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { isPlacesAvailable } from '@/features/onboarding/search/placesService';
import type { DeliveryDetail } from './contract';
import type { DeliveryFormStore } from './DeliveryFormStore';

/**
 * Hyphens and apostrophes are not listed, so double-barrelled names pass. Without a g flag, test()
 * keeps no position between calls.
 */
const NOT_IN_A_NAME = /[\d"_!@#$%^&*(),.?:{}|<>]/;

/**
 * Wants two words of at least two characters: "Anna Bell" passes, while "Anna B" has only one such
 * word and fails. A missing name counts as empty and fails.
 */
const validateFullName = (name = '') =>
  !NOT_IN_A_NAME.test(name) && name.split(/\s/).filter((word) => word.length > 1).length >= 2;

const validateStreet = (street = '') => street.length >= 2;

/**
 * A chosen pick-up point makes street and house number needless, so both checks are skipped then.
 * Colour and size are asked for only when there are options to pick from.
 */
function findStandardError(store: DeliveryFormStore): TextKey | undefined {
  const { userName, phone, email, street, houseNumber } = store.tidyDetails;
  if (!validateFullName(userName)) return 'DeliveryForm:errorMessageName';
  if (!validatePhoneNumber(phone)) return 'DeliveryForm:errorMessagePhone';
  if (!validateEmail(email)) return 'DeliveryForm:errorMessageEmail';
  if (!store.isPointChosen && !validateStreet(street)) return 'DeliveryForm:errorMessageStreet';
  if (!store.isPointChosen && !houseNumber) return 'DeliveryForm:errorMessageHouseNumber';
  if (store.colorPickerOptions.length > 0 && !store.selectedColor) return 'DeliveryForm:errorMessageColor';
  // Colour was checked above, so no selectedColor here means that there are no colours to choose,
  // and the general text is used.
  if (store.sizePickerOptions.length > 0 && !store.selectedSize)
    return store.selectedColor ? 'DeliveryForm:errorMessageSize' : 'DeliveryForm:errorMessageRequired';
  return undefined;
}

const ADDRESS_LABELS = {
  country: 'DeliveryForm:form.inputs.label.country',
  address: 'DeliveryForm:form.inputs.label.address',
  city: 'DeliveryForm:form.inputs.label.city',
  street: 'DeliveryForm:form.inputs.label.street',
  houseNumber: 'DeliveryForm:form.inputs.label.house',
  apartment: 'DeliveryForm:input.error.common.apartment',
  zipCode: 'DeliveryForm:form.inputs.label.zipCode',
} as const satisfies Partial<Record<DeliveryDetail, TextKey>>;

/**
 * When places are available, one address field stands in for city, street and house number. An
 * empty string counts as missing, and the labels keep the order of this list.
 */
function findMissingParts({ tidyDetails: details }: DeliveryFormStore): TextKey[] {
  const place = isPlacesAvailable() ? (['address'] as const) : (['city', 'street', 'houseNumber'] as const);
  return (['country', ...place, 'apartment', 'zipCode'] as const)
    .filter((part) => !details[part])
    .map((part) => ADDRESS_LABELS[part]);
}

function findSelfServiceError(store: DeliveryFormStore): TextKey | undefined {
  const details = store.tidyDetails;
  if (findMissingParts(store).length > 0) return 'DeliveryForm:input.error.common';
  if (!validateAnyPhone(details.phone)) return 'DeliveryForm:errorMessagePhone';
  if (!validateFullName(details.userName)) return 'DeliveryForm:input.error.name';
  return validateEmail(details.email) ? undefined : 'DeliveryForm:input.error.email';
}

/** Whether the details can be sent. If not, the text of the first broken rule is put up. */
export function validateInputs(store: DeliveryFormStore): boolean {
  const error = store.isSelfService ? findSelfServiceError(store) : findStandardError(store);
  if (!error) return true;
  store.errorMessage = t(error);
  // The common error covers several fields, so its text is replaced by one that names each missing
  // part, such as two labels joined by a dot.
  if (error === 'DeliveryForm:input.error.common') {
    const parts = findMissingParts(store).map((label) => t(label));
    store.errorMessage = t('DeliveryForm:input.error.common.missing', { parts: parts.join(' · ') });
  }
  // Name and email errors of the self-service form also go to fields of their own, besides
  // errorMessage.
  if (error === 'DeliveryForm:input.error.name') store.inputErrorName = store.errorMessage;
  if (error === 'DeliveryForm:input.error.email') store.inputErrorEmail = store.errorMessage;
  return false;
}
