import type { Scene } from '@/editions/sets/types';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import type { Picture } from './giftCodeLook';

/**
 * A scene is an array of pictures to be drawn together; anything else is a single image source.
 */
const isScene = (picture: Picture): picture is Scene => Array.isArray(picture);

interface Props {
  /** The operator's file, in the looks that have one. */
  name: 'giftCode' | 'giftCodeAccepted' | 'giftCodeRefused';
  picture: Picture;
  size?: number;
}

export function GiftPicture({ name, picture, size = 130 }: Props) {
  const standIn = isScene(picture) ? (
    <Illustration pictures={picture} size={size} />
  ) : (
    <CommonImage source={picture} width={size} height={size} />
  );
  return <ServedPicture name={name} standIn={standIn} style={{ alignSelf: 'center', minHeight: size }} />;
}
