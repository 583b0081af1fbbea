import { recordActivity } from '../simulator/state';
import type { CaptureView } from './types';

/** The simulated phone has no files: like a share, a capture is only noted. */
export const captureView: CaptureView = async (_view, mimeType) => {
  recordActivity('capture', mimeType);
  return 'file:///simulated/capture';
};
