import { action } from 'mobx';
import { expectSecondTap } from '@/navigation/secondTap';
import type { HomeMerovaStore } from './HomeMerovaStore';

/** The tour begins with the resting ring alone on the page. */
export function startTour(store: HomeMerovaStore): void {
  if (store.isTourOn) return;
  store.closeAllCards();
  store.tourStep = 1;
  store.isTourOn = true;
  store.isHideWeeklyStatus = true;
}

/** Moves from the score to the circles to the week, and then ends the tour. */
export const advanceTour = action((store: HomeMerovaStore): void => {
  expectSecondTap();
  if (store.tourStep === 1) {
    store.tourStep = 2;
  } else if (store.tourStep === 2) {
    store.tourStep = 3;
    store.isHideCirclesMenu = true;
    store.isHideWeeklyStatus = false;
  } else {
    store.isTourOn = false;
    store.isHideCirclesMenu = false;
    store.shouldShowAppTour = false;
    void store.setAppTourShowDate();
  }
});
