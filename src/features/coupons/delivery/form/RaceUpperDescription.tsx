/*
 * Shows a banner with a translated text between two pictures, and depends on no store or props.
 */
import glowingStar from 'fluentui-emoji/icons/flat/glowing-star.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextBig } from '@/ui/text/texts';

/** The festive head of the form that sends the gift of a race. */
export function RaceUpperDescription() {
  // The pictures, gaps and padding take a fixed 52 + 28 + 24 + 32 = 136, and the text wraps in
  // what is left: 184 in a banner 320 wide.
  return (
    <View style={styles.banner}>
      <CommonImage source={partyPopper} width={52} height={52} />
      <TextBig isCentered color={theme.text} style={styles.text}>
        {t('Halvren:Race:deliveryForm.upperComponent.description')}
      </TextBig>
      <CommonImage source={glowingStar} width={28} height={28} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    marginBottom: 6,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  text: { flex: 1 },
});
