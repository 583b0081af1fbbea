/*
 * Draws a strip across the full width, at most 100 high, with the logo centred in it at 26 percent
 * width; the translated label names the picture for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import logo from '@/resources/pictures/brands/corvena_org/logo.svg';
import { CommonImage } from '../images/CommonImage';

/** The maker's logo, small, at the foot of a screen. */
export function CorvenaLogoBottomBar() {
  return (
    <View style={styles.bar}>
      <CommonImage
        source={logo}
        widthPercentage={26}
        ratio={4.75}
        accessibilityLabel={t('loginScreens:Accessibility.icon')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', alignItems: 'center', maxHeight: 100, paddingVertical: 10 },
});
