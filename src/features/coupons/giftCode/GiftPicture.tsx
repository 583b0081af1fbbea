import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import type { Picture } from './giftCodeLook';

export function GiftPicture({ picture, size = 130 }: { picture: Picture; size?: number }) {
  if (typeof picture === 'object') return <Illustration pictures={picture} size={size} />;
  return <CommonImage source={picture} width={size} height={size} />;
}
