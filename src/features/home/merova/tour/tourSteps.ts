/*
 * Describes the tour's steps as data: the zone to light, the texts to show and a function that
 * turns the zone's measured box into spotlights. `HomeTour` looks a step up by its number.
 */
import type { TextKey } from '@/core/i18n/t';
import { circleAround, lightAround, type Spotlight } from '@/ui/tour/spotlights';
import type { ZoneBox } from '@/ui/tour/TourZone';
import { getAngle, getOffset } from '../circles/ringAngles';
import { CIRCLE_SIZE, ORBIT_RADIUS } from '../circles/ringSize';

export interface TourStep {
  /**
   * Must equal the `name` of a `TourZone` on the home, as `step3` does in `WeeklyStatus`.
   */
  zone: string;
  titles: TextKey[];
  text?: TextKey;
  getSpotlights: (box: ZoneBox, circleCount: number) => Spotlight[];
}

/** A light on each circle of the resting ring. A minor's ring has one circle less. */
const onEachCircle = (ring: ZoneBox, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const { x, y } = getOffset(-getAngle(index, count), ORBIT_RADIUS);
    // The top left corner, not the centre, of the circle's box. An `x` of -ORBIT_RADIUS lands
    // exactly on the ring's left edge.
    const corner = { x: ring.x + ORBIT_RADIUS + x, y: ring.y + ORBIT_RADIUS + y };
    return circleAround({ ...corner, width: CIRCLE_SIZE, height: CIRCLE_SIZE });
  });

export const tourSteps = {
  1: {
    zone: 'step1',
    titles: ['OnboardingMerovaStep1:text.1'],
    getSpotlights: (box) => [circleAround(box)],
  },
  2: {
    zone: 'step2',
    titles: ['OnboardingMerovaStep2:text.1', 'OnboardingMerovaStep2:text.2'],
    text: 'OnboardingMerovaStep2:text.3',
    getSpotlights: onEachCircle,
  },
  3: {
    zone: 'step3',
    titles: ['OnboardingMerovaStep3:text.1'],
    text: 'OnboardingMerovaStep3:text.2',
    getSpotlights: (box) => [lightAround(box, 8, 26)],
  },
} satisfies Record<number, TourStep>;
