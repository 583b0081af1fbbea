/*
 * Shows a list of picture addresses in a pager, each in a ZoomableImage. The parent owns the
 * current slide: a swipe reports through onSlideChange, and the new index comes back as
 * activeSlide. Zooming in a picture turns swiping off until it settles back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { SwipePager } from '@/ui/paging/SwipePager';
import { ZoomableImage } from './ZoomableImage';

interface Props {
  couponImages: readonly string[];
  activeSlide: number;
  onSlideChange: (slide: number) => void;
  accessibilityLabel: string;
}

/** Pictures that fill the free space one at a time. A swipe moves on, unless the picture is zoomed in. */
export function ImagesSlider({ couponImages, activeSlide, onSlideChange, accessibilityLabel }: Props) {
  // One flag serves all pictures. While it is true a drag belongs to the zoomed picture, which
  // would otherwise compete with the pager.
  const [isZoomed, setIsZoomed] = useState(false);
  return (
    <SwipePager
      items={couponImages}
      index={activeSlide}
      onIndexChange={onSlideChange}
      isSwipeEnabled={!isZoomed}
      renderItem={(uri, index) => (
        <ZoomableImage
          uri={uri}
          accessibilityLabel={t('couponImageScreen:topBar', {
            numberOfImages: couponImages.length,
            imagePosition: index + 1,
          })}
          onZoomedChange={setIsZoomed}
        />
      )}
      accessibilityLabel={accessibilityLabel}
      testID="imagesSlider"
      style={styles.slider}
    />
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1, marginBottom: 24 },
});
