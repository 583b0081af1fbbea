/*
 * Draws a popup for each raised goal flag of the home store and puts the goal away when its popup
 * closes. `findOpenGoals` picks the flags whose goal may show now, `GoalPopups` stacks them, and
 * each `GoalPopup` takes its texts and follow-ups from the `goals` table. Every way out ends in
 * `closeGoalPopup`, whose change to the store makes the observers draw what is left.
 */
import { action } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { namesOf } from '@/core/state/fields';
import { CardLink } from '@/features/health/cards/cardTexts';
import { GoalReachedPopup } from '@/features/health/goals/GoalReachedPopup';
import { type HomeMerovaStore, useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { PopupBoundary } from '@/ui/overlay/PopupBoundary';
import { IsCovered } from '@/ui/overlay/screenInView';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { type Goal, type GoalFlag, goals } from './goals';

/**
 * The flag falls and the coins are cleared before `followUp` runs, so a follow-up already finds
 * this goal closed. A popup that failed to draw is closed with no follow-up.
 */
const closeGoalPopup = action((store: HomeMerovaStore, flag: GoalFlag, followUp: Goal['afterOk']) => {
  const { coinsField } = goals[flag];
  store[flag] = false;
  if (coinsField) store[coinsField] = null;
  followUp?.(store);
});

/**
 * A goal without `canShow` may always show. One that `canShow` holds back keeps its flag, so it
 * opens as soon as the condition turns true.
 */
export const findOpenGoals = (store: HomeMerovaStore) =>
  namesOf(goals).filter((flag) => store[flag] && (goals[flag].canShow?.(store) ?? true));

/** A popup for each goal that has just been reached. They wait while a notice of the home is open. */
export const GoalPopups = observer(function GoalPopups({ isCovered }: { isCovered: boolean }) {
  const store = useHomeMerovaStore();
  if (store.rootStore.screens.storeHome.isHomeShowingModal) return null;
  // Only the last goal is uncovered: of two, index 0 waits and index 1 shows, and closing that one
  // makes index 0 the last.
  return findOpenGoals(store).map((flag, index, { length }) => (
    <IsCovered key={flag} value={isCovered || index < length - 1}>
      <PopupBoundary onFailed={() => closeGoalPopup(store, flag, undefined)}>
        <GoalPopup flag={flag} store={store} />
      </PopupBoundary>
    </IsCovered>
  ));
});

const GoalPopup = observer(function GoalPopup({ flag, store }: { flag: GoalFlag; store: HomeMerovaStore }) {
  const { getContent, describe, hasClapsButton, afterOk, afterDismiss } = goals[flag];
  // Taken once, on mount, so that a later render cannot draw another title or change the coins.
  // `describe` runs on every render instead and follows the store.
  const [content] = useState(() => getContent(store));
  return (
    <GoalReachedPopup
      {...content}
      description={describe?.(store) ?? content.description}
      testID="goalPopupClose"
      onOkPress={() => closeGoalPopup(store, flag, afterOk)}
      onBackdropPress={() => closeGoalPopup(store, flag, afterDismiss)}
      bottomText={
        hasClapsButton && (
          <CardLink
            role="button"
            text={t('HomeMerova:GoalReachedPopupStepsWeekly.clappingButtonText')}
            onPress={() => SoundPlayer.PlayClaps()}
          />
        )
      }
    />
  );
});
