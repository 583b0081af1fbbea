import { View } from 'react-native';
import { t } from '@/core/i18n/t';
import { verticalScale } from '@/editions/scale';
import { Illustration } from '@/ui/images/Illustration';
import type { DevicePicture } from './wording';

/** A tall phone has room for a larger picture. */
const HERO_SIZE = Math.min(240, verticalScale(168));

export function DeviceImage({ picture, size = HERO_SIZE }: { picture: DevicePicture; size?: number }) {
  return (
    <View accessible role="img" aria-label={t(picture.label)}>
      <Illustration pictures={[picture.source]} size={size} />
    </View>
  );
}
