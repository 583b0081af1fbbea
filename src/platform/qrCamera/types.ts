import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraAccess {
  /** Asks the user, unless they have answered for good. Android may show the explanation first. */
  request(explanation: { message: string; button: string }): Promise<boolean>;
  isGranted(): Promise<boolean>;
}

export interface QrCameraProps {
  /** Called with a code's text, again and again for as long as the camera sees it. */
  onRead: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
