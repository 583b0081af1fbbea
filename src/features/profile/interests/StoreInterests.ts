/*
 * Loads the user's interests into a selection and saves that selection back. Loading and saving
 * share one queue, so a screen opened again reads the choice after an earlier save has ended. A
 * save does nothing until the load is ready; once it succeeds, it goes back if the user is still
 * on the screen and logs the event.
 */
import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { RefusalError, throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { makeQueue } from '@/core/state/makeQueue';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { CategorySelection } from '@/features/coupons/preferences/CategorySelection';
import { goBack } from '@/navigation/actions';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import { showSaveFailure } from '../saving';

/**
 * The server's answer and the selection both speak in these numbers, so renumbering would change
 * what a stored choice means.
 */
export const interestCategoryIds = {
  RUNNING_AND_FITNESS: 1,
  TECHNOLOGY_AND_GAMING: 2,
  TRAVEL: 3,
  RESTAURANTS: 4,
  STUDYING: 5,
  READING_AND_BOOKS: 6,
  COOKING_AND_KITCHEN: 7,
  BEAUTY_AND_SPA: 8,
  SOCIAL_NETWORKS: 9,
} as const;

async function getInterests(): Promise<number[]> {
  const answer = await httpCall('screens/interests/getInterests');
  // Only an explicit false counts as a refusal. An answer without a list means no interests.
  if (answer.isSuccess === false) throw new RefusalError(answer.errorCode);
  return answer.interests ?? [];
}

/**
 * Lives outside the class so that successive stores queue behind one another.
 */
const saveInTurn = makeQueue();

/** What the user is interested in. */
export class StoreInterests {
  readonly selection = new CategorySelection();
  readonly getUserInterests = new Load(
    'getUserInterests',
    // The last visit's save may still be under way.
    () => saveInTurn(async () => {}).then(getInterests),
    this.selection.setSelectedCategories,
  );
  readonly setUserInterests = new OneAtATime(
    'setUserInterests',
    () => nameOnceLeft(t('Interests:topBar'), (isStillHere) => this.save(isStillHere), 'profile:saveFailed'),
    showSaveFailure,
  );

  onMount() {
    void this.getUserInterests.run();
  }

  private async save(isStillHere: () => boolean) {
    // Until the stored choice is known, a save would wipe it.
    if (this.getUserInterests.status !== 'ready') return;
    // The selection is read inside the callback, not when the save is queued. A rejection skips
    // both the way back and the logging.
    await saveInTurn(() =>
      saveLatest(
        () => [...this.selection.selectedCategories],
        async (interestsArray) => throwIfRefused(await httpCall('screens/interests/setInterests', { interestsArray })),
      ),
    );
    // The user may have left meanwhile, and come back to choose anew.
    if (isStillHere()) goBack();
    logAnalyticEvent(analyticEventNumbers.SAVE_USER_INTERESTS_PRESSED);
  }
}

export const [InterestsStoreProvider, useInterestsStore] = createStoreContext(() => new StoreInterests());
