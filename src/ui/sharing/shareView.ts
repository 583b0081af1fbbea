import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { OneAtATime } from '@/core/state/OneAtATime';
import { sharing } from '@/platform/sharing';
import { captureView } from '@/platform/viewCapture';

/** Shares a picture of a view: a PNG when the photo in it is one, else a JPEG. Never rejects: the user is told of a failure. */
export const shareView = new OneAtATime(
  'shareView',
  async (view: RefObject<ViewInstance | null>, photoMimeType?: string) => {
    if (!view.current) return;
    const mimeType = photoMimeType === 'image/png' ? photoMimeType : 'image/jpeg';
    await sharing.shareFile({ uri: await captureView(view.current, mimeType), mimeType });
  },
).run;
