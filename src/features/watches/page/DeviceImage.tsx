import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { verticalScale } from '@/editions/scale';
import { findServedPicture } from '@/editions/served/findServed';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { type DeviceName, devicePictures } from './devicePictures';
import type { DevicePicture } from './wording';

/** A tall phone has room for a larger picture. */
const HERO_SIZE = Math.min(240, verticalScale(168));

export function DeviceImage({ picture, size = HERO_SIZE }: { picture: DevicePicture; size?: number }) {
  const { standIn } = devicePictures[picture.device];
  return (
    <View accessible role="img" aria-label={t(picture.label)} style={styles.hero}>
      <DeviceArt device={picture.device} size={size} standIn={<Illustration pictures={[standIn]} size={size} />} />
    </View>
  );
}

interface ArtProps {
  device: DeviceName;
  size: number;
  /** By default the device alone. */
  standIn?: ReactElement;
}

/** A device within a square. */
export const DeviceArt = observer(function DeviceArt({ device, size, standIn }: ArtProps) {
  const { served, standIn: art } = devicePictures[device];
  return (
    <View style={[styles.square, { width: size, height: size }]}>
      <ServedPicture
        name={served}
        width={size * Math.min(findServedPicture(served).ratio, 1)}
        standIn={standIn ?? <CommonImage source={art} width={size} height={size} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  hero: { alignItems: 'center' },
  square: { alignItems: 'center', justifyContent: 'center' },
});
