/*
 * Draws a line of explanation over a field with a company's name. Nothing is fetched or kept here:
 * the parent decides which name shows and where a press leads.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { SelectField } from '@/ui/fields/SelectField';
import { TextRegular } from '@/ui/text/texts';

interface Props {
  /**
   * Null or left out when there is no company; the placeholder is there for that case.
   */
  companyName?: string | null;
  onPressCompanyText: () => unknown;
}

/** A form's field that shows the chosen company, and opens the choice when pressed. */
export function CompanyFieldView({ companyName, onPressCompanyText }: Props) {
  return (
    <View style={styles.root}>
      <TextRegular isCentered fontSize={16} color={theme.textMuted}>
        {t('trainerDetails:trainerDetails.trainerMsgText')}
      </TextRegular>
      <SelectField
        label={t('trainerDetails:trainerDetails.text1')}
        value={companyName}
        placeholder={t('trainerDetails:trainerDetails.textWithUnderLine')}
        testID="companyField"
        onPress={onPressCompanyText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { gap: 32, paddingHorizontal: 25, paddingTop: 20 },
});
