import { StyleSheet } from 'react-native';
import { TEXT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import type { CouponUsage } from '@/features/coupons/purchase/contract';
import { ImageWithCache } from './ImageWithCache';

interface Props extends Pick<CouponUsage, 'displayAttributes'> {
  uri?: string | null;
  size?: number;
}

/** The business's round logo; nothing without an address. */
export function BusinessLogo({ uri, displayAttributes, size = 60 }: Props) {
  const ownBorder = displayAttributes && (displayAttributes.isHideLogoBorder ? 'transparent' : TEXT_BLACK);
  const frame = { width: size, height: size, borderRadius: size / 2, borderColor: ownBorder ?? theme.border };
  return <ImageWithCache uri={uri} style={[styles.logo, frame]} />;
}

const styles = StyleSheet.create({ logo: { borderWidth: 1 } });
