/*
 * Draws a business's logo inside a bordered circle that is positioned absolutely, so it takes no
 * room in its parent's layout.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { BACKGROUND_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { ImageWithCache } from '../images/ImageWithCache';
import { LOGO_SIZE } from './couponLayout';

interface Props {
  logoUrl?: string | null;
  borderColor?: ColorValue;
}

/** The round business logo on the top edge of a carousel coupon, across from its timer. */
export function BusinessLogo({ logoUrl, borderColor = theme.border }: Props) {
  // Without a URL the ring goes too, not just the picture.
  if (!logoUrl) return null;
  return (
    <View style={[styles.ring, { borderColor }]}>
      <ImageWithCache uri={logoUrl} style={styles.logo} />
    </View>
  );
}

/**
 * Half the size as a negative `top` centres the ring on the edge: a 400-wide screen gives a size
 * of 68 and a `top` of -34.
 */
const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: -LOGO_SIZE / 2,
    end: 10,
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    borderWidth: 1,
    backgroundColor: BACKGROUND_WHITE,
  },
  logo: { flex: 1, borderRadius: LOGO_SIZE / 2 },
});
