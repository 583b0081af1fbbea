/*
 * Puts a heading in the look of the purchase pages above whatever children it is given, and spaces
 * them evenly. It draws its line and heading even without children, so callers such as
 * CouponDescription and DeliveryTypes return null themselves when they have nothing to show.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { TitleReg } from '@/ui/text/texts';
import { usePurchaseLook } from '../look/purchaseLook';
import { PADDING } from './layout';

/** A titled block of the coupon's page, under a line. */
export const Section = observer(function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const { headerStyle } = usePurchaseLook();
  return (
    <View style={styles.section}>
      <TitleReg role="heading" style={headerStyle}>
        {title}
      </TitleReg>
      {children}
    </View>
  );
});

/**
 * The side space is a margin and not a padding, so the line on top is inset along with the
 * content.
 */
const styles = StyleSheet.create({
  section: { gap: 10, marginHorizontal: PADDING, paddingVertical: 16, borderTopWidth: 1, borderColor: theme.border },
});
