import type { PictureHeaders } from './types';

// The browser caches by itself. Given headers, expo-image would fetch every picture at once and never release it.
export const pictureHeaders: PictureHeaders = undefined;
