import type { ImageContentFit } from 'expo-image';

/** How a picture fills its box. */
export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

/** The image library's word for each resize mode. */
export const contentFit: Record<ResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};
