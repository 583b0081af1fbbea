import { sharing } from '@/platform/sharing';
import { openOnce } from './openOnce';

/** Opens the phone's share sheet. Resolves to whether the text was shared, as far as the phone tells. */
export const shareText = openOnce((content: Parameters<typeof sharing.shareText>[0]) => sharing.shareText(content));
