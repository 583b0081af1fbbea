import { Image } from 'expo-image';
import { useEffect } from 'react';
import type { ServedPictureName } from '@/editions/served/all';
import { findServedPicture } from '@/editions/served/findServed';
import { pictureHeaders } from '@/platform/pictureCache';
import type { PictureSource } from '../images/CommonImage';
import { hasArrived, hasFailed, noteArrival } from './arrivals';

/** For a component that takes a source: the operator's file once it is on the phone, and `standIn` until then. Use it in an observer. */
export function useServedSource<StandIn extends PictureSource | undefined>(
  name: ServedPictureName,
  standIn: StandIn,
): PictureSource | StandIn {
  const { address } = findServedPicture(name);
  const isUntried = !hasArrived(address) && !hasFailed(address);
  useEffect(() => {
    if (!address || !isUntried) return;
    void Image.prefetch(address, { cachePolicy: 'disk', headers: pictureHeaders })
      .catch(() => false)
      .then((isThere) => noteArrival(address, isThere));
  }, [address, isUntried]);
  return address && hasArrived(address) ? { uri: address, headers: pictureHeaders } : standIn;
}
