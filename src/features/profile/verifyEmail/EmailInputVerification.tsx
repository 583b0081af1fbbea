import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { tidyText } from '@/core/validation/tidyText';
import { RED_ERROR, TUSLAN_PURPLE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { TextRegular } from '@/ui/text/texts';
import type { EmailVerification } from './EmailVerification';

interface Props {
  /** What stands in the field above. */
  email: string;
  verification: EmailVerification;
  /** The link then has a line of its own. */
  isFromCorvenaOrg?: boolean;
}

/** Offers a verification mail while there is an address that is not verified. */
export const EmailInputVerification = observer(function EmailInputVerification({
  email,
  verification,
  isFromCorvenaOrg,
}: Props) {
  const { isEmailVerified, segmentFeatures } = useRootStore().userInfoStore;
  if (!tidyText(email) || isEmailVerified || segmentFeatures?.isHideEmailVerification) return null;

  const color = isFromCorvenaOrg ? RED_ERROR : TUSLAN_PURPLE;
  return (
    <View style={styles.row}>
      <TextRegular color={color} isCentered={isFromCorvenaOrg} style={styles.text}>
        {t('PersonalDetails:confirmEmail.text')}
        {isFromCorvenaOrg ? '\n' : ' '}
        <TextRegular
          role="link"
          color={color}
          testID="sendVerification"
          style={styles.link}
          onPress={() => void verification.send.run()}
        >
          {t('PersonalDetails:confirmEmail.underLineText')}
        </TextRegular>
      </TextRegular>
      {verification.send.isRunning && <ActivityIndicator color={color} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  link: { fontFamily: theme.fonts.semi, textDecorationLine: 'underline' },
});
