/*
 * Shows a password in a modal with a short explanation. It holds no state: the parent owns the
 * password, and either way of closing reports back through onClose.
 */
import television from 'fluentui-emoji/icons/flat/television.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { YELLOW } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig } from '@/ui/text/texts';

/** The password with which an item's video opens on the web. */
export function ModalWebVideoPassword({ password, onClose }: { password: string; onClose(): void }) {
  // isVisible is fixed to true, so the modal is open for as long as it is mounted, and the parent
  // must unmount it in onClose. The password is selectable so that it can be copied, and laid out
  // left to right so that its characters keep their order in a right-to-left language.
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[television]} size={120} />}
      title={t('content:webVideo.title')}
      description={t('content:webVideo.description')}
      bottomComponent={
        <View style={styles.passwordBox}>
          <TextRegular color={theme.textMuted}>{t('WebVideoPassword:passwordBox')}</TextRegular>
          <TitleBig selectable testID="webVideoPassword" fontSize={26} style={[directionStyles.ltr, styles.password]}>
            {password}
          </TitleBig>
        </View>
      }
      okText={t('content:webVideo.button')}
      testIdOkBtn="webVideoPasswordOkBtn"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
}

/**
 * The wide letter spacing keeps the characters apart for someone typing them on another device.
 */
const styles = StyleSheet.create({
  passwordBox: {
    alignItems: 'center',
    paddingHorizontal: 28,
    paddingVertical: 8,
    borderWidth: 2,
    borderRadius: 14,
    borderColor: YELLOW,
  },
  password: { fontFamily: theme.fonts.semi, color: theme.text, letterSpacing: 3 },
});
