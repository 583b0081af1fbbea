import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { readableOn } from '@/editions/contrast';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { Icon } from '../Icon';
import { ServedPicture } from '../served/ServedPicture';
import { useMainColor } from '../useMainColor';
import { Avatar } from './Avatar';

interface Props extends ComponentProps<typeof Avatar> {
  size: number;
  /** A spinner in place of the camera, while the picture loads or is sent. */
  isBusy?: boolean;
  /** The operator's own, for the camera. */
  camera?: ServedPictureName;
  /** In place of the main colour. */
  badgeColor?: string;
}

/** A picture that can be changed: the avatar, with a camera badge in the main colour on its edge. */
export const AvatarAndCameraIcon = observer(function AvatarAndCameraIcon({
  isBusy,
  badgeColor,
  camera,
  style,
  ...avatar
}: Props) {
  const mainColor = useMainColor();
  const backgroundColor = badgeColor ?? mainColor;
  const color = readableOn(backgroundColor);
  const icon = <Icon name="camera" size={20} color={color} />;
  return (
    <View style={styles.root}>
      <Avatar {...avatar} style={[styles.avatar, style]} />
      <View style={[styles.badge, { backgroundColor }]}>
        {isBusy && <ActivityIndicator color={color} />}
        {!isBusy && (camera ? <ServedPicture name={camera} standIn={icon} width={30} /> : icon)}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  root: { alignSelf: 'center' },
  avatar: { borderWidth: 1, borderColor: theme.border },
  badge: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 3,
    borderColor: theme.surface,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
