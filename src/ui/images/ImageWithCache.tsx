import type { ImageStyle } from 'expo-image';
import { useMemo, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp } from 'react-native';
import { pictureHeaders } from '@/platform/pictureCache';
import { CommonImage, type CommonImageProps } from './CommonImage';

export interface ImageWithCacheProps
  extends
    PropsWithChildren,
    Pick<CommonImageProps, 'style' | 'resizeMode' | 'accessibilityLabel' | 'testID' | 'onLoad' | 'onError'> {
  uri: string | null | undefined;
  /** Draws `children` over the picture: `style` is then the box's, and `imageStyle` the picture's. */
  isBackground?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  /** Without an address its room stays empty, so that the texts of a list's rows stand in line. */
  isPlaceKept?: boolean;
}

/** A picture fetched by address and kept on the phone; nothing without an address. It covers its box unless told otherwise. */
export function ImageWithCache({
  uri,
  isBackground,
  style,
  imageStyle,
  isPlaceKept,
  children,
  resizeMode = 'cover',
  ...imageProps
}: ImageWithCacheProps) {
  const source = useMemo(() => (uri ? { uri, headers: pictureHeaders } : undefined), [uri]);
  if (!source) return isPlaceKept ? <View style={style} /> : null;

  const picture = { ...imageProps, source, resizeMode };
  if (!isBackground) return <CommonImage {...picture} style={style} />;
  return (
    <View style={style}>
      <CommonImage {...picture} style={[StyleSheet.absoluteFill, imageStyle]} />
      {children}
    </View>
  );
}
