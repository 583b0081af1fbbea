import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ServedPictureName } from '@/editions/served/all';
import { findServedPicture } from '@/editions/served/findServed';
import type { Scene } from '@/editions/sets/types';
import { ServedPicture } from './ServedPicture';

interface Props {
  /** Its row in `editions/served`. */
  name: ServedPictureName;
  /** Our own, composed as an `Illustration`. */
  pictures: Scene;
  /** The illustration's. The operator's picture is at least as wide and as high. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The picture of a popup, which the operator may supply. */
export const ServedIllustration = observer(function ServedIllustration({ name, pictures, size = 140, ...rest }: Props) {
  return (
    <ServedPicture {...rest} name={name} standIn={pictures} width={size * Math.max(1, findServedPicture(name).ratio)} />
  );
});
