/*
 * Lays out a coupon as a pressable row, with sizes, margins and divider chosen by the user's
 * segment. The component only draws and passes the press on; what a press does is up to the
 * caller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_PURPLE_2 } from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { getBusinessLogo, getCouponPhoto, type CouponType } from '../catalogue/couponType';
import { ListCardBody } from './ListCardBody';

interface Props {
  item: CouponType;
  /**
   * Receives the whole coupon, not just its id.
   */
  onPress: (item: CouponType) => unknown;
}

/** A coupon as a row: its picture beside its texts. */
export const ListCardCouponTypeUi = observer(function ListCardCouponTypeUi({ item, onPress }: Props) {
  // `looks` is declared further down, which works because this line runs at render time, after the
  // module has loaded.
  const look = bySegment(useRootStore().userInfoStore.segmentId, looks);
  return (
    <ButtonFlat testID="couponRow" onPress={() => onPress(item)} style={[styles.row, look.buttonStyle]}>
      <View style={[styles.picture, look.imageStyle]}>
        <ImageWithCache uri={getCouponPhoto(item) || getBusinessLogo(item)} style={StyleSheet.absoluteFill} />
      </View>
      <ListCardBody item={item} />
    </ButtonFlat>
  );
});

/**
 * Margins are shares of the parent's width: at 400 wide, 4% leaves 16 at each side and 7.5% leaves
 * 30.
 */
const looks: Record<'default' | 'TUSLAN', { buttonStyle: ViewStyle; imageStyle: ViewStyle }> = {
  default: {
    buttonStyle: { minHeight: 110, marginHorizontal: '4%', borderBottomWidth: 1, borderColor: theme.border },
    imageStyle: { width: 100, height: 74 },
  },
  TUSLAN: {
    buttonStyle: { minHeight: 104, marginHorizontal: '7.5%', borderBottomWidth: 0.5, borderColor: TUSLAN_PURPLE_2 },
    imageStyle: { width: 74, height: 74 },
  },
};

/**
 * The image fills `picture` absolutely, so the size must come from `imageStyle`, and `overflow` is
 * what clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { overflow: 'hidden', borderRadius: 10, backgroundColor: theme.tint },
});
