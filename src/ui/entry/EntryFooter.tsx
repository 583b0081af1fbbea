import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { withOpacity } from '@/editions/contrast';
import skyline from '@/resources/pictures/login/skyline.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { isDark, useGround } from './ground';

/** The maker's logos, on a dark ground under a skyline. */
export function EntryFooter() {
  const { to, ink } = useGround();
  const isOnDark = isDark(to);
  const hasPendrixLogo = byEdition({ default: true, CORVENA_ORG: false });
  return (
    <View>
      {isOnDark && (
        <CommonImage
          source={skyline}
          resizeMode="cover"
          accessibilityLabel={t('loginScreens:Accessibility.image.bottom')}
          style={styles.skyline}
        />
      )}
      <View
        accessible
        role="img"
        aria-label={t('loginScreens:Accessibility.icon')}
        style={[styles.logos, isOnDark && styles.street]}
      >
        {hasPendrixLogo && (
          <>
            <Logo edition="PENDRIX" isWhite={isOnDark} height={18} />
            <View style={[styles.divider, { backgroundColor: withOpacity(ink, 0.35) }]} />
          </>
        )}
        <Logo edition="CORVENA_ORG" isWhite={isOnDark} height={18} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  skyline: { width: '100%', aspectRatio: 6.5 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 14 },
  // The shade of the skyline's front row.
  street: { backgroundColor: 'rgba(0, 0, 0, 0.18)' },
  divider: { width: 1, height: 16 },
});
