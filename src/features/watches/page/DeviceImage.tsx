import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { verticalScale } from '@/editions/scale';
import { findServedPicture } from '@/editions/served/findServed';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { type DeviceName, devicePictures } from './devicePictures';
import { byLook } from './looks';
import type { DevicePicture } from './wording';

/** A tall phone has room for a larger picture. */
const HERO_SIZE = Math.min(240, verticalScale(168));

/**
 * The wrapper is one accessible element with the label, because `DeviceArt` carries none of its
 * own.
 */
export function DeviceImage({ picture, size = HERO_SIZE }: { picture: DevicePicture; size?: number }) {
  return (
    <View accessible role="img" aria-label={t(picture.label)} style={styles.hero}>
      <DeviceArt isOnDisc device={picture.device} size={size} />
    </View>
  );
}

interface ArtProps {
  device: DeviceName;
  size: number;
  /** Puts our own picture on a disc. */
  isOnDisc?: boolean;
}

/** A device within a square. */
export const DeviceArt = observer(function DeviceArt({ device, size, isOnDisc }: ArtProps) {
  const { served, standIn } = devicePictures[device];
  const art = byLook<number>(useRootStore().userInfoStore, standIn);
  // The cap keeps a wide picture within the square: at size 200, a ratio of 0.5 gives a width of
  // 100, and a ratio of 1.5 gives 200, not 300.
  return (
    <View style={[styles.square, { width: size, height: size }]}>
      <ServedPicture
        name={served}
        width={size * Math.min(findServedPicture(served).ratio, 1)}
        standIn={
          isOnDisc ? (
            <Illustration pictures={[art]} size={size} />
          ) : (
            <CommonImage source={art} width={size} height={size} />
          )
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  hero: { alignItems: 'center' },
  square: { alignItems: 'center', justifyContent: 'center' },
});
