import type { DimensionValue } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { getScreenDimensions, getWidthAndHeightByPercentage, scale } from '@/editions/scale';
import { homePictures } from '@/editions/served/home';

/** The height of the circles menu. */
export const MENU_HEIGHT = scale(416);

const { widthPercentage = 84, ratio } = homePictures.tuslanCircles;

/** The size of the operator's picture of the circles. The deposit's circle stands right under it. */
export const SERVED_MENU = getWidthAndHeightByPercentage(getScreenDimensions().width, widthPercentage, ratio);
export const SERVED_DEPOSIT_ROOM = scale(112) - 0.01 * SERVED_MENU.height;

export interface PicturePlace {
  top?: DimensionValue;
  fromLeft?: DimensionValue;
  fromRight?: DimensionValue;
}

/** The style of what lies on the operator's picture, which is the same in every language: it hugs the left of the screen. */
export function placeOnPicture({ top, fromLeft, fromRight }: PicturePlace) {
  const sides = isRightToLeft() ? { start: fromRight, end: fromLeft } : { start: fromLeft, end: fromRight };
  return { position: 'absolute', top, ...sides } as const;
}

/** The common centre of the circles, from the menu's top and from its end edge, where the outer ones run off screen. */
const CENTRE = { top: MENU_HEIGHT / 2, end: scale(74) };

/** The style of a box whose middle lies `distance` from the centre, `degrees` below the line to the start edge. */
export function placeAround(size: { width: number; height: number }, distance = 0, degrees = 0) {
  const angle = (degrees * Math.PI) / 180;
  return {
    ...size,
    position: 'absolute',
    top: CENTRE.top + distance * Math.sin(angle) - size.height / 2,
    end: CENTRE.end + distance * Math.cos(angle) - size.width / 2,
  } as const;
}

/** The style of a circle about the centre. */
export const circleOf = (radius: number) => ({
  ...placeAround({ width: 2 * radius, height: 2 * radius }),
  borderRadius: radius,
});
