/*
 * Draws one active coupon as a card with its picture, a coloured strip with the code, its title
 * and its location. The time left and the business's logo appear only for some coupons or users.
 * The card keeps no state of its own: taps go to the store of active coupons, which also supplies
 * the moment the days are counted from. What the strip says is settled by getStripText, and
 * without a text the strip is left out.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getDiff } from '@/core/format/dates';
import { isolate } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TextBig, TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { isDonation } from '../catalogue/activationTypes';
import { LocationLine } from '../myCoupons/LocationLine';
import { isOrder } from '../purchase/bought/isOrder';
import { runsOut } from '../purchase/bought/runsOut';
import type { ActiveCoupon } from './contract';
import { useMyActiveCouponsStore } from './StoreMyActiveCoupons';

export const PICTURE_HEIGHT = 170;
/**
 * Also fixes how far the logo rises above the panel: half of it, 32.
 */
const LOGO_SIZE = 64;

/**
 * Counts from the moment passed in, not from the clock. A difference of exactly 0 gives the text
 * for a coupon that is no longer available; one of 3 is written out as 3 days left.
 */
function getDaysLeftText(endAt: string, now: number): string {
  const daysLeft = getDiff(endAt, now, 'days');
  return daysLeft === 0
    ? t('corvenaOrg:myCoupons.noLongerAvailable')
    : t('MyActiveCoupons:card.daysLeft', { daysLeft });
}

/** A coupon with its code and the days it has left. A tap opens it, and its check mark takes it off the list. */
export const ActiveCouponCard = observer(function ActiveCouponCard({ coupon }: { coupon: ActiveCoupon }) {
  // The two actions are taken off the store and called without it, so they must not depend on
  // being called as its methods.
  const { openCoupon, askToHide, rootStore, asOf } = useMyActiveCouponsStore();
  const { couponTitle, endAtISOstring } = coupon;
  const hasLogo = !rootStore.userInfoStore.isSelfServiceSegment;
  // Needs both a date and a coupon that really runs out. As this is a constant, TypeScript also
  // narrows endAtISOstring wherever hasEnd is tested below.
  const hasEnd = endAtISOstring && runsOut(coupon);
  // A logo sticks out above the panel, so the card needs more room on top: 46 without the line of
  // days left, and 26 with it, since that line already takes up space. Without a logo the margin
  // stays at 16. The check mark is placed beside the touchable that opens the coupon, not inside
  // it, so each keeps its own press.
  return (
    <View style={[styles.root, hasLogo && (hasEnd ? styles.withLogo : styles.underLogo)]}>
      {hasEnd ? (
        <TitleBig fontSize={16} color={theme.accentText}>
          {getDaysLeftText(endAtISOstring, asOf)}
        </TitleBig>
      ) : null}
      <View style={styles.panel}>
        <PlatformTouchable testID="activeCoupon" onPress={() => openCoupon(coupon)}>
          <View style={styles.picture}>
            <ImageWithCache uri={coupon.couponImage} style={StyleSheet.absoluteFill} />
          </View>
          <CodeText coupon={coupon} />
          <View style={styles.texts}>
            <TextBig numberOfLines={2} color={theme.text} style={styles.title}>
              {couponTitle}
            </TextBig>
            <LocationLine location={coupon.location} />
          </View>
        </PlatformTouchable>
        {hasLogo && (
          <View style={styles.logo}>
            <BusinessLogo uri={coupon.businessLogo} size={LOGO_SIZE} />
          </View>
        )}
        <PlatformTouchable
          testID="removeCoupon"
          aria-label={t('MyActiveCoupons:card.remove', { couponTitle })}
          onPress={() => askToHide(coupon)}
          style={styles.remove}
        >
          <Icon name="checkmark" size={26} color={theme.accentText} />
        </PlatformTouchable>
      </View>
    </View>
  );
});

/** What the user shows or quotes: the code, or the number of an order. A donation has neither. */
function getStripText(coupon: ActiveCoupon): string | undefined {
  const { isAmazonCoupon, activationCode: code, deliveryInfo } = coupon;
  // The order of the checks decides what is shown: a donation never gets a strip, even with a
  // code, and an isAmazonCoupon gets a fixed message instead of its code.
  if (isDonation(coupon)) return undefined;
  if (isAmazonCoupon) return t('MyActiveCoupons:card:amazonCode:message');
  // An order without an id ends here with no text; it does not fall back to the activation code.
  if (isOrder(coupon))
    return deliveryInfo?.orderId && t('MyActiveCoupons:card.order', { orderId: isolate(deliveryInfo.orderId) });
  return code ? t('MyActiveCoupons:card.code', { code: isolate(code) }) : undefined;
}

const CodeText = observer(function CodeText({ coupon }: { coupon: ActiveCoupon }) {
  // Called before the early return below, because hooks must run in the same order on each render.
  const backgroundColor = useMainColor();
  const text = getStripText(coupon);
  if (!text) return null;
  // The main colour can vary, so the colour of the text is worked out from the background instead
  // of being fixed.
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <TitleBig isCentered numberOfLines={1} color={readableOn(backgroundColor)}>
        {text}
      </TitleBig>
    </View>
  );
});

/**
 * Start and end follow the reading direction, so the check mark and the logo stay at opposite
 * corners in right-to-left layouts too. The logo overlaps the touchable card and ignores pointer
 * events, which lets taps on it reach the card. The check mark's radius of 22 is half its side of
 * 44 and makes it a circle.
 */
const styles = StyleSheet.create({
  root: { gap: 6, marginHorizontal: '5%', marginTop: 16 },
  withLogo: { marginTop: 26 },
  underLogo: { marginTop: 46 },
  panel: { borderRadius: theme.radius.card, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  picture: {
    height: PICTURE_HEIGHT,
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  strip: { height: 40, justifyContent: 'center', paddingHorizontal: 12 },
  texts: { gap: 4, padding: 14 },
  title: { fontFamily: theme.fonts.semi },
  logo: { position: 'absolute', top: -LOGO_SIZE / 2, end: 14, pointerEvents: 'none' },
  remove: {
    position: 'absolute',
    top: 10,
    start: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
