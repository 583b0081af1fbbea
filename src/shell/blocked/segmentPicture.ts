import { settings } from '@/platform/settings';

/** The source of a picture in the content server's folder for segments. */
export const segmentPicture = (file: string) => ({ uri: `${settings.CONTENT_URL ?? ''}segment+features/${file}` });
