import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { logException } from '@/core/logging/log';
import { sharing } from '@/platform/sharing';
import { captureView } from '@/platform/viewCapture';

/** Shares a picture of a view: a PNG when the photo in it is one, else a JPEG. A failure is only logged. */
export async function shareView(view: RefObject<ViewInstance | null>, photoMimeType?: string): Promise<void> {
  if (!view.current) return;
  const mimeType = photoMimeType === 'image/png' ? photoMimeType : 'image/jpeg';
  try {
    await sharing.shareFile({ uri: await captureView(view.current, mimeType), mimeType });
  } catch (error) {
    logException(error, 'shareView');
  }
}
