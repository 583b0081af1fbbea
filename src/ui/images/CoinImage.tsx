import type { StyleProp } from 'react-native';
import type { PictureStyle } from '@/editions/sets/types';
import { EditionPicture } from './EditionPicture';

/** The coin of the user's client. */
export function CoinImage({ size = 20, style }: { size?: number; style?: StyleProp<PictureStyle> }) {
  return <EditionPicture name="coinImage" style={[{ width: size, height: size }, style]} />;
}
