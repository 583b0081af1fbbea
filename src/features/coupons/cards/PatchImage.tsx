import { CommonImage } from '@/ui/images/CommonImage';
import type { DisplayAttributesCouponType, PatchAttributes } from '../catalogue/couponType';

/** "medium" on a big card, "small" on a small one, "plain" on a full-size picture. */
type Mode = 'plain' | 'medium' | 'small';

export function getPatchPlacement(patch: PatchAttributes, mode: Mode) {
  const { widthPercentageBig, widthPercentageSmall, mediumPatch, smallPatch } = patch;
  const { own, fallbackWidth } = {
    plain: { own: undefined, fallbackWidth: widthPercentageBig || 40 },
    medium: { own: mediumPatch, fallbackWidth: widthPercentageSmall || 30 },
    small: { own: smallPatch, fallbackWidth: (widthPercentageSmall || 30) / 2 },
  }[mode];
  const { top, left, right } = own ?? patch;
  return { top, start: left, end: right, widthPercentage: own?.widthPercentage ?? fallbackWidth };
}

interface Props {
  attributes?: DisplayAttributesCouponType | null;
  mode?: Mode;
}

/** The picture that the server lays over a corner of a coupon's photo, if any. */
export function PatchImage({ attributes, mode = 'plain' }: Props) {
  if (!attributes?.patch) return null;
  const { url, ratio } = attributes.patch;
  const { widthPercentage, ...place } = getPatchPlacement(attributes.patch, mode);
  return (
    <CommonImage
      source={{ uri: url }}
      widthPercentage={widthPercentage}
      ratio={ratio || 1}
      style={{ position: 'absolute', ...place }}
    />
  );
}
