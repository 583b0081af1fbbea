import type { Scene } from '@/editions/sets/types';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import type { Picture } from './giftCodeLook';

const isScene = (picture: Picture): picture is Scene => Array.isArray(picture);

export function GiftPicture({ picture, size = 130 }: { picture: Picture; size?: number }) {
  if (isScene(picture)) return <Illustration pictures={picture} size={size} />;
  return <CommonImage source={picture} width={size} height={size} />;
}
