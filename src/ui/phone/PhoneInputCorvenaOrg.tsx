import { t } from '@/core/i18n/t';
import { tidyPhone } from '@/core/validation/tidyText';
import { validateAnyPhone, validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import type { FieldFrameProps } from '../fields/FieldFrame';
import { PendrixTextInput, type TextFieldProps } from '../fields/PendrixTextInput';
import { PhoneInputCountryChose } from './PhoneInputCountryChose';

interface Props extends Pick<FieldFrameProps, 'variant'>, Pick<TextFieldProps, 'onSubmitEditing'> {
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
export function PhoneInputCorvenaOrg(props: Props) {
  const { value, onChange, errorText, variant, onSubmitEditing, isSelfServiceSegment } = props;
  if (isSelfServiceSegment) {
    return (
      <PhoneInputCountryChose
        testID="phoneInputCountryChose"
        value={value}
        errorText={errorText}
        variant={variant}
        errorTestID="corvenaPhoneInputError"
        onSubmitEditing={onSubmitEditing}
        onChangeText={(phone) => onChange(phone, errorUnless(!phone || validateAnyPhone(phone)))}
      />
    );
  }
  if (props.isHideMyPhonePersonalDetails) return null;

  function change(text: string) {
    const digits = tidyPhone(text);
    onChange(digits, errorUnless(validatePhoneNumber(digits)));
  }

  return (
    <PendrixTextInput
      label={t('PersonalDetailsCorvenaOrg:editInput.phone')}
      errorText={errorText}
      variant={variant}
      testID="corvenaPersonalDetailsPhoneOutput"
      errorTestID="corvenaPhoneInputError"
      iconName="call-outline"
      keyboardType="phone-pad"
      autoComplete="tel"
      value={value ?? ''}
      onChangeText={change}
      onSubmitEditing={onSubmitEditing}
    />
  );
}
