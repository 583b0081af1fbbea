import type { StyleProp } from 'react-native';
import type { SegmentId } from '@/core/segmentIds';
import type { PictureStyle } from '@/editions/sets/types';
import { EditionPicture } from './EditionPicture';

interface Props {
  size?: number;
  /** Before login, when the user has no segment. */
  segmentId?: SegmentId;
  style?: StyleProp<PictureStyle>;
}

/** The coin of the user's client. */
export function CoinImage({ size = 20, segmentId, style }: Props) {
  return <EditionPicture name="coinImage" segmentId={segmentId} style={[{ width: size, height: size }, style]} />;
}
