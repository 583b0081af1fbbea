/*
 * Gives the home tour what it needs at each of its six steps: the zone to point at, the speech
 * bubble, the part of the screen that stays lit and the texts. The Record over TourStep makes the
 * type checker ask for an entry when a step is added. Spotlights are worked out from the zone's
 * measured box, and texts from the tour's state, so one step can speak differently to different
 * users.
 */
import type { TextKey } from '@/core/i18n/t';
import type { ServedPictureName } from '@/editions/served/all';
import { circleAround, lightAround, type Spotlight } from '@/ui/tour/spotlights';
import type { ZoneBox } from '@/ui/tour/TourZone';
import type { HomeTour } from './HomeTour';
import { isSmallDevice, tourZones, type TourStep } from './steps';

interface StepView {
  /**
   * One of the values of tourZones. Steps 1 and 2 share the swipe's.
   */
  zone: string;
  /** The operator's speech bubble. */
  bubble: ServedPictureName;
  /** What stays lit, given the zone's place and the tab bar's. */
  getSpotlight: (box: ZoneBox, tabBarTop: number) => Spotlight;
  getTexts: (tour: HomeTour) => TextKey[];
}

/**
 * Step 3 lights this much from the top of its zone, whatever the zone's own height.
 */
const TOP_OF_HOME_HEIGHT = 365;

/** The swipe's zone is as wide as the screen, so its light stands in from the sides. */
const onSwipe = (box: ZoneBox) => lightAround({ ...box, x: box.x + 12, width: box.width - 24 }, 6, 20);

/** On a small phone the cards reach under the tab bar, which stays dark. */
const onCards = (box: ZoneBox, tabBarTop: number): Spotlight => ({
  ...box,
  height: Math.min(box.height, tabBarTop - box.y),
  radius: 0,
});

export const stepViews: Record<TourStep, StepView> = {
  1: {
    bubble: 'tourBubbleGuide',
    zone: tourZones.swipe,
    getSpotlight: onSwipe,
    getTexts: () => ['SelfService:homeScreenAppTour.step1.text'],
  },
  2: {
    bubble: 'tourBubbleGuide',
    zone: tourZones.swipe,
    getSpotlight: onSwipe,
    // The noSteps text needs both to be false: while a conversion runs, the usual text stands even
    // if canConvert is false.
    getTexts: ({ canConvert, next }) => [
      canConvert || next.isRunning
        ? 'SelfService:homeScreenAppTour.step2.text'
        : 'SelfService:homeScreenAppTour.step2.noSteps',
    ],
  },
  3: {
    bubble: 'tourBubble3',
    zone: tourZones.topBar,
    getSpotlight: (box) => ({ ...box, height: TOP_OF_HOME_HEIGHT, radius: 20 }),
    getTexts: () =>
      isSmallDevice
        ? ['SelfService:homeScreenAppTour.step3.text']
        : ['SelfService:homeScreenAppTour.step3.text1', 'SelfService:homeScreenAppTour.step3.text2'],
  },
  4: {
    bubble: 'tourBubble4',
    zone: tourZones.circle,
    getSpotlight: circleAround,
    // Only a true isFeaturesOnlyPlan drops the second text, so both are given while homeTourParams
    // is missing.
    getTexts: ({ homeTourParams }) =>
      homeTourParams?.isFeaturesOnlyPlan
        ? ['SelfService:homeScreenAppTour.step4.text1']
        : ['SelfService:homeScreenAppTour.step4.text1', 'SelfService:homeScreenAppTour.step4.text2'],
  },
  5: {
    bubble: 'tourBubble5',
    zone: tourZones.cards,
    getSpotlight: onCards,
    getTexts: () => ['SelfService:homeScreenAppTour.step5.text'],
  },
  6: {
    bubble: 'tourBubble6',
    zone: tourZones.menu,
    getSpotlight: circleAround,
    getTexts: () => ['SelfService:homeScreenAppTour.step6.text'],
  },
};
