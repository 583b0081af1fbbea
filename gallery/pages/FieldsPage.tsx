/*
 * Shows the form fields, some filled, some empty, with an error or disabled. It uses FormScroll in
 * place of the gallery's Page, so the fields sit in the container meant for forms. E-mail,
 * password, code and birth date live in the page's state; the other inputs get at most a
 * defaultValue and keep their own text.
 */
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { CodeInput } from '@/ui/fields/CodeInput';
import { DateField } from '@/ui/fields/DateField';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PasswordField } from '@/ui/fields/PasswordField';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { SupportMailError } from '@/ui/fields/SupportMailError';
import { Section } from '../Page';

export function FieldsPage() {
  const [email, setEmail] = useState('dana@example.com');
  const [password, setPassword] = useState('walk-10000');
  // Two of the six digits are filled in, so the field opens half done and needs four more before
  // onComplete can show the whole code in a toast.
  const [code, setCode] = useState('48');
  // Starts as undefined, which shows the date field before a date is picked.
  const [birthDate, setBirthDate] = useState<DateTime>();
  const contact = { text: 'Write to', address: 'help@example.com', onPress: () => showToast('help@example.com') };

  return (
    <FormScroll contentContainerStyle={styles.form}>
      <Section title="PendrixTextInput, PasswordField, DateField">
        <PendrixTextInput
          label="E-mail"
          iconName="mail-outline"
          keyboardType="email-address"
          value={email}
          onChangeText={setEmail}
        />
        <PasswordField label="Password" iconName="lock-closed-outline" value={password} onChangeText={setPassword} />
        <PendrixTextInput
          label={t('controls:picker.month')}
          placeholder={t('controls:picker.chooseDate')}
          errorText={t('Common:Error')}
        />
        <PendrixTextInput
          label={t('controls:picker.year')}
          variant="underlined"
          keyboardType="number-pad"
          defaultValue="1990"
        />
        <PendrixTextInput label={t('controls:picker.day')} disabled defaultValue="14" />
        <DateField label="Birth date" testID="dateField" value={birthDate} onChange={setBirthDate} />
      </Section>
      <Section title="CodeInput">
        <CodeInput length={6} value={code} onChangeText={setCode} onComplete={(whole) => showToast(whole)} />
      </Section>
      <Section title="SupportMailError">
        <SupportMailError errorText={t('Common:Error')} contact={contact} />
      </Section>
    </FormScroll>
  );
}

/**
 * Repeats the padding, gap and white background of Page, which this page doesn't use. Change both
 * together to keep the gallery even.
 */
const styles = StyleSheet.create({
  form: { paddingVertical: 12, gap: 16, backgroundColor: 'white' },
});
