import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 640;
const WIDEST_PHONE = 480;

/** The window's size now; the scaling functions keep the size at start-up. */
export const getScreenDimensions = () => Dimensions.get('window');

const startUpWindow = getScreenDimensions();
const widthFactor = startUpWindow.width / DESIGN_WIDTH;
const heightFactor = startUpWindow.height / DESIGN_HEIGHT;

/** A design size, scaled by the window's width. */
export const scale = (size: number) => widthFactor * size;

/** As `scale`, up to the widest phone. On a tablet a text would otherwise outgrow its line and its box. */
export const scaleText = (size: number) => Math.min(widthFactor, WIDEST_PHONE / DESIGN_WIDTH) * size;

/** A design size, scaled by the window's height. */
export const verticalScale = (size: number) => heightFactor * size;

/** The size of a picture that takes a share of `totalWidth`; `ratio` is its width over its height. */
export function getWidthAndHeightByPercentage(totalWidth: number, widthPercentage: number, ratio: number) {
  const width = (totalWidth * widthPercentage) / 100;
  return { width, height: width / ratio };
}
