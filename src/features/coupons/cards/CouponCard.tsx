/*
 * Composes a coupon's tile: photo with price, texts, and the decorations laid over them.
 * `CouponCard` returns a fragment without a box of its own, so the absolutely placed border,
 * ribbon and logo take their position from whatever view the caller wraps around it. Only the logo
 * observes the user's segment here; the card itself works from its props.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Timer } from '@/ui/timers/Timer';
import { getBusinessLogo, getCouponPhoto, type CouponType } from '../catalogue/couponType';
import { getCustomizeComponents } from './cardLook';
import { CoinsRow } from './CoinsRow';
import { CouponInfo } from './CouponInfo';
import { couponTypesListSizeParams as sizes } from './couponTypesListSizeParams';
import { PatchImage } from './PatchImage';
import { TextPatch } from './TextPatch';

/**
 * `CouponInfo` receives these props whole, so a field added here reaches it too.
 */
export interface CouponCardProps {
  item: CouponType;
  isCardBig?: boolean;
  isHomeCarousel?: boolean;
  /** No logo, and a delivery line in place of the location. */
  isForSelfService?: boolean;
  /** Shown when the coupon type has no logo of its own. */
  logo?: string | null;
}

/** The face of a coupon's tile. Its logo, ribbon and countdown stand out above it by up to 28. */
export function CouponCard(props: CouponCardProps) {
  const { item, isCardBig, isHomeCarousel, isForSelfService, logo } = props;
  // The attributes may be null or missing, hence the empty object. A displayed ribbon takes
  // precedence: its border is drawn and the countdown left out, even if the timer has an end.
  const { textPatch, timer } = item.displayAttributesCouponType ?? {};
  return (
    <>
      <CouponImageAndCoins item={item} isCardBig={isCardBig} />
      <CouponInfo {...props} />
      {textPatch?.isDisplayed ? (
        <View style={[styles.patchBorder, { borderColor: textPatch.patchColor ?? theme.accent }]} />
      ) : (
        !!timer?.endAt && <Countdown key={timer.endAt} endAt={timer.endAt} isCardBig={isCardBig} />
      )}
      <TextPatch textPatch={textPatch} isCardBig={isCardBig} isHomeCarousel={isHomeCarousel} />
      {!isForSelfService && <BusinessLogo businessLogo={getBusinessLogo(item, logo)} isCardBig={isCardBig} />}
    </>
  );
}

/**
 * The photo's view clips its content, so the picture, the corner patch and the price tab all stay
 * inside the rounded top corners. `justifyContent` pushes the price, the last child in the normal
 * flow, to the bottom.
 */
function CouponImageAndCoins({ item, isCardBig }: CouponCardProps) {
  return (
    <View style={[styles.photo, { height: isCardBig ? sizes.bigCardImageHeight : sizes.cardImageHeight }]}>
      <ImageWithCache uri={getCouponPhoto(item)} style={StyleSheet.absoluteFill} />
      <PatchImage attributes={item.displayAttributesCouponType} mode={isCardBig ? 'medium' : 'small'} />
      <CoinsRow coins={item.coins} priceInCurrency={item.priceInCurrency} isCardBig={isCardBig} />
    </View>
  );
}

/**
 * Removes itself once the timer reports zero or less. `CouponCard` keys it by `endAt`, so a new
 * end time mounts a fresh countdown; without the key, `isOver` would stay true and hide the new
 * one.
 */
function Countdown({ endAt, isCardBig }: { endAt: string; isCardBig?: boolean }) {
  const [isOver, setIsOver] = useState(false);
  if (isOver) return null;
  return <Timer isCouponTimer timerEndAt={endAt} isCardBig={isCardBig} callback={(left) => setIsOver(left <= 0)} />;
}

const BusinessLogo = observer(function BusinessLogo({
  businessLogo,
  isCardBig,
}: {
  businessLogo?: string | null;
  isCardBig?: boolean;
}) {
  // Read before the early return, because hooks must run in the same order on each render. Despite
  // the field's name, the value is a bare colour, not a style object.
  const borderColor = getCustomizeComponents(useRootStore().userInfoStore.segmentId).businessLogoBorderStyle;
  if (!businessLogo) return null;
  // Half the logo rises above the card. On a 400-wide window a small card's logo is 44 across, so
  // it gets a top of -22 and a radius of 22, which makes it a circle.
  const size = isCardBig ? sizes.bigLogoSize : sizes.logoSize;
  return (
    <View style={[styles.logo, { top: -size / 2, width: size, height: size, borderRadius: size / 2, borderColor }]}>
      <ImageWithCache uri={businessLogo} style={{ flex: 1, borderRadius: size / 2 }} />
    </View>
  );
});

const styles = StyleSheet.create({
  photo: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopStartRadius: sizes.borderRadius,
    borderTopEndRadius: sizes.borderRadius,
    backgroundColor: theme.tint,
  },
  patchBorder: { position: 'absolute', inset: 0, borderWidth: 2, borderRadius: sizes.borderRadius },
  logo: {
    position: 'absolute',
    end: 10,
    zIndex: 100,
    padding: 1.5,
    borderWidth: 1,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
