/*
 * Shows the coupon's pictures in a pager, with page dots, a ribbon and the like button laid over
 * them. The pager and the dots share one index held here, which the pager changes on a swipe.
 * Whether the coupon is liked is kept in the store, and the like button calls the store's own
 * toggle. The styles work from IMAGE_HEIGHT, so the overlays keep their places on the picture's
 * edge when that height changes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { PageDots } from '@/ui/paging/PageDots';
import { SwipePager } from '@/ui/paging/SwipePager';
import { TextPatch } from '../../cards/TextPatch';
import { LikeButton } from '../../likes/LikeButton';
import type { CouponInfo } from '../contract';
import { useCouponInfoStore } from '../StoreCouponInfo';
import { IMAGE_HEIGHT, PADDING } from './layout';

/** The pictures at the top of the page, with the ribbon and the heart. A press opens them in full. */
export const CouponPictures = observer(function CouponPictures({ coupon }: { coupon: CouponInfo }) {
  const store = useCouponInfoStore();
  const [index, setIndex] = useState(0);
  // The list wins if it holds anything. Otherwise the single `imageLink` stands in for it, and a
  // null or undefined link is filtered out, which leaves an empty list and not a picture without
  // an address. Swiping and dots both need at least two pictures.
  const couponImages = coupon.couponImages?.length
    ? coupon.couponImages
    : [coupon.imageLink].filter((uri) => uri != null);
  const textPatch = coupon.displayAttributesCouponType?.textPatch;
  // A missing patch gives undefined and a hidden one gives false. Style arrays skip both, so the
  // frame then has no coloured line.
  const patchFrame = textPatch?.isDisplayed && { borderBottomWidth: 3, borderColor: textPatch.patchColor };

  return (
    <View style={styles.root}>
      <View style={[styles.frame, patchFrame]}>
        <SwipePager
          items={couponImages}
          index={index}
          onIndexChange={setIndex}
          hasDots={false}
          isSwipeEnabled={couponImages.length > 1}
          accessibilityLabel={coupon.couponTitle}
          renderItem={(uri, activeSlide) => (
            <ButtonFlat
              testID="couponImage"
              accessibilityLabel={t('couponInfo:openPicture')}
              onPress={() => navigate(routes.COUPON_IMAGE, { couponImages, activeSlide })}
            >
              <ImageWithCache uri={uri} style={styles.image} />
            </ButtonFlat>
          )}
        />
      </View>
      {couponImages.length > 1 && (
        <View style={styles.dots}>
          <PageDots count={couponImages.length} index={index} />
        </View>
      )}
      <View style={styles.ribbon}>
        <TextPatch isCouponInfoScreen textPatch={textPatch} />
      </View>
      <LikeButton isLike={store.isCouponLiked} onPress={store.toggleCouponLike} styleLikeButton={styles.like} />
    </View>
  );
});

/**
 * Used three times below, and the uses must agree: the root's padding, the equal negative margin,
 * and how far above the picture's lower edge the heart starts.
 */
const LIKE_RADIUS = 25;

/**
 * The padding makes the root 25 taller than the picture and the negative margin takes the same 25
 * back, so the next block still starts right at the picture's edge. The two now overlap, and
 * `zIndex` keeps the heart above that block. The dots start 30 above the edge and are 20 high,
 * which leaves 10 below them. They take no touches, so a press on them reaches the picture.
 */
const styles = StyleSheet.create({
  // Android sends no touches to a child outside its parent, so the heart's lower half is inside it.
  root: { zIndex: 1, paddingBottom: LIKE_RADIUS, marginBottom: -LIKE_RADIUS },
  frame: {
    height: IMAGE_HEIGHT,
    overflow: 'hidden',
    backgroundColor: theme.tint,
    ...byEdition<ViewStyle>({ default: {}, MEROVA: { borderBottomStartRadius: 20, borderBottomEndRadius: 20 } }),
  },
  image: { height: IMAGE_HEIGHT },
  dots: {
    position: 'absolute',
    top: IMAGE_HEIGHT - 30,
    alignSelf: 'center',
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 12,
    backgroundColor: withOpacity(theme.surface, 0.85),
    pointerEvents: 'none',
  },
  ribbon: { position: 'absolute', top: 30, start: 0, end: 0 },
  like: { top: IMAGE_HEIGHT - LIKE_RADIUS, end: PADDING },
});
