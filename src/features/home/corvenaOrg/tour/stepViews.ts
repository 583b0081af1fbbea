import type { TextKey } from '@/core/i18n/t';
import type { Spotlight } from '@/ui/tour/TourOverlay';
import type { ZoneBox } from '@/ui/tour/TourZone';
import type { HomeTour } from './HomeTour';
import { isSmallDevice, tourZones, type TourStep } from './steps';

interface StepView {
  zone: string;
  /** What stays lit, given the zone's place. */
  getSpotlight: (box: ZoneBox) => Spotlight;
  getTexts: (tour: HomeTour) => TextKey[];
}

const TOP_OF_HOME_HEIGHT = 365;

const grown =
  (across: number, down: number, radius: number) =>
  ({ x, y, width, height }: ZoneBox): Spotlight => ({
    x: x - across,
    y: y - down,
    width: width + 2 * across,
    height: height + 2 * down,
    radius,
  });

function circleAround({ x, y, width, height }: ZoneBox): Spotlight {
  const radius = Math.max(width, height) / 2 + 6;
  return { x: x + width / 2 - radius, y: y + height / 2 - radius, width: 2 * radius, height: 2 * radius, radius };
}

export const stepViews: Record<TourStep, StepView> = {
  1: {
    zone: tourZones.swipe,
    getSpotlight: grown(-6, 6, 20),
    getTexts: () => ['SelfService:homeScreenAppTour.step1.text'],
  },
  2: {
    zone: tourZones.swipe,
    getSpotlight: grown(-6, 6, 20),
    getTexts: ({ canConvert, next }) => [
      canConvert || next.isRunning
        ? 'SelfService:homeScreenAppTour.step2.text'
        : 'SelfService:homeScreenAppTour.step2.noSteps',
    ],
  },
  3: {
    zone: tourZones.topBar,
    getSpotlight: (box) => ({ ...box, height: TOP_OF_HOME_HEIGHT, radius: 20 }),
    getTexts: () =>
      isSmallDevice
        ? ['SelfService:homeScreenAppTour.step3.text']
        : ['SelfService:homeScreenAppTour.step3.text1', 'SelfService:homeScreenAppTour.step3.text2'],
  },
  4: {
    zone: tourZones.circle,
    getSpotlight: circleAround,
    getTexts: ({ homeTourParams }) =>
      homeTourParams?.isFeaturesOnlyPlan
        ? ['SelfService:homeScreenAppTour.step4.text1']
        : ['SelfService:homeScreenAppTour.step4.text1', 'SelfService:homeScreenAppTour.step4.text2'],
  },
  5: {
    zone: tourZones.cards,
    getSpotlight: grown(0, 0, 0),
    getTexts: () => ['SelfService:homeScreenAppTour.step5.text'],
  },
  6: {
    zone: tourZones.menu,
    getSpotlight: circleAround,
    getTexts: () => ['SelfService:homeScreenAppTour.step6.text'],
  },
};
