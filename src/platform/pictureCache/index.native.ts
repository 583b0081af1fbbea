import type { PictureHeaders } from './types';

export const pictureHeaders: PictureHeaders = { 'Cache-Control': 'max-age=7776000, public' };
