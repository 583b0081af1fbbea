import { observer } from 'mobx-react-lite';
import { isValidElement, useState, type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getScreenDimensions, getWidthAndHeightByPercentage } from '@/editions/scale';
import type { ServedPictureName } from '@/editions/served/all';
import { findServedPicture } from '@/editions/served/findServed';
import type { Scene } from '@/editions/sets/types';
import { CapturablePicture } from '../images/CapturablePicture';
import { CommonImage } from '../images/CommonImage';
import { Illustration } from '../images/Illustration';
import { ImageWithCache } from '../images/ImageWithCache';
import { hasArrived, hasFailed, noteArrival } from './arrivals';

interface Props extends PropsWithChildren {
  /** Its row in `editions/served`. */
  name: ServedPictureName;
  /** What shows without the operator's file: a bundled picture, an `Illustration`'s pictures, or an element that fits. */
  standIn: number | Scene | ReactElement | null;
  /** The stand-in is an element that has its own size, and keeps it where there is no file. */
  isStandInSized?: boolean;
  /** It covers a view that `shareView` captures. */
  isCaptured?: boolean;
  /** In layout units, in place of the table's share of the window. */
  width?: number;
  /** In place of the table's, for a file that is drawn at several. */
  ratio?: number;
  /** Spoken while no words are drawn. Without it the picture is decoration, which screen readers skip. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const isScene = (standIn: number | Scene): standIn is Scene => Array.isArray(standIn);

/**
 * A picture that the operator may supply, on a place that has its size from the start. `children` are words over it:
 * they are left out over a file that carries its own.
 */
export const ServedPicture = observer(function ServedPicture(props: Props) {
  const { name, standIn, style, testID } = props;
  const { address, isGround, hasWords, widthPercentage = 100, ...picture } = findServedPicture(name);
  // A file that turns out to be missing leaves the place as it is until the next time that it is drawn.
  const [isKnownMissing] = useState(() => hasFailed(address));
  if (props.isStandInSized && isValidElement(standIn) && (!address || isKnownMissing)) return standIn;
  const ratio = props.ratio ?? picture.ratio;
  const isServed = hasArrived(address);
  const words = isServed && hasWords ? undefined : props.children;
  const label = words ? undefined : props.accessibilityLabel;

  const size = props.width
    ? { width: props.width, height: props.width / ratio }
    : getWidthAndHeightByPercentage(getScreenDimensions().width, widthPercentage, ratio);
  const resizeMode = isGround ? 'cover' : 'contain';

  function drawStandIn() {
    if (standIn === null || isValidElement(standIn)) return standIn;
    if (isScene(standIn)) return <Illustration pictures={standIn} size={Math.min(size.width, size.height)} />;
    return <CommonImage source={standIn} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />;
  }

  function drawFile(uri: string) {
    const listeners = { onLoad: () => noteArrival(uri, true), onError: () => noteArrival(uri, false) };
    if (props.isCaptured) return <CapturablePicture {...listeners} uri={uri} />;
    return <ImageWithCache {...listeners} uri={uri} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />;
  }

  return (
    <View
      testID={testID}
      {...(label && { accessible: true, role: 'img', accessibilityLabel: label })}
      style={[styles.place, isGround ? StyleSheet.absoluteFill : size, style]}
    >
      {!isServed && drawStandIn()}
      {address !== undefined && !hasFailed(address) && drawFile(address)}
      {words}
    </View>
  );
});

const styles = StyleSheet.create({ place: { alignItems: 'center', justifyContent: 'center' } });
