import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { BACKGROUND_WHITE, BLACK, GRAY8, WARM_GRAY } from '@/editions/colors';
import { FONT_LIGHT, FONT_SEMI } from '@/editions/fonts';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TextRegular } from '@/ui/text/texts';

interface Props {
  companyName?: string | null;
  onPressCompanyText: () => unknown;
}

/** A form's field that shows the chosen company, and opens the choice when pressed. */
export function CompanyFieldView({ companyName, onPressCompanyText }: Props) {
  return (
    <View style={styles.root}>
      <TextRegular isCentered style={styles.message}>
        {t('trainerDetails:trainerDetails.trainerMsgText')}
      </TextRegular>
      <TextRegular style={styles.label}>{t('trainerDetails:trainerDetails.text1')}</TextRegular>
      <PlatformTouchable hitSlop={8} style={styles.line} onPress={onPressCompanyText}>
        <TextRegular numberOfLines={1} style={[styles.name, !companyName && styles.placeholder]}>
          {companyName || t('trainerDetails:trainerDetails.textWithUnderLine')}
        </TextRegular>
      </PlatformTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, paddingHorizontal: 25, paddingTop: 20, backgroundColor: BACKGROUND_WHITE },
  message: { marginBottom: 45, fontSize: 16, color: WARM_GRAY },
  label: { fontFamily: FONT_SEMI, fontSize: 14, color: WARM_GRAY },
  line: { height: 29, marginTop: 5, borderBottomWidth: 1, borderColor: GRAY8 },
  name: { fontSize: 16, color: BLACK },
  placeholder: { fontFamily: FONT_LIGHT, color: GRAY8 },
});
