import type { ViewInstance } from 'react-native';

export type CaptureMimeType = 'image/jpeg' | 'image/png';

/** Draws a view into a temporary picture file, and resolves to the file's address. */
export type CaptureView = (view: ViewInstance, mimeType: CaptureMimeType) => Promise<string>;
