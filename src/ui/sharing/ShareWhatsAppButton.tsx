/*
 * Draws a green button with the WhatsApp logo, which hands all its props except `style` to
 * `shareOnWhatsApp` when pressed.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { shareOnWhatsApp, type WhatsAppShare } from '@/core/links/shareOnWhatsApp';
import { GREEN } from '@/editions/colors';
import { PendrixButton } from '../buttons/PendrixButton';

/** Shares a deposit or a donation on WhatsApp. */
export function ShareWhatsAppButton({ style, ...share }: WhatsAppShare & { style?: StyleProp<ViewStyle> }) {
  // The caller's `style` comes last in the array, so it can override the width, the corners and
  // the green.
  return (
    <PendrixButton
      text={t('common:shareWhatsApp')}
      iconName="logo-whatsapp"
      iconSize={24}
      style={[styles.button, style]}
      onPress={() => shareOnWhatsApp(share)}
    />
  );
}

const styles = StyleSheet.create({ button: { minWidth: 130, borderRadius: 25, backgroundColor: GREEN } });
