/*
 * Holds the current slide for the gallery and shares it between the title and the slider, so a
 * swipe updates both. The same title also labels the slider. Missing route params fall back to no
 * pictures and slide 0.
 */
import { useState } from 'react';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { clampIndex } from '@/ui/paging/swipeMath';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { TopBar } from '@/ui/topBar/TopBar';
import { ImagesSlider } from './ImagesSlider';

/** A coupon's pictures, one at a time on the whole screen. */
export function ScreenCouponImage({ params: { couponImages = [], activeSlide = 0 } }: ScreenProps<'COUPON_IMAGE'>) {
  const numberOfImages = couponImages.length;
  // The route's activeSlide only sets the starting slide; after that, the slider's setSlide
  // decides.
  const [slide, setSlide] = useState(clampIndex(activeSlide, numberOfImages));
  // Slide 0 of 3 pictures is shown as position 1. With no pictures, Math.min(1, 0) gives position
  // 0 instead of 1 of 0.
  const title = t('couponImageScreen:topBar', { numberOfImages, imagePosition: Math.min(slide + 1, numberOfImages) });

  return (
    <ScreenRoot testID="couponGallery">
      <CrossPlatformStatusBar />
      {getAppType() === appTypes.HALVREN ? (
        <TopBar isBack center={<HeadLine>{title}</HeadLine>} />
      ) : (
        <ScreenTopBar isLight title={title} />
      )}
      <ImagesSlider
        couponImages={couponImages}
        activeSlide={slide}
        onSlideChange={setSlide}
        accessibilityLabel={title}
      />
    </ScreenRoot>
  );
}
