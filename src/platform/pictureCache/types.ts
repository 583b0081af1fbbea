/** What the request for a picture carries, so that the picture is kept for 90 days. */
export type PictureHeaders = Record<string, string> | undefined;
