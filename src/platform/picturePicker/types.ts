export type PictureSource = 'camera' | 'gallery';

export interface Picture {
  /** A local address that can be shown at once. */
  uri: string;
  base64: string;
  mimeType: string;
}

export type PickResult = ({ status: 'picked' } & Picture) | { status: 'cancelled' } | { status: 'denied' };

/** Lets the user take or choose a picture, cropped to a square: of `size` pixels a side, when that is given. */
export type PickPicture = (source: PictureSource, size?: number) => Promise<PickResult>;
