import { View } from 'react-native';
import { t } from '@/core/i18n/t';
import { Illustration } from '@/ui/images/Illustration';
import type { DevicePicture } from './wording';

export function DeviceImage({ picture, size = 168 }: { picture: DevicePicture; size?: number }) {
  return (
    <View accessible role="img" aria-label={t(picture.label)}>
      <Illustration pictures={[picture.source]} size={size} />
    </View>
  );
}
