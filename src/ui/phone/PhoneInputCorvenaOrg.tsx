import { t } from '@/core/i18n/t';
import { tidyPhone } from '@/core/validation/tidyText';
import { validateAnyPhone, validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { PendrixTextInput, type TextFieldProps } from '../fields/PendrixTextInput';
import { PhoneInputCountryChose } from './PhoneInputCountryChose';

interface Props extends Omit<TextFieldProps, 'value' | 'onChange' | 'errorText'> {
  value: string | null | undefined;
  /** Gets the number, and what is wrong with it. */
  onChange: (phone: string, errorText: string | null) => unknown;
  errorText?: string | null;
  isSelfServiceSegment?: boolean;
  /** Has no effect in a self-service segment. */
  isHideMyPhonePersonalDetails?: boolean;
}

const errorUnless = (isValid: boolean) => (isValid ? null : t('MerovaChangeEmail:phoneNumberInput.error'));

/** The phone field of the organisation edition: with a country chooser in a self-service segment, else for digits. */
export function PhoneInputCorvenaOrg({
  value,
  onChange,
  isSelfServiceSegment,
  isHideMyPhonePersonalDetails,
  ...field
}: Props) {
  if (isSelfServiceSegment) {
    return (
      <PhoneInputCountryChose
        testID="phoneInputCountryChose"
        errorTestID="corvenaPhoneInputError"
        {...field}
        value={value}
        onChangeText={(phone) => onChange(phone, errorUnless(!phone || validateAnyPhone(phone)))}
      />
    );
  }
  if (isHideMyPhonePersonalDetails) return null;

  function change(text: string) {
    const digits = tidyPhone(text);
    onChange(digits, errorUnless(validatePhoneNumber(digits)));
  }

  return (
    <PendrixTextInput
      label={t('PersonalDetailsCorvenaOrg:editInput.phone')}
      testID="corvenaPersonalDetailsPhoneOutput"
      errorTestID="corvenaPhoneInputError"
      iconName="call-outline"
      keyboardType="phone-pad"
      autoComplete="tel"
      {...field}
      value={value ?? ''}
      onChangeText={change}
    />
  );
}
