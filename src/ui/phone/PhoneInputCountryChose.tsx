import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { PendrixTextInput, type TextFieldProps } from '../fields/PendrixTextInput';
import { Icon } from '../Icon';
import { directionStyles } from '../text/direction';
import { TextMed } from '../text/texts';
import { getFlag } from './countries';
import { CountryPicker } from './CountryPicker';
import { HOME_COUNTRY, joinPhone, type PhoneCountry, readPhone, splitPhone } from './internationalPhone';

export interface PhoneInputProps extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  value: string | null | undefined;
  onChangeText: (phone: string) => unknown;
}

/** A phone field with a country chooser. A number from abroad is reported with its calling code: "+447700900123". */
export function PhoneInputCountryChose({ value, onChangeText, ...fieldProps }: PhoneInputProps) {
  const [chosen, setChosen] = useState(HOME_COUNTRY);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [callingCodeStart, setCallingCodeStart] = useState('');
  const { country, digits } = splitPhone(value ?? '', chosen);

  function change(newCountry: PhoneCountry, newDigits: string) {
    setChosen(newCountry);
    setCallingCodeStart('');
    onChangeText(joinPhone(newCountry, newDigits));
  }

  function type(text: string) {
    const typed = readPhone(text, country);
    change(typed?.country ?? country, typed?.digits ?? '');
    if (!typed) setCallingCodeStart(text);
  }

  return (
    <>
      <PendrixTextInput
        label={t('SelfService:PersonalDetailsCorvenaOrg:editInput.phone')}
        iconName={fieldProps.imageSource ? undefined : 'call-outline'}
        keyboardType="phone-pad"
        autoComplete="tel"
        {...fieldProps}
        value={digits || callingCodeStart}
        onChangeText={type}
        trailing={
          <PlatformTouchable
            testID="phoneCountryButton"
            aria-label={t('controls:countryPicker.callingCode', { callingCode: country.callingCode })}
            onPress={() => setIsPickerOpen(true)}
            style={styles.chooser}
          >
            <TextMed color={theme.text} style={directionStyles.ltr}>
              {`${getFlag(country.code)} +${country.callingCode}`}
            </TextMed>
            <Icon name="chevron-down" size={16} color={theme.textMuted} />
          </PlatformTouchable>
        }
      />
      <CountryPicker
        isWithCallingCode
        isVisible={isPickerOpen}
        selectedCode={country.code}
        onSelect={(newCountry) => change(newCountry, digits)}
        onClose={() => setIsPickerOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  chooser: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 4 },
});
