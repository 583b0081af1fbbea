/*
 * Lays out the scrolling part of the page from the loaded coupon: pictures, heading block,
 * choices, description, contacts and carousels, in that order. Most blocks take the coupon as a
 * prop and decide for themselves whether they have anything to draw, while the choices read the
 * coupon's store. The user's segment changes the make-up of the page: a self-service one loses the
 * business block and gains the colour and size inputs. The smaller components below serve this
 * page alone, and are constants that are read only on rendering, so they may stand after their
 * use.
 */
import deliveryTruck from 'fluentui-emoji/icons/flat/delivery-truck.svg';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { formatList } from '@/core/format/list';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular, TitleBig, TitleReg } from '@/ui/text/texts';
import { getCustomizeComponents } from '../../cards/cardLook';
import { getCouponPlace } from '../../cards/locationLine';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import type { CouponInfo } from '../contract';
import { usePurchaseLook } from '../look/purchaseLook';
import { getOfferedChoices } from '../options/colorAndSize';
import { ColorAndSizeInputs } from '../options/ColorAndSizeInputs';
import { useCouponInfoStore } from '../StoreCouponInfo';
import { Contacts } from './Contacts';
import { Countdown } from './Countdown';
import { CouponCarousels } from './CouponCarousels';
import { CouponDescription } from './CouponDescription';
import { CouponPictures } from './CouponPictures';
import { DeliveryTypes } from './DeliveryTypes';
import { PADDING } from './layout';
import { Section } from './Section';

/** Everything that the page says about a coupon. */
export const CouponDetails = observer(function CouponDetails({ coupon }: { coupon: CouponInfo }) {
  // This one flag drives two opposite conditions below, so the business block and the colour and
  // size inputs are never on the page together.
  const { isSelfServiceSegment } = useCouponInfoStore().rootStore.userInfoStore;
  const { titleStyle } = usePurchaseLook();
  // Either step of the path may be missing. Without an end time the countdown isn't mounted at
  // all, so no timer runs.
  const endAt = coupon.displayAttributesCouponType?.timer?.endAt;
  return (
    <ScrollView testID="couponDetails">
      <CouponPictures coupon={coupon} />
      <View style={styles.head}>
        {endAt ? <Countdown endAt={endAt} /> : null}
        <TitleBig role="heading" testID="couponTitle" fontSize={21} style={[titleStyle, styles.title]}>
          {coupon.couponTitle}
        </TitleBig>
        {!isSelfServiceSegment && <BusinessInfoAndLogo coupon={coupon} />}
        <Locations coupon={coupon} />
      </View>
      {isSelfServiceSegment && <ColorAndSize />}
      {coupon.activationType === activationTypeCodes.MULTI_OPTION && <DeliveryTypes />}
      <CouponDescription coupon={coupon} />
      <Contacts coupon={coupon} />
      <CouponCarousels coupon={coupon} />
    </ScrollView>
  );
});

const BusinessInfoAndLogo = observer(function BusinessInfoAndLogo({ coupon }: { coupon: CouponInfo }) {
  const { headerStyle } = usePurchaseLook();
  return (
    <View style={styles.business}>
      <BusinessLogo uri={coupon.businessLogo} displayAttributes={coupon.displayAttributes} />
      <View style={styles.fill}>
        <TitleReg style={headerStyle}>{coupon.businessName}</TitleReg>
        <TextRegular style={styles.muted}>{coupon.businessDescription}</TextRegular>
      </View>
    </View>
  );
});

/** Where the coupon is used and where it is sent. Merova's shipping has no picture, and Corvena's has its own. */
const Locations = observer(function Locations({ coupon }: { coupon: CouponInfo }) {
  const { segmentId } = useRootStore().userInfoStore;
  const { pinIcon, iconColor } = getCustomizeComponents(segmentId);
  // For the Merova segment this is `false`, which React draws as nothing, so the shipping text
  // then stands in its row without an icon.
  const parcel = segmentId !== MEROVA_SEGMENT_ID && <Icon name="cube-outline" size={20} color={iconColor} />;
  // The organisation is asked first and wins over the segment: a Corvena user gets the truck even
  // in the Merova segment, and the parcel, or its absence, counts only for the others.
  const shipping = getIsCorvenaOrg() ? <CommonImage source={deliveryTruck} width={24} height={24} /> : parcel;
  return (
    <>
      <LocationRow icon={<Icon name={pinIcon} size={20} color={iconColor} />} text={getCouponPlace(coupon)} />
      <LocationRow icon={shipping} text={coupon.shippingLocation} />
    </>
  );
});

function LocationRow({ icon, text }: { icon: ReactNode; text?: string | null }) {
  // Null, undefined and an empty string all end here, so an icon is never drawn without its text.
  // Callers can therefore pass a place that may be missing. Further down, a text of several lines
  // is joined into one list: "A\nB" reaches formatList as the two items A and B.
  if (!text) return null;
  return (
    <View style={styles.location}>
      {icon}
      <TextRegular style={[styles.muted, styles.fill]}>{formatList(text.split('\n'))}</TextRegular>
    </View>
  );
}

const ColorAndSize = observer(function ColorAndSize() {
  const store = useCouponInfoStore();
  // Only the first two choices are looked at, to pick the title. With none there is no section,
  // with one the section takes that choice's own title, and with two it takes the title that
  // covers both. The inputs get the store itself and not these choices.
  const [first, second] = getOfferedChoices(store);
  if (!first) return null;
  return (
    <Section title={t(second ? 'couponInfoScreen:SelfService.colorAndSize.titleColorAndSize' : first.title)}>
      <ColorAndSizeInputs store={store} />
    </Section>
  );
});

const styles = StyleSheet.create({
  head: { gap: 12, padding: PADDING },
  // Clear of the heart, which hangs from the picture.
  title: { marginEnd: 56 },
  business: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  location: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  muted: { color: theme.textMuted, fontFamily: theme.fonts.regular },
});
