import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The field of the form that holds a filmed video. */
export const VIDEO_FIELD = 'video';

export interface VideoCameraControls {
  /** Films until `stop` or the limit, and resolves to a form that holds the file, ready for an upload. */
  film(maxSeconds?: number): Promise<FormData>;
  stop(): void;
}

export interface VideoCameraProps {
  /** From here on it can film. */
  onReady: () => void;
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
  ref: Ref<VideoCameraControls>;
}

/** Asks for the camera and the microphone, unless the user has answered for good. */
export type RequestFilmingAccess = () => Promise<boolean>;
