/*
 * Draws the current step of the tour over the home. The store's `tourStep` selects the zone,
 * lights and texts, and the button's `advanceTour` changes the store, which renders the next step.
 */
import { observer } from 'mobx-react-lite';
import { getMenuCards } from '@/features/health/cards/onCircleSelect';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { advanceTour } from '@/features/health/store/homeTour';
import { TourOverlay } from '@/ui/tour/TourOverlay';
import { type TourStep, tourSteps } from './tourSteps';
import { TourTooltip } from './TourTooltip';

/** The three-step walk through the home. It has no way back and no way out but its end. */
export const HomeTour = observer(function HomeTour() {
  const store = useHomeMerovaStore();
  // `tourStep` has to be 1, 2 or 3 while this is mounted, since no other key has a step.
  const step: TourStep = tourSteps[store.tourStep];
  const circleCount = getMenuCards(store.isUnderage).length;
  return (
    <TourOverlay
      zone={step.zone}
      getSpotlights={(box) => step.getSpotlights(box, circleCount)}
      dimColor="rgba(6, 20, 36, 0.84)"
    >
      {(box) => (
        <TourTooltip
          step={step}
          order={store.tourStep}
          top={box && box.y + box.height}
          onContinue={() => advanceTour(store)}
        />
      )}
    </TourOverlay>
  );
});
