import { Image, type ImageErrorEventData, type ImageProps, type ImageSource } from 'expo-image';
import { memo, useEffect, useState } from 'react';
import type { DimensionValue } from 'react-native';
import { onceBack } from '@/core/state/onceBack';
import { getScreenDimensions, getWidthAndHeightByPercentage } from '@/editions/scale';
import { isIos } from '@/platform/device';
import { contentFit, type ResizeMode } from './contentFit';
import { isMissing } from './isMissing';

/** An imported picture file, or `{ uri }`. */
export type PictureSource = number | ImageSource;

export interface CommonImageProps extends Pick<
  ImageProps,
  'style' | 'tintColor' | 'testID' | 'onLoad' | 'onLoadEnd' | 'onError'
> {
  source: PictureSource | undefined;
  width?: DimensionValue;
  height?: DimensionValue;
  /** The share of the window's width; with `ratio` (width over height) it replaces `width` and `height`. */
  widthPercentage?: number;
  ratio?: number;
  /** "contain" unless given. */
  resizeMode?: ResizeMode;
  /** Without it the picture is decoration, which screen readers skip. */
  accessibilityLabel?: string;
}

const WINDOW_WIDTH = getScreenDimensions().width;

/** Android asks again by itself for a picture whose download broke off. An iPhone has to be given a new view. */
function useAnotherTry(onError: ImageProps['onError']) {
  const [failure, setFailure] = useState<ImageErrorEventData>();
  const [tries, setTries] = useState(0);
  useEffect(() => failure && onceBack(() => setTries((before) => before + 1)), [failure]);
  return {
    key: tries,
    onError(event: ImageErrorEventData) {
      if (isIos() && !isMissing(event)) setFailure(event);
      onError?.(event);
    },
  };
}

/** A picture of the app, sized in layout units or by a share of the window. */
export const CommonImage = memo(function CommonImage({
  width,
  height,
  widthPercentage,
  ratio,
  resizeMode = 'contain',
  accessibilityLabel = '',
  style,
  onError,
  ...imageProps
}: CommonImageProps) {
  const { key, ...listeners } = useAnotherTry(onError);
  const size =
    widthPercentage && ratio ? getWidthAndHeightByPercentage(WINDOW_WIDTH, widthPercentage, ratio) : { width, height };
  return (
    <Image
      {...imageProps}
      {...listeners}
      key={key}
      // TalkBack reads it without this, and with it stops here instead of reading it with the control around.
      accessible={accessibilityLabel !== '' && isIos()}
      accessibilityLabel={accessibilityLabel}
      contentFit={contentFit[resizeMode]}
      style={[size, style]}
    />
  );
});
