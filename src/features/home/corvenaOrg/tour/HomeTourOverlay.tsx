import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { clamp } from '@/core/math';
import { theme } from '@/editions/theme';
import { TAB_BAR_HEIGHT } from '@/ui/layout/tabBarHeight';
import { useServedSource } from '@/ui/served/useServedSource';
import type { Spotlight } from '@/ui/tour/spotlights';
import { TourOverlay } from '@/ui/tour/TourOverlay';
import type { ZoneBox } from '@/ui/tour/TourZone';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { HomeTourTooltip } from './HomeTourTooltip';
import type { TourStep } from './steps';
import { stepViews } from './stepViews';

const BACKDROP = 'rgba(0, 0, 0, 0.7)';
const GAP = 18;
const ARROW = 20;
/** Keeps the arrow off the bubble's round corners. */
const ARROW_INSET = 48;

export const HomeTourOverlay = observer(function HomeTourOverlay() {
  const step = useHomeCorvenaOrgStore().tour.tourCurrentStep;
  const { height } = useSafeAreaFrame();
  const { bottom } = useSafeAreaInsets();
  if (step === undefined) return null;

  const { zone, getSpotlight } = stepViews[step];
  const lightOn = (box: ZoneBox) => getSpotlight(box, height - bottom - TAB_BAR_HEIGHT);
  return (
    <TourOverlay zone={zone} getSpotlights={(box) => [lightOn(box)]} dimColor={BACKDROP}>
      {(box) => <PlacedTooltip step={step} light={box && lightOn(box)} />}
    </TourOverlay>
  );
});

/** On the roomier side of what is lit, pointing at it; in the middle while nothing is. */
const PlacedTooltip = observer(function PlacedTooltip({
  step,
  light,
}: {
  step: TourStep;
  light: Spotlight | undefined;
}) {
  // The operator's bubbles have arrows of their own.
  const hasArrow = !useServedSource(stepViews[step].bubble, undefined);
  const { width, height } = useSafeAreaFrame();
  if (!light) {
    return (
      <View style={[styles.place, { top: height / 3 }]}>
        <HomeTourTooltip step={step} room={height / 2} />
      </View>
    );
  }

  const lightBottom = light.y + light.height;
  const isBelow = height - lightBottom >= light.y;
  const reach = width / 2 - ARROW_INSET;
  const translateX = clamp(light.x + light.width / 2 - width / 2, -reach, reach);
  return (
    <View style={[styles.place, isBelow ? { top: lightBottom + GAP } : { bottom: height - light.y + GAP }]}>
      {hasArrow && (
        <View
          style={[
            styles.arrow,
            isBelow ? { top: -ARROW / 2 } : { bottom: -ARROW / 2 },
            { transform: [{ translateX }, { rotate: '45deg' }] },
          ]}
        />
      )}
      <HomeTourTooltip step={step} room={(isBelow ? height - lightBottom : light.y) - 2 * GAP} />
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', start: 16, end: 16 },
  arrow: {
    position: 'absolute',
    alignSelf: 'center',
    width: ARROW,
    height: ARROW,
    borderRadius: 3,
    backgroundColor: theme.surface,
  },
});
