/*
 * Draws grey bones in the places of the picture, title, business row and text, using the same
 * IMAGE_HEIGHT and PADDING as the loaded page, so that little moves when the content arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { IMAGE_HEIGHT, PADDING } from './layout';

/** The shape of a coupon's page, while it loads. */
export function CouponLoader() {
  return (
    <Skeleton>
      <Bone height={IMAGE_HEIGHT} radius={0} />
      <View style={styles.body}>
        <Bone width="75%" height={22} />
        <View style={styles.business}>
          <Bone width={60} height={60} radius={30} />
          <Bone width="45%" />
        </View>
        <Bone />
        <Bone />
        <Bone width="60%" />
      </View>
    </Skeleton>
  );
}

/**
 * The row's gap of 14 equals that of the business row in CouponDetails, so a change there belongs
 * here too.
 */
const styles = StyleSheet.create({
  body: { padding: PADDING, gap: 16 },
  business: { flexDirection: 'row', alignItems: 'center', gap: 14 },
});
