import { getScreenDimensions } from '@/editions/scale';

export const STEP_ONE = 1;
export const STEP_TWO = 2;
export const STEP_THREE = 3;
export const STEP_FOUR = 4;
export const STEP_FIVE = 5;
export const LAST_STEP = 6;

export const TOUR_STEPS = [STEP_ONE, STEP_TWO, STEP_THREE, STEP_FOUR, STEP_FIVE, LAST_STEP] as const;

export type TourStep = (typeof TOUR_STEPS)[number];

/** The names of the views that the tour points at. */
export const tourZones = {
  swipe: 'corvenaSwipe',
  topBar: 'corvenaTopBar',
  circle: 'corvenaCircle',
  cards: 'corvenaCards',
  menu: 'corvenaMenu',
};

const SMALL_HEIGHT = 650;

export const isSmallDevice = getScreenDimensions().height < SMALL_HEIGHT;

/** Where the home must stand for a step to show its zone; nothing when the tour has no say. */
export function getTourScrollOffset(
  step: TourStep | undefined,
  isSwipeShown: boolean,
  isSmall = isSmallDevice,
): number | undefined {
  if (step === undefined || step === LAST_STEP) return undefined;
  if (!isSmall || step < STEP_FOUR) return 0;
  return isSwipeShown ? 125 : 35;
}
