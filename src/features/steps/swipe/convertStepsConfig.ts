import { getScreenDimensions } from '@/editions/scale';

const CONVERTER_WIDTH = getScreenDimensions().width / 2;
const CIRCLE_DIAMETER = 52;
const CIRCLE_HORIZONTAL_MARGIN = 4;
const CIRCLE_ROOM = CIRCLE_DIAMETER + 2 * CIRCLE_HORIZONTAL_MARGIN;

/** The pill is half as wide as the window, and its circle slides from one end to the other. */
export const convertStepsConfig = {
  CENTER_COMPONENT_HEIGHT: 60,
  CONVERTER_WIDTH,
  CIRCLE_DIAMETER,
  CIRCLE_HORIZONTAL_MARGIN,
  CIRCLE_ROOM,
  TRAVEL: CONVERTER_WIDTH - CIRCLE_ROOM,
  SLIDE_MS: 650,
};
