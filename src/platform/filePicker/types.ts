export interface PickedFile {
  /** A local address. */
  uri: string;
  name: string;
  mimeType: string;
}

/** Lets the user choose a file of any kind; nothing when they cancel. */
export type PickFile = () => Promise<PickedFile | undefined>;

export const UNKNOWN_MIME_TYPE = 'application/octet-stream';
