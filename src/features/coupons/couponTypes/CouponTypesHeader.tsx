/*
 * Draws what stands between the top bar and the grid of coupons: a business's logo, name and
 * description, or a collection's title under a picture. `CouponTypesHeader` makes the choice from
 * the route's parameters, and some openings get only a gap. The business is described by the first
 * loaded coupon, so its texts appear when the rows do. Sizes and borders come from tables by
 * segment, laid over the shared styles.
 */
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { FONT_BOLD, FONT_REGULAR, FONT_SEMI } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { couponTypesScreens } from '@/navigation/couponTypesScreens';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { getCustomizeComponents } from '../cards/cardLook';
import { getBusinessLogo, type CouponType } from '../catalogue/couponType';
import type { CouponTypesParams } from '../catalogue/screens';

interface Props extends CouponTypesParams {
  /**
   * The logo that the route brought along. It can be shown before any row has loaded.
   */
  logo?: string | null;
  /** Names and describes the business. */
  firstCouponType?: CouponType;
}

/** What stands above the grid of a business or a collection. */
export function CouponTypesHeader(props: Props) {
  // A plain list has no header; the top bar names its business instead.
  if (!props.type) return null;
  const isBusiness = props.type === couponTypesScreens.NEW_BUSINESS;
  // The two kinds drop their header for different reasons: a business when opened from the gift
  // modal, a collection in CORVENA_ORG. The gap keeps the grid off the bar. Any `type` other than
  // NEW_BUSINESS counts as a collection here.
  if (isBusiness ? props.isFromRegisterGiftModal : getIsCorvenaOrg()) return <VerticalSpace height={17} />;
  return isBusiness ? <NewBusinessHeader {...props} /> : <CollectionHeader />;
}

/**
 * `firstCouponType` is undefined while the list is empty. Then the logo can come only from the
 * route, the name is blank and the description is left out.
 */
const NewBusinessHeader = observer(function NewBusinessHeader({ logo, firstCouponType }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const { color } = getCustomizeComponents(segmentId).textStyle;
  return (
    <View testID="businessHeader" style={[styles.business, bySegment(segmentId, businessLooks)]}>
      <ImageWithCache uri={logo || (firstCouponType && getBusinessLogo(firstCouponType))} style={styles.logo} />
      <View style={styles.texts}>
        <TitleBig role="heading" color={color} style={styles.name}>
          {firstCouponType?.businessName}
        </TitleBig>
        {!!firstCouponType?.description && (
          <TextMed isWithoutScale numberOfLines={2} color={color}>
            {firstCouponType.description}
          </TextMed>
        )}
      </View>
    </View>
  );
});

const CollectionHeader = observer(function CollectionHeader() {
  const { segmentId } = useRootStore().userInfoStore;
  // `pictureWidth` is taken out because the rest is passed on as a text style. That rest comes
  // after the segment's `textStyle`, so its size and font win.
  const { pictureWidth, ...font } = bySegment(segmentId, collectionLooks);
  return (
    <View testID="collectionHeader" style={[styles.collection, !pictureWidth && styles.withoutPicture]}>
      {pictureWidth > 0 && <CommonImage source={shoppingBags} widthPercentage={pictureWidth} ratio={1} />}
      <TitleBig role="heading" isCentered style={[getCustomizeComponents(segmentId).textStyle, font]}>
        {t('collectionNotification:header.title')}
      </TitleBig>
    </View>
  );
});

/**
 * These come after `styles.business` and override it: TUSLAN replaces the border's colour, and
 * HALVREN's top margin of 15 replaces the 8. The others keep `theme.border`.
 */
const businessLooks = {
  default: { borderBottomWidth: 1 },
  TUSLAN: { borderBottomWidth: 0.5, borderColor: theme.text },
  HALVREN: { borderBottomWidth: 1.6, marginTop: 15 },
};

/**
 * `pictureWidth` is a percentage, and 0 means no picture, with 18 of padding above the title
 * instead. The header tests it with `> 0`, because a bare 0 in JSX would be rendered as text
 * outside a text component, which React Native does not accept.
 */
const collectionLooks = {
  default: { pictureWidth: 16.5, fontSize: 19, fontFamily: FONT_BOLD },
  TUSLAN: { pictureWidth: 16.5, fontSize: 22, fontFamily: FONT_REGULAR },
  HALVREN: { pictureWidth: 0, fontSize: 20, fontFamily: FONT_SEMI },
};

const styles = StyleSheet.create({
  business: {
    minHeight: 75,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: '5%',
    marginTop: 8,
    paddingBottom: 15,
    borderColor: theme.border,
  },
  logo: { width: 54, height: 54, borderRadius: 27 },
  texts: { flex: 1 },
  name: { fontSize: 19 },
  collection: { alignItems: 'center', gap: 6, paddingHorizontal: 24, paddingBottom: 8 },
  withoutPicture: { paddingTop: 18 },
});
