/*
 * PNG loses nothing, so the quality of 0.8 shapes only the JPG.
 */
import { captureRef } from 'react-native-view-shot';
import type { CaptureView } from './types';

export const captureView: CaptureView = (view, mimeType) =>
  captureRef(view, { format: mimeType === 'image/png' ? 'png' : 'jpg', quality: 0.8 });
