import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
import { FieldError } from '@/ui/fields/FieldError';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { TextSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { LeadField, StoreLeadForm } from './StoreLeadForm';

const FIELDS: Record<LeadField, { labelKey: TextKey } & TextFieldProps> = {
  name: { labelKey: 'Parvelo:CallModal:userNamePlaceHolder', iconName: 'person-outline', autoComplete: 'name' },
  phone: {
    labelKey: 'Parvelo:CallModal:phoneNumberPlaceHolder',
    iconName: 'call-outline',
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
  },
  email: {
    labelKey: 'DeliveryForm:placeholder.email',
    iconName: 'mail-outline',
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCapitalize: 'none',
  },
  freeText: { labelKey: 'content:lead.freeText.label', multiline: true },
};

/** A lead's fields, its consent box and its error line. */
export const LeadFields = observer(function LeadFields({ form }: { form: StoreLeadForm }) {
  const { segmentId } = useRootStore().userInfoStore;
  const boxColor = bySegment(segmentId, { default: useMainColor(), TUSLAN: TUSLAN_DARK_BLUE });
  const { isWithEmail, isWithFreeText } = form.options;

  const inTurn = useFieldsInTurn();
  const shown: LeadField[] = ['name', 'phone'];
  if (isWithEmail) shown.push('email');
  if (isWithFreeText) shown.push('freeText');

  function input(field: LeadField, place: number) {
    const { labelKey, ...inputProps } = FIELDS[field];
    return (
      <PendrixTextInput
        key={field}
        {...inputProps}
        {...inTurn(place, place === shown.length - 1)}
        testID={`lead-${field}`}
        accessibilityLabel={t(labelKey)}
        placeholder={t(labelKey)}
        value={form.values[field]}
        disabled={form.saveLead.isRunning}
        onChangeText={(text) => form.setValue(field, text)}
      />
    );
  }

  return (
    <View style={styles.fields}>
      {shown.map(input)}
      {isWithEmail && (
        <Checkbox
          testID="leadConsent"
          value={form.isConfirmedPassInfo}
          onPress={form.toggleConsent}
          // A pale main colour would not show on the page.
          borderColor={bySegment(segmentId, { default: theme.accentText, TUSLAN: TUSLAN_DARK_BLUE })}
          checkedColor={boxColor}
          style={styles.consent}
        >
          <TextSmall color={theme.textMuted} style={styles.disclaimer}>
            {t('LeadForm:infoDisclaimer')}
          </TextSmall>
        </Checkbox>
      )}
      <FieldError testID="leadError" isCentered text={form.errorText} />
    </View>
  );
});

const styles = StyleSheet.create({
  fields: { alignSelf: 'stretch', gap: 10 },
  consent: { marginTop: 6 },
  disclaimer: { flex: 1 },
});
