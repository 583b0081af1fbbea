export type PictureSource = 'camera' | 'gallery';

export interface Picture {
  /** A local address that can be shown at once. */
  uri: string;
  base64: string;
  mimeType: string;
}

export type PickResult = ({ status: 'picked' } & Picture) | { status: 'cancelled' } | { status: 'denied' };

export interface CropOptions {
  /** Nothing is cut off. */
  isWhole?: boolean;
  /** The side of the result in pixels. Without it, the picture is as large as it was cropped. */
  size?: number;
  /** The cropper shows the circle in which the picture will be seen, where it can. */
  isRound?: boolean;
}

/** Lets the user take or choose a picture, and crop it to a square. */
export type PickPicture = (source: PictureSource, crop?: CropOptions) => Promise<PickResult>;

/**
 * Gives the picture that was taken while Android ended the app for want of memory, cropped to the middle. Only once, and only
 * in the run that follows.
 */
export type RecoverPicture = (crop?: CropOptions) => Promise<Picture | undefined>;
