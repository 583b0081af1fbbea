import { t } from '@/core/i18n/t';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';

/** More digits than any balance has, and few enough to stay an exact number. */
const MAX_DIGITS = 9;

export function AmountInput(props: Pick<TextFieldProps, 'value' | 'onChangeText'>) {
  const label = t('activeDonation:DonateTextInput');
  return (
    <PendrixTextInput
      {...props}
      placeholder={label}
      accessibilityLabel={label}
      keyboardType="number-pad"
      maxLength={MAX_DIGITS}
      testID="coinsToDonate"
    />
  );
}
