import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';

/** Over the user's coupons as they were at the last visit, which stay for the till when they cannot be loaded anew. */
export function OldListNote() {
  return (
    <View role="alert" testID="oldList" style={styles.note}>
      <TextRegular isCentered color={theme.textMuted}>
        {t('MyCoupons:old')}
      </TextRegular>
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 16, paddingVertical: 8 } });
